namespace Fenggu.Game.Tests;

public sealed class GateGuardTests : MapTest
{
    const string Hostile = "长安";

    public GateGuardTests() => SetFriendliness(Hostile, 49);

    static bool IsInside => Option.I.f_city == Hostile;

    [Theory, InlineData(49, false), InlineData(50, true)]
    public void The_guard_stops_only_the_unfriendly_but_their_place_is_saved(int friendliness, bool passes)
    {
        SetFriendliness(Hostile, friendliness);
        CamaraManager.GoTiCityImmediate(Hostile);
        Player.Settle();
        Assert.Equal(!passes, Player.Sees("站住"));
        LoadSave();
        Assert.Equal((passes, City(Hostile).f_city.f_pos), (IsInside, Option.I.f_worldpos));
    }

    [Fact]
    public void A_city_without_owner_has_no_guard()
    {
        City(Hostile).f_shili = "";
        CamaraManager.EnterCity(Hostile);
        Assert.True(IsInside);
    }

    [Fact]
    public void The_bribe_is_offered_to_one_who_has_it()
    {
        ZhuJue.f_gold = 299;
        Answer("离开", () => Assert.False(Player.Sees("贿赂")));
        Assert.False(IsInside);
        ZhuJue.f_gold = 300;
        Answer("贿赂");
        Assert.Equal((true, 0), (IsInside, ZhuJue.f_gold));
    }

    [Fact]
    public void Sneaking_in_works_more_often_than_not()
    {
        DB.SavingOff = true;
        var entries = 0;
        for (var attempt = 0; attempt < 600; attempt++)
        {
            Option.I.f_city = "";
            ZhuJue.f_tili = 100;
            CamaraManager.EnterCity(Hostile);
            while (GameDialogue.Running is { } talk)
                if (talk.Choices.Count == 0) GameDialogue.Advance();
                else GameDialogue.Choose(talk.Choices.ToList().FindIndex(choice => choice.Text == "潜入"));
            if (IsInside) entries++;
        }
        Assert.InRange(entries, 301, 420);
    }

    [Theory, InlineData("单挑", FightResult.Win, 95), InlineData("舌战", FightResult.Lost, 85)]
    public void A_contest_costs_stamina_and_only_the_winner_gets_in(string way, FightResult result, int stamina)
    {
        var rating = 0;
        using var contest = SideTrip.StandIn(scene =>
        {
            rating = scene == Scenes.DanTiaoTest ? DanTiaoManager.EnemyWuJiang.f_r_wuyi : SheZhanManager.EnemyWuJiang.f_r_wencai;
            return result;
        });
        Answer(way);
        LoadSave();
        Assert.Equal((70, result == FightResult.Win, stamina), (rating, IsInside, ZhuJue.f_tili));
    }

    [Fact]
    public void A_winner_who_falls_ill_speaks_of_it_before_he_enters()
    {
        ZhuJue.f_tili = 32;
        using var contest = SideTrip.StandIn(_ => FightResult.Win);
        new D_MenWei(City(Hostile)).actions["dantiao"]();
        Assert.Equal((true, false), (GameDialogue._info is D_ShengBing, IsInside));
        Listen();
        Assert.True(IsInside);
    }

    void Answer(string choice, Action? look = null)
    {
        CamaraManager.EnterCity(Hostile);
        Listen();
        look?.Invoke();
        Player.Click(choice);
        Listen();
    }
}
