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
        SetCivilColumns();
        SetTreasuryColumns();
        SetMilitaryColumns();
        SetGovernmentColumns();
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

    void SetCivilColumns()
    {
        SetColumn("规模", city => city.f_guimo);
        SetColumn("状态", city => city.f_status, color: city => AlertIf(city.f_status == CityStatus.战时));
        SetColumn("人口", city => city.f_renkou);
        SetColumn("繁荣", city => city.f_fanrongdu);
        SetColumn("设施", Kept<int>("sheshi"));
        SetColumn("影响力", city => city.f_guanxi, city => city.GuanXiText().Text, city => StandingColor(city.GuanXiText().Text));
    }

    void SetTreasuryColumns()
    {
        SetColumn("资金", city => city.f_zijin);
        SetColumn("粮食", city => city.f_liangcao);
        SetBalanceColumns("资金", Kept<int>("zijinin"), Kept<int>("zijinout"));
        SetBalanceColumns("粮食", Kept<int>("liangcaoin"), Kept<int>("liangcaoout"));
    }

    void SetBalanceColumns(string goods, Func<M_S_City, int> income, Func<M_S_City, int> expense)
    {
        SetColumn(goods + "收入", income);
        SetColumn(goods + "支出", expense, color: city => AlertIf(income(city) < expense(city)));
    }

    void SetMilitaryColumns()
    {
        SetColumn("兵力", Kept<int>("bingli"));
        SetColumn("最大兵力", city => city.f_maxbingli);
        SetColumn("士气", city => city.f_shiqi);
        SetColumn("耐久", city => city.f_naijiu);
        SetColumn("最大耐久", city => city.f_maxnaijiu);
    }

    void SetGovernmentColumns()
    {
        SetColumn("势力", Kept<string>("shili"));
        SetColumn("太守", Kept<string>("taishou"));
        SetColumn("武将", Kept<int>("wujiang"));
        SetColumn("郡丞", Kept<int>("juncheng"));
        SetColumn("郡尉", Kept<int>("junwei"));
        SetColumn("方针", city => city.f_fangzhen);
        SetColumn("目标", Kept<string>("fangzhentarget"));
        SetColumn("发展", city => city.f_weiren_fangzhen);
        SetColumn("战争", city => city.f_weiren_battle, city => city.f_weiren_battle ? "允许" : "不许");
        SetColumn("分配", city => city.f_weiren_wujiang, city => city.f_weiren_wujiang ? "自由" : "禁止");
    }
}
