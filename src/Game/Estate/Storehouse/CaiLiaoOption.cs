namespace Fenggu.Game;

/// <summary>One material of a blueprint: what there is against what it takes. A click describes the material.</summary>
public sealed class CaiLiaoOption : Button
{
    static readonly Color Short = Color.Bytes(82, 4, 0), Enough = Color.Bytes(1, 82, 0);
    readonly ItemIcon icon = new(84);
    readonly Text CaiLiaoName = new("", 38) { Wrap = false, Grow = 1 }, Qty = new("", 38) { Wrap = false };
    M_S_ShengChanCaiLiao? need;

    public CaiLiaoOption()
    {
        Skin = Skins.Glimmer;
        Padding = (10, 4);
        Clicked = OnClick;
        Add(new HBox(18) { icon, CaiLiaoName, Qty });
    }

    int Stock => CangKu.GetCaiLiaoQty(need!.f_cailiao.f_name);

    /// <returns>For how many items the stock is enough.</returns>
    public int Init(M_S_ShengChanCaiLiao caiLiao)
    {
        need = caiLiao;
        var batches = Stock / need.f_qty;
        icon.Show(need.f_cailiao);
        CaiLiaoName.Value = need.f_cailiao.f_showname;
        CaiLiaoName.Color = batches < 1 ? Short : Enough;
        Qty.Color = CaiLiaoName.Color;
        SetQty(1);
        return batches;
    }

    public void SetQty(int qty)
    {
        if (need != null) Qty.Value = Stock.Against(qty * need.f_qty);
    }

    public void OnClick() => GameWindow.ShowBaoWuWindow().init(need!.f_cailiao);
}
