using System.Reflection;

namespace Fenggu.Desktop;

/// <summary>Those who try out the real program. Their code lies in an assembly that no player has.</summary>
static class Guests
{
    public static T Find<T>(string assembly)
    {
        var kind = Assembly.LoadFrom(assembly).GetTypes().Single(type => type.IsAssignableTo(typeof(T)));
        return (T)Activator.CreateInstance(kind)!;
    }
}
