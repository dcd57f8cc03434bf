namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    /// <summary>Runs an action once, later, unless the node is hidden or gone by then.</summary>
    public static Job scheduleOnce(this Node owner, Action action, float delay) => owner.RunRoutine(DelayToInvokeDo(action, delay));

    public static IEnumerable<Wait> DelayToInvokeDo(Action action, float delay) => Delay.Routine(action, delay);

    /// <summary>Destroys the children at once, from the last; without <paramref name="deleteAll"/> the inactive ones stay.</summary>
    public static void removeAllChildren(this Node node, bool deleteAll = true) =>
        node.Children.Reverse().Where(child => deleteAll || child.Active).ToList().ForEach(child => child.Destroy());
}
