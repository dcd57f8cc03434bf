namespace Fenggu.Game;

/// <summary>Marks a window or page that no player comes to see. `./dev lives` must meet all the others.</summary>
/// <param name="idleOpeners">The classes whose code would open it, if play ever came that way.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class UnopenedAttribute(params Type[] idleOpeners) : Attribute
{
    public IReadOnlyList<Type> IdleOpeners => idleOpeners;
}
