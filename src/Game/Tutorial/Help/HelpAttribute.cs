using System.Reflection;

namespace Fenggu.Game;

/// <summary>Gives a window, a page or a talk a help button on a topic of `M_G_Help`. `./dev check` sees that the topic is written.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class HelpAttribute(string topic) : Attribute
{
    public string Topic => topic;

    public static string? TopicOf(object? screen) => screen?.GetType().GetCustomAttribute<HelpAttribute>()?.Topic;
}
