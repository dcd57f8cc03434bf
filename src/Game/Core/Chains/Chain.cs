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

/// <summary>A long flow, such as the end of the year, as ordered, named steps that any subsystem can join.</summary>
/// <typeparam name="TChain">A type that stands for the flow.</typeparam>
public static class Chain<TChain>
{
    public sealed record Step(int Order, string Name, Action<Action> Run);

    public static IReadOnlyList<Step> Steps { get; } =
    [
        .. Hooks.Marked<StepAttribute<TChain>>().OrderBy(found => found.Mark.Order).Select(found => new Step(
            found.Mark.Order,
            found.Method.Name,
            found.Method.GetParameters().Length == 0 ? AtOnce(found.Method.CreateDelegate<Action>()) : found.Method.CreateDelegate<Action<Action>>())),
    ];

    /// <summary>Runs the steps from an order on. A step that fails is logged and passed over, so that the game never stands still.</summary>
    public static void Run(Action? done = null, int from = int.MinValue) => RunFrom(Steps.Count(step => step.Order < from), done);

    static void RunFrom(int position, Action? done)
    {
        if (position == Steps.Count)
        {
            done?.Invoke();
            return;
        }
        var (session, continued) = (Session.Current, false);
        void Next()
        {
            if (continued || Session.Current != session) return;
            continued = true;
            RunFrom(position + 1, done);
        }
        try
        {
            Steps[position].Run(Next);
        }
        catch (Exception failure) when (!continued)
        {
            Log.Error($"{typeof(TChain).Name}.{Steps[position].Name}: {failure}");
            Next();
        }
    }

    static Action<Action> AtOnce(Action step) => next =>
    {
        step();
        next();
    };
}
