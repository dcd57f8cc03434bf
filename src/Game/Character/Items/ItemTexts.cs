namespace Fenggu.Game;

/// <summary>What an item gives, in words.</summary>
public static class ItemTexts
{
    public static string StatsText(this M_S_BaoWu item) => item.f_baowu switch
    {
        { f_isequipment: false } => "",
        { f_itemtype: var kind } when kind.IsWuQi() => $"【攻击 {item.f_gongji} · 防御 {item.f_fangyu}】",
        { f_itemtype: ItemType.文集 } => $"【学识 {item.f_zhishi}】",
        { f_itemtype: ItemType.骏马 } => $"【速度 {item.f_yidongli}】",
        _ => "",
    };

    /// <summary>Its bonus lines, those on a rating first and stressed.</summary>
    public static string EffectsText(this M_S_BaoWu item) =>
        string.Join(" · ", M_S_BaoWuDetail.By_baowu(item).OrderByDescending(line => line.f_iszhushuxing).Select(line =>
        {
            var text = $"{M_G_Attribute.Require(line.f_attrname).f_showname}+{line.f_value}";
            return line.f_iszhushuxing ? $"<color=#724D00><b>{text}</b></color>" : text;
        }));
}
