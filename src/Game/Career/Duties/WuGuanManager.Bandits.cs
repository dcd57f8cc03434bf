namespace Fenggu.Game;

// 剿匪: the attack on a bandit lair. A beaten lair is gone; one that holds out keeps its losses.
public static partial class WuGuanManager
{
    public const int MostCompanions = 4;

    public static void StartJiaoFei(M_S_MapPoint lair, List<M_S_WuJiang> companions)
    {
        if (!Readiness.MayAct()) return;
        var tier = Lairs.TierOf(lair);
        M_S_WuJiang.Require(Lairs.Chief).f_r_junshi = tier.ChiefsRating;
        M_S_WuJiang.Require(Lairs.Follower).f_r_junshi = tier.FollowersRating;
        DutyFight.Begin(new Skirmish(lair), companions, outcome => JiaoFeiFinish(lair, outcome.IsWon));
    }

    public static void JiaoFeiFinish(M_S_MapPoint lair, bool hasWon)
    {
        DutyFight.Settle(lair);
        if (hasWon)
        {
            GameResult.ShowResult(_剿匪, GetJiaoFeiReward(lair));
            DeleteJiaoFeiPoint(lair);
            Option.DayPass(DutyFight.Days, 1);
        }
        else
        {
            Option.DayPassAndTiLi(DutyFight.Days, 1);
            GameResult.ShowProgress("时间经过...", () =>
            {
                GameResult.Say("剿匪失败", ResultType.BAD);
                Readiness.AnnounceIllness();
            });
        }
        MapUI.UpdateMission();
        DB.Save();
    }

    /// <summary>Pays the lair's loot.</summary>
    /// <returns>What the player is told of it.</returns>
    public static string GetJiaoFeiReward(M_S_MapPoint lair)
    {
        var loot = Lairs.Loot(lair);
        var tier = Lairs.TierOf(lair);
        var money = Spoils.Vary(tier.Money);
        var grain = Spoils.Vary(tier.Grain);
        loot.ForEach(prize => prize.Grant());
        ZhuJue.f_gold += money;
        CangKu.Qty_LiangShi += grain;
        var gains = loot.Select(prize => prize.ShowName()).Append($"{money}资金、{grain}粮食").Join("、");
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}率军剿灭了{Life.MingCi(lair.f_showname)}，获得了{gains}。");
        return $"获得了{gains}。";
    }

    public static void DeleteJiaoFeiPoint(M_S_MapPoint lair) => TempField.Remove(lair);
}
