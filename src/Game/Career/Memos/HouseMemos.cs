namespace Fenggu.Game;

/// <summary>The memos on the mansion, its troops and its stables.</summary>
static class HouseMemos
{
    public static bool HasDrillGround => Built("练武场") != null;

    public static M_S_FuDiSheShi? Built(string name) => Mansion.Find(name) is { f_isunlock: true } facility ? facility : null;

    public static string? Vacancies()
    {
        if (!HasDrillGround || WuGuanManager.BuQuShengYuRenShu() < 1) return null;
        return WuGuanManager.IsOpen(WuGuanManager._募兵)
            ? "你的部曲尚未满员，去各城的<color=#0A73A6>农场</color>募兵吧。"
            : "你的部曲尚未满员。官至七品，便可去各城的<color=#0A73A6>农场</color>募兵。";
    }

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

    public static List<M_S_FuDiSheShi> Extensible => Mansion.Buildings.FindAll(facility => new BuildPlan(facility).CanBuild);

    public static string? Extensions()
    {
        var ready = Extensible;
        if (ready.Count == 0) return null;
        return ready.Select(facility => facility.f_showname.BanKuoHao()).Join("、") + "可以扩建，去<color=#0A73A6>将军府</color>进行操作吧。";
    }

    public static int GrownFoals() => M_S_MaShe.All.Count(Stable.IsGrown);

    static string? Both(bool first, string one, bool second, string other) => (first, second) switch
    {
        (true, true) => $"{one}和{other}",
        (true, false) => one,
        (false, true) => other,
        _ => null,
    };
}
