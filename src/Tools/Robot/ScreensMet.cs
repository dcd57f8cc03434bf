using System.Reflection;

namespace Fenggu.Tools;

/// <summary>The kinds of window and page that were shown to the robot. With a screen it has met the kinds that it derives from.</summary>
sealed class ScreensMet
{
    readonly HashSet<Type> met = [];

    public static IReadOnlyList<Type> Kinds { get; } =
    [
        .. typeof(Screen).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(Screen)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal),
    ];

    public static IEnumerable<string> InPlay => Kinds.Where(kind => !IsUnopened(kind)).Select(kind => kind.Name);

    public static IEnumerable<string> Unopened => Kinds.Where(IsUnopened).Select(kind => kind.Name);

    public List<string> Names => [.. Kinds.Where(met.Contains).Select(kind => kind.Name)];

    public void Add(Screen screen)
    {
        for (var kind = screen.GetType(); kind != typeof(Screen); kind = kind.BaseType!)
            met.Add(kind.IsGenericType ? kind.GetGenericTypeDefinition() : kind);
    }

    static bool IsUnopened(Type kind) => kind.IsDefined(typeof(UnopenedAttribute));
}
