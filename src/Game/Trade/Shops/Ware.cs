namespace Fenggu.Game;

/// <summary>What a counter shows of an item or a blueprint, at the price that is asked or offered for it.</summary>
public sealed record Ware(M_G_BaoWu Model, string Name, Rare Rare, int Price, string Description, string Stats, string Effects)
{
    /// <summary>A word in its row on whether it can be had.</summary>
    public string Remark { get; init; } = "";

    public string Kind => $"{Rare} · {Model.f_itemtype}";

    public static Ware Of(M_S_BaoWu item, int price) =>
        new(item.f_baowu, item.f_showname, item.f_baowu.f_rare, price, item.f_desc, item.StatsText(), item.EffectsText());

    /// <summary>A weapon that is yet to be made: its stats are ranges.</summary>
    public static Ware Of(M_S_ShengChanTuZhi blueprint, int price)
    {
        var product = blueprint.f_chanchu[0];
        var stats = $"【攻击 {string.Join('~', product.f_gongji)} · 防御 {string.Join('~', product.f_fangyu)}】";
        var effects = blueprint.f_rare switch
        {
            Rare.下品 => "1条随机属性",
            Rare.凡品 or Rare.上品 => "1~2条随机属性",
            _ => "2~3条随机属性",
        };
        return new(product, blueprint.f_showname, blueprint.f_rare, price, product.f_desc, stats, effects);
    }
}
