namespace Fenggu.Game;

/// <summary>A battle of a quiz, on the mission's map point: the player's retinue and his companions' against armies made for it.</summary>
public sealed class QuizBattle
{
    /// <summary>The chains whose battles are mock ones and cost no soldiers.</summary>
    public static readonly IReadOnlyList<string> Drills = ["军事演练普通", "军事演练成功"];

    const int Rounds = 15, FullMorale = 100;
    const float DeputysShare = 0.8f;

    readonly Skirmish skirmish;

    /// <param name="ground">Any open country when none is named.</param>
    public QuizBattle(M_S_MapPoint point, string? ground)
    {
        skirmish = new(point, ground == null ? null : Enum.Parse<BattleGroundType>(ground));
        // A save may hold the armies of a battle that was never fought to its end.
        TempField.Clear(point);
    }

    /// <summary>The soldiers of each enemy army, from a battle's numbers: command, armies, soldiers of the first.</summary>
    public static List<int> EnemySoldiers(List<int> numbers) =>
        [numbers[2], .. Enumerable.Repeat(Mathf.RoundToInt(numbers[2] * DeputysShare), Math.Min(numbers[1], Skirmish.Places) - 1)];

    public static ZhenXing RandomZhenXing(M_S_WuJiang person) => GameAutoBattle.Army.RandomZhenXing([person]).f_zhenxing;

    /// <param name="numbers">As for <see cref="EnemySoldiers"/>, and perhaps the morale.</param>
    public void MusterEnemy(M_S_WuJiang commander, M_S_WuJiang deputy, List<int> numbers)
    {
        var morale = numbers is [_, _, _, var given, ..] ? given : FullMorale;
        foreach (var (place, soldiers) in EnemySoldiers(numbers).Index())
            skirmish.AddFoe(place, place == 0 ? commander : deputy, soldiers, troopLevel: 1, morale);
    }

    /// <summary>A companion without soldiers leaves his place empty.</summary>
    public void MusterOwn(List<M_S_WuJiang> companions)
    {
        skirmish.AddOwn(0, ZhuJue.I, Option.I.f_zhujuezhenxing);
        foreach (var (index, companion) in companions.Take(Skirmish.Places - 1).Index())
            if (companion.GetBuQus().GetTotalBingLi() > 0) skirmish.AddOwn(index + 1, companion, RandomZhenXing(companion));
    }

    public void Begin(Action<FightOutcome> then) => skirmish.Begin(Rounds, then);
}
