namespace Fenggu.Game.Tests;

public sealed class AbilityDrawTests : GameTest
{
    [Theory]
    [InlineData(100, 390, 450)]
    [InlineData(80, 288, 336)]
    [InlineData(40, 120, 144)]
    [InlineData(1, 0, 6)]
    [InlineData(0, 0, 0)]
    public void A_rating_gives_a_total_in_its_band(int rating, int least, int most)
    {
        var totals = Enumerable.Range(0, 2000).Select(_ => AbilityDraw.RandomValue(rating)).ToList();
        Assert.Equal((least, most), (totals.Min(), totals.Max()));
        Assert.All(totals, total => Assert.Equal(0, total % 6));
    }

    [Theory]
    [InlineData(-6, 0)]
    [InlineData(450, 450)]
    [InlineData(570, 570)]
    [InlineData(1200, 570)]
    public void Spreading_keeps_the_total_that_six_slots_can_hold_and_always_ends(int total, int kept)
    {
        foreach (var slots in Enumerable.Range(0, 200).Select(_ => AbilityDraw.Spread(total)))
        {
            Assert.Equal(kept, slots.Sum());
            Assert.InRange(slots.Max(), 0, 101);
        }
    }

    [Theory]
    [InlineData(50, 40, 59)]
    [InlineData(5, 1, 14)]
    [InlineData(100, 90, 100)]
    public void A_jittered_value_stays_on_the_scale(int value, int least, int most)
    {
        var values = Enumerable.Range(0, 500).Select(_ => AbilityDraw.RandomNengli(value)).ToList();
        Assert.Equal((least, most), (values.Min(), values.Max()));
    }

    [Theory]
    [InlineData(50, 0, 0)]
    [InlineData(51, 0, 1)]
    [InlineData(70, 1, 1)]
    [InlineData(71, 2, 3)]
    [InlineData(85, 3, 5)]
    [InlineData(86, 4, 6)]
    [InlineData(95, 5, 7)]
    [InlineData(100, 6, 8)]
    [InlineData(110, 8, 10)]
    [InlineData(111, 11, 12)]
    public void The_number_of_skills_grows_with_the_rating(int rating, int least, int most)
    {
        var counts = Enumerable.Range(0, 100).Select(_ => SkillDraw.Draw(MissionAttr.军事, rating, _ => 100).Distinct().Count()).ToList();
        Assert.Equal((least, most), (counts.Min(), counts.Max()));
    }

    [Theory]
    [InlineData("奋战", 1, 1, true)]
    [InlineData("箭雨", 51, 46, true)]
    [InlineData("箭雨", 99, 45, false)]
    [InlineData("投桃报李", 70, 99, false)]
    [InlineData("投桃报李", 71, 99, true)]
    [InlineData("火攻", 72, 99, false)]
    [InlineData("火攻", 73, 99, true)]
    [InlineData("白蛇吐信", 80, 99, false)]
    [InlineData("白蛇吐信", 81, 99, true)]
    [InlineData("神速", 85, 99, false)]
    [InlineData("神速", 86, 63, false)]
    [InlineData("神速", 86, 64, true)]
    [InlineData("霸王举鼎", 95, 99, false)]
    [InlineData("霸王举鼎", 96, 99, true)]
    public void A_skill_is_drawn_only_with_the_rating_and_abilities_for_its_tier(string skill, int rating, int level, bool expected) =>
        Assert.Equal(expected, SkillDraw.IsWithinReach(M_G_Skill.Require(skill), rating, _ => level));

    [Fact]
    public void The_best_fitting_skill_comes_first() =>
        Assert.Equal("冲撞", SkillDraw.Draw(MissionAttr.军事, 65, sub => sub.f_name == "水战" ? 60 : 20).Single().f_name);

    [Fact]
    public void Learning_asks_for_every_requirement_in_full()
    {
        var skill = M_G_Skill.Require("火攻");
        var abilities = M_S_NengLi.NewEntity();
        abilities.f_ml_huoji = 70;
        abilities.f_ml_pohuai = 45;
        Assert.Equal((true, 1f), (skill.IsMetBy(abilities), skill.Fit(abilities)));
        abilities.f_ml_huoji = 100;
        abilities.f_ml_pohuai = 44;
        Assert.False(skill.IsMetBy(abilities));
    }
}
