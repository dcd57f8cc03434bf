namespace Fenggu.Game.Tests;

public class GeneralsTests : LittleWorld
{
    readonly M_S_ShiLi wei;

    public GeneralsTests() => wei = Found("曹操", "许昌", "陈留");

    static void Die(string name)
    {
        Person(name).f_siwang = Option.I.f_nian - 12;
        GameController.WuJiangDeadJieSuan();
    }

    [Theory]
    [InlineData(2, 0, 0)]
    [InlineData(7, 30, 70)]
    [InlineData(12, 100, 100)]
    public void Death_comes_between_the_third_and_the_twelfth_year_overdue(int overdue, int fewest, int most)
    {
        var generals = M_S_WuJiang.All.Where(person => person is { f_npctype: NPCType.武将, f_shili: "" }).Take(100).ToList();
        foreach (var general in generals) Serve(general, "陈留").f_siwang = 200 - overdue;
        GameController.WuJiangDeadJieSuan();
        Assert.InRange(generals.Count(general => general.f_isdead), fewest, most);
        Assert.Empty(Reports);
    }

    [Theory]
    [InlineData("于禁", ShenFen.太守, "将军")]
    [InlineData("于禁", ShenFen.都督, "将军")]
    [InlineData("甘夫人", ShenFen.一般, "")]
    public void A_dead_governor_leaves_his_city_and_his_colleagues_hear_of_it(string name, ShenFen identity, string address)
    {
        Serve(Player, "许昌");
        Serve(name, "陈留", identity).f_old = 61;
        Die(name);
        Assert.Equal(("", ""), (City("陈留").f_taishou, Person(name).f_shili));
        Assert.Equal([$"[em2]陈留[/em2]的[em2]{name}[/em2]{address}去世了，享年61岁。"], Reports);
    }

    [Fact]
    public void A_son_inherits_though_he_is_not_in_play_yet()
    {
        Serve("于禁", "陈留", ShenFen.太守, GuanJie.一品);
        var son = Person("曹丕");
        son.f_chusheng = 187;
        Die("曹操");
        Assert.Equal(("曹丕", "曹丕", "许昌", 5000), (wei.f_junzhu, City("许昌").f_taishou, son.f_suoshu, son.f_fenglu));
        Assert.True(son.IsOfficer() && son.IsRuler());
        Assert.Equal(["[em2]曹操[/em2]在[em2]许昌[/em2]去世了，[em2]曹丕[/em2]继承遗志，成为了新的君主。"], Reports);
    }

    [Theory]
    [InlineData(GuanJie.三品, ShenFen.一般, false, "陈留", false)]
    [InlineData(GuanJie.二品, ShenFen.一般, true, "许昌", true)]
    [InlineData(GuanJie.二品, ShenFen.太守, true, "陈留", false)]
    public void Without_kin_the_player_inherits_from_the_second_grade_on(GuanJie grade, ShenFen identity, bool inherits, string home, bool moves)
    {
        Serve("于禁", "许昌", grade: GuanJie.四品);
        Serve(Player, "陈留", identity, grade);
        Die("曹操");
        var heir = inherits ? Player.f_name : "于禁";
        Assert.Equal((heir, heir, home, moves), (wei.f_junzhu, City("许昌").f_taishou, Player.f_suoshu, M_S_XiaoXi.All[0].f_isrendi));
    }

    [Fact]
    public void A_ruler_without_any_heir_takes_his_faction_with_him()
    {
        Die("曹操");
        Assert.Equal((true, "", true), (wei.f_isfinished, City("陈留").f_shili, M_S_XiaoXi.All[0].f_istongyi));
    }

    [Fact]
    public void A_general_follows_his_kin_or_in_time_joins_the_city_he_is_in()
    {
        Option.I.f_jingguo = 2;
        foreach (var (name, city) in new[] { ("曹丕", "成都"), ("于禁", "陈留"), ("乐进", "成都") })
        {
            Person(name).f_dengchang = 170;
            Person(name).f_suozai = city;
        }
        GameController.ResetWuJiang();
        Assert.Equal(["许昌", "陈留", ""], new[] { "曹丕", "于禁", "乐进" }.Select(name => Person(name).f_suoshu));
        Assert.True(Person("于禁") is { f_isdengchang: true, f_zhongcheng: >= 85 and <= 94, f_fenglu: > 0, f_guanzhi: not "" });
    }

