namespace Fenggu.Game;

/// <summary>资源上交: the yearly tribute that the governors of his cities owe a player who rules.</summary>
public static class Tribute
{
    public const string Material = "材料";
    public const string Blueprint = "图纸";
    public const string Treasure = "宝物";

    /// <summary>One order for each city of the player's faction that somebody else governs.</summary>
    public static void MakeOrders()
    {
        var ruler = ZhuJue.I;
        foreach (var city in M_S_City.FindEntities(city => city.f_shili == ruler.f_shili && city.f_taishou != ""))
            if (city.GetTaiShou() is { } governor && governor != ruler) MakeOrder(city, governor);
    }

    /// <summary>Hands the goods of all waiting orders to the player and forgets the orders.</summary>
    public static void DeliverAll()
    {
        M_S_ShangJiaoDetail.ForEachEntity(Deliver);
        M_S_ShangJiao.ForEachEntity(order => order.Delete());
        M_S_ShangJiaoDetail.ForEachEntity(line => line.Delete());
    }

    static void MakeOrder(M_S_City city, M_S_WuJiang governor)
    {
        var order = M_S_ShangJiao.NewEntity();
        order.f_name = ID.create();
        order.f_city = city;
        order.f_year = Option.I.f_nian;
        order.f_taishou = governor;

        var place = city.f_city;
        var rate = TributeRate.Under(governor);
        if (place.f_techan is { } speciality) AddLine(order, Material, speciality.f_name, rate.Speciality);
        AddLine(order, Material, CangKu.MuCai, rate.Wood);
        AddLine(order, Material, CangKu.TieKuang, rate.Iron);
        AddLineByChance(order, Blueprint, place.f_tuzhis_name, rate.BlueprintChance);
        AddLineByChance(order, Treasure, place.f_mingwus_name, rate.TreasureChance);
    }

    static void AddLineByChance(M_S_ShangJiao order, string kind, List<string> names, int percent)
    {
        if (RandomA.Range(0, 100) < percent && RandomA.Pick(names) is { } name) AddLine(order, kind, name, 1);
    }

    static void AddLine(M_S_ShangJiao order, string kind, string name, int quantity)
    {
        var line = M_S_ShangJiaoDetail.NewEntity();
        line.f_name = ID.create();
        line.f_shangjiao_id = order.f_name;
        line.f_reward_type = kind;
        line.f_itemname = name;
        line.f_qty = quantity;
    }

    static void Deliver(M_S_ShangJiaoDetail line)
    {
        switch (line.f_reward_type)
        {
            case Material:
                CangKu.AddCaiLiao(line.f_itemname, line.f_qty);
                break;
            case Blueprint when M_S_ShengChanTuZhi.GetEntity(line.f_itemname) is { } blueprint:
                blueprint.f_qty += line.f_qty;
                break;
            case Treasure when M_G_BaoWu.GetEntity(line.f_itemname) is { } template:
                ShengChenUtil.CreateBaoWu(template, ZhuJue.I, NeedCaiLiao: false);
                break;
        }
    }
}
