namespace Fenggu.Game;

// One check a kind of affair. Those that take some thought lie in ServiceMemos, GearMemos and HouseMemos.
public sealed partial class GameJiYaoManager
{
    static readonly Action[] Checks =
    [
        CheckMission, CheckDuShu, CheckGongXian, CheckJunShi, CheckWuYi, CheckWeapon, CheckWenJi, CheckZuoQi, CheckBuQu, CheckShiQi,
        CheckBuQuUpgrade, CheckTongLiao, CheckKaiXiao, CheckFuDiShengJi, CheckNewMenKe, CheckKongXianMenKe, CheckMenKeRenWu, CheckTuZhi,
        CheckMaJu, CheckMaShe, CheckFangKe, CheckChengJiu, CheckMingShu, CheckTiPo, CheckShengBing, CheckWuShengDan,
        CheckZiYuanShangJiao, CheckPeiYangZiNv, CheckYuanFu,
    ];

    static IEnumerable<M_S_JiaZu> Minors => M_S_JiaZu.All.Where(member => member is { f_ispeiou: false, f_is_chengnian: false });

    /// <summary>Also marks a delivery as ready or not, even while the entry is dismissed.</summary>
    public static void CheckMission() => Tell("任务", ServiceMemos.Mission());

    public static void CheckDuShu() => Show(FirstReading, M_S_LessonII.All.Any(book => book.f_qty > 0));

    public static void CheckGongXian()
    {
        var (text, isBad) = ServiceMemos.Contribution();
        Tell("往季贡献", text);
        if (text != null) Undismissed("往季贡献")?.f_isbad = isBad;
    }

    public static void CheckJunShi() => Show("军事能力", ServiceMemos.LagsInCommand());

    public static void CheckWuYi() => Show("武艺能力", ServiceMemos.LagsInArms());

    public static void CheckWeapon() => Tell("更好的武器", GearMemos.Weapon());

    public static void CheckWenJi() => Tell("更好的文集", GearMemos.Anthology());

    public static void CheckZuoQi() => Tell("更好的坐骑", GearMemos.Mount());

    public static void CheckBuQu() => Tell("部曲招募", HouseMemos.Vacancies());

    public static void CheckShiQi() => Tell("部曲士气", HouseMemos.Losses());

    public static void CheckBuQuUpgrade() =>
        Show("部曲升级", HouseMemos.HasDrillGround && ZhuJue.I.GetBuQus().Exists(unit => unit.f_upgradenumbers > 0));

    public static void CheckTongLiao() => Show("同僚数量", ServiceMemos.LacksColleagues());

    public static void CheckKaiXiao() => Tell("部曲开销", HouseMemos.Upkeep());

    public static void CheckFuDiShengJi() => Tell("府邸升级", HouseMemos.Extensions());

    public static void CheckNewMenKe() =>
        Show("更多门客", HouseMemos.Built("议事厅") is { f_params_int: [var room, ..] } hall && hall.f_value_int < room);

    public static void CheckKongXianMenKe() => Show("空闲门客", HouseMemos.Built("议事厅") != null && Retainers.Idle > 0);

    public static void CheckMenKeRenWu() => Show("门客任务", M_S_MenKeRenWu.All.Any(task => task.f_isfinish));

    public static void CheckTuZhi() => Tell("高级图纸", GearMemos.Forging());

    public static void CheckMaJu()
    {
        var grown = HouseMemos.GrownFoals();
        Tell("马驹成熟", $"你有{grown}匹马驹已成成熟了，去<color=#0A73A6>马舍</color>进行操作吧。");
        Show("马驹成熟", grown > 0);
    }

    public static void CheckMaShe() =>
        Show("马舍空位", HouseMemos.Built("马舍") is { f_params_int: [var stalls, ..] } && M_S_MaShe.CountEntities < stalls);

    public static void CheckFangKe() => Show("访客", Visits.Waiting().Count > 0);

    public static void CheckChengJiu() => Show("成就", Achievements.Claimable > 0);

    public static void CheckMingShu() => Show("命数", Option.I.f_mingshu < ZhuJue.f_old);

    public static void CheckTiPo() => Show("体魄", Option.I.f_tipo < ZhuJue.f_old);

    public static void CheckShengBing() => Show("生病", ZhuJue.f_isshengbing);

    public static void CheckWuShengDan() =>
        Show(ItemUse.WonderPill, ZhuJue.I.Items().Exists(item => item.f_baowu.f_name == ItemUse.WonderPill));

    public static void CheckZiYuanShangJiao() => Show("资源上交", ZhuJue.I.IsRuler() && M_S_ShangJiao.CountEntities > 0);

    public static void CheckPeiYangZiNv() => Show("培养子女", Minors.Any(child => child.f_peiyang_times > 0));

    public static void CheckYuanFu() => Show("元服", Minors.Any(child => child.f_chengyuan.f_old > 15));

    public static float CountCanKaoNengLi(int shuxing) => Prowess.Expected(shuxing);

    public static float CountNengLi(float shuxing, float nengli) => Prowess.Of(shuxing, nengli);
}
