namespace Fenggu.Game;

/// <summary>体察民情: people sent to a region bring its goods month by month, until the season ends.</summary>
public static class RegionSurvey
{
    const int MonthsInSeason = 3, BasicGoods = 2;
    static readonly string[] Deeds = ["治理水利", "驱赶野兽", "消灭山贼", "惩治奸商", "修葺房舍", "惩治恶霸", "抓捕要犯", "开发新田", "修建道路"];

    /// <summary>Its numbers are the ranges of the yields, in pairs; its text is the region last surveyed.</summary>
    public static M_S_FuDiSheShi Office => M_S_FuDiSheShi.Require(Mansion.Council);

    /// <summary>The records of the months that have passed, oldest first.</summary>
    public static List<M_S_YiShiTingRecord> Chronicle =>
        [.. M_S_YiShiTingRecord.All.Where(IsDue).OrderBy(record => (record.f_nian, record.f_yue))];

    public static bool IsUnderWay => !M_S_YiShiTingRecord.All.All(IsDue);

    public static bool GoodsWait => M_S_LinShiCangKu.CountEntities > 0 || M_S_YiShiTingRecordDetail.All.Any(line => IsDue(line.f_record));

    static int Month => Mathf.CeilToInt(Option.f_day / (float)GameDay.DaysInMonth);

    public static bool IsSurveyed(Zhou region) => Office.f_params_str is [var name, ..] && name == $"{region}";

    /// <summary>Takes the place of what was left of the last survey.</summary>
    public static void Dispatch(Zhou region)
    {
        Office.f_params_str = [$"{region}"];
        M_S_YiShiTingRecordDetail.ForEachEntity(line => line.Delete(), line => !IsDue(line.f_record));
        M_S_YiShiTingRecord.ForEachEntity(record => record.Delete(), record => !IsDue(record));
        RandomSeason(region);
    }

    public static void RandomSeason(Zhou zhou)
    {
        M_G_CaiLiao[] basics = [OneOf(CangKu.MuCai, CangKu.TieKuang), OneOf("谷物", "文房四宝")];
        var specialities = M_S_TeChan.All.Where(row => row.f_zhou == zhou).OrderBy(row => row.f_index).Select(row => row.f_cailiao)
            .ToList();
        // In a year that began months late the season still lags behind the day.
        var season = Math.Clamp(Option.f_day / GameDay.DaysInSeason, (int)Option.I.f_jijie, (int)JiJie.冬);
        for (var month = Math.Max(1, Month); month <= (season + 1) * MonthsInSeason; month++)
        {
            var goods = basics.Select(Roll).ToList();
            var found = specialities.Select((material, index) => Roll(material, BasicGoods + index)).Where(good => good.Qty > 0).ToList();
            if (RandomA.Pick(found) is { } speciality) goods.Add(speciality);
            Write(zhou, month, goods);
        }
    }

    /// <summary>The goods of the months that have passed reach the temporary store, and the specialities among them become known.</summary>
    public static void Gather()
    {
        foreach (var line in M_S_YiShiTingRecordDetail.All.Where(line => IsDue(line.f_record)).Reverse().ToList())
        {
            var pile = M_S_LinShiCangKu.FindEntity(row => row.f_cailiao == line.f_cailiao) ?? NewPile(line.f_cailiao);
            pile.f_qty += line.f_qty;
            M_S_TeChan.FindEntity(row => row.f_zhou == line.f_record.f_zhou && row.f_cailiao == line.f_cailiao)?.f_isknow = true;
            line.Delete();
        }
    }

    public static void Store()
    {
        foreach (var pile in M_S_LinShiCangKu.All.Reverse().ToList())
        {
            CangKu.AddCaiLiao(pile.f_cailiao.f_name, pile.f_qty);
            pile.Delete();
        }
    }

    static bool IsDue(M_S_YiShiTingRecord record) =>
        record.f_nian < Option.I.f_nian || record.f_nian == Option.I.f_nian && record.f_yue < Month;

    static M_G_CaiLiao OneOf(params string[] names) => M_G_CaiLiao.Require(RandomA.One(names));

    static DetailInfo Roll(M_G_CaiLiao material, int range) =>
        new(material, RandomA.Range(Office.f_params_int[2 * range], Office.f_params_int[2 * range + 1]));

    static M_S_LinShiCangKu NewPile(M_G_CaiLiao material)
    {
        var pile = M_S_LinShiCangKu.NewEntity();
        pile.f_name = ID.create();
        pile.f_cailiao = material;
        return pile;
    }

    static void Write(Zhou region, int month, List<DetailInfo> goods)
    {
        var record = M_S_YiShiTingRecord.NewEntity();
        record.f_name = ID.create();
        record.f_nian = Option.I.f_nian;
        record.f_yue = month;
        record.f_zhou = region;
        foreach (var good in goods)
        {
            var line = M_S_YiShiTingRecordDetail.NewEntity();
            line.f_name = ID.create();
            line.f_record = record;
            (line.f_cailiao, line.f_qty) = good;
        }
        var yield = goods.Select(good => $"{good.CaiLiao.f_showname}×{good.Qty}").Join("，");
        record.f_record = $"【<color=#003996>{record.f_nian}年{month}月</color>】在<color=#520100>{region}</color>体察民情时，"
            + $"因帮助当地民众{RandomA.One(Deeds)}，获得了<color=#045200>{yield}</color>";
    }
}
