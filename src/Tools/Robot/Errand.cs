using System.Reflection;

namespace Fenggu.Tools;

/// <summary>Marks a method of the robot as something it sets out to do. Where the life doesn't allow it, the method just returns.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class ErrandAttribute : Attribute
{
    /// <summary>How often it is chosen, against the others.</summary>
    public int Weight { get; init; } = 1;
}

/// <summary>
/// Marks a `bool` method of the robot that knows the way through something in which any errand may land, such as a duel: it makes
/// one act there and says true, or says false when the robot is elsewhere.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class DetourAttribute : Attribute;

/// <summary>Something the robot sets out to do; each room brings its own, in `Errands`.</summary>
sealed record Errand(string Name, int Weight, Action<Robot> Run)
{
    static readonly List<Errand> All =
    [
        .. Marked<ErrandAttribute>().Select(method =>
            new Errand(method.Name, method.GetCustomAttribute<ErrandAttribute>()!.Weight, method.CreateDelegate<Action<Robot>>())),
    ];

    /// <summary>All of them, where no name is given.</summary>
    public static List<Errand> Named(IReadOnlyList<string> names) => names.Count == 0 ? All : [.. names.Select(Find)];

    internal static IEnumerable<MethodInfo> Marked<TMark>() where TMark : Attribute =>
        typeof(Robot).GetMethods(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)
            .Where(method => method.IsDefined(typeof(TMark))).OrderBy(method => method.Name, StringComparer.Ordinal);

    static Errand Find(string name) => All.Find(errand => errand.Name == name)
        ?? throw new UsageException($"no errand {name}; there are: {string.Join(' ', All.Select(errand => errand.Name))}");
}

static class Detour
{
    public static readonly List<Func<Robot, bool>> All =
        [.. Errand.Marked<DetourAttribute>().Select(method => method.CreateDelegate<Func<Robot, bool>>())];
}
