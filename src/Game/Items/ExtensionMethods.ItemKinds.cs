namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    /// <summary>武器: one of the five kinds of weapon.</summary>
    public static bool IsWuQi(this ItemType kind) => kind is ItemType.佩剑 or ItemType.佩刀 or ItemType.大刀 or ItemType.长兵 or ItemType.弓;

    /// <summary>书籍: one of the five kinds of book.</summary>
    public static bool IsShuJi(this ItemType kind) => kind.IsClassic() || kind is ItemType.文集 or ItemType.天书;

    /// <summary>A kind of book on which commentaries are written.</summary>
    public static bool IsClassic(this ItemType kind) => kind is ItemType.史书 or ItemType.经书 or ItemType.诸子;

    /// <summary>How much a piece of equipment helps its bearer. Each kind has stats of its own.</summary>
    public static int Worth(this M_S_BaoWu item) => item.f_gongji + item.f_fangyu + item.f_zhishi + item.f_yidongli;

    /// <summary>防具: armour.</summary>
    public static bool IsFangJu(this ItemType kind) => kind == ItemType.盔甲;

    /// <summary>礼物: a kind that is given as a present.</summary>
    public static bool IsLiWu(this ItemType kind) => kind is ItemType.宝物 or ItemType.乐器 or ItemType.美酒;
}
