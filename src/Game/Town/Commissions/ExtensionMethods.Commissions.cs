namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    public static IEvent EventObject(this M_G_Event template) => Behaviours.Shared<IEvent>(template.f_classname)!;

    public static IEvent EventObject(this M_S_Event row) => CommissionKinds.BoundTo(row);
}
