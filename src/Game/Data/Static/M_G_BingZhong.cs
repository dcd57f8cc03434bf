namespace Fenggu.Game;

/// <summary>兵种: a troop type.</summary>
[Table]
public sealed partial class M_G_BingZhong
{
    /// <summary>The name shown.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Level, 1 to 4.</summary>
    public partial int f_lv { get; set; }

    /// <summary>The kind of soldier.</summary>
    public partial BingZhongType f_type { get; set; }

    /// <summary>Every city can raise it; otherwise it is the special troop of one city.</summary>
    public partial bool f_isbasic { get; set; }

    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }

    /// <summary>攻击: attack.</summary>
    public partial int f_gongji { get; set; }

    /// <summary>守备: defence.</summary>
    public partial int f_shoubei { get; set; }

    /// <summary>破坏: strength against walls.</summary>
    public partial int f_pohuai { get; set; }

    /// <summary>射击: shooting.</summary>
    public partial int f_sheji { get; set; }

    /// <summary>机动: mobility.</summary>
    public partial int f_jidong { get; set; }

    /// <summary>Experience that makes one soldier ready for the next type, 0 at the end of a line; also the price of a tally.</summary>
    public partial int f_cost { get; set; }

    /// <summary>建筑: the camp it depends on.</summary>
    [Indexed, Names(typeof(M_G_CityJianZhu))] public partial string f_jianzhuname { get; set; }

    /// <summary>Yearly money for one soldier.</summary>
    public partial float f_c_gold { get; set; }

    /// <summary>Yearly grain for one soldier.</summary>
    public partial float f_c_liangshi { get; set; }

    /// <summary>Money to upgrade one soldier into this type.</summary>
    public partial float f_up_qian { get; set; }

    /// <summary>Wood to upgrade one soldier into this type.</summary>
    public partial float f_up_mucai { get; set; }

    /// <summary>Iron ore to upgrade one soldier into this type.</summary>
    public partial float f_up_tiekuang { get; set; }

    /// <summary>前置兵种: the type that is upgraded into this one; empty at the start of a line.</summary>
    [Indexed, Names(typeof(M_G_BingZhong))] public partial string f_qianzhibingzhong { get; set; }

    /// <summary>图片: its icon, in <see cref="PictureFolder.Icons"/>.</summary>
    public partial string f_tupian { get; set; }

    /// <summary>兵种图: the tree it is drawn in, shared by the types of one line.</summary>
    public partial string f_bingzhongtu { get; set; }

    /// <summary>The weapons that suit it.</summary>
    public partial List<ItemType> f_wuqitypes { get; set; }

    /// <summary>Home of a special type.</summary>
    [Indexed] public partial M_G_City? f_city { get; set; }

    /// <summary>The types its soldiers can be upgraded into.</summary>
    public List<M_G_BingZhong> Successors => By_qianzhibingzhong(f_name);

    /// <summary>The first type of a special line, which stands for the special troops in a city's mix.</summary>
    public bool StartsSpecialLine => !f_isbasic && f_qianzhibingzhong == "";

    /// <summary>The basic type of a kind and level; there is none of 弓骑兵.</summary>
    public static M_G_BingZhong? Basic(BingZhongType type, int lv = 1) =>
        FindEntity(row => row.f_isbasic && row.f_type == type && row.f_lv == lv);
}
