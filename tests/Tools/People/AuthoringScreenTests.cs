namespace Fenggu.Tools.Tests;

public sealed class AuthoringScreenTests : PersonToolTest
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly Driver author = new();
    readonly M_G_WuJiang first, second;
    readonly SettledPersons settled;

    public AuthoringScreenTests()
    {
        first = Person("张三", 80);
        second = Person("李四", 40);
        foreach (var person in M_G_WuJiang.All) AbilityDraw.RandomShuXing(person, PersonRows.NewAbilities(person));
        File.Copy(Assets.PathOf(SettledPersons.Sheet), Path.Combine(folder, "settled.csv"));
        settled = new SettledPersons(Path.Combine(folder, "settled.csv"));
    }

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void Next_moves_on_only_after_a_save_and_stays_on_the_last()
    {
        var page = Open(new JueSeZhenXingTest(settled));
        (string Button, string Name, bool Marked)[] steps =
            [("下一个", "0:张三", false), ("保存", "0:张三", true), ("下一个", "1:李四", false), ("保存", "1:李四", true), ("下一个", "1:李四", true)];
        foreach (var (button, name, marked) in steps)
        {
            author.Click(button);
            Assert.Equal((name, marked), (page.namelable.Value, page.hasave.Active));
        }
    }

    [Fact]
    public void Formations_are_saved_as_the_author_left_them()
    {
        var page = Open(new JueSeZhenXingTest(settled));
        foreach (var toggle in page.Toggles.Values) toggle.IsOn = true;
        author.Click("重新随机");
        Assert.Equal(2, page.Toggles.Values.Count(toggle => toggle.IsOn));
        foreach (var toggle in page.Toggles.Values) toggle.IsOn = false;
        author.Click("疏阵");
        author.Click("保存");
        Assert.Equal(["shu1zhen"], M_G_ZhenXing.All.Select(formation => formation.f_dbname).Where(first.Abilities!.Get<bool>));
    }

    [Fact]
    public void Saving_skills_replaces_the_old_ones()
    {
        PersonRows.AddSkill(first, "神速", isLearned: true);
        first.Abilities!.f_js_bubing = 45;
        Open(new CSkillToDB(settled));
        Assert.Equal("150%", author.All<CSKillToggle>().First(row => row.nameLabal.Value == "奋战").percentLabel.Value);
        Assert.InRange(M_G_Skill.All.Count(skill => CSkillToDB.skillIsOn(skill.f_name)), 10, 15);
        foreach (var skill in M_G_Skill.All) CSkillToDB.setSkill(skill.f_name, false);
        author.Settle();
        author.Click("回马枪");
        author.Click("奋战");
        author.Click("保存");
        author.Click("保存");
        Assert.Equal(["张三_奋战", "张三_回马枪"], M_G_WuJiangSkill.All.Select(row => row.f_name));
    }

    [Fact]
    public void The_percent_follows_the_typing_and_the_typed_values_are_saved()
    {
        var group = Open(new JueSeShuZhiTest(settled)).Groups[0];
        foreach (var sub in group.Subs) author.Type(sub.input, "65");
        Assert.Equal("81% [60% - 70%]", group.Percent.Value);
        author.Type(group.Rating.input, "93");
        author.Click("保存");
        Assert.Equal((93, 65, true), (first.f_r_junshi, first.Abilities!.f_js_shouguan, first.f_hsasave));
        author.Click("重新随机");
        Assert.EndsWith("[63.25% - 73.25%]", group.Percent.Value);
    }

    [Fact]
    public void An_edit_reaches_the_percent_of_its_own_rating()
    {
        foreach (var group in Open(new JueSeShuZhiTest(settled)).Groups)
        {
            author.Type(group.Rating.input, "80");
            foreach (var sub in group.Subs) author.Type(sub.input, "65");
            Assert.Equal("81% [60% - 70%]", group.Percent.Value);
        }
    }

    [Fact]
    public void A_typing_slip_saves_nothing()
    {
        var page = Open(new JueSeShuZhiTest(settled));
        author.Type(page.Groups[0].Rating.input, "200");
        author.Click("重新随机");
        author.Type(page.Groups[4].Subs[5].input, "6o");
        author.Click("保存");
        Assert.Equal((80, false, false), (first.f_r_junshi, first.f_hsasave, page.hasave.Active));
        Assert.Contains("ERROR!!!", Logged);
    }

    [Fact]
    public void A_person_without_abilities_is_not_half_saved()
    {
        var page = Open(new JueSeShuZhiTest(settled));
        first.Abilities!.Delete();
        author.Type(page.Groups[0].Rating.input, "99");
        author.Click("保存");
        Assert.Equal((80, false, false), (first.f_r_junshi, first.f_hsasave, page.hasave.Active));
    }

    [Fact]
    public void What_was_saved_last_comes_back_in_the_next_build()
    {
        var abilities = second.Abilities!;
        settled.Store(second, abilities);
        second.f_r_wencai = 77;
        second.f_hsasave = true;
        abilities.f_wy_shanbi = 88;
        abilities.f_yuanzhen = true;
        PersonRows.AddSkill(second, "屯田", isLearned: true);
        settled.Store(second, abilities);
        second.Delete();

        var rebuilt = PersonRows.NewAbilities(Person("李四"));
        var build = new ContentBuild(folder);
        SettledPersons.Apply(build, Assert.Single(build.Sheet("settled.csv"), line => line["name"] == "李四"));
        Assert.Equal((77, true, 88, true),
            (rebuilt.f_wujiang!.f_r_wencai, rebuilt.f_wujiang.f_hsasave, rebuilt.f_wy_shanbi, rebuilt.f_yuanzhen));
        Assert.Equal("屯田", M_G_WuJiangSkill.By_wujiang(rebuilt.f_wujiang).Single().f_skillname);
    }

    T Open<T>(T page) where T : AuthoringPage
    {
        Stage.Current.Layer(0).Add(page);
        author.Advance(0.5f);
        return page;
    }
}
