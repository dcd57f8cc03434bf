namespace Fenggu.Game;

/// <summary>
/// The sortable list of cities. Its columns: 势力 太守 规模 状态 人口 繁荣 武将 设施 资金 资金收入 资金支出 粮食 粮食收入 粮食支出 兵力 最大兵力 士气
/// 耐久 最大耐久 影响力 郡丞 郡尉 方针 目标 发展 战争 分配. What has to be counted or worked out stays as it was at `Init`.
/// </summary>
public sealed class CityScrollView() : MultipleScrollView<M_S_City, CommonCityOption>("城市")
{
    readonly Dictionary<string, Dictionary<string, object>> _CityDic = [];

    /// <summary>By city: the figures as they were at `Init`.</summary>
    public Dictionary<string, Dictionary<string, object>> GetDictinary() => _CityDic;

    public override void Init(List<M_S_City> cities, Action<int, M_S_City, CommonCityOption> initAction)
    {
        base.Init(cities, initAction);
        _CityDic.Clear();
        foreach (var city in cities) _CityDic[city.f_name] = Figures(city);
        InitSortItems();
    }

    static Dictionary<string, object> Figures(M_S_City city)
    {
        var generals = city.GetWuJiangs();
        return new()
        {
            ["shili"] = GetStr(city.GetShiLi()?.ShowName()),
            ["taishou"] = GetStr(city.GetTaiShou()?.FullName()),
            ["fangzhentarget"] = GetStr(city.f_fangzhen == FangZhen.攻城略地 ? M_S_City.GetEntity(city.f_fangzhentarget)?.ShowName() : null),
            ["wujiang"] = generals.Count,
            ["juncheng"] = generals.Count(person => person.f_shenfen == ShenFen.郡丞),
            ["junwei"] = generals.Count(person => person.f_shenfen == ShenFen.郡尉),
            ["sheshi"] = city.Buildings().Count(),
            ["zijinin"] = city.ZiJinIn(),
            ["zijinout"] = city.ZiJinOut(),
            ["liangcaoin"] = city.LiangCaoIn(),
            ["liangcaoout"] = city.LiangCaoOut(),
            ["bingli"] = city.Soldiers(),
        };
    }

    /// <summary>The colour of a level of standing on paper.</summary>
    public static Color StandingColor(string level) => level switch
    {
        "尊崇" => Color.Bytes(164, 131, 31),
        "爱戴" => Color.Bytes(40, 176, 36),
        "友好" => Color.Bytes(22, 133, 171),
        _ => Color.Bytes(128, 128, 128),
    };

    static Color AlertIf(bool isAmiss) => isAmiss ? CityPage._Alert : Color.Black;

    Func<M_S_City, TValue> Kept<TValue>(string key) => city => (TValue)_CityDic[city.f_name][key];

    void InitSortItems()
    {
        SetCivilColumns();
        SetTreasuryColumns();
        SetMilitaryColumns();
        SetGovernmentColumns();
        SetDigits(6, "人口", "资金", "资金收入", "资金支出", "粮食", "粮食收入", "粮食支出", "兵力", "最大兵力");
    }

    void SetCivilColumns()
    {
        SetColumn("规模", city => city.f_guimo);
        SetColumn("人口", city => city.f_renkou);
        SetColumn("繁荣", city => city.f_fanrongdu);
        SetDicIntItem("设施", "sheshi");
        SetZhuangTai("状态");
        SetYingXiangLi("影响力");
    }

    void SetTreasuryColumns()
    {
        SetColumn("资金", city => city.f_zijin);
        SetDicIntItem("资金收入", "zijinin");
        SetDicItemAlert("资金支出", "zijinout", "zijinin");
        SetColumn("粮食", city => city.f_liangcao);
        SetDicIntItem("粮食收入", "liangcaoin");
        SetDicItemAlert("粮食支出", "liangcaoout", "liangcaoin");
    }

    void SetMilitaryColumns()
    {
        SetDicIntItem("兵力", "bingli");
        SetColumn("最大兵力", city => city.f_maxbingli);
        SetColumn("士气", city => city.f_shiqi);
        SetColumn("耐久", city => city.f_naijiu);
        SetColumn("最大耐久", city => city.f_maxnaijiu);
    }

    void SetGovernmentColumns()
    {
        SetDicStringItem("势力", "shili");
        SetDicStringItem("太守", "taishou");
        SetDicIntItem("武将", "wujiang");
        SetDicIntItem("郡丞", "juncheng");
        SetDicIntItem("郡尉", "junwei");
        SetColumn("方针", city => city.f_fangzhen);
        SetDicStringItem("目标", "fangzhentarget");
        SetColumn("发展", city => city.f_weiren_fangzhen);
        SetAutoZhanZheng("战争");
        SetAutoWuJiang("分配");
    }

    void SetDicStringItem(string name, string key) => SetColumn(name, Kept<string>(key));

    void SetDicIntItem(string name, string key) => SetColumn(name, Kept<int>(key));

    /// <summary>An expense, which stands out where the income doesn't cover it.</summary>
    void SetDicItemAlert(string name, string key, string incomeKey) =>
        SetColumn(name, Kept<int>(key), color: city => AlertIf(Kept<int>(incomeKey)(city) < Kept<int>(key)(city)));

    void SetZhuangTai(string name) => SetColumn(name, city => city.f_status, color: city => AlertIf(city.f_status == CityStatus.战时));

    void SetYingXiangLi(string name) =>
        SetColumn(name, city => city.f_guanxi, city => city.GuanXiText().Text, city => StandingColor(city.GuanXiText().Text));

    void SetAutoZhanZheng(string name) => SetColumn(name, city => city.f_weiren_battle, city => city.f_weiren_battle ? "允许" : "不许");

    void SetAutoWuJiang(string name) => SetColumn(name, city => city.f_weiren_wujiang, city => city.f_weiren_wujiang ? "自由" : "禁止");
}
