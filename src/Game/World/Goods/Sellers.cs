namespace Fenggu.Game;

/// <summary>The yearly stock of the towns' merchants (商人) and physicians (医师).</summary>
public static class Sellers
{
    const string Merchant = "商人";
    const string Physician = "医师";
    const int MostUniqueItemsOnSale = 7;

    public static void Restock()
    {
        ClearOldStock();
        M_S_WuJiang.ForEachEntity(StockMedicines, person => person.f_zhiye == Physician);
        var merchants = M_S_WuJiang.FindEntities(person => person.f_zhiye == Merchant);
        merchants.ForEach(StockFamousGoods);

        // Both take their merchants out of the list, so nobody gets two rarities in one year.
        StockCommentaries(merchants);
        StockUniqueItems(merchants);
    }

    static void ClearOldStock()
    {
        M_S_Shop.ForEachEntity(offer => offer.Delete());
        foreach (var item in M_S_BaoWu.FindEntities(item => item.f_wujiang?.f_zhiye is Merchant or Physician))
        {
            if (item.f_baowu.f_isunique) item.f_wujiang = null;
            else item.DeleteWithDetail();
        }
    }

    static void StockMedicines(M_S_WuJiang physician)
    {
        if (CityOf(physician) is not { } city) return;
        var standing = TradeStanding.In(city);
        var count = Roll(standing.Medicines);
        var medicines = Ordinary(ItemType.丹药, standing.TopGrade);
        for (var i = 0; i < count && medicines.Count > 0; i++) OfferNew(RandomA.One(medicines), physician);
    }

    static void StockFamousGoods(M_S_WuJiang merchant)
    {
        if (CityOf(merchant) is not { f_city.f_mingwus_name: var famous } city) return;
        var standing = TradeStanding.In(city);
        var count = Roll(standing.Wares);
        var goods = M_G_BaoWu.FindEntities(template => template.f_rare <= standing.TopGrade && famous.Contains(template.f_name));
        if (goods.Count == 0) return;
        for (var doublings = (count - 1) / goods.Count; doublings > 0; doublings--) goods = [.. goods, .. goods];
        for (var i = 0; i < count; i++) OfferNew(RandomA.Take(goods), merchant);
    }

    static void StockCommentaries(List<M_S_WuJiang> merchants)
    {
        var classics = M_G_BaoWu.FindEntities(template => template.f_isunique && template.f_itemtype.IsClassic());
        var bindings = Ordinary(ItemType.文集, Rare.上品);
        if (classics.Count == 0 || bindings.Count == 0) return;
        for (var left = Roll((7, 10)); left > 0 && merchants.Count > 0; left--)
        {
            var classic = RandomA.One(classics);
            var merchant = RandomA.Take(merchants);
            var book = OfferNew(RandomA.One(bindings), merchant);
            book.f_showname = $"《{classic.f_name}义疏》";
            book.f_desc = $"汇集前人对{classic.f_showname}的注释的书籍。";
        }
    }

    static void StockUniqueItems(List<M_S_WuJiang> merchants)
    {
        var ownerless = M_S_BaoWu.FindEntities(item => item.f_wujiang == null && item.f_baowu.f_isunique);
        for (var left = Math.Min(MostUniqueItemsOnSale, ownerless.Count); left > 0 && merchants.Count > 0; left--)
        {
            var item = RandomA.Take(ownerless);
            item.f_wujiang = RandomA.Take(merchants);
            Offer(item);
        }
    }

    static M_S_BaoWu OfferNew(M_G_BaoWu template, M_S_WuJiang seller)
    {
        var item = ShengChenUtil.CreateBaoWu(template, seller, NeedCaiLiao: false);
        Offer(item);
        return item;
    }

    static void Offer(M_S_BaoWu item)
    {
        var offer = M_S_Shop.NewEntity();
        offer.f_name = ID.create();
        offer.f_shangren = item.f_wujiang!.f_name;
        offer.f_baowu = item;
        offer.f_qty = item.f_qty;
        offer.f_value = item.JiaGe();
    }

    static M_S_City? CityOf(M_S_WuJiang seller) => seller.f_suozai == "" ? null : M_S_City.GetEntity(seller.f_suozai);

    static List<M_G_BaoWu> Ordinary(ItemType kind, Rare topGrade) =>
        M_G_BaoWu.FindEntities(template => template.f_itemtype == kind && !template.f_isunique && template.f_rare <= topGrade);

    static int Roll((int Min, int Max) count) => RandomA.Range(count.Min, count.Max + 1);
}
