using System.Reflection;

namespace Fenggu.Samples;

/// <summary>A screen with sample data: a method marked with <see cref="SampleAttribute"/>.</summary>
public sealed record Sample(string Name, float Seconds, Func<object?> Opener)
{
    public static List<Sample> In(params IEnumerable<Assembly> assemblies) =>
    [
        .. assemblies.SelectMany(assembly => assembly.GetTypes())
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(method => method.IsDefined(typeof(SampleAttribute)))
            .Select(From)
            .OrderBy(sample => sample.Name, StringComparer.Ordinal),
    ];

    /// <summary>Opens it on the current stage.</summary>
    public void Open()
    {
        if (Opener() is Node { Parent: null, IsDestroyed: false } loose) Stage.Current.Layer(0).Add(loose);
    }

    static Sample From(MethodInfo method)
    {
        var mark = method.GetCustomAttribute<SampleAttribute>()!;
        return new(mark.Name, mark.Seconds, () => method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null));
    }
}
