namespace Fenggu.Game;

/// <summary>Invites companions to a drill. The page has ticked those who hold a place.</summary>
public sealed class YanWuTangSelectWindow() : RosterWindow(2400)
{
    Action? then;

    public void init(Action continuation)
    {
        then = continuation;
        Title = "邀请操演";
        List.ScrollView.EmptyText = "尚无同僚或下属。与武将交好之后，可邀其共事。";
        Offer(Drill.Companions, Drill.Places,
            ["评价", "亲密", "职别", "军事", "武艺", .. M_G_ZhenXing.All.Select(formation => formation.f_showname)]);
    }

    public override void Refresh() => Heading.Value = $"邀请{Drill.Places}名同僚或下属参加操演({Ticked}/{Drill.Places})";

    public override void Confirm()
    {
        Close();
        then?.Invoke();
    }
}
