using System.Reflection;

namespace Fenggu.Game;

/// <summary>
/// Turns the class name that a row holds into the object that runs it. A class joins its family by deriving from the family's
/// base; a name that is unknown, or belongs to another family, gives null.
/// </summary>
public static class Behaviours
{
    static readonly MethodInfo StateOf = typeof(Session).GetMethod(nameof(Session.State))!;

    /// <summary>A new object of the named class.</summary>
    public static TFamily? Create<TFamily>(string className) where TFamily : class =>
        Members<TFamily>.ByName.TryGetValue(className, out var type) ? (TFamily?)Activator.CreateInstance(type) : null;

    /// <summary>The named class's one object of this life: the same that its `GetInstance` gives.</summary>
    public static TFamily? Shared<TFamily>(string className) where TFamily : class =>
        Members<TFamily>.ByName.TryGetValue(className, out var type) ? (TFamily)StateOf.MakeGenericMethod(type).CreateDelegate<Func<object>>()() : null;

    /// <summary>Runs a static operation that every class of the family has, or inherits.</summary>
    public static void RunStatic<TFamily>(string className, string operation) => Members<TFamily>.ByName.GetValueOrDefault(className)
        ?.GetMethod(operation, BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)!.CreateDelegate<Action>()();

    /// <summary>The names that rows of this family may hold, for the content checks.</summary>
    public static IEnumerable<string> Names<TFamily>() => Members<TFamily>.ByName.Keys.Order(StringComparer.Ordinal);

    static class Members<TFamily>
    {
        public static readonly Dictionary<string, Type> ByName = OwnTypes.Beside(typeof(TFamily))
            .Where(type => type.IsAssignableTo(typeof(TFamily)) && type is { IsAbstract: false, ContainsGenericParameters: false })
            .Where(type => type.GetConstructor(Type.EmptyTypes) != null)
            .ToDictionary(type => type.Name);
    }
}
