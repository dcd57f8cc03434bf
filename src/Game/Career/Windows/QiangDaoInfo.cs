namespace Fenggu.Game;

/// <summary>强盗: what is known of a lair beforehand.</summary>
public sealed class QiangDaoInfo(M_S_MapPoint lair)
{
    readonly string bestPrize = Lairs.Loot(lair).FirstOrDefault()?.ColoredName() ?? "";

    public M_S_MapPoint MapPoint => lair;

    public int RenShu { get; } = Lairs.Garrison(lair);

    public string Reward => bestPrize == "" ? "" : bestPrize + "等";

    /// <summary>The days to the city that it lies by.</summary>
    public string GetLuCheng() => DutyTexts.DaysTo(lair.f_city?.f_pos ?? lair.f_pos);

    public Stars Danger() => new(Lairs.Difficulty(lair) + 1, count: 4, size: 44);

    /// <summary>For the windows that lead to the attack.</summary>
    public Node[] Terms() =>
    [
        new Field("凶险", Danger()),
        new Field("守军", $"{RenShu}人"),
        new Field("部曲", $"{DutyFight.OwnSoldiers}人"),
        new Field("获得", new[] { bestPrize, "资金 · 粮草 · 生产图纸 · 宝物" }.Join("\n")),
    ];
}
