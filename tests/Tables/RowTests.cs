namespace Fenggu.Tables.Tests;

public sealed class RowTests : TablesTest
{
    [Fact]
    public void A_fresh_row_has_its_defaults_and_nothing_is_null()
    {
        var hero = M_S_Hero.NewEntity();
        Assert.Equal(("", "none", 100, -0.5f, Mood.Merry), (hero.f_name, hero.f_side, hero.f_health, hero.f_luck, hero.f_mood));
        hero.f_side = null!;
        hero.f_scores = null!;
        hero.f_friends = null!;
        Assert.Equal("", hero.f_side);
        Assert.Empty(hero.f_scores);
        Assert.Empty(hero.f_friends);
    }

    [Fact]
    public void Lookups_take_the_first_in_table_order_and_sort_stably()
    {
        Assert.Null(M_S_Hero.FindEntity());
        var heroes = Enumerable.Range(0, 40).Select(i => Hero($"h{i}", i % 2 == 0 ? "even" : "odd")).ToList();
        Assert.Same(heroes[1], M_S_Hero.FindEntity(hero => hero.f_side == "odd"));
        List<M_S_Hero> reused = [heroes[5]];
        Assert.Same(reused, M_S_Hero.FindEntities(null, reused, (a, b) => string.CompareOrdinal(a.f_side, b.f_side)));
        Assert.Equal(heroes.OrderBy(hero => hero.Index % 2), reused);
        Assert.Throws<ArgumentOutOfRangeException>(() => M_S_Hero.GetEntity(40));
    }

    [Fact]
    public void A_row_that_must_be_there_and_is_missing_is_named()
    {
        var hero = Hero("甲");
        Assert.Same(hero, M_S_Hero.Require("甲"));
        Assert.Contains("S_Hero has no row 「乙」", Assert.Throws<KeyNotFoundException>(() => M_S_Hero.Require("乙")).Message);
        Assert.Throws<KeyNotFoundException>(() => M_S_Hero.Require(null));
    }

    [Fact]
    public void Deleting_moves_later_rows_up_and_clears_every_link()
    {
        var first = Hero("甲");
        var twin = Hero("甲");
        var friend = Hero("乙");
        var town = Town("邺");
        friend.f_lord = first;
        friend.f_friends = [first, twin, first];
        town.f_founder = first;
        Assert.Same(first, M_S_Hero.GetEntity("甲"));

        first.Delete();

        Assert.Same(twin, M_S_Hero.GetEntity("甲"));
        Assert.Null(M_S_Hero.GetEntity(first.Id));
        Assert.Equal((0, 1), (twin.Index, friend.Index));
        Assert.Null(friend.f_lord);
        Assert.Null(town.f_founder);
        Assert.Equal([twin], friend.f_friends);
        Assert.Equal([friend], twin.RelatedS_HeroListUsingfriendsRelation);
    }

    [Fact]
    public void Plain_lists_are_live_while_lists_of_links_and_members_are_copies()
    {
        var hero = Hero("甲");
        var friend = Hero("乙");
        hero.f_scores.Add(3);
        hero.f_moods.Add(Mood.Angry);
        hero.f_friends.Add(friend);
        Assert.Equal((1, 0, 0), (hero.f_scores.Count, hero.f_moods.Count, hero.f_friends.Count));

        hero.f_friends_Add(friend);
        hero.f_friends_Add(friend);
        Assert.Equal(2, hero.f_friends.Count);
        hero.f_friends_Remove(friend);
        Assert.Empty(hero.f_friends);
    }

    [Fact]
    public void A_duplicate_is_the_last_row_and_shares_no_list()
    {
        var hero = Hero("甲", "魏");
        hero.f_scores = [1, 2];
        var copy = hero.Duplicate();
        copy.f_scores[0] = 9;
        Assert.Equal(("甲", "魏", 1), (copy.f_name, copy.f_side, copy.Index));
        Assert.NotEqual(hero, copy);
        Assert.Equal([1, 2], hero.f_scores);
    }

    [Fact]
    public void Columns_answer_to_their_name_and_kind_only()
    {
        var hero = Hero("甲");
        hero.f_lord = hero;
        hero.Set("health", 7);
        Assert.Equal((7, Mood.Merry, hero), (hero.Get<int>("health"), hero.Get<Mood>("mood"), hero.Get<M_S_Hero>("lord")));
        Assert.Null(hero.Get<M_G_Town>("home"));
        Action[] wrong = [() => hero.Get<int>("f_health"), () => hero.Get<int>("mood"), () => hero.Get<M_G_Town>("lord"), () => hero.Set("health", true)];
        Assert.All(wrong, access => Assert.Throws<ArgumentException>(access));
    }

    [Fact]
    public void A_walk_passes_over_rows_made_or_deleted_meanwhile()
    {
        Hero("甲");
        var second = Hero("乙");
        Hero("丙");
        var seen = new List<Row>();
        M_S_Hero.ForEachEntity(hero =>
        {
            seen.Add(hero);
            second.Delete();
            Hero("新");
        });
        Assert.Equal("甲 丙", Names(seen));
    }

    [Fact]
    public void Indexes_agree_with_a_scan_whatever_happens()
    {
        var random = new Random(7);
        string[] sides = ["魏", "蜀", "吴", ""];
        for (var step = 0; step < 3000; step++)
        {
            var side = sides[random.Next(4)];
            if (M_S_Hero.CountEntities < 3) Hero(side, side);
            M_S_Hero Any() => M_S_Hero.GetEntity(random.Next(M_S_Hero.CountEntities));
            Action[] changes =
            [
                () => Any().Duplicate(), () => Any().Delete(), () => Any().f_side = side, () => Any().f_name = side,
                () => Any().f_lord = Any(), () => Any().CopyFrom(Any()), () => Hero(side, side),
            ];
            changes[random.Next(changes.Length)]();
            if (step % 500 == 499) Tables.LoadImage(Tables.MakeImage().ToBytes());
            if (M_S_Hero.CountEntities == 0) continue;

            var lord = Any();
            Assert.Equal(M_S_Hero.FindEntities(hero => hero.f_side == side), M_S_Hero.By_side(side));
            Assert.Equal(M_S_Hero.FindEntities(hero => hero.f_lord == lord), M_S_Hero.By_lord(lord));
            Assert.Equal(M_S_Hero.FindEntity(hero => side != "" && hero.f_name == side), M_S_Hero.GetEntity(side));
        }
    }
}
