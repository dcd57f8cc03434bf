namespace Fenggu.Game;

/// <summary>The sortable list of persons with the usual row.</summary>
public sealed class WuJiangScrollView : WuJiangScrollView<MissionWujiangSelectOption>;

/// <summary>
/// The sortable list of persons. Its columns: 年龄 字 势力 所属 性别 身份 官阶 亲密 忠诚 评价 关系 官职 职别 士气 部曲 指挥 状态, every ability by its
/// shown name, the same with "_w" for what a tired person brings to work, and every formation.
/// </summary>
public class WuJiangScrollView<TRow>() : MultipleScrollView<M_S_WuJiang, TRow>("武将") where TRow : MultipleScrollOption, new()
{
    static readonly Color Weary = Color.Bytes(200, 111, 7), Exhausted = Color.Bytes(128, 27, 107);

    readonly Dictionary<string, CharacterNengLi> _NengLiDic = [];

    /// <summary>By person: "buqu", "zhihui", "shili" and "suoshu" as they were at `Init`, and whatever a window adds.</summary>
    public Dictionary<string, Dictionary<string, object>> WuJiangDic { get; } = [];

    public Dictionary<string, Dictionary<string, object>> GetDictinary() => WuJiangDic;

    public override void Init(List<M_S_WuJiang> wuJiangs, Action<int, M_S_WuJiang, TRow> initAction)
    {
        base.Init(wuJiangs, initAction);
        _NengLiDic.Clear();
        WuJiangDic.Clear();
        foreach (var person in wuJiangs) WuJiangDic[person.f_name] = Figures(person);
        InitSortItems();
    }

    public CharacterNengLi GetNengLi(M_S_WuJiang wuJiang) => _NengLiDic.GetOrAdd(wuJiang.f_name, _ => wuJiang.GetNengLi());

    public static string SuoShu(M_S_WuJiang wuJiang) => wuJiang.GetSuoShuCity()?.f_city.f_showname ?? "";

    /// <summary>Makes a column known that shows a text kept in <see cref="WuJiangDic"/>.</summary>
    public void SetDicStringItem(string name, string key, SortSize size = SortSize.小) =>
        SetColumn(name, Kept<string>(key), size: size);

    Func<M_S_WuJiang, TValue> Kept<TValue>(string key) => person => (TValue)WuJiangDic[person.f_name][key];

    static Dictionary<string, object> Figures(M_S_WuJiang person)
    {
        var grade = person.f_shenfen == ShenFen.君主 ? GuanJie.一品 : person.f_guanjie == GuanJie.无 ? GuanJie.九品 : person.f_guanjie;
        return new()
        {
            ["buqu"] = person.GetBuQus().GetTotalBingLi(),
            ["zhihui"] = M_G_GuanJie.Of(grade).f_daibing,
            ["shili"] = person.f_shili == "" ? "" : person.f_shili.ShiLiShowName(),
            ["suoshu"] = SuoShu(person),
        };
    }

    void InitSortItems()
    {
        SetPersonalColumns();
        SetServiceColumns();
        SetAbilityColumns();
    }

    void SetPersonalColumns()
    {
        SetColumn("年龄", p => p.f_old, p => Option.I.f_is_huanxiang && p.f_npctype != NPCType.主角 && !JiaZu.isChild(p) ? "—" : $"{p.f_old}");
        SetColumn("字", p => p.f_zi);
        SetColumn("性别", p => p.f_sex);
        SetColumn("亲密", p => p.f_qinmi, p => $"{Math.Clamp(p.f_qinmi, 0, 100)}");
        SetColumn("评价", p => (int?)p.ShownRank() ?? -1, p => p.ShownRank()?.ToString() ?? "—",
            p => p.ShownRank()?.NameColor() ?? Theme.Faded);
        SetColumn("关系", p => p.f_teammate_type, Relation);
        SetColumn("状态", p => p.f_work_times, p => p.f_work_times switch { <= 0 => "良好", 1 => "一般", 2 => "困乏", _ => "疲惫" }, Fatigue);
    }

    void SetServiceColumns()
    {
        SetDicStringItem("势力", "shili", SortSize.中);
        SetDicStringItem("所属", "suoshu");
        SetColumn("身份", p => p.f_shenfen);
        SetColumn("官阶", p => p.f_shenfen switch { ShenFen.君主 => 999, ShenFen.在野 => 0, _ => (int)p.f_guanjie },
            p => p.HoldsGrade() ? $"{p.f_guanjie}" : "—");
        SetItem("忠诚", (p, cell) => cell.Value = p.HoldsGrade() ? $"{Math.Clamp(p.f_zhongcheng, 0, 100)}" : "—",
            (a, b) => a.HoldsGrade() && b.HoldsGrade() ? a.f_zhongcheng.CompareTo(b.f_zhongcheng) : b.f_shenfen.CompareTo(a.f_shenfen));
        SetColumn("官职", p => p.IsRuler() ? "" : p.f_guanzhi, size: SortSize.中);
        SetColumn("职别", p => p.f_wj_zhiye);
        SetColumn("士气", p => p.f_shiqi);
        SetColumn("部曲", Kept<int>("buqu"));
        SetColumn("指挥", Kept<int>("zhihui"));
    }

    void SetAbilityColumns()
    {
        foreach (var ability in M_G_Attribute.All)
        {
            SetColumn(ability.f_showname, p => GetNengLi(p).Get(ability.f_dbname).total);
            SetColumn(ability.f_showname + "_w", p => GetNengLi(p).Get(ability.f_dbname).workValue, color: Fatigue);
        }
        foreach (var formation in M_G_ZhenXing.All)
            SetColumn(formation.f_showname, p => p.NengLiRow()?.Get<bool>(formation.f_dbname) ?? false);
    }

    static Color Fatigue(M_S_WuJiang person) => person.f_work_times switch { < 2 => Color.Black, 2 => Weary, _ => Exhausted };

    static string Relation(M_S_WuJiang person) => person.f_teammate_type switch
    {
        TeammateType.无 => "—",
        TeammateType.同僚 when ZhuJue.I.f_shenfen == ShenFen.君主 => "亲信",
        var relation => $"{relation}",
    };
}
