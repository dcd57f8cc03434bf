namespace Fenggu.Game;

/// <summary>The working abilities and equipment of one person. Each is looked up on first use and then kept: a snapshot.</summary>
public sealed partial class CharacterNengLi(M_S_WuJiang wuJiang)
{
    readonly Dictionary<string, NengLiValue> values = [];
    readonly Dictionary<string, M_S_BaoWu?> equipment = [];

    public M_S_WuJiang f_wujiang { get; } = wuJiang;

    public bool IsShengBing { get; } = wuJiang.f_isshengbing;

    /// <summary>武器: the equipped weapon.</summary>
    public M_S_BaoWu? f_wuqi => Equipped(nameof(f_wuqi), kind => kind.IsWuQi());

    /// <summary>参考文集: the equipped anthology.</summary>
    public M_S_BaoWu? f_cankaowenji => Equipped(nameof(f_cankaowenji), kind => kind == ItemType.文集);

    /// <summary>坐骑: the equipped mount.</summary>
    public M_S_BaoWu? f_zuoqi => Equipped(nameof(f_zuoqi), kind => kind == ItemType.骏马);

    /// <summary>攻击力: attack in a duel.</summary>
    public int f_gongjili => f_wuqi?.f_gongji ?? BareHanded(f_r_wuyi);

    /// <summary>防御力: defence in a duel.</summary>
    public int f_fangyuli => f_wuqi?.f_fangyu ?? BareHanded(f_r_wuyi);

    /// <summary>学问: learning in a debate.</summary>
    public int f_xuewen => f_cankaowenji?.f_zhishi ?? BareHanded(f_r_wencai);

    /// <summary>移动力: speed on the map.</summary>
    public int f_yidongli => f_zuoqi?.f_yidongli ?? 0;

    /// <param name="dbName">The ability's column, as the catalogue names it: "js_bubing".</param>
    public NengLiValue Get(string dbName) => values.TryGetValue(dbName, out var known) ? known : SetNengLiValue(dbName);

    public NengLiValue SetNengLiValue(string dbname)
    {
        var ability = M_G_Attribute.FirstBy_dbname(dbname) ?? throw new ArgumentException($"No ability is kept in {dbname}.");
        var value = new NengLiValue(ability.f_ismain, IsShengBing, f_wujiang.f_work_times)
        {
            Value = f_wujiang.Ability(ability),
            plus = BestBonus(ability),
        };
        values[dbname] = value;
        return value;
    }

    static int BareHanded(NengLiValue rating) => Math.Min(90, 3 * rating.total);

    // Bonuses never add up, and an item helps whether it is equipped or not.
    int BestBonus(M_G_Attribute ability)
    {
        int? best = null;
        foreach (var item in M_S_BaoWu.By_wujiang(f_wujiang))
            foreach (var line in M_S_BaoWuDetail.By_baowu(item))
                if (line.f_attrname == ability.f_name) best = Math.Max(best ?? line.f_value, line.f_value);
        return best ?? 0;
    }

    M_S_BaoWu? Equipped(string slot, Func<ItemType, bool> fits) => equipment.GetOrAdd(slot, _ =>
        M_S_BaoWu.By_wujiang(f_wujiang).Find(item => item.f_zhuangbeizhong && fits(item.f_baowu.f_itemtype)));
}
