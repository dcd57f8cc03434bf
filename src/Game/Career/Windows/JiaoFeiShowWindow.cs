namespace Fenggu.Game;

/// <summary>The preview of a lair on the map. It warns a player who would arrive after the year's end.</summary>
public sealed class JiaoFeiShowWindow() : TravelPreview(1140)
{
    bool needPanDuan;

    public void init(M_S_MapPoint point, MapPath? path)
    {
        Title = point.f_showname;
        Body.Add(new Picture(DutyTexts.Icon(WuGuanManager._剿匪), 220, 220) { AlignSelf = Align.Center });
        Body.Add(new Well { new Field("耗时", DayWords.Taking(DutyFight.Days)), new QiangDaoInfo(point).Terms() });
        needPanDuan = CamaraManager.GetMoveDay(point.f_pos) >= GameDay.LeftInYear;
        Plan(point, path);
    }

    public override void confirm() => startAction();

    public void startAction()
    {
        if (needPanDuan) Question.YesOrNo("天数不足", "今年剩余天数不足，这项行动将无法开展，是否确定要前往？", Go).NoAction = close;
        else Go();
    }

    public void Go() => base.confirm();
}
