namespace Fenggu.Game;

/// <summary>剿匪队友: up to four companions with troops of their own join the attack on a lair.</summary>
public sealed class JiaoFeiDuiYouWindow : OfficerPicker
{
    bool hasChosen;

    public void init(M_S_MapPoint point)
    {
        Title = "点将";
        Most = WuGuanManager.MostCompanions;
        WhenEmpty = "无人可以同行，只得独自出战";
        Heading = marked => hasChosen ? $"选择4名同僚或下属共同出战({marked}/4)" : "选择4名同僚或下属共同剿匪(0/4)";
        Ask(Colleagues.All.FindAll(person => !person.IsPlayer() && person.GetBuQus().GetTotalBingLi() > 0), _ => false,
            ["军事 部曲 士气", "步兵 弓兵 骑兵", "水战 攻城 守关"], companions => WuGuanManager.StartJiaoFei(point, companions));
    }

    public override void SelectWuJiang(M_S_WuJiang wuJiang)
    {
        hasChosen = true;
        base.SelectWuJiang(wuJiang);
    }

    protected override bool IsWeighty => true;
}
