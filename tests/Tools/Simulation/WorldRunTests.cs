namespace Fenggu.Tools.Tests;

public sealed class WorldRunTests : IDisposable
{
    readonly List<string> errors = [];

    public WorldRunTests() => Log.Written += Note;

    public void Dispose() => Log.Written -= Note;

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }

    static string HashAfter(int years, int seed)
    {
        using var run = new WorldRun(scenario: null, seed);
        for (var year = 0; year < years; year++) run.PlayYear();
        return Catalogue.Database.Hash();
    }

    [Fact]
    public void Equal_seeds_give_equal_worlds()
    {
        var first = HashAfter(8, seed: 1);
        Assert.NotEqual(first, HashAfter(8, seed: 2));
        Assert.Equal(first, HashAfter(8, seed: 1));
    }

    [Theory]
    [InlineData("反董诸侯", 1)]
    [InlineData("群雄逐鹿", 1)]
    [InlineData("赤壁之战", 1)]
    [InlineData("群英荟萃", 1)]
    [InlineData("九州争霸", 0)]
    public void Sixty_years_pass_without_a_fault_and_the_world_stays_alive(string scenario, int fewestFallen)
    {
        using var run = new WorldRun(scenario, seed: 1);
        for (var year = 0; year < 60; year++) run.PlayYear();
        Assert.Empty(errors);
        Assert.Empty(run.Faults);
        Assert.InRange(YearFigures.Median(run.Years.Select(year => year.Starving + year.Broke)), 0, M_S_City.CountEntities / 10);
        Assert.All(run.Years, year => Assert.InRange(year.Living, 225, 600));
        Assert.All(run.Years.Chunk(30), years => Assert.NotEqual(0, years.Sum(year => year.Sieges)));
        Assert.True(run.Years.Sum(year => year.Taken) > 10);
        Assert.InRange(run.Years[^1].Factions, 3, run.Years[0].Factions - fewestFallen);
    }

    [Fact]
    public void In_the_twentieth_year_a_city_cannot_pay_for_all_it_lacks()
    {
        using var run = new WorldRun(scenario: null, seed: 1);
        for (var year = 0; year < 20; year++) run.PlayYear();

        var cities = M_S_City.FindEntities(city => city.HasOwner());
        int Unbuilt(M_S_City city) => city.Slots().Where(slot => slot.f_status == BuildStatus.未修建).Sum(ZhengCe.XiuJianZiJin);
        Assert.InRange(run.Years[^1].Funds, 1, M_G_CityJianZhu.All.Max(kind => kind.f_cost));
        Assert.InRange(run.Years[^1].Funds, 1, YearFigures.Median(cities.Select(Unbuilt)) / 2);
        Assert.Contains(cities, city => city.LiangCaoOut() > city.LiangCaoIn());
    }

    [Fact]
    public void The_weakest_of_the_three_kingdoms_can_win_the_realm_in_one_reign()
    {
        using var run = new WorldRun("赤壁之战", seed: 1);

        var reign = Reign.Play(run, afterYears: 20, rank: 3, mostYears: 40);

        Assert.True(reign.HasUnified, $"{reign}");
        Assert.Empty(run.Faults);
    }

    [Fact]
    public void Players_who_rise_to_govern_and_rule_leave_the_world_sound()
    {
        var identities = new HashSet<ShenFen>();
        for (var seed = 1; seed <= 8; seed++)
        {
            using var run = new WorldRun(scenario: null, seed, JoinAnyFactionNearTheTop);
            if (seed > 6) HeadStart.Give(Standing.Ruler);
            for (var year = 0; year < 30; year++)
            {
                ZhuJue.f_niangongxian = 9999;
                foreach (var city in M_S_City.All)
                {
                    city.f_weiren_battle = seed % 2 == 0;
                    city.f_weiren_wujiang = city.f_weiren_battle;
                }
                run.PlayYear();
                identities.Add(ZhuJue.I.f_shenfen);
            }
            errors.AddRange(run.Faults.Select(fault => $"seed {seed}, {fault.Value}: {fault.Key}"));
        }
        Assert.True(errors.Count == 0, string.Join("\n", errors));
        Assert.Superset(new HashSet<ShenFen> { ShenFen.郡尉, ShenFen.太守, ShenFen.君主 }, identities);
    }

    static void JoinAnyFactionNearTheTop()
    {
        ZhuJue.I.TakeGrade(GuanJie.三品);
        Service.JoinAsPlayer(RandomA.One(M_S_ShiLi.All));
    }

    [Fact]
    public void War_every_year_with_the_home_siege_fought_on_the_grid_leaves_the_world_sound()
    {
        var played = 0;
        for (var seed = 1; seed <= 3; seed++)
        {
            using var run = new WorldRun(scenario: null, seed, JoinAnyFactionNearTheTop);
            using var grid = Hooks.Replace<PlayerSiegeHook>((siege, _) =>
            {
                played++;
                FitfulGovernor.FightByChance(siege);
            });
            for (var year = 0; year < 20; year++)
            {
                foreach (var city in M_S_City.All.Where(city => city == ZhuJue.City || RandomA.Percent(25))) StormANeighbour(city);
                run.PlayYear();
            }
            Assert.Empty(run.Faults);
            Assert.All(M_S_Army.All, army => Assert.Equal(MapPointType.匪徒, army.f_zhanchang?.f_type));
        }
        Assert.True(played > 20);
    }

    static void StormANeighbour(M_S_City city)
    {
        if (!city.HasOwner() || city.f_status != CityStatus.平常) return;
        if (city.Neighbours().FirstOrDefault(other => other.f_shili != city.f_shili && other.f_status == CityStatus.平常) is not { } target)
            return;
        target.f_naijiu = 1;
        Sieges.Declare(city, target);
    }

    [Theory]
    [InlineData("反董诸侯", Standing.Governor)]
    [InlineData("群雄逐鹿", Standing.Governor)]
    [InlineData("赤壁之战", Standing.Ruler)]
    public void No_order_of_the_hall_leaves_the_realm_unsound(string scenario, Standing standing)
    {
        for (var seed = 1; seed <= 5; seed++)
        {
            using var governor = new FitfulGovernor(scenario, seed, standing);
            for (var year = 0; year < 10; year++) governor.PlayYear();
            Assert.Empty(governor.Faults);
            Assert.True(governor.Given > 200);
        }
    }

    [Fact]
    public void A_step_that_fails_is_a_fault_of_the_run()
    {
        using var run = new WorldRun(scenario: null, seed: 1);
        using var broken = Hooks.Replace<PlayerDeathHook>((_, _) => throw new InvalidOperationException("the hall is locked"));
        ZhuJue.I.f_chusheng -= 120;
        Assert.Empty(run.Faults);
        run.PlayYear();
        Assert.Contains(run.Faults.Keys, fault => fault.EndsWith("the hall is locked"));
    }

    [Fact]
    public void An_officer_without_his_grades_salary_is_a_fault_of_the_run()
    {
        using var run = new WorldRun(scenario: null, seed: 1);
        ZhuJue.I.f_fenglu--;
        run.PlayYear();
        Assert.EndsWith("has another salary or other limits than his grade", Assert.Single(run.Faults).Key);
    }

    [Fact]
    public void The_watch_finds_an_officer_left_waiting()
    {
        using var run = new WorldRun(scenario: null, seed: 1);
        Game.Posting.Release(ZhuJue.I);
        Assert.EndsWith("has no city of his faction", Assert.Single(WorldFaults.Find()));
    }
}
