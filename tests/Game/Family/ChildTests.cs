namespace Fenggu.Game.Tests;

public sealed class ChildTests : FamilyTest
{
    [Theory]
    [InlineData(30, 451, 0, true, 0)]
    [InlineData(30, 0, 0, false, 41)]
    [InlineData(30, 451, 3, false, 492)]
    [InlineData(70, 451, 0, false, 451)]
    public void A_child_is_born_at_the_latest_when_hope_is_full(int age, int hope, int minors, bool isBorn, int hopeAfter)
    {
        SampleFamily.Heir();
        for (var count = 0; count < minors; count++) SampleFamily.Child(5);
        Player.f_old = age;
        Option.I.f_shengzijilv = hope;
        Assert.Equal(isBorn, JiaZu.SeasonStart());
        Assert.Equal((minors + (isBorn ? 1 : 0), hopeAfter), (JiaZu.Minors.Count, Option.I.f_shengzijilv));
    }

    [Theory]
    [InlineData(50, "兵符")]
    [InlineData(51, "木剑")]
    public void A_first_birthday_tells_the_greatest_gift_and_brings_no_birth(int martial, string thing)
    {
        var child = SampleFamily.Child(1).f_chengyuan;
        foreach (var rating in M_G_Attribute.Ratings) child.Growth(rating)!.f_max = rating.f_type == MissionAttr.武艺 ? martial : 50;
        Option.I.f_shengzijilv = 500;
        Assert.True(JiaZu.SeasonStart());
        Assert.Equal((thing, 1), (Talk["wupin"], JiaZu.Children.Count));
    }

    [Fact]
    public void Newborns_are_of_any_rank_with_hidden_gifts_within_it_and_titles_by_their_sex()
    {
        var children = Enumerable.Range(0, 100).Select(_ => SampleFamily.Child(0)).ToList();
        int[] budgets = [130, 175, 220, 250, 280];
        Assert.Equal(budgets.Length, children.DistinctBy(member => member.f_chengyuan.f_rare).Count());
        Assert.All(children.Select(member => member.f_chengyuan), child =>
        {
            Assert.Equal(35, M_S_ChildAttribute.By_child(child).Count(row => !row.f_isshow));
            Assert.InRange(M_G_Attribute.Ratings.Sum(rating => child.Growth(rating)!.f_max) - budgets[(int)child.f_rare], 0, 59);
            Assert.Single(M_S_ChildSkill.By_child(child), row => row.f_zhenxing != null);
            Assert.Empty(child.ShownChildSkills());
        });
        Assert.All(children, member => Assert.Equal(3, JiaZu.Plans(member).DistinctBy(plan => plan.Type).Count()));
        Assert.Equal(["长女", "次女", "三女"], children.Select(member => member.f_shenfen).Where(title => title.EndsWith('女')).Take(3));
    }

    [Fact]
    public void No_child_is_the_double_of_a_parent()
    {
        var faces = Enumerable.Range(0, 100).Select(_ => SampleFamily.Child(0).f_chengyuan.f_touxiang).ToList();
        Assert.Empty(faces.Intersect([Player.f_touxiang, JiaZu.PeiOu!.f_touxiang]));
    }

    [Fact]
    public void Raisings_are_banked_up_to_three()
    {
        var member = SampleFamily.Child(5);
        for (var years = 0; years < 5; years++) GameController.ResetJiaZu();
        Assert.Equal(3, member.f_peiyang_times);
    }

    [Fact]
    public void Without_a_friend_no_visit_is_offered()
    {
        var member = SampleFamily.Child(5);
        foreach (var person in M_S_WuJiang.All) person.f_qinmi = 0;
        for (var draws = 0; draws < 20; draws++)
        {
            JiaZu.RandomPeiYang(member);
            Assert.DoesNotContain(JiaZu.Plans(member), plan => plan.Type == PeiYangType.拜访);
        }
    }

    [Theory]
    [InlineData(PeiYangType.名师, 50, "精打细算", "+(1-5)", 5)]
    [InlineData(PeiYangType.名师, 101, "教子有方", "+(2-3)", 5)]
    [InlineData(PeiYangType.游历, 90, "精打细算", "+(6-10)", 5)]
    [InlineData(PeiYangType.游历, 50, "教子有方", "+(8-18)", 5)]
    [InlineData(PeiYangType.游历, 91, "精打细算", "", 0)]
    public void A_raising_adds_less_the_further_the_child_has_come(PeiYangType plan, int potential, string spouses, string range, int lines)
    {
        var member = SampleFamily.Child(5, raisings: 1);
        var growth = M_S_ChildAttribute.By_child(member.f_chengyuan);
        growth.ForEach(row => row.f_max = potential);
        JiaZu.PeiOuJZ!.f_techang = M_G_TeChang.GetEntity(spouses);
        var results = JiaZu.PeiYang(member, plan, "");
        Assert.All(results, result => Assert.Contains(range, result.title));
        Assert.Equal((lines, 0), (growth.Count(row => row.f_add > 0), member.f_peiyang_times));
        Assert.Equal(results.Sum(result => int.Parse(result.result)), growth.Sum(row => row.f_add));
    }

    [Fact]
    public void Study_keeps_to_its_subject_and_a_visit_to_what_the_host_knows()
    {
        var member = SampleFamily.Child(5, raisings: 2);
        var host = M_S_WuJiang.Require("吕布");
        Assert.All(JiaZu.PeiYang(member, PeiYangType.钻研, "内政"), result => Assert.Equal(MissionAttr.内政,
            result.type == PeiYangResultType.技能
                ? M_G_Skill.Require(result.param).f_attrtype
                : M_G_Attribute.Require(result.param).f_type));
        var visit = JiaZu.PeiYang(member, PeiYangType.拜访, host.f_name).ToLookup(result => result.type, result => result.param);
        Assert.All(visit[PeiYangResultType.主属性], rating => Assert.Equal("武艺", rating));
        Assert.NotEmpty(visit[PeiYangResultType.技能]);
        Assert.All(visit[PeiYangResultType.技能], skill => Assert.True(host.HasSkill(skill)));
    }

    [Fact]
    public void Coming_of_age_makes_all_that_was_promised_the_generals_own()
    {
        var member = SampleFamily.Child(16, raisings: 1);
        var child = member.f_chengyuan;
        JiaZu.PeiYang(member, PeiYangType.自由, "");
        var promised = M_G_Attribute.All.Select(ability => child.Growth(ability)!.Promise()).ToList();
        var learned = M_S_ChildSkill.CountEntities;
        YuanFuWindow.ShowYuanFuDialogue(member);
        Assert.Equal(promised, M_G_Attribute.All.Select(child.Ability));
        Assert.Equal(learned, child.Skills().Count + child.KnownFormations().Count);
        Assert.Equal((true, Player.f_shili, 100), (child.IsGeneralInPlay(), child.f_shili, child.f_tili));
        Assert.Equal(0, M_S_ChildAttribute.CountEntities + M_S_ChildSkill.CountEntities);
    }
}
