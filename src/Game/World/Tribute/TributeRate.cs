namespace Fenggu.Game;

/// <summary>What a city sends its ruler each year. The chances are in percent.</summary>
public readonly record struct TributeRate(int Speciality, int Wood, int Iron, int BlueprintChance, int TreasureChance)
{
    /// <summary>A better governor sends more; a military one more iron than wood, the others more wood than iron.</summary>
    public static TributeRate Under(M_S_WuJiang governor)
    {
        TributeRate rate = governor.f_rare switch
        {
            WuJiang_Rare.丁 => new(3, 800, 1000, 30, 20),
            WuJiang_Rare.丙 => new(4, 900, 1150, 40, 25),
            WuJiang_Rare.乙 => new(5, 1000, 1300, 50, 30),
            WuJiang_Rare.甲 => new(6, 1200, 1500, 60, 40),
            WuJiang_Rare.绝 => new(8, 1500, 1800, 75, 50),
            _ => default,
        };
        return governor.f_wj_zhiye == ZhiYe.武官 ? rate : rate with { Wood = rate.Iron, Iron = rate.Wood };
    }
}