    [Theory]
    [InlineData(2, 224, true)]
    [InlineData(2, 225, false)]
    [InlineData(1, 224, false)]
    public void New_generals_appear_when_too_few_are_left(int yearsLived, int living, bool appear)
    {
        Option.I.f_jingguo = yearsLived;
        var generals = M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将).OrderBy(person => person.f_shili == "").ToList();
        foreach (var (i, general) in generals.Index())
        {
            general.f_dengchang = 190;
            general.f_isdead = i >= living;
        }
        GameController.ResetWuJiang();
        Assert.InRange(M_S_WuJiang.All.Count(person => person.f_yuanxing != ""), appear ? 5 : 0, appear ? 10 : 0);
    }

    [Fact]
    public void Each_dead_general_is_the_model_of_one_young_and_slightly_weaker_man()
    {
        Person("吕布").f_isdead = true;
        Person("吕布").f_r_wuyi = 100;
        Person("关羽").f_isdead = true;
        GameController.CreateNewWuJiang(5);
        var copies = M_S_WuJiang.FindEntities(person => person.f_yuanxing != "");
        Assert.Equal(2, copies.Count);
        var copy = copies.Single(copy => copy.f_yuanxing == "吕布");
        Assert.True(copy is { f_r_wuyi: >= 86 and <= 96, f_old: >= 16 and <= 24, f_isdead: false, f_dengchang: 200, f_shili: "" });
        Assert.InRange(copy.f_siwang - copy.f_chusheng, 40, 79);
        Assert.NotNull(copy.NengLiRow());
        Assert.NotEqual("吕布", copy.FullName());
    }

    [Fact]
    public void A_governors_companions_are_the_generals_of_his_city()
    {
        Serve(Player, "陈留", ShenFen.太守);
        var here = Serve("于禁", "陈留");
        var gone = Serve("乐进", "许昌");
        gone.f_isteammate = true;
        gone.f_teammate_type = TeammateType.下属;
        GameController.ResetWuJiang();
        Assert.Equal((true, false), (here.IsSubordinate(), gone.f_isteammate));
    }

    [Theory]
    [InlineData(ShenFen.一般, "主簿 主记")]
    [InlineData(ShenFen.太守, "长史 主记 米商")]
    public void The_clerks_of_his_city_receive_the_player_by_his_place(ShenFen identity, string present)
    {
        Serve(Player, "陈留", identity);
        GameController.SetShiLiNpc();
        var trades = new[] { "长史", "校尉", "主簿", "主记", "米商" };
        Assert.Equal(present, string.Join(' ', trades.Where(trade =>
            M_S_WuJiang.By_suozai("陈留").Exists(person => person.f_zhiye == trade && person.f_isdengchang))));
    }

    [Fact]
    public void The_great_physician_moves_every_year_and_the_local_one_steps_aside()
    {
        var last = "";
        for (var year = 0; year < 20; year++)
        {
            GameController.CheckNpc();
            var town = Person("华佗").f_suozai;
            Assert.NotEqual(last, town);
            Assert.Equal([town], M_S_WuJiang.All.Where(p => p is { f_zhiye: "医师", f_isdengchang: false }).Select(p => p.f_suozai));
            last = town;
        }
    }

    [Fact]
    public void No_facility_holds_more_than_three_generals_and_the_ruler_sits_in_the_office()
    {
        var crowd = M_S_WuJiang.All.Where(person => person is { f_npctype: NPCType.武将, f_shili: "" }).Take(80).ToList();
        foreach (var general in crowd) Serve(general, "许昌");
        GameController.RandomWuJiangSheShi();
        Assert.Equal("官署", Person("曹操").f_sheshi);
        var met = crowd.CountBy(general => general.f_sheshi).Where(place => place.Key != "").ToList();
        Assert.NotEmpty(met);
        Assert.All(met, place => Assert.True(place is { Key: not "官邸", Value: 3 }));
    }
}
