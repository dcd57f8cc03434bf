namespace Fenggu.Game;

/// <summary>生成: the one place where items are made in play, so that each has its stats and bonus lines.</summary>
public static class ShengChenUtil
{
    /// <summary>A new item of a template. With `NeedCaiLiao` the storehouse pays for the first blueprint that yields it.</summary>
    public static M_S_BaoWu CreateBaoWu(M_G_BaoWu gBaoWu, M_S_WuJiang? WuJiang, bool NeedCaiLiao)
    {
        if (NeedCaiLiao && M_S_ShengChanTuZhi.FindEntity(row => row.f_chanchu.Contains(gBaoWu)) is { } blueprint) PayMaterials(blueprint);
        return Make(gBaoWu, WuJiang);
    }

    /// <summary>A new product of a blueprint. `isGaoJi` (高级) asks a paid production for the better of two products.</summary>
    public static M_S_BaoWu CreateBaoWu(M_S_ShengChanTuZhi TuZhi, M_S_WuJiang? WuJiang, bool NeedCaiLiao, bool isGaoJi = false)
    {
        var products = TuZhi.f_chanchu;
        var byWorkmanship = NeedCaiLiao && GoesByWorkmanship(TuZhi);
        var product = byWorkmanship ? products.OrderBy(item => item.f_rare).ElementAt(isGaoJi ? 1 : 0) : RandomA.One(products);
        if (NeedCaiLiao) PayMaterials(TuZhi);
        return Make(product, WuJiang);
    }

    /// <summary>Otherwise any of its products is as likely as another.</summary>
    public static bool GoesByWorkmanship(M_S_ShengChanTuZhi blueprint) =>
        blueprint is { f_chanchu.Count: 2, f_rare: >= Rare.凡品 and <= Rare.珍品 };

    static void PayMaterials(M_S_ShengChanTuZhi blueprint)
    {
        foreach (var line in M_S_ShengChanCaiLiao.By_tuzhi(blueprint)) CangKu.AddCaiLiao(line.f_cailiaoname, -line.f_qty);
    }

    static M_S_BaoWu Make(M_G_BaoWu template, M_S_WuJiang? holder)
    {
        var item = M_S_BaoWu.NewEntity();
        item.f_name = ID.create();
        item.f_baowu = template;
        item.f_showname = template.f_showname;
        item.f_desc = template.f_desc;
        item.f_qty = 1;
        item.f_wujiang = holder;
        if (template.f_itemtype == ItemType.骏马) item.f_params_int = [BreedingsOfNewHorse(template)];
        item.RandomXiaoGuo();
        return item;
    }

    static int BreedingsOfNewHorse(M_G_BaoWu template) => template.f_isunique ? 0 : 1;
}
