namespace Fenggu.Game;

/// <summary>A famous battle, fought on a field that exists only while it lasts.</summary>
public abstract class BattleEvent(string name, int winRow, int lossRow) : FightEvent(name, "进入战斗", winRow, lossRow)
{
    const int ActionPoints = 8;
    const string Burning = "赤壁";

    static readonly Vector2 OffTheMap = new(-999, -999);

    public abstract LineUp LineUp { get; }

    public void enterBattle()
    {
        var plan = LineUp;
        var field = NewField(plan.Ground);
        foreach (var enemy in plan.Enemies) Deploy(field, enemy, ArmyType.敌军, !plan.PlayerAttacks);
        foreach (var wall in plan.Walls) NewArmy(field, ArmyType.城, wall.Name, wall.Strength, wall.X, wall.Y);
        foreach (var friend in plan.Friends) Deploy(field, friend, plan.FriendsSide, plan.PlayerAttacks);
        Deploy(field, plan.Player with { General = ZhuJue.I.f_name }, ArmyType.自军, plan.PlayerAttacks);
        SideTrip.Battle(field, plan.Rounds, [plan.Victory], () => battleBack(field));
    }

    public void battleBack(M_S_MapPoint mapPoint)
    {
        var isWon = BattleManager.Result == FightResult.Win && IsTriumph(mapPoint);
        DeleteMapPoint(mapPoint);
        Conclude(isWon);
    }

    public static ZhenXing RandomZhenXing(M_S_WuJiang wuJiang) => RandomA.Pick(wuJiang.KnownFormations())?.f_zhenxing ?? ZhenXing.方阵;

    protected override void Fight() => enterBattle();

    /// <summary>Whether a battle that was won has also turned history.</summary>
    protected virtual bool IsTriumph(M_S_MapPoint field) => true;

    static M_S_MapPoint NewField(BattleGroundType ground)
    {
        var field = M_S_MapPoint.NewEntity();
        field.f_name = ID.create();
        field.f_pos = OffTheMap;
        field.f_type = MapPointType.历史事件;
        field.f_ishide = true;
        field.f_param = [$"{ground}"];
        return field;
    }

    static void Deploy(M_S_MapPoint field, LineUp.Corps corps, ArmyType side, bool attacks)
    {
        var general = M_S_WuJiang.GetEntity(corps.General)!;
        var army = NewArmy(field, side, general.FullName(), corps.Soldiers, corps.X, corps.Y);
        army.f_wujiang1 = general;
        army.f_zhenxing = general.IsPlayer() ? Option.I.f_zhujuezhenxing : RandomZhenXing(general);
        army.f_shiqi = corps.Morale;
        army.f_xingdongli = ActionPoints;
        army.f_isattacker = attacks;
        army.f_special_param = corps.Burns ? Burning : "";
        var unit = M_S_BuQu.NewEntity();
        unit.f_name = ID.create();
        unit.f_bingzhong = corps.TroopType(side);
        unit.f_istemp = true;
        unit.Grow(corps.Soldiers);
        army.f_buqus = [unit];
    }

    static M_S_Army NewArmy(M_S_MapPoint field, ArmyType side, string name, int soldiers, int x, int y)
    {
        var army = M_S_Army.NewEntity();
        army.f_name = ID.create();
        army.f_zhanchang = field;
        army.f_armytype = side;
        army.f_showname = name;
        army.f_binngli = soldiers;
        (army.f_x, army.f_y) = (x, y);
        return army;
    }
}
