namespace Fenggu.Game;

/// <summary>计谋: harms a hostile neighbour in time of peace.</summary>
public abstract class SabotageStratagem(string failure) : Stratagem(failure)
{
    /// <summary>前线: the neighbours whose owners this city's faction is hostile to.</summary>
    public static List<M_S_City> GetQianXian(M_S_City city) =>
        [.. city.Neighbours().Where(other => other.f_shili != city.f_shili && Relations.IsHostile(city.f_shili, other.f_shili))];

    public override bool CanCreate(M_S_City city) => city.f_status == CityStatus.平常 && GetQianXian(city).Count >= 2;

    public override void CreateXianCe(M_G_XianCe xianCe, M_S_WuJiang wuJiang)
    {
        if (RandomA.Pick(GetQianXian(Home)) is { } target) Propose(xianCe, wuJiang, [target.f_name], ("city", target.ShowName()));
    }

    protected override bool HasTarget(M_S_XianCe proposal) => M_S_City.GetEntity(Aim(proposal)) != null;

    protected override string[] Subjects(M_S_XianCe proposal) => [M_S_City.GetEntity(Aim(proposal))?.ShowName() ?? "敌城"];

    protected sealed override string Apply(Success success) => Harm(M_S_City.Require(Aim(success.Proposal)), success);

    protected abstract string Harm(M_S_City target, Success success);
}

/// <summary>煽动: stirs the people up.</summary>
public sealed class XC_26_ShanDong() : SabotageStratagem("煽动{0}百姓的计谋失败了。")
{
    public override string Prospect(M_S_XianCe proposal) => "敌城繁荣约 -3";

    protected override string Harm(M_S_City target, Success success)
    {
        var loss = success.Around(3, great: 4.5f);
        target.f_fanrongdu = Math.Max(0, target.f_fanrongdu - loss);
        return $"{{0}}的繁荣度降低了{loss}。";
    }
}

/// <summary>破坏: undermines the walls.</summary>
public sealed class XC_27_PoHuai() : SabotageStratagem("破坏{0}城墙的计谋失败了。")
{
    public override string Prospect(M_S_XianCe proposal) =>
        $"敌城耐久{Breach(M_S_City.GetEntity(Aim(proposal))?.f_naijiu ?? 0, 18)}";

    protected override string Harm(M_S_City target, Success success)
    {
        var loss = success.Around(18, great: 27.000002f);
        target.f_naijiu = Conquest.Undermined(target.f_naijiu, loss);
        PendingSiege.Of(target, isAttack: false)?.CutWalls(loss);
        return $"{{0}}的耐久降低了{loss}。";
    }
}

/// <summary>Destroys money and grain.</summary>
public abstract class RaidStratagem(string failure) : SabotageStratagem(failure)
{
    public override string Prospect(M_S_XianCe proposal) => "敌城损失岁入钱粮的约一成";

    protected override string Harm(M_S_City target, Success success)
    {
        target.f_zijin = Math.Max(0, target.f_zijin - success.ShareOf(target.ZiJinIn()));
        target.f_liangcao = Math.Max(0, target.f_liangcao - success.ShareOf(target.LiangCaoIn()));
        return success.IsGreat ? "{0}的物资大幅减少了。" : "{0}的物资减少了。";
    }
}

/// <summary>放火: sets the storehouses on fire.</summary>
public sealed class XC_28_FangHuo() : RaidStratagem("在{0}城内放火的计谋失败了。");

/// <summary>掠夺: plunders the villages.</summary>
public sealed class XC_29_LueDuo() : RaidStratagem("掠夺{0}附近村庄的计划失败了。");

/// <summary>谣言: rumours wear down the officers' loyalty, the more the less upright they are.</summary>
public sealed class XC_30_YaoYan() : SabotageStratagem("在{0}制造谣言的计划失败了。")
{
    public override string Prospect(M_S_XianCe proposal) => "敌城武将的忠诚至多 -4";

    protected override string Harm(M_S_City target, Success success)
    {
        foreach (var officer in target.GetWuJiangs().Where(officer => officer.f_shenfen.isNormal()))
            officer.f_zhongcheng -= (success.IsGreat ? RandomA.Range(4, 8) : 4) - officer.f_yili;
        return success.IsGreat ? "{0}的武将忠诚大幅降低了。" : "{0}的武将忠诚降低了。";
    }
}
