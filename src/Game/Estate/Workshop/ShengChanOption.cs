namespace Fenggu.Game;

/// <summary>A blueprint on the workshop's shelf: whether it can be worked from, and what is lacking.</summary>
public sealed class ShengChanOption : ShelfCard
{
    /// <summary>Of the description; its first sentence is as long.</summary>
    public const int LettersShown = 8;

    public void init(M_S_ShengChanTuZhi tuZhi)
    {
        var product = tuZhi.f_chanchu[0];
        var materials = M_S_ShengChanCaiLiao.By_tuzhi(tuZhi).Select(need =>
            $"{need.f_cailiao.f_showname}{need.f_qty}".Colored(Workshop.IsInStock(need) ? Theme.Ink : Theme.Vermilion));
        Icon.Show(product.IconSprite(), tuZhi.f_rare, product.IconColor(), tuZhi.f_qty);
        Describe(tuZhi.f_showname, tuZhi.f_rare, $"【{tuZhi.f_itemtype}】{string.Concat(tuZhi.f_desc.Take(LettersShown))}...",
            materials.Join(" "));
        CheckCanShengChan(tuZhi);
        Clicked = () => ShengChanPage.SelectTuZhi(tuZhi);
    }

    void CheckCanShengChan(M_S_ShengChanTuZhi tuZhi)
    {
        var isLocked = !Workshop.IsFitFor(tuZhi);
        IsReady = Workshop.CanForge(tuZhi);
        ShowState(isLocked ? $"{tuZhi.f_requirelv}级冶兵坊解锁" : Workshop.StockState(tuZhi), isLocked);
    }
}
