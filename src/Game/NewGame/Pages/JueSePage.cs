namespace Fenggu.Game;

/// <summary>角色: the roles that a life can begin in, three to a row.</summary>
[Help("历练")]
public sealed class JueSePage : Page
{
    public JueSePage()
    {
        Title = "选择出身";
        DB.LoadJueSe();
        Header.Add(new Text("每过完一生都会积下历练，可用来解锁新的出身。", 36, Theme.Faded) { Wrap = false }, new PointsTag());
        var cards = new Grid(3, 20) { Margin = (0, 0, 24, 0), Children = { M_G_ZhuJue.All.Select(role => new JueSeOption(role)) } };
        Body.Add(new ScrollView { Grow = 1, Children = { cards } });
    }

    protected override SE? BackSound => null;

    public override void Back() => TestStart.ShowJuBenPage();
}
