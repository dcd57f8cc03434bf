namespace Fenggu.Game;

public sealed partial class GameController
{
    /// <summary>What a year does to a life value at the ages 10, 20 … 100.</summary>
    static readonly int[] YearlyVigour = [30, 20, 10, 0, -10, -20, -25, -30, -35, -40];

    /// <summary>The player grows a year older, pays his troops and gets the year's edicts.</summary>
    [Step<YearStart>(YearStart.Player)]
    public static void ResetZhuJue()
    {
        var (player, option) = (ZhuJue.I, Option.I);
        player.f_old = option.f_nian - player.f_chusheng;
        player.f_shiguan++;
        player.f_jidugongxian = 0;
        player.f_work_times = 0;
        ZhuJue.f_niangongxian = 0;
        PayPlayersTroops();
        MainUI.UpdateMian(player);
        option.f_tipo = GetXingMingUp(option.f_tipo, player.f_old, option.f_char_tipo);
        option.f_has_saima = false;
        option.f_zhengling = player.f_shenfen.isNormal() ? 4 : 8;
        if (player.f_shenfen is ShenFen.太守 or ShenFen.都督) Conquest.GrantMemorial();
        option.f_fangzhen_gongxian = false;
        option.f_use_zhengling = 0;
        option.f_jingguo++;
    }

    /// <summary>性命: a life value after another year at this age, with the person's own yearly bonus.</summary>
    public static int GetXingMingUp(int value, int old, int charvalue)
    {
        var last = YearlyVigour.Length - 1;
        var decade = Math.Clamp(old / 10 - 1, 0, last);
        var within = Mathf.FloorToInt((YearlyVigour[Math.Min(decade + 1, last)] - YearlyVigour[decade]) * (old % 10) / 10f);
        return Math.Clamp(value + charvalue + YearlyVigour[decade] + within + RandomA.Range(-2, 3), 0, 100);
    }

    /// <summary>家族: a year passes for the spouse and for the children who are not grown up.</summary>
    [Step<YearStart>(YearStart.Children)]
    public static void ResetJiaZu()
    {
        foreach (var member in M_S_JiaZu.All)
        {
            if (member.f_ispeiou) member.f_songli_cd -= GameDay.DaysInYear;
            else if (member is { f_is_chengnian: false, f_chengyuan: { } child }) RaiseChild(member, child);
        }
    }

    /// <summary>A child's ability closes a sixteenth of the gap to its maximum with each year of age, and never shrinks.</summary>
    public static void SetChildCurrent(M_S_ChildAttribute attribute)
    {
        var age = attribute.f_child!.f_old;
        if (age >= JiaZu.AdultAge)
        {
            attribute.f_current = attribute.f_max;
            return;
        }
        var inborn = RandomA.Range(1, 6);
        var grown = inborn + Mathf.RoundToInt((attribute.f_max - inborn) * age / (float)JiaZu.AdultAge);
        attribute.f_current = Math.Min(attribute.f_max, Math.Max(attribute.f_current, grown));
    }

    static void RaiseChild(M_S_JiaZu member, M_S_WuJiang child)
    {
        child.f_old = Option.I.f_nian - child.f_chusheng;
        if (child.f_old is > 1 and < JiaZu.AdultAge && member.f_peiyang_times < JiaZu.MostRaisings) member.f_peiyang_times++;
        foreach (var attribute in M_S_ChildAttribute.FindEntities(attribute => attribute.f_child == child)) SetChildCurrent(attribute);
    }

    /// <summary>Unpaid and unfed soldiers desert: up to half of them for the gold that is missing, and half for the grain.</summary>
    static void PayPlayersTroops()
    {
        var units = ZhuJue.I.GetBuQus();
        if (units.Count == 0) return;
        var (gold, grain) = units.Upkeep();
        static float Missing(int need, int stock) => stock < need && need > 0 ? (float)(need - stock) / need : 0;
        var desertion = 0.5f * Missing(gold, ZhuJue.f_gold) + 0.5f * Missing(grain, CangKu.Qty_LiangShi);
        ZhuJue.f_gold = Math.Max(0, ZhuJue.f_gold - gold);
        CangKu.Qty_LiangShi = Math.Max(0, CangKu.Qty_LiangShi - grain);
        foreach (var unit in units) unit.f_qty = Math.Max(0, unit.f_qty - Mathf.RoundToInt(desertion * unit.f_qty));
    }
}
