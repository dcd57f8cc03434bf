namespace Fenggu.Game;

/// <summary>比武大赛: four duels against ever better officers of a region, and what the rounds won are worth.</summary>
public static class Tournament
{
    public const int Days = 15;
    const int NearestToChooseFrom = 3;

    /// <summary>The 武艺 that the opponent of each round should have.</summary>
    public static readonly IReadOnlyList<int> _WuYis = [65, 75, 85, 95];

    public static (int Standing, int Prizes, Rare Best) RewardFor(int roundsWon) => roundsWon switch
    {
        1 => (2, 1, Rare.凡品),
        2 => (3, 1, Rare.上品),
        3 => (5, 2, Rare.珍品),
        4 => (8, 3, Rare.逸品),
        _ => (0, 1, Rare.下品),
    };

    public static void Start(M_S_CityPoint point)
    {
        if (Readiness.MayAct()) GameDialogue.StartConversation(new D_BiWu(point));
    }

    /// <summary>One for each round; none where the region has run out of officers.</summary>
    public static List<M_S_WuJiang?> DrawOpponents(M_S_City host)
    {
        var region = M_S_City.FindEntities(city => city.f_city.f_zhou == host.f_city.f_zhou).ConvertAll(city => city.f_name);
        var officers = M_S_WuJiang.FindEntities(person =>
            person is { f_npctype: NPCType.武将, f_shili: not "", f_isdead: false, f_isdengchang: true, f_wj_zhiye: ZhiYe.武官 }
            && region.Contains(person.f_suoshu));
        M_S_WuJiang? Draw(int rating)
        {
            var drawn = RandomA.Pick([.. officers.OrderBy(officer => Math.Abs(rating - officer.f_r_wuyi)).Take(NearestToChooseFrom)]);
            if (drawn != null) officers.Remove(drawn);
            return drawn;
        }
        return [.. _WuYis.Select(Draw)];
    }

    /// <summary>The days pass and the arena closes for a while; when that has been shown, `then` runs and all is saved.</summary>
    public static void End(M_S_CityPoint point, Action? then = null)
    {
        Option.DayPass(Days, 1);
        point.StartCoolDown();
        GameResult.ShowProgress("时间经过...", () =>
        {
            Readiness.AnnounceIllness();
            then?.Invoke();
            DB.Save();
        });
    }
}
