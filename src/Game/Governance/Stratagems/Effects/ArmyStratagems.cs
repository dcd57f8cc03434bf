namespace Fenggu.Game;

/// <summary>Raises soldiers, as far as the garrison's plan has room for them.</summary>
public abstract class LevyStratagem(string failure) : Stratagem(failure)
{
    public override bool CanCreate(M_S_City city) => M_S_CityBingZhongPeiZhi.FirstBy_city(city) != null && new Garrison(city).Room > 0;

    public override string Prospect(M_S_XianCe proposal)
    {
        var garrison = new Garrison(Home);
        var places = Math.Max(0, Math.Min(garrison.Room, garrison.Places));
        return $"兵力{About(Math.Min(CityGrowth.Recruits(Home), places / Success.Share))}（现为 {Home.Soldiers()}/{Home.f_maxbingli}）";
    }

    protected override bool HasTarget(M_S_XianCe proposal) => M_S_CityBingZhongPeiZhi.FirstBy_city(Home) != null;

    protected override string Apply(Success success)
    {
        var recruits = success.ShareOf(CityGrowth.Recruits(Home));
        new Garrison(Home).Levy(recruits);
        return $"{{0}}的兵力增加了{recruits}。";
    }
}

/// <summary>乡勇: recruiting village braves.</summary>
public sealed class XC_13_XiangYong() : LevyStratagem("{0}的招募乡勇工作失败了。");

/// <summary>山民: enlisting the hill people.</summary>
public sealed class XC_14_ShanMin() : LevyStratagem("{0}的收编山民工作失败了。");

/// <summary>叛乱: putting down a revolt.</summary>
public sealed class XC_15_PanLuan() : LevyStratagem("{0}的叛乱镇压失败了。");

/// <summary>流民: settling refugees.</summary>
public sealed class XC_16_LiuMin() : LevyStratagem("{0}的流民安抚失败了。");

/// <summary>Arms the garrison better, which counts as its experience.</summary>
public abstract class ArmsStratagem(string failure) : Stratagem(failure)
{
    public override bool CanCreate(M_S_City city) => city.GetBuQus().Exists(unit => unit.f_bingzhong.f_cost > 0);

    public override string Prospect(M_S_XianCe proposal) => "守军获得经验，一部分士兵随即升级";

    protected override string Apply(Success success)
    {
        Home.GetBuQus().AddExp(success.ShareOf(Mathf.RoundToInt(CityGrowth.Drill(Home))), autoUpgrade: true);
        return "{0}的军队战斗力增加了。";
    }
}

/// <summary>铁矿: prospecting for ore.</summary>
public sealed class XC_17_TieKuang() : ArmsStratagem("{0}的探寻矿脉工作失败了。");

/// <summary>木材: felling timber.</summary>
public sealed class XC_18_MuCai() : ArmsStratagem("{0}的采集木材工作失败了。");

/// <summary>武器: building siege engines.</summary>
public sealed class XC_19_WuQi() : ArmsStratagem("{0}的攻城器械生产工作失败了。");

/// <summary>军马: breeding warhorses.</summary>
public sealed class XC_20_JunMa() : ArmsStratagem("{0}的培育军马工作失败了。");
