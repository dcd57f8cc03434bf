using System.Reflection;

namespace Fenggu.Game;

/// <summary>Names the topic of `M_G_Help` that the help button of a window, page or talk opens.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class HelpAttribute(string topic) : Attribute
{
    public string Topic => topic;

    public static string? TopicOf(object? screen) => screen?.GetType().GetCustomAttribute<HelpAttribute>()?.Topic;
}
