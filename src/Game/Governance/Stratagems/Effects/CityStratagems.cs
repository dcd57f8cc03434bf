namespace Fenggu.Game;

/// <summary>Brings in money, and its own price with it.</summary>
public abstract class FundsStratagem(string failure) : Stratagem(failure)
{
    public override string Prospect(M_S_XianCe proposal) => $"资金{About(Home.ZiJinIn())}，并收回本钱";

    protected override string Apply(Success success)
    {
        var amount = success.ShareOf(Home.ZiJinIn()) + success.Proposal.f_xiance.f_cost;
        Home.f_zijin += amount;
        return $"{{0}}的资金增加了{amount}。";
    }
}

/// <summary>投资: investing.</summary>
public sealed class XC_01_TouZi() : FundsStratagem("{0}的投资失败了。");

/// <summary>集市: order in the market.</summary>
public sealed class XC_02_JiShi() : FundsStratagem("无法恢复{0}的集市秩序。");

/// <summary>金矿: mining gold.</summary>
public sealed class XC_03_JinKuang() : FundsStratagem("{0}附近的金矿开采失败了。");

/// <summary>窃贼: catching thieves.</summary>
public sealed class XC_04_QieZei() : FundsStratagem("抓捕{0}窃贼的行动失败了。");

/// <summary>Brings in grain.</summary>
public abstract class GrainStratagem(string failure) : Stratagem(failure)
{
    public override string Prospect(M_S_XianCe proposal) => $"粮食{About(Home.LiangCaoIn())}";

    protected override string Apply(Success success)
    {
        var amount = success.ShareOf(Home.LiangCaoIn());
        Home.f_liangcao += amount;
        return $"{{0}}的粮食增加了{amount}。";
    }
}

/// <summary>屯田: soldiers till the land.</summary>
public sealed class XC_05_TunTian() : GrainStratagem("{0}屯田工作失败了。");

/// <summary>水利: dykes and canals.</summary>
public sealed class XC_06_ShuiLi() : GrainStratagem("{0}水利设施修建失败了。");

/// <summary>收成: bringing the harvest in.</summary>
public sealed class XC_07_ShouCheng() : GrainStratagem("{0}粮食收成工作失败了。");

/// <summary>村庄: guarding the villages.</summary>
public sealed class XC_08_CunZhuang() : GrainStratagem("{0}的村庄保护工作失败了。");

/// <summary>Mends walls that are damaged.</summary>
public abstract class WallStratagem(string failure) : Stratagem(failure)
{
    public override bool CanCreate(M_S_City city) => city.f_naijiu < city.f_maxnaijiu;

    public override string Prospect(M_S_XianCe proposal) => $"耐久{About(CityGrowth.Repairs(Home))}（现为 {Home.f_naijiu}/{Home.f_maxnaijiu}）";

    protected override string Apply(Success success)
    {
        var amount = success.ShareOf(CityGrowth.Repairs(Home));
        var gain = Math.Min(amount, Home.f_maxnaijiu - Home.f_naijiu);
        Home.f_naijiu += gain;
        // A siege is fought over the walls as it found them.
        PendingSiege.Of(Home, isAttack: false)?.Battle.f_defen_naijiu += gain;
        return $"{{0}}的耐久增加了{amount}。";
    }
}

/// <summary>城墙: repairing the walls.</summary>
public sealed class XC_09_ChengQiang() : WallStratagem("{0}的城墙修葺工作失败了。");

/// <summary>城门: strengthening the gates.</summary>
public sealed class XC_10_ChengWen() : WallStratagem("{0}的城门加固工作失败了。");

/// <summary>岗哨: more watch posts.</summary>
public sealed class XC_11_GangShao() : WallStratagem("{0}的岗哨增设工作失败了。");

/// <summary>拒马: barriers against horsemen.</summary>
public sealed class XC_12_JuMa() : WallStratagem("{0}的生产鹿角拒马工作失败了。");

/// <summary>Restores order, so that the city prospers.</summary>
public abstract class OrderStratagem(string failure) : Stratagem(failure)
{
    public override bool CanCreate(M_S_City city) => city.f_fanrongdu < CityGrowth.MaxProsperity;

    public override string Prospect(M_S_XianCe proposal) => $"繁荣{About(CityGrowth.Prosperity(Home))}（现为 {Home.f_fanrongdu}）";

    protected override string Apply(Success success)
    {
        var amount = success.ShareOf(CityGrowth.Prosperity(Home));
        Home.f_fanrongdu = Math.Min(Home.f_fanrongdu + amount, CityGrowth.MaxProsperity);
        return $"{{0}}的繁荣度提高了{amount}。";
    }
}

/// <summary>强盗: catching robbers.</summary>
public sealed class XC_39_QiangDao() : OrderStratagem("{0}的强盗抓拿失败了。");

/// <summary>治安: keeping the peace.</summary>
public sealed class XC_40_ZhiAn() : OrderStratagem("{0}的治安维持失败了。");

/// <summary>道路: repairing the highways.</summary>
public sealed class XC_41_DaoLu() : OrderStratagem("{0}的交通要道修缮失败了。");

/// <summary>山贼: putting down hill bandits.</summary>
public sealed class XC_42_ShuiZei() : OrderStratagem("{0}的山贼讨伐失败了。");
