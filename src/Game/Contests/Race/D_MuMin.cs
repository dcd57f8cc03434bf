namespace Fenggu.Game;

/// <summary>马夫: the groom, who holds one race a year and breeds the player's horses.</summary>
[Talk("马夫", Roles = "mumin", Variables = "xingming chenghu start maenough noenemy dengji duzhu goldenough mazhong",
    Keys = "saima saimalv1 saimalv2 saimalv3 saimaconfirm saimawin saimalost peizhong peizhongback")]
public sealed class D_MuMin : DialogueInfo
{
    const int Bred = 1, RaceWon = 2, RaceLost = 3, HorsesToBreed = 2;

    SaiMaLv saiMaLv;

    public D_MuMin(M_S_WuJiang wuJiang)
    {
        WuJiangs["mumin"] = wuJiang.f_name;
        variables["xingming"] = ZhuJue.I.FullName();
        variables["chenghu"] = ZhuJue.I.GetChengHu();
        variables["start"] = 0;
        actions["saima"] = saima;
        foreach (var level in Enum.GetValues<SaiMaLv>()) actions[$"saimalv{(int)level + 1}"] = () => Choose(level);
        actions["saimaconfirm"] = saimaconfirm;
        actions["saimawin"] = saimawin;
        actions["saimalost"] = saimalost;
        actions["peizhong"] = peizhong;
        actions["peizhongback"] = peizhongback;
    }

    int Stake => SaiMaWindow.GoldLv[(int)saiMaLv];

    void saima()
    {
        variables["maenough"] = HorseRace.PlayersHorses.Count >= HorseRace.Rounds;
        variables["noenemy"] = Option.I.f_has_saima;
    }

    void Choose(SaiMaLv level)
    {
        saiMaLv = level;
        variables["dengji"] = $"{level}";
        variables["duzhu"] = Stake;
    }

    void saimaconfirm()
    {
        var canPay = ZhuJue.f_gold >= Stake;
        variables["goldenough"] = canPay;
        if (canPay) GameWindow.ShowSaiMaWindow().init(saiMaLv);
    }

    void saimawin()
    {
        SE.OK2.Play();
        variables["start"] = RaceWon;
        var prize = 2 * Stake;
        ZhuJue.f_gold += prize;
        GameResult.Say($"资金 +{prize}", ResultType.GOOD);
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}在{Life.MingCi(Option.GetCurrentCity()!.ShowName())}参加了赛马，赢得了{prize}资金。");
        DB.Save();
    }

    void saimalost()
    {
        variables["start"] = RaceLost;
        DB.Save();
    }

    void peizhong()
    {
        var hasPair = HorseRace.PlayersHorses.Count >= HorsesToBreed;
        variables["maenough"] = hasPair;
        if (hasPair) GameWindow.ShowPeiZhongWindow();
    }

    void peizhongback()
    {
        variables["start"] = Bred;
        variables["mazhong"] = M_S_MaShe.All[^1].f_type.f_showname;
    }
}
