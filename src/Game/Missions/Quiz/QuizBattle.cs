namespace Fenggu.Game;

/// <summary>A battle of a quiz, on the mission's map point: the player's retinue and his companions' against armies made for it.</summary>
public sealed class QuizBattle
{
    public const int MostArmies = 5;

    /// <summary>The chains whose battles are mock ones and cost no soldiers.</summary>
    public static readonly IReadOnlyList<string> Drills = ["军事演练普通", "军事演练成功"];

    const int Rounds = 15, ActionPoints = 8, FullMorale = 100, Formations = 8, OwnRow = 0, EnemyRow = 8;
    const float DeputysShare = 0.8f;

    static readonly int[] EnemyColumns = [2, 1, 3, 0, 4], OwnColumns = [2, 3, 1, 0, 4];

    static readonly BattleGroundType[] Grounds =
        [BattleGroundType.野一般, BattleGroundType.野平原, BattleGroundType.野水战, BattleGroundType.野密林];

    readonly M_S_MapPoint field;

    /// <param name="ground">Any open country when none is named.</param>
    public QuizBattle(M_S_MapPoint field, string? ground)
    {
        this.field = field;
        field.f_param = [ground ?? $"{RandomA.Pick(Grounds)}"];
        // A save may hold the armies of a battle that was never fought to its end.
        ClearField(field);
    }

    /// <summary>The soldiers of each enemy army, from a battle's numbers: command, armies, soldiers of the first.</summary>
    public static List<int> EnemySoldiers(List<int> numbers) =>
        [numbers[2], .. Enumerable.Repeat(Mathf.RoundToInt(numbers[2] * DeputysShare), Math.Min(numbers[1], MostArmies) - 1)];

    /// <summary>Takes the armies away, and the units that were made for them.</summary>
    public static void ClearField(M_S_MapPoint field)
    {
        foreach (var army in M_S_Army.By_zhanchang(field))
        {
            foreach (var unit in army.f_buqus.FindAll(unit => unit is { f_istemp: true, IsDeleted: false })) unit.Delete();
            army.Delete();
        }
    }

    public static ZhenXing RandomZhenXing() => (ZhenXing)RandomA.Range(0, Formations);

    public static ZhenXing RandomZhenXing(M_S_WuJiang person) => RandomA.Pick(person.KnownFormations())?.f_zhenxing ?? default;

    /// <param name="numbers">As for <see cref="EnemySoldiers"/>, and perhaps the morale.</param>
    public void MusterEnemy(M_S_WuJiang commander, M_S_WuJiang deputy, List<int> numbers)
    {
        foreach (var (place, soldiers) in EnemySoldiers(numbers).Index())
        {
            var unit = M_S_BuQu.NewEntity();
            unit.f_name = ID.create();
            unit.f_bingzhong = RandomA.Pick(QA_Common.TroopsOf(level: 1));
            unit.f_qty = unit.f_maxqty = soldiers;
            unit.f_istemp = true;
            var army = Army(place == 0 ? commander : deputy, [unit], RandomZhenXing(), isOwn: false, place);
            army.f_shiqi = numbers is [_, _, _, var morale, ..] ? morale : FullMorale;
        }
    }

    /// <summary>A companion without soldiers leaves his place empty.</summary>
    public void MusterOwn(List<M_S_WuJiang> companions)
    {
        Army(ZhuJue.I, ZhuJue.I.GetBuQus(), Option.I.f_zhujuezhenxing, isOwn: true, place: 0);
        foreach (var (index, companion) in companions.Take(MostArmies - 1).Index())
            if (companion.GetBuQus().GetTotalBingLi() > 0)
                Army(companion, companion.GetBuQus(), RandomZhenXing(companion), isOwn: true, index + 1);
    }

    public void Begin(Action then) => SideTrip.Battle(field, Rounds, [BattleShengLiTiaoJian.全歼], then);

    M_S_Army Army(M_S_WuJiang leader, List<M_S_BuQu> units, ZhenXing formation, bool isOwn, int place) => M_S_Army.NewEntity(army =>
    {
        army.f_name = ID.create();
        army.f_zhanchang = field;
        army.f_armytype = isOwn ? ArmyType.自军 : ArmyType.敌军;
        army.f_isattacker = isOwn;
        army.f_wujiang1 = leader;
        army.f_showname = leader.FullName();
        army.f_zhenxing = formation;
        army.f_shiqi = leader.f_shiqi;
        army.f_xingdongli = ActionPoints;
        army.f_buqus = units;
        army.f_binngli = units.GetTotalBingLi();
        (army.f_x, army.f_y) = isOwn ? (OwnColumns[place], OwnRow) : (EnemyColumns[place], EnemyRow);
    });
}
