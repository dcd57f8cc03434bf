using System.Reflection;

namespace Fenggu.Game;

/// <summary>Offers a static method to the hook that the delegate type stands for.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HookAttribute<THook>(int order = 0) : Attribute where THook : Delegate
{
    public int Order => order;
}

/// <summary>
/// Seams between rooms. The caller declares a delegate type, others mark static methods with `[Hook&lt;ThatType&gt;(order)]`,
/// and nobody edits a common list.
/// </summary>
public static class Hooks
{
    /// <summary>Every method of the hook, lowest order first: for hooks that everybody may listen to.</summary>
    public static IReadOnlyList<THook> All<THook>() where THook : Delegate => Of<THook>.Replacement ?? Of<THook>.Methods;

    /// <summary>The method with the highest order: for hooks with a plain default at order 0 that a room takes over.</summary>
    public static THook? Top<THook>() where THook : Delegate => All<THook>() is [.., var last] ? last : null;

    /// <summary>Lets a test or a simulation answer in the player's place, until the result is disposed.</summary>
    public static IDisposable Replace<THook>(THook answer) where THook : Delegate
    {
        var before = Of<THook>.Replacement;
        Of<THook>.Replacement = [answer];
        return new Undo(() => Of<THook>.Replacement = before);
    }

    /// <summary>The game's static methods that carry an attribute, in a fixed order.</summary>
    public static IEnumerable<(MethodInfo Method, TAttribute Mark)> Marked<TAttribute>() where TAttribute : Attribute =>
        Scan.Marks.Where(found => found.Mark is TAttribute).Select(found => (found.Method, (TAttribute)found.Mark));

    static class Scan
    {
        const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

        public static readonly List<(MethodInfo Method, Attribute Mark)> Marks =
        [
            .. from type in typeof(Hooks).Assembly.GetTypes()
               where !type.IsAssignableTo(typeof(Row)) && !type.Name.StartsWith('<')
               from method in type.GetMethods(Statics)
               where !method.IsSpecialName
               from Attribute mark in method.GetCustomAttributes(inherit: false)
               where mark.GetType().Namespace!.StartsWith("Fenggu", StringComparison.Ordinal)
               orderby $"{type.FullName}.{method.Name}"
               select (method, mark),
        ];
    }

    static class Of<THook> where THook : Delegate
    {
        public static readonly THook[] Methods =
            [.. Marked<HookAttribute<THook>>().OrderBy(found => found.Mark.Order).Select(found => found.Method.CreateDelegate<THook>())];

        public static THook[]? Replacement;
    }

    sealed class Undo(Action undo) : IDisposable
    {
        public void Dispose() => undo();
    }
}
