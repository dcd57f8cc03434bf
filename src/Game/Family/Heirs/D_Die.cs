namespace Fenggu.Game;

/// <summary>The player dies. A grown child may carry on the house, or Heaven may grant more years; else the life is over.</summary>
[Talk("Die", Roles = "zhujue peiou haizi",
    Variables = "dialogue hasAds adstimes hasChild istipo haspeiou hasyouzi isjunzhu nianling chenghu fumu",
    Finish = "gameover ads jichengren")]
public sealed class D_Die : DialogueInfo
{
    const int Full = 100;

    readonly bool _isTipo;

    public D_Die(bool isTipo)
    {
        var player = ZhuJue.I;
        _isTipo = isTipo;
        Scenery = isTipo
            ? new(Backdrops.AutumnGeese, "秋风落木", "人生寄一世　奄忽若飙尘", "辞世")
            : new(Backdrops.RiverAtDusk, "大江东去", "神龟虽寿　犹有竟时", "辞世");
        GatherAtBedside(player);
        variables["dialogue"] = $"你{Passing}";
        variables["istipo"] = isTipo;
        variables["nianling"] = player.f_old;
        variables["isjunzhu"] = player.IsRuler();
        variables["hasAds"] = Ads.IsCanShow(AdsType.续命);
        if (Ads.IsCanShow(AdsType.续命) && Ads.Counter(AdsType.续命) is { } pleas) variables["adstimes"] = $"{pleas.f_value}/{pleas.f_max}";
        actions["gameover"] = () => Depart(PlayersDeath.EndLife);
        actions["jichengren"] = () => Depart(() => GameWindow.ShowJiChengRenWindow().Init(jichengfinish));
        actions["ads"] = () => Allegiance.Leave(() => Ads.play(AdsType.续命, adsReward, actions["gameover"]));
    }

    string Passing => $"{(_isTipo ? "一病不起" : "天命已尽")}，离开人世，享年{ZhuJue.f_old}岁。";

    /// <summary>A second life: physique and fate each rise by his age.</summary>
    public static void adsReward()
    {
        var player = ZhuJue.I;
        var life = Option.I;
        player.f_isdead = false;
        life.f_tipo = Math.Min(life.f_tipo + player.f_old, Full);
        life.f_mingshu = Math.Min(life.f_mingshu + player.f_old, Full);
        GameResult.Say("你的寿命增加了", ResultType.GOOD);
        GameResult.Append("你的体魄增加了", ResultType.GOOD);
        GameResult.Append("你的命数增加了", ResultType.GOOD);
        jichengfinish();
    }

    static void jichengfinish()
    {
        ZhuJuePage.NextSeasonFinish();
        GameController.SeasonStartEnd();
    }

    void GatherAtBedside(M_S_WuJiang player)
    {
        var spouse = JiaZu.PeiOu;
        var heir = JiaZu.Heirs.FirstOrDefault();
        WuJiangs["zhujue"] = player.f_name;
        WuJiangs["peiou"] = spouse?.f_name ?? "";
        WuJiangs["haizi"] = heir?.f_name ?? "";
        variables["haspeiou"] = spouse != null;
        variables["hasChild"] = heir != null;
        variables["hasyouzi"] = JiaZu.Minors.Count > 0;
        variables["chenghu"] = player.f_sex == Sex.女 ? "夫人" : "相公";
        variables["fumu"] = player.f_sex == Sex.女 ? "母亲" : "父亲";
    }

    void Depart(Action then)
    {
        Life.Add(Life.MingCi(ZhuJue.I.FullName()) + Passing);
        Allegiance.Leave(then);
    }
}
