namespace Fenggu.Game;

/// <summary>A famous battle, fought on a field that exists only while it lasts.</summary>
public abstract class BattleEvent(string name, int winRow, int lossRow) : FightEvent(name, "进入战斗", winRow, lossRow)
{
    public abstract BattleOrder LineUp { get; }

    public void enterBattle()
    {
        var field = DrawUp();
        SideTrip.Battle(field, LineUp.Rounds, [LineUp.Victory], outcome => battleBack(field, outcome));
    }

    /// <summary>Makes the field and puts every army on it.</summary>
    public M_S_MapPoint DrawUp()
    {
        var plan = LineUp;
        var field = TempField.Open(_EventName.Split('_')[0], plan.Ground, MapPointType.历史事件);
        plan.DrawUp(field);
        return field.Point;
    }

    public void battleBack(M_S_MapPoint mapPoint, FightOutcome outcome)
    {
        var isWon = outcome.IsWon && IsTriumph(mapPoint);
        DeleteMapPoint(mapPoint);
        Conclude(isWon);
    }

    public static ZhenXing RandomZhenXing(M_S_WuJiang wuJiang) => GameAutoBattle.Army.RandomZhenXing([wuJiang]).f_zhenxing;

    protected override void Fight() => enterBattle();

    /// <summary>Whether a battle that was won has also turned history.</summary>
    public virtual bool IsTriumph(M_S_MapPoint field) => true;
}
