namespace Fenggu.Game.Tests;

public sealed class YearsDirectionTests : GovernmentTest
{
    [Fact]
    public void The_advised_direction_has_most_backers_and_everybody_backs_one()
    {
        foreach (var name in new[] { "李典", "乐进", "于禁", "荀彧", "程昱" }) Serve(name, "许昌");
        Home.f_fangzhen = FangZhen.充实军备;
        YearsDirection.RandomFangZhen(Home);
        YearsDirection.RandomFangZhen(Home);

        var backers = M_S_FangZhen.All.ToDictionary(offer => offer.f_fangzhen, offer => offer.f_zanchengzhe.Count);
        Assert.Equal([FangZhen.充实内政, FangZhen.充实军备, FangZhen.攻城略地, FangZhen.无为而治], backers.Keys);
        Assert.Equal((5, backers.Values.Max()), (backers.Values.Sum(), backers[FangZhen.充实军备]));
    }

    [Fact]
    public void A_lone_officer_is_always_for_the_advised_direction()
    {
        Serve("李典", "许昌");
        Home.f_fangzhen = FangZhen.充实军备;
        for (var year = 0; year < 10; year++)
        {
            YearsDirection.DropOffers();
            YearsDirection.RandomFangZhen(Home);
            Assert.Single(YearsDirection.Offer(Home, FangZhen.充实军备)!.f_zanchengzhe);
        }
    }

    [Fact]
    public void Officers_who_see_a_weaker_neighbour_are_often_for_an_attack()
    {
        foreach (var name in new[] { "李典", "乐进", "于禁", "荀彧", "程昱" }) Serve(name, "许昌");
        Station("许昌", 30000);
        City("洛阳").f_shili = "";
        DB.SavingOff = true;
        var favourites = Enumerable.Range(0, 400).Select(_ =>
        {
            YearsDirection.DropOffers();
            YearsDirection.RandomFangZhen(Home);
            return M_S_FangZhen.All.MaxBy(offer => offer.f_zanchengzhe.Count)!.f_fangzhen;
        });
        Assert.InRange(favourites.Count(favourite => favourite == FangZhen.攻城略地), 120, 220);
    }

    [Fact]
    public void A_city_may_march_on_whatever_lies_next_to_any_of_the_players_and_is_at_peace()
    {
        Usurp(Faction("曹操"));
        Assert.DoesNotContain(City("宛"), City("陈留").Neighbours());
        Assert.Contains(City("宛"), Domain.Targets(City("陈留")));
        City("宛").f_status = CityStatus.战时;
        Assert.DoesNotContain(Domain.Targets(City("陈留")), target => target == City("宛") || target.f_shili == "曹操");
    }

    [Fact]
    public void A_city_under_attack_can_only_defend_itself()
    {
        Sieges.Declare(City("宛"), Home);
        YearsDirection.RandomFangZhen(Home);
        Assert.Equal(FangZhen.领土守备, Assert.Single(M_S_FangZhen.All).f_fangzhen);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_a_neighbour_at_peace_only_a_march_under_way_can_be_chosen(bool marches)
    {
        if (marches) Sieges.Declare(Home, City("汝南"));
        foreach (var neighbour in Home.Neighbours()) neighbour.f_status = CityStatus.战时;
        YearsDirection.RandomFangZhen(Home);
        Assert.Equal(marches, YearsDirection.Offer(Home, FangZhen.攻城略地)!.f_can_select);
    }

    [Theory]
    [InlineData(FangZhen.充实内政, null)]
    [InlineData(FangZhen.攻城略地, "宛")]
    [InlineData(FangZhen.攻城略地, "汝南")]
    public void An_attack_called_off_is_not_fought_and_none_is_fought_twice(FangZhen direction, string? target)
    {
        Sieges.Declare(Home, City("汝南"));
        YearsDirection.Set(Home, direction, target == null ? null : City(target));

        Assert.Equal(target, M_S_Battle.All.SingleOrDefault()?.f_defence_city!.f_name);
        Assert.Equal(target == "汝南", City("汝南").f_status == CityStatus.战时);
    }

    [Theory]
    [InlineData("officers dead", "曹操")]
    [InlineData("enemy fallen", "曹操")]
    [InlineData("city lost", "袁术")]
    public void A_march_order_outlives_what_happens_before_the_year_end(string happening, string owner)
    {
        Usurp(Faction("曹操"));
        var general = Serve("李典", "许昌", ShenFen.太守);
        Station("许昌", 30000);
        Station("汝南", 500);
        Sieges.Declare(Home, City("汝南"));

        if (happening == "officers dead")
        {
            general.f_isdead = true;
            Home.f_taishou = "";
        }
        if (happening == "enemy fallen") FactionFall.End(Faction("袁术"), "");
        if (happening == "city lost") Conquest.Capture(Home, City("汝南"));
        EndStep(YearEnd.OtherSieges);

        Assert.Equal((owner, 0), (City("汝南").f_shili, M_S_Battle.CountEntities));
        Assert.Equal(happening == "city lost", City("汝南").Soldiers() == 500);
    }

    [Theory]
    [InlineData(120_000, 250_000, "一十万")]
    [InlineData(8000, 15_000, "一万")]
    [InlineData(2500, 9000, "二千")]
    public void The_clerk_tells_an_army_in_round_words(int soldiers, int strengthOfCity, string words) =>
        Assert.Equal(words, D_TaiShou.Host(soldiers, strengthOfCity));

    [Theory]
    [InlineData(GuanJie.一品, 100)]
    [InlineData(GuanJie.五品, 26)]
    [InlineData(GuanJie.无, 2000)]
    public void Only_the_first_direction_of_a_year_is_paid(GuanJie grade, int pay)
    {
        var rules = grade == GuanJie.无;
        Player.TakeGrade(grade);
        if (rules) Usurp(Faction("曹操"));
        YearsDirection.Set(Domain.Home, FangZhen.充实内政);
        Assert.Equal((pay, rules ? pay : 0), (Player.f_niangongxian, Option.f_junzhuexp));
        YearsDirection.Set(Domain.Home, FangZhen.充实军备);
        Assert.Equal(pay, Player.f_niangongxian);
    }
}
