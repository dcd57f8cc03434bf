namespace Fenggu.Tools;

/// <summary>剧本: turns the import sheets of one scenario into its rows. It only appends; a fault is logged and the row skipped.</summary>
sealed partial class CreateJuBen(string juBenName)
{
    public static IReadOnlyDictionary<string, Color> _colors => FactionColors._colors;

    public string JuBenName => juBenName;

    /// <summary>Switched off, <see cref="Start"/> does nothing.</summary>
    public bool isDO { get; init; } = true;

    public void Start()
    {
        if (!isDO) return;
        CreateShiLi();
        CreateCity();
        CreateWuJiang();
        CreateBaoWu();
        CreateShiLiGuanXi();
        CreateBuQu();
        CheckGuanXi();
    }

    public void CreateShiLi()
    {
        foreach (var ruler in M_T_JBJunTuan.All.Where(corps => corps.f_juntuanname == corps.f_shili).Select(corps => corps.f_shili))
        {
            if (M_G_WuJiang.GetEntity(ruler) == null)
            {
                Log.Warning("无君主：" + ruler);
                continue;
            }
            var faction = M_JB_ShiLi.NewEntity();
            faction.f_name = Key(ruler);
            faction.f_juben = JuBenName;
            faction.f_junzhu = ruler;
            if (_colors.TryGetValue(ruler, out var color)) faction.f_color = color;
            else Log.Info("无颜色：" + ruler);
        }
    }

    public void CreateBaoWu()
    {
        foreach (var item in M_G_BaoWu.FindEntities(item => item.f_isunique))
        {
            var placed = M_JB_BaoWu.NewEntity();
            placed.f_name = item.f_name;
            placed.f_juben = JuBenName;
            placed.f_baowu = item;
            placed.f_qty = 1;
        }
    }

    public void CreateShiLiGuanXi()
    {
        var factions = M_JB_ShiLi.By_juben(JuBenName);
        var pairs = factions.SelectMany(first => factions.Where(second => second != first).Select(second => (first, second)));
        foreach (var (index, (first, second)) in pairs.Index())
        {
            var relation = M_JB_ShiLiGuanXi.NewEntity();
            relation.f_name = $"{JuBenName}{index + 1}";
            relation.f_juben = JuBenName;
            relation.f_shili1 = first.f_junzhu;
            relation.f_shili2 = second.f_junzhu;
            relation.f_guanxi = Relations.Neutral;
        }
    }

    /// <summary>Logs every relation, of any scenario, that the other side doesn't return.</summary>
    public static void CheckGuanXi()
    {
        var byPair = M_JB_ShiLiGuanXi.All.ToLookup(relation => (relation.f_juben, relation.f_shili1, relation.f_shili2));
        foreach (var relation in M_JB_ShiLiGuanXi.All)
        {
            var reverse = byPair[(relation.f_juben, relation.f_shili2, relation.f_shili1)].FirstOrDefault();
            if (reverse?.f_guanxi != relation.f_guanxi)
                Log.Warning($"{(reverse == null ? "缺失" : "不等")}：{relation.f_juben}/{relation.f_shili1}:{relation.f_shili2}");
        }
    }

    /// <summary>The name of this scenario's row for a ruler, city or person.</summary>
    public string Key(string name) => $"{JuBenName}_{name}";

    static M_T_JBJunTuan? Corps(string name) => name == "" ? null : M_T_JBJunTuan.FindEntity(corps => corps.f_juntuanname == name);

    /// <summary>The ruler whom a corps serves, if he has a faction in this scenario; else the empty text.</summary>
    string RulerOf(M_T_JBJunTuan? corps) =>
        M_JB_ShiLi.By_juben(JuBenName).Find(faction => faction.f_junzhu == corps?.f_shili)?.f_junzhu ?? "";
}
