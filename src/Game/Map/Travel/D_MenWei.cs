namespace Fenggu.Game;

/// <summary>门卫: the guard at the gate of a hostile city. The player may sneak in, bribe him, or beat him with arms or words.</summary>
[Talk("门卫", Roles = "zhujue menwei", Variables = "dijun goldenough huilugold qianrusuccess",
    Keys = "qianru huilu dantiao shezhan entercity")]
[Help("门卫")]
public sealed class D_MenWei : DialogueInfo
{
    const string GuardName = "门卫";
    const int _HuiLuGold = 300, SneakPercent = 60, GuardRating = 70;
    const float WinnersShare = 0.2f, LosersShare = 0.6f;

    readonly string _CityName;

    public D_MenWei(M_S_City city)
    {
        _CityName = city.f_name;
        (WuJiangs["zhujue"], WuJiangs["menwei"]) = (ZhuJue.I.f_name, GuardName);
        variables["dijun"] = city.GetShiLi()!.ShowName();
        variables["goldenough"] = ZhuJue.f_gold >= _HuiLuGold;
        variables["huilugold"] = _HuiLuGold;
        actions["qianru"] = Sneak;
        actions["huilu"] = Bribe;
        actions["dantiao"] = Duel;
        actions["shezhan"] = Debate;
        actions["entercity"] = Enter;
    }

    static void Sneak() => GameDialogue.SetVariables([new("qianrusuccess", RandomA.Percent(SneakPercent))]);

    static void Bribe()
    {
        SE.Coin.Play();
        ZhuJue.f_gold -= _HuiLuGold;
    }

    void Enter() => CamaraManager.ConfirmEnterCity(_CityName);

    static M_S_WuJiang RestedGuard()
    {
        var guard = M_S_WuJiang.Require(GuardName);
        guard.f_tili = 100;
        return guard;
    }

    void Duel()
    {
        var guard = RestedGuard();
        guard.f_r_wuyi = GuardRating;
        SideTrip.Duel(ZhuJue.I, guard, isQieCuo: false, AfterContest);
    }

    void Debate()
    {
        var guard = RestedGuard();
        guard.f_r_wencai = GuardRating;
        SideTrip.Debate(ZhuJue.I, guard, AfterContest);
    }

    void AfterContest(FightOutcome outcome)
    {
        outcome.PayStamina(WinnersShare, LosersShare);
        Readiness.AnnounceIllness(outcome.IsWon ? Enter : null);
        DB.Save();
    }
}
