namespace Fenggu.Game;

// How strength is measured, and what the player and his helpers earn.
public partial class MissionPlus
{
    const int CloseEnoughToHelp = 60, LowestReward = 50, RewardAGrade = 5;
    const float ChainedReward = 0.9f, RatingsWorth = 0.083f, AbilitysWorth = 0.046f;

    public static float CountCanKaoNengLi(int shuxing) => Prowess.Expected(shuxing);

    public static Vector2 CountCanKaoNengLi(Vector2 attr) => Prowess.Expected(attr);

    public static float CountNengLi(float shuxing, float nengli) => Prowess.Of(shuxing, nengli);

    /// <summary>对手: a rating within the bounds, as high as the player's strength lies between theirs.</summary>
    public static int DuiShouNengLiByZhuJue(Vector2 ck_nengli, float zhujuenengli)
    {
        var bounds = Prowess.Expected(ck_nengli);
        var part = bounds.Y > bounds.X ? (Math.Clamp(zhujuenengli, bounds.X, bounds.Y) - bounds.X) / (bounds.Y - bounds.X) : 0;
        return Mathf.RoundToInt(ck_nengli.X + (ck_nengli.Y - ck_nengli.X) * part);
    }

    public static int GetDuiShouAttr() =>
        ZhuJue.I.f_guanjie switch { GuanJie.九品 => 15, GuanJie.八品 => 35, GuanJie.七品 => 55, GuanJie.六品 => 70, _ => 80 };

    public static int GetHelperRewardByNengLi(int nengli) => nengli / 100;

    public static int GetHelperRewardByShuXing(int shuxing) => shuxing / 120;

    public static int GetHelperReward(M_G_Mission Mission, M_S_WuJiang Helper) => Mathf.CeilToInt(Mission.f_nengli == ""
        ? Helper.Rating(Mission.f_attrtype) * RatingsWorth
        : (Helper.Rating(Mission.f_attrtype) + Helper.Ability(M_G_Attribute.Require(Mission.f_nengli))) * AbilitysWorth);

    /// <summary>The colleagues who are close enough to help, and still may this year.</summary>
    public static List<M_S_WuJiang> Helpers() => M_S_WuJiang.FindEntities(person =>
        person is { f_qinmi: >= CloseEnoughToHelp, f_helptimes: > 0 } && person.f_shili == ZhuJue.I.f_shili);

    /// <summary>The contribution that a helper adds: the same in the promise and in the result.</summary>
    public virtual int HelperPay(M_G_Mission template, M_S_WuJiang helper) => GetHelperReward(template, helper);

    public virtual int GetReward(bool isLianSuo, float random) =>
        Mathf.RoundToInt((LowestReward + RewardAGrade * (int)ZhuJue.I.f_guanjie) * random * (isLianSuo ? ChainedReward : 1));

    /// <summary>Pays the reward that the row holds.</summary>
    public void GongXianCount(M_S_Mission mission, MissionResultInfo result)
    {
        result.JiBenGongXian = mission.f_reward;
        result.PlusGongXian = mission.f_plusreward;
        PayPlayer(mission, result);
    }

    protected static int OwnContribution(MissionResultInfo result) =>
        result.JiBenGongXian + result.PlusGongXian + result.JiNengGongXian + result.WanChengGongXian;

    /// <summary>Spends the help of those who were chosen, and credits the sum.</summary>
    protected void PayPlayer(M_S_Mission mission, MissionResultInfo result)
    {
        foreach (var helper in Helpers().FindAll(person => person.f_isselected).Take(GetHelpQty()))
        {
            helper.f_helptimes--;
            helper.f_isselected = false;
            result.XieLiGongXian += HelperPay(mission.f_mission, helper);
        }
        result.TotalGongXian = OwnContribution(result) + result.XieLiGongXian;
        Merits.Credit(ZhuJue.I, result.TotalGongXian);
    }
}
