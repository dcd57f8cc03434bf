namespace Fenggu.Game.Tests;

/// <summary>A battlefield to put armies on, led by generals who know no skills until they are taught.</summary>
public abstract class FieldTest : LittleWorld
{
    readonly Queue<string> generals = new(["关羽", "张飞", "赵云", "马超", "黄忠", "魏延"]);
    TempField? ground;

    /// <summary>The plain, unless another was asked for first: its road runs up column 2, to the main city on (2, 8).</summary>
    protected TempField Field(BattleGroundType type = BattleGroundType.平原, MapPointType kind = MapPointType.历史事件) =>
        ground ??= TempField.Open("演武", type, kind);

    protected M_S_Army Put(ArmyType side, int x, int y, int soldiers = 3000, ZhenXing formation = ZhenXing.方阵, string? skill = null)
    {
        var leader = Taught(generals.Dequeue(), skill);
        return Field().AddArmy(side, side != ArmyType.敌军, leader, formation, M_G_BingZhong.Require("步兵"), soldiers, (x, y));
    }

    /// <summary>Somebody who knows this skill alone, or none.</summary>
    protected static M_S_WuJiang Taught(string name, string? skill)
    {
        var general = Person(name);
        foreach (var known in M_S_Skill.FindEntities(row => row.f_wujiang == general)) known.Delete();
        if (skill != null) M_S_Skill.Create(general, M_G_Skill.Require(skill), isLearned: true);
        return general;
    }

    protected FieldBattle Begin(params BattleShengLiTiaoJian[] victories) => new(Field().Point, 15, [.. victories]);

    protected static Army On(FieldBattle battle, int x, int y) =>
        battle._Armies.Last(army => army.Cell == new BattleCell(x, y) && !army.IsWall);

    /// <summary>With all strengths 100, so that its blows can be worked out by hand.</summary>
    protected static Army Evened(Army army)
    {
        army.Att_Ground = 100;
        army.Def_Ground = 100;
        army.Sht_Ground = 100;
        army.Ruin_Ground = 100;
        army.Att_City = 100;
        army.Def_City = 100;
        return army;
    }

    protected static void Strike(FieldBattle battle, Army army, int x, int y) =>
        battle.ArmyMoveSkip(army, battle.Grid.AttackOn(new(x, y), army.Cell, army)!);
}
