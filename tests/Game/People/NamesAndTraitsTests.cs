namespace Fenggu.Game.Tests;

public sealed class NamesAndTraitsTests : LittleLifeTest
{
    [Fact]
    public void Nobody_is_named_after_a_person_of_history()
    {
        for (var draw = 0; draw < 2000; draw++) Assert.Null(M_G_WuJiang.GetEntity("张" + XingMing.RandomName(Sex.男, "张", 0).ming));
    }

    [Theory]
    [InlineData(Sex.男, 1, "伯")]
    [InlineData(Sex.男, 5, "幼")]
    [InlineData(Sex.男, 6, null)]
    [InlineData(Sex.女, 1, null)]
    public void The_first_five_sons_carry_their_birth_order(Sex sex, int order, string? front)
    {
        var fronts = Outcomes(() => XingMing.RandomName(sex, "张", order).zi[..1]);
        if (front != null) Assert.Equal([front], fronts);
        else Assert.True(fronts.Count > 5);
    }

    [Theory]
    [InlineData(Sex.男)]
    [InlineData(Sex.女)]
    public void A_name_fits_the_sex_and_repeats_nothing(Sex sex)
    {
        var given = M_G_Ming.FindEntities(row => row.f_sex == sex).ConvertAll(row => row.f_name);
        var family = given[0][..1];
        for (var i = 0; i < 2000; i++)
        {
            var name = XingMing.RandomName(sex, family, 0);
            Assert.Contains(name.ming, given);
            Assert.DoesNotContain(family, name.ming);
            Assert.NotEqual(name.zi[0], name.zi[1]);
        }
    }

    [Theory]
    [InlineData("鲁莽 忠义", "鲁莽 反骨", 0)]
    [InlineData("刚烈", "冷静 贪婪", -1)]
    [InlineData("仁慈 直率 淡泊", "淡泊 直率 仁慈", 3)]
    [InlineData("", "鲁莽", 0)]
    [InlineData("好酒", "鲁莽", 0)]
    public void Shared_traits_agree_and_opposite_ones_quarrel(string his, string hers, int score)
    {
        var other = General("other");
        Player.f_xingges = [.. his.Split(' ', StringSplitOptions.RemoveEmptyEntries)];
        other.f_xingges = [.. hers.Split(' ')];
        Assert.Equal((score, score), (XingGe.XiangXing(Player, other), XingGe.XiangXing(other, Player)));
    }

    [Fact]
    public void Random_traits_never_contradict_each_other() => Assert.Equal([2, 3], Outcomes(() =>
    {
        Player.f_xingges = XingGe.randomXingGe();
        Assert.DoesNotContain(Player.f_xingges, trait => XingGe.isNegative(trait, Player));
        return Player.f_xingges.Distinct().Count();
    }));

    [Fact]
    public void The_opponent_is_mostly_the_strongest_and_never_the_fourth()
    {
        List<M_S_WuJiang> generals = [General("4"), General("2"), General("1"), General("3")];
        foreach (var general in generals) general.f_r_wuyi = 100 - 10 * int.Parse(general.f_name);

        var chosen = Enumerable.Range(0, 1000).CountBy(_ => RandomA.DuiShou(generals, "r_wuyi")!.f_name).ToDictionary();
        Assert.Equal(["1", "2", "3"], chosen.Keys.Order());
        Assert.InRange(chosen["1"], 520, 665);
        Assert.Equal(["1", "2", "3", "4"], generals.Select(general => general.f_name));
        Assert.Null(RandomA.DuiShou([], "r_wuyi"));
    }
}
