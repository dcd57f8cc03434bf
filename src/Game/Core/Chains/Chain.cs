using System.Reflection;

namespace Fenggu.Game;

/// <summary>
/// Makes a static method a step of a chain. Without parameters it is done when it returns; with an `Action next` it may open
/// a talk or another scene and call `next` later, or never, when the life ends there.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StepAttribute<TChain>(int order) : Attribute
{
    public int Order => order;
}

public sealed record ChainStep(int Order, string Name, Action<Action> Run);

/// <summary>A long flow, such as the end of the year, as ordered, named steps that any room can join.</summary>
/// <typeparam name="TChain">A type that stands for the flow.</typeparam>
public static class Chain<TChain>
{
    public static IReadOnlyList<ChainStep> Steps { get; } =
    [
        .. from type in OwnTypes.Beside(typeof(TChain))
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where !method.IsSpecialName
           from mark in method.GetCustomAttributes<StepAttribute<TChain>>(inherit: false)
           orderby mark.Order
           select new ChainStep(mark.Order, method.Name, RunOf(method)),
    ];

    static Action<Action> RunOf(MethodInfo step) =>
        step.GetParameters().Length == 0 ? AtOnce(step.CreateDelegate<Action>()) : step.CreateDelegate<Action<Action>>();

    static Action<Action> AtOnce(Action step) => next =>
    {
        step();
        next();
    };
}
