namespace Fenggu.Game;

/// <summary>术士: the fortune teller names the deeds that the year favours and forbids; 左慈 also prays for a better fate.</summary>
[Talk("术士", Roles = "shushi", Variables = Shared + "iszuoci zhanbuyi zhanbuji goldenough hasused cost qirangcost mingshu",
    Keys = "kanyu zhanbu qirang")]
public sealed class D_ShuShi : TownTalk
{
    const int Fee = 200;

    public D_ShuShi(M_S_WuJiang wuJiang) : base("shushi", wuJiang)
    {
        var prayer = MastersArt.Prayer;
        variables["cost"] = Fee;
        variables["iszuoci"] = wuJiang.f_name == prayer.Master;
        variables["hasused"] = prayer.IsUsed;
        variables["qirangcost"] = prayer.Price;
        variables["mingshu"] = prayer.Level;
        actions["kanyu"] = () => { };
        actions["zhanbu"] = zhanbu;
        actions["qirang"] = () =>
        {
            if (CanPay(prayer.Price) && !prayer.IsUsed) prayer.Perform(PlayerInCity);
        };
    }

    void zhanbu()
    {
        if (!CanPay(Fee)) return;
        var favoured = $"{Option.I.f_ming_yi}";
        var forbidden = $"{Option.I.f_ming_ji}";
        Pay(Fee);
        GoOnAt(1);
        (variables["zhanbuyi"], variables["zhanbuji"]) = (favoured, forbidden);
        Life.Add($"{PlayerInCity}进行了占卜，结束显示今年的气运是：{Life.Good("宜" + favoured)},{Life.Bad("忌" + forbidden)}。");
        DB.Save();
        GameResult.ShowProgress("占卦中...", GameDialogue.ContinueConversation);
    }
}
