namespace Fenggu.Game;

// 募兵: soldiers for the player's own troops, raised for money or for a weapon.
public static partial class WuGuanManager
{
    public const int RecruitingDays = 10;
    const int FewestRecruits = 200, MostRecruits = 300;

    /// <summary>部曲剩余人数: the room left at the player's training ground. It may be negative.</summary>
    public static int BuQuShengYuRenShu() => Mansion.Find("练武场") is { } ground
        ? ground.f_params_int.FirstOrDefault() - M_S_BuQu.By_wujiang(ZhuJue.I).GetMaxBingLi()
        : 0;

    public static void StartZiJinMuBing(BingZhongType kind, int cost, M_S_CityPoint point)
    {
        if (!Readiness.MayAct()) return;
        ZhuJue.f_gold -= cost;
        Recruit(() => ZiJinMuBingFinish(kind, point));
    }

    public static void ZiJinMuBingFinish(BingZhongType kind, M_S_CityPoint point) =>
        ShowMuBingConfirmWindow(M_G_BingZhong.Basic(kind)!, WithinRoom(RandomA.Range(FewestRecruits, MostRecruits)), point);

    public static void StartWuQiMuBing(List<MuBingWindow.WuQiBingZhong> chances, M_S_BaoWu weapon, M_S_CityPoint point)
    {
        if (Readiness.MayAct()) Recruit(() => WuQiMuBingFinish(weapon, chances, point));
    }

    /// <summary>The weapon is gone whether or not he keeps the men.</summary>
    public static void WuQiMuBingFinish(M_S_BaoWu weapon, List<MuBingWindow.WuQiBingZhong> chances, M_S_CityPoint point)
    {
        var type = RandomA.One([.. chances.SelectMany(chance => Enumerable.Repeat(chance.bingZhong, chance.jilv))]);
        var count = WithinRoom(CityXiuZheng(GetWuQiShiBingQty(weapon.f_baowu.f_rare, type.f_lv)));
        weapon.DeleteWithDetail();
        ShowMuBingConfirmWindow(type, count, point);
    }

    /// <summary>武器士兵: a rarer weapon draws more men, and each level of the troop type halves them.</summary>
    public static int GetWuQiShiBingQty(Rare rare, int level)
    {
        var factor = 2f * Math.Max(1, (int)rare) / (1 << (level - 1));
        return RandomA.Range(Mathf.RoundToInt(factor * FewestRecruits), Mathf.RoundToInt(factor * MostRecruits));
    }

    /// <summary>城市修正: more men come where the player is loved.</summary>
    public static int CityXiuZheng(int count) => Mathf.RoundToInt(count * Option.GetCurrentCity()?.f_guanxi switch
    {
        >= TradeStanding.HonouredFrom => 1.5f,
        >= TradeStanding.TrustedFrom => 1.25f,
        >= TradeStanding.KnownFrom => 1,
        _ => 0.8f,
    });

    public static void ShowMuBingConfirmWindow(M_G_BingZhong type, int count, M_S_CityPoint point)
    {
        var question = $"招募到了{Life.MingCi($"{count}")}名{Life.MingCi(type.f_showname)}，是否让他们成为你的部曲？";
        var asked = Question.Confirm("募兵", question, () => Enlist(type, count, point.City()));
        asked.NoAction = DB.Save;
        // They are paid for: whoever only leaves doesn't send them away.
        asked.CanGoBack = false;
    }

    static int WithinRoom(int count) => Math.Min(BuQuShengYuRenShu(), count);

    static void Recruit(Action finish)
    {
        Option.DayPassAndTiLi(RecruitingDays, 1);
        GameResult.ShowProgress("募兵...", () => Readiness.AnnounceIllness(finish));
    }

    static void Enlist(M_G_BingZhong type, int count, M_S_City city)
    {
        ZhuJue.I.Enlist(type, count);
        GameResult.Say($"获得了{count}名{type.f_showname.BanKuoHao()}", ResultType.GOOD);
        GameChengJiu.Up(ChengJiu.部曲);
        MingShu.Do(XingWei.募兵);
        Record(_募兵, city, $"{Life.MingCi($"{count}")}名{type.f_showname}");
        DB.Save();
    }
}
