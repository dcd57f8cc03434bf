namespace Fenggu.Game;

/// <summary>An offer of the faction's storehouse (内府), whichever of the three tables its goods stand in.</summary>
/// <param name="Cost">Contribution for one.</param>
/// <param name="Owned">How many the player has.</param>
/// <param name="Received">How he is told of it.</param>
public sealed record StoreGoods(
    string Name, string Description, Rare Rare, string Icon, Color? Tint, int Cost, int Owned, string Received, Action<int> Deliver)
{
    public static StoreGoods Of(M_S_ShiLiShop offer) => offer.f_type switch
    {
        ShiLiShangPinType.书籍 => Of(M_S_LessonII.Require(offer.f_itemname)),
        ShiLiShangPinType.材料 => Of(M_G_CaiLiao.Require(offer.f_itemname)),
        _ => Of(M_S_ShengChanTuZhi.Require(offer.f_itemname)),
    };

    public static void Exchange(M_S_ShiLiShop offer, int count)
    {
        var goods = Of(offer);
        ZhuJue.I.f_gongxian -= goods.Cost * count;
        offer.f_qty -= count;
        goods.Deliver(count);
        GameResult.Say($"{goods.Received}{Util.ChengHao}{count}", ResultType.GOOD);
        DB.Save();
    }

    static StoreGoods Of(M_S_LessonII book) => new(
        book.f_lessonname, book.f_desc, book.f_rare, book.IconSprite(), null, book.f_cost, book.f_qty,
        "获得了书籍" + book.f_lessonname.BanKuoHao(), count => book.f_qty += count);

    static StoreGoods Of(M_G_CaiLiao material) => new(
        material.f_showname, material.f_desc, material.f_rare, material.IconSprite(), null, material.f_cost,
        CangKu.GetCaiLiaoQty(material.f_name), "获得了" + material.f_showname.BanKuoHao(), count => CangKu.AddCaiLiao(material.f_name, count));

    static StoreGoods Of(M_S_ShengChanTuZhi blueprint)
    {
        var name = "图纸" + blueprint.f_showname.BanKuoHao();
        var product = blueprint.f_chanchu[0];
        return new(
            name, blueprint.f_desc, blueprint.f_rare, product.IconSprite(), product.IconColor(), blueprint.f_tuzhicost, blueprint.f_qty,
            "获得了" + name, count => blueprint.f_qty += count);
    }
}
