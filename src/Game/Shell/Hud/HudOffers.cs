namespace Fenggu.Game;

/// <summary>The HUD's two rewarded offers: money and stamina.</summary>
public static class HudOffers
{
    static int Gift => ZhuJue.I.f_fenglu * 2;

    public static void ZijinAds() => Ask(AdsType.赠送金币, "赠送金币", $"是否要观看广告，获得{Gift.Colored(Ink.Name)}资金？", () =>
    {
        ZhuJue.f_gold += Gift;
        GameResult.Say($"获得了{Gift}资金", ResultType.GOOD);
    });

    public static void TiLiAds()
    {
        if (ZhuJue.f_tili > 99) GameResult.Say("当前体力已满", ResultType.NORMAL);
        else Ask(AdsType.体力恢复, "恢复体力", "是否要观看广告，恢复全部体力？", () =>
        {
            ZhuJue.I.f_isshengbing = false;
            ZhuJue.f_tili = 100;
            GameResult.Say("体力恢复了", ResultType.GOOD);
        });
    }

    /// <summary>Asks whether to watch, with the counter on the button; the reward is saved.</summary>
    public static void Ask(AdsType type, string title, string question, Action reward)
    {
        if (!Ads.IsCanShow(type)) return;
        var counter = Ads.Counter(type)!;
        var window = Question.YesOrNo(title, question, () => Ads.play(type, () =>
        {
            reward();
            // First, since it counts the achievements that the page may show.
            DB.Save();
            (GamePage.Current as Screen)?.Refresh();
        }));
        window.SetButtonType(2);
        window.SetTpye3ButtonText($"（{counter.f_value}/{counter.f_max}）");
    }
}
