namespace Fenggu.Game;

/// <summary>The older hall, which shows the plain count of soldiers and the tallies of each troop type. Nothing opens it.</summary>
[Unopened]
public sealed class YanWuTangPageOld : FacilityPage
{
    readonly StatBar strength = new("部曲"), morale = new("士气", color: Theme.Jade);
    readonly Field recovery = new("恢复");

    public YanWuTangPageOld()
    {
        var types = new Grid(7, 14) { Children = { M_G_BingZhong.All.Select(type => new BingZhongOption(type)) } };
        Body.Add(new Well { new Grid(3, 60) { strength, morale, recovery } }, new ScrollView { Grow = 1, Children = { types } });
    }

    public static M_S_FuDiSheShi Hall => M_S_FuDiSheShi.Require(Drill.HallName);

    protected override M_S_FuDiSheShi Facility => Hall;

    protected override SE? BackSound => null;

    public override void Refresh()
    {
        base.Refresh();
        var player = ZhuJue.I;
        var capacity = Hall.f_params_int[0];
        strength.Show(player.f_bingli, capacity, $"{player.f_bingli}/{capacity}");
        morale.Show(player.f_shiqi, figure: $"{player.f_shiqi}/100");
        recovery.Value = $"+{Hall.f_params_int[1]}/天";
    }
}
