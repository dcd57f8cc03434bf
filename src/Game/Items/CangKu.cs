namespace Fenggu.Game;

/// <summary>仓库: the player's storehouse. Materials go by the name of their row; a stock that runs out loses its row.</summary>
public static class CangKu
{
    public const string MuCai = "木材";
    public const string TieKuang = "铁矿";
    public const string LiangShi = "粮食";

    public static int Qty_MuCai { get => GetCaiLiaoQty(MuCai); set => SetCaiLiao(MuCai, value); }

    public static int Qty_TieKuang { get => GetCaiLiaoQty(TieKuang); set => SetCaiLiao(TieKuang, value); }

    public static int Qty_LiangShi { get => GetCaiLiaoQty(LiangShi); set => SetCaiLiao(LiangShi, value); }

    public static int GetCaiLiaoQty(string name) => Stock(name)?.f_qty ?? 0;

    /// <summary>Adds to a stock, or takes from it as much as there is. Answers like <see cref="SetCaiLiao"/>.</summary>
    public static M_S_CangKu? AddCaiLiao(string name, int value) => SetCaiLiao(name, GetCaiLiaoQty(name) + value);

    /// <summary>Sets a stock and answers with its row, also one that was just deleted; none when there was and is no stock.</summary>
    public static M_S_CangKu? SetCaiLiao(string name, int value)
    {
        var stock = Stock(name) ?? (value > 0 ? NewStock(name) : null);
        if (stock == null) return null;
        stock.f_qty = value;
        if (value < 1) stock.Delete();
        return stock;
    }

    static M_S_CangKu? Stock(string name) => M_G_CaiLiao.GetEntity(name) is { } material ? M_S_CangKu.FirstBy_cailiao(material) : null;

    static M_S_CangKu? NewStock(string name)
    {
        if (M_G_CaiLiao.GetEntity(name) is not { } material)
        {
            Log.Error($"The storehouse can't take 「{name}」: there is no such material.");
            return null;
        }
        var stock = M_S_CangKu.NewEntity();
        stock.f_name = ID.create();
        stock.f_cailiao = material;
        return stock;
    }
}
