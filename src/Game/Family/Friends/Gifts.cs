using static Fenggu.Game.SongLiWindow;

namespace Fenggu.Game;

/// <summary>礼物: what a general makes of a gift.</summary>
public static class Gifts
{
    public static List<M_S_BaoWu> Giftable => ZhuJue.I.Items().FindAll(item => !item.f_zhuangbeizhong);

    public static XiAiLevel Liking(M_S_WuJiang general, M_S_BaoWu item) => Companionship.IsWishedFor(general, item)
        ? XiAiLevel.任务物品
        : Liking(item, general.GetLiWuRare(), general.Likes(), general.f_wj_zhiye);

    /// <summary>Nothing below the grade that he expects pleases him, whatever its kind.</summary>
    public static XiAiLevel Liking(M_S_BaoWu item, Rare expected, IEnumerable<ItemType> loved, ZhiYe career) => item.f_baowu switch
    {
        { f_rare: var rare } when rare < expected => XiAiLevel.不喜欢,
        { f_itemtype: var kind } when loved.Contains(kind) => XiAiLevel.个人喜好,
        { f_itemtype: var kind } => Suits(kind, career) ? XiAiLevel.职业喜好 : XiAiLevel.不喜欢,
    };

    /// <summary>The closeness it brings, before the two characters have their say.</summary>
    public static int Gain(M_S_WuJiang general, M_S_BaoWu item, XiAiLevel liking)
    {
        var rare = item.f_baowu.f_rare;
        var above = rare - general.GetLiWuRare();
        return liking switch
        {
            XiAiLevel.任务物品 => 5,
            XiAiLevel.个人喜好 => 30 + 5 * above,
            XiAiLevel.职业喜好 => 15 + 3 * above,
            _ => (int)rare + 2,
        };
    }

    public static string AtLeast(Rare rare) => rare == Rare.逸品 ? $"{rare}" : $"{rare}或以上";

    /// <summary>What is of use in a career, in words.</summary>
    public static string Useful(ZhiYe career) => career switch
    {
        ZhiYe.武官 => "兵器 · 骏马",
        ZhiYe.谋士 => "书籍 · 骏马",
        _ => "不拘何物",
    };

    static bool Suits(ItemType kind, ZhiYe career) => kind == ItemType.骏马 || career switch
    {
        ZhiYe.武官 => kind.IsWuQi(),
        ZhiYe.谋士 => kind.IsShuJi(),
        _ => true,
    };
}
