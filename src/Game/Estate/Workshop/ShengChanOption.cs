namespace Fenggu.Game;

/// <summary>A blueprint on the workshop's shelf: whether it can be worked from, and what is lacking.</summary>
public sealed class ShengChanOption : ShelfCard
{
    const int LettersShown = 8;

    public void init(M_S_ShengChanTuZhi tuZhi)
    {
        var (product, isLocked) = (tuZhi.f_chanchu[0], !Workshop.IsFitFor(tuZhi));
        var materials = M_S_ShengChanCaiLiao.By_tuzhi(tuZhi).Select(need =>
            $"{need.f_cailiao!.f_showname}{need.f_qty}".Colored(Workshop.IsInStock(need) ? Theme.Ink : Theme.Vermilion));
        IsReady = Workshop.CanForge(tuZhi);
        Icon.Show(product.IconSprite(), tuZhi.f_rare, product.IconColor(), tuZhi.f_qty);
        Describe(tuZhi.f_showname, tuZhi.f_rare, $"【{tuZhi.f_itemtype}】{string.Concat(tuZhi.f_desc.Take(LettersShown))}...",
            materials.Join(" "));
        ShowState(isLocked ? $"{tuZhi.f_requirelv}级冶兵坊解锁" : IsReady ? "可以生产" : "材料不足", isLocked);
        Clicked = () => GameWindow.ShowShengChanWindow().init(tuZhi);
    }
}
