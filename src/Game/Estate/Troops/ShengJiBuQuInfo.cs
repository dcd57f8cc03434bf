namespace Fenggu.Game;

/// <summary>A unit in the batch upgrade: whether it takes part, and into which type. It starts with one that the player has.</summary>
public sealed class ShengJiBuQuInfo
{
    public ShengJiBuQuInfo(M_S_BuQu unit)
    {
        buQu = unit;
        shengJiBingZhongs = unit.f_bingzhong.Successors;
        bingZhongIndex =
            TrainingGround.Units.Select(own => shengJiBingZhongs.IndexOf(own.f_bingzhong)).FirstOrDefault(index => index >= 0);
    }

    public M_S_BuQu buQu { get; }

    public List<M_G_BingZhong> shengJiBingZhongs { get; }

    public int bingZhongIndex { get; set; }

    public bool isSelect { get; set; } = true;

    public TroopUpgrade Upgrade => new(buQu, shengJiBingZhongs[bingZhongIndex], Troops.Ready(buQu));
}
