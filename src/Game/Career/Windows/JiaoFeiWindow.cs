namespace Fenggu.Game;

/// <summary>剿匪: the player stands before a lair.</summary>
public sealed class JiaoFeiWindow() : DutyWindow("剿匪", DutyTexts.Icon(WuGuanManager._剿匪), DutyFight.Days)
{
    M_S_MapPoint _MapPoint = null!;

    public void init(M_S_MapPoint point)
    {
        _MapPoint = point;
        Title = point.f_showname;
        Description = $"贼寨就在眼前。荡平此处，{Life.MingCi(point.f_city?.f_showname ?? "")}一带可得安宁。";
        Terms.Add(new QiangDaoInfo(point).Terms());
        Terms.Add(new Field("战败", $"体力 {StaminaWords.After(DutyFight.Days)}"));
    }

    public override void startAction()
    {
        Close();
        if (DutyFight.CheckTroops()) GameWindow.ShowJiaoFeiDuiYouWindow().init(_MapPoint);
    }
}
