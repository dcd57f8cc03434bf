namespace Fenggu.Game;

/// <summary>A battle of a quiz, on the mission's map point: the player's retinue and his companions' against armies made for it.</summary>
public sealed class QuizBattle
{
    public const int MostArmies = 5;

    /// <summary>The chains whose battles are mock ones and cost no soldiers.</summary>
    public static readonly IReadOnlyList<string> Drills = ["军事演练普通", "军事演练成功"];

    const int Rounds = 15, FullMorale = 100, Formations = 8, OwnRow = 0, EnemyRow = 8;
    const float DeputysShare = 0.8f;

    static readonly int[] EnemyColumns = [2, 1, 3, 0, 4], OwnColumns = [2, 3, 1, 0, 4];

    static readonly BattleGroundType[] Grounds =
        [BattleGroundType.野一般, BattleGroundType.野平原, BattleGroundType.野水战, BattleGroundType.野密林];

    readonly TempField field;

    /// <param name="ground">Any open country when none is named.</param>
    public QuizBattle(M_S_MapPoint point, string? ground)
    {
        field = new(point, ground == null ? RandomA.Pick(Grounds) : Enum.Parse<BattleGroundType>(ground));
        // A save may hold the armies of a battle that was never fought to its end.
        TempField.Clear(point);
    }

    /// <summary>The soldiers of each enemy army, from a battle's numbers: command, armies, soldiers of the first.</summary>
    public static List<int> EnemySoldiers(List<int> numbers) =>
        [numbers[2], .. Enumerable.Repeat(Mathf.RoundToInt(numbers[2] * DeputysShare), Math.Min(numbers[1], MostArmies) - 1)];

    public static ZhenXing RandomZhenXing() => (ZhenXing)RandomA.Range(0, Formations);

    public static ZhenXing RandomZhenXing(M_S_WuJiang person) => RandomA.Pick(person.KnownFormations())?.f_zhenxing ?? default;

    /// <param name="numbers">As for <see cref="EnemySoldiers"/>, and perhaps the morale.</param>
    public void MusterEnemy(M_S_WuJiang commander, M_S_WuJiang deputy, List<int> numbers)
    {
        var morale = numbers is [_, _, _, var given, ..] ? given : FullMorale;
        foreach (var (place, soldiers) in EnemySoldiers(numbers).Index())
            field.AddArmy(ArmyType.敌军, isAttacker: false, place == 0 ? commander : deputy, RandomZhenXing(),
                RandomA.Pick(QA_Common.TroopsOf(level: 1))!, soldiers, (EnemyColumns[place], EnemyRow), morale);
    }

    /// <summary>A companion without soldiers leaves his place empty.</summary>
    public void MusterOwn(List<M_S_WuJiang> companions)
    {
        field.AddRetinue(ZhuJue.I, Option.I.f_zhujuezhenxing, (OwnColumns[0], OwnRow));
        foreach (var (index, companion) in companions.Take(MostArmies - 1).Index())
            if (companion.GetBuQus().GetTotalBingLi() > 0)
                field.AddRetinue(companion, RandomZhenXing(companion), (OwnColumns[index + 1], OwnRow));
    }

    public void Begin(Action then) => SideTrip.Battle(field.Point, Rounds, [BattleShengLiTiaoJian.全歼], then);
}
