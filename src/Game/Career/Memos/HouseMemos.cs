namespace Fenggu.Game;

/// <summary>The memos on the mansion, its troops and its stables.</summary>
static class HouseMemos
{
    public static bool HasDrillGround => Built("练武场") != null;

    public static M_S_FuDiSheShi? Built(string name) => Household.Facility(name) is { f_isunlock: true } facility ? facility : null;

    public static string? Losses()
    {
        if (!HasDrillGround) return null;
        var cause = Both(ZhuJue.I.GetBuQus().Exists(unit => unit.f_qty < unit.f_maxqty), "兵力损失", ZhuJue.I.f_shiqi < 100, "士气下降");
        return cause == null ? null : $"你的部曲因战斗造成了{cause}，去<color=#B2C3E5>练武场</color>进行恢复吧。";
    }

    public static string? Upkeep()
    {
        if (!HasDrillGround) return null;
        var (gold, grain) = ZhuJue.I.GetBuQus().Upkeep();
        var lacking = Both(ZhuJue.f_gold < gold, "资金", CangKu.Qty_LiangShi < grain, "粮食");
        return lacking == null ? null : $"你的{lacking}无法满足部曲的开销，季度结束时将会有逃兵出现。";
    }

    public static string? Extensions()
    {
        var ready = M_S_FuDiSheShi.FindEntities(facility => facility.f_zhiye == ZhuJue.I.f_wj_zhiye && CanExtend(facility));
        if (ready.Count == 0) return null;
        return ready.Select(facility => facility.f_showname.BanKuoHao()).Join("、") + "可以扩建，去<color=#0A73A6>将军府</color>进行操作吧。";
    }

    public static int GrownFoals() =>
        M_S_MaShe.All.Count(foal => (Option.I.f_nian - foal.f_year) * GameDay.DaysInYear + Option.f_day - foal.f_day >= foal.f_maxday);

    static string? Both(bool first, string one, bool second, string other) => first ? second ? $"{one}和{other}" : one : second ? other : null;

    static bool CanExtend(M_S_FuDiSheShi facility)
    {
        if (facility.f_lv >= facility.f_maxlv) return false;
        if (M_G_FuDiSheShiLv.FindEntity(row => row.f_sheshiname == facility.f_name && row.f_lv == facility.f_lv + 1) is not { } next) return false;
        static bool Covers(int stock, int cost) => stock >= (TeChang.Contains("节用") ? Mathf.CeilToInt(cost * 0.8f) : cost);
        return (next.f_needguanjie == GuanJie.无 ? Household.Facility("将军府")?.f_lv >= next.f_needzhengtinglv : ZhuJue.I.f_guanjie >= next.f_needguanjie)
            && Covers(ZhuJue.f_gold, next.f_shengjizijin) && Covers(CangKu.Qty_MuCai, next.f_shengjimucai)
            && Covers(CangKu.Qty_TieKuang, next.f_shengjitiekuang) && Covers(CangKu.Qty_LiangShi, next.f_shengjiliangshi)
            && (next.f_shengjiteshucailiao == "" || Covers(CangKu.GetCaiLiaoQty(next.f_shengjiteshucailiao), next.f_shengjiteshucailiaoqty));
    }
}
