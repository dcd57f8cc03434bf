namespace Fenggu.Game;

/// <summary>A talk in which the player's superior judges his year, and in which he may plead for a pardon.</summary>
public abstract class VerdictTalk : DialogueInfo
{
    protected const string Figures = "zhujuechenghu gongxian mubiao hasAds adstimes";

    protected VerdictTalk()
    {
        var player = ZhuJue.I;
        var governor = ZhuJue.City?.GetTaiShou();
        WuJiangs["zhujue"] = player.f_name;
        WuJiangs["taishou"] = (governor is null || governor == player ? ZhuJue.ShiLi?.GetJunZhu() : governor)?.f_name ?? "官员";
        variables["zhujuechenghu"] = player.f_xing + player.GetChengHu();
        variables["gongxian"] = player.f_niangongxian;
        variables["mubiao"] = M_G_GuanJie.Of(player.f_guanjie).f_mubiao;
        variables["hasAds"] = Ads.IsCanShow(AdsType.免记过);
        if (Ads.IsCanShow(AdsType.免记过) && Ads.Counter(AdsType.免记过) is { } pleas) variables["adstimes"] = $"{pleas.f_value}/{pleas.f_max}";
    }

    public override bool IsWeighty => true;

    protected static void GoToMeeting() => Allegiance.Leave(GameController.LunGongXingShang);

    protected static void Plead(Action granted, Action refused) => Allegiance.Leave(() => Ads.play(AdsType.免记过, granted, refused));

    protected static void adsReward()
    {
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}今年疏于职守，但通过使用特权，免除了本次责罚。");
        GoToMeeting();
    }
}
