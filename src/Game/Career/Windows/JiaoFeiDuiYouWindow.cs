namespace Fenggu.Game;

/// <summary>剿匪队友: up to four companions with troops of their own join the attack on a lair.</summary>
public sealed class JiaoFeiDuiYouWindow() : RollCallWindow("无人可以同行，只得独自出战")
{
    M_S_MapPoint _MapPoint = null!;

    public void init(M_S_MapPoint point)
    {
        _MapPoint = point;
        Title = "点将";
        Prompt.Value = "选择4名同僚或下属共同剿匪(0/4)";
        InitWuJiang(Colleagues.All.FindAll(person => !person.IsPlayer() && person.GetBuQus().GetTotalBingLi() > 0),
            "军事", "部曲", "士气", "步兵", "弓兵", "骑兵", "水战", "攻城", "守关");
    }

    public override void SelectWuJiang(M_S_WuJiang person)
    {
        if (!person.f_isselected && Chosen.Count == WuGuanManager.MostCompanions) GameResult.Say("人数已满");
        else base.SelectWuJiang(person);
        Prompt.Value = $"选择4名同僚或下属共同出战({Chosen.Count}/4)";
    }

    public override void Confirm()
    {
        var companions = Chosen;
        Close();
        WuGuanManager.StartJiaoFei(_MapPoint, companions);
    }
}
