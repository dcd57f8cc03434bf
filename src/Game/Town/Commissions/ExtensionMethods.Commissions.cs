namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    public static IEvent EventObject(this M_G_Event template) => Behaviours.Shared<IEvent>(template.f_classname)!;

    /// <summary>The row's kind, bound to the row.</summary>
    public static IEvent EventObject(this M_S_Event row)
    {
        var kind = row.f_eventg!.EventObject();
        kind.Init(row);
        return kind;
    }
}
