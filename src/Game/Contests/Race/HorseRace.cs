namespace Fenggu.Game;

/// <summary>How high the stakes of a paid race are.</summary>
public enum SaiMaLv { 初级, 中级, 高级 }

/// <summary>One round of a race.</summary>
public sealed record Heat(RaceRun Player, RaceRun Enemy)
{
    public bool IsWon => Player.Seconds <= Enemy.Seconds;

    public float FirstArrival => Math.Min(Player.Seconds, Enemy.Seconds);

    public float LastArrival => Math.Max(Player.Seconds, Enemy.Seconds);
}

/// <summary>赛马, without a screen: three rounds of one horse against one, and who is found to ride against the player.</summary>
public static class HorseRace
{
    public const int Rounds = 3;
    const int GrownUp = 20;

    // By level, then by round.
    static readonly (Rare Least, Rare Most)[][] RivalGrades =
    [
        [(Rare.凡品, Rare.凡品), (Rare.凡品, Rare.上品), (Rare.上品, Rare.珍品)],
        [(Rare.凡品, Rare.上品), (Rare.上品, Rare.珍品), (Rare.珍品, Rare.逸品)],
        [(Rare.上品, Rare.珍品), (Rare.珍品, Rare.逸品), (Rare.逸品, Rare.逸品)],
    ];

    public static List<M_S_BaoWu> PlayersHorses => M_S_BaoWu.By_wujiang(ZhuJue.I).FindAll(item => item.f_baowu.f_itemtype == ItemType.骏马);

    public static List<Heat> Run(List<M_S_BaoWu> ours, List<M_S_BaoWu> theirs) =>
        [.. ours.Zip(theirs, (own, rival) => new Heat(new(own.f_yidongli), new(rival.f_yidongli))).Take(Rounds)];

    public static FightResult Result(List<Heat> heats) =>
        2 * heats.Count(heat => heat.IsWon) > heats.Count ? FightResult.Win : FightResult.Lost;

    /// <summary>Where no breed has the grade wanted, any common one runs.</summary>
    public static List<M_G_BaoWu> DrawRivalBreeds(SaiMaLv level)
    {
        var breeds = M_G_BaoWu.FindEntities(kind => kind is { f_itemtype: ItemType.骏马, f_isunique: false });
        M_G_BaoWu Draw((Rare Least, Rare Most) grade) =>
            RandomA.Pick(breeds.FindAll(breed => breed.f_rare >= grade.Least && breed.f_rare <= grade.Most)) ?? RandomA.One(breeds);
        return [.. RivalGrades[(int)level].Select(Draw)];
    }

    /// <summary>A grown stranger with the looks of some general. He exists until <see cref="Dismiss"/>.</summary>
    public static M_S_WuJiang HireRival()
    {
        var rival = RandomA.One(M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将)).Duplicate();
        rival.f_name = ID.create();
        rival.f_old = Math.Max(rival.f_old, GrownUp);
        (rival.f_xing, rival.f_ming, rival.f_zi) = XingMing.RandomName(rival.f_sex);
        return rival;
    }

    public static void Dismiss(M_S_WuJiang rival, IEnumerable<M_S_BaoWu> horses)
    {
        foreach (var horse in horses.Reverse()) horse.DeleteWithDetail();
        rival.Delete();
    }
}
