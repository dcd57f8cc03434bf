namespace Fenggu.Game.Tests;

public sealed class NewGamePagesTests : GameTest
{
    readonly Driver player = Headless.StartWithStage(seed: 1);

    static StartGameInfo Info => StartGameInfo.Info;

    [Fact]
    public void The_choices_of_the_pages_become_the_life_which_opens_on_the_protagonists_page()
    {
        Create("赤壁之战", "良家子");
        var names = player.Find<NameForm>();
        player.Type(names.XingInput, "司马");
        player.Type(names.MingInput, "岚");
        names.ZiInput.Value = "";
        player.Click("女");
        player.Click("更换头像");
        player.Click("主角_银甲");
        player.Click("确定");
        player.Click("重掷能力");
        player.Click("更换势力");
        player.Click("建业");
        player.Click("确定");
        Assert.True(player.Sees($"总和 {Info.junshi + Info.neizheng + Info.moulue + Info.wencai + Info.wuyi}"));
        player.Click("踏入乱世");
        player.AdvanceUntil(() => ZhuJuePage.instance != null);

        var hero = ZhuJue.I;
        Assert.Equal(("司马岚", "", Sex.女, "主角_银甲"), (hero.FullName(), hero.f_zi, hero.f_sex, hero.f_touxiang));
        Assert.Equal(("孙权", "柴桑", 207, Info.wuyi), (hero.f_shili, hero.f_suoshu, Option.I.f_nian, hero.f_r_wuyi));
        Assert.True(Info.hasTutor);
    }

    [Fact]
    public void Enter_that_was_meant_for_the_role_begins_no_life()
    {
        Create();
        player.Advance(0.3f);
        player.Press(Key.Enter, looks: false);
        player.Advance(0.1f);
        Assert.True(player.Sees("踏入乱世"));
        player.Advance(1);
        player.Press(Key.Enter, looks: false);
        player.AdvanceUntil(() => ZhuJuePage.instance != null);
    }

    [Fact]
    public void The_skills_of_a_roles_formations_explain_themselves_before_the_life_begins()
    {
        Create();
        player.Click("详细资质");
        player.Click("方阵");
        player.Click(player.All<SkillSprite>().First());
        Assert.True(player.Sees("未习得"));
    }

    [Fact]
    public void A_drawn_name_follows_the_sex_and_a_typed_one_stays()
    {
        Create(role: "将门之后");
        var names = player.Find<NameForm>();
        player.Type(names.XingInput, "司马");
        player.Click("男");
        Assert.Equal("司马", names.XingInput.Value);
        Assert.Contains(M_G_Ming.All, row => row.f_sex == Sex.男 && row.f_name == names.MingInput.Value);

        player.Type(names.MingInput, "岚");
        var courtesyName = names.ZiInput.Value;
        player.Click("女");
        Assert.Equal("岚", names.MingInput.Value);
        Assert.NotEqual(courtesyName, names.ZiInput.Value);
    }

    [Fact]
    public void From_the_second_life_on_guidance_is_asked_for_and_the_question_can_be_left()
    {
        DB.SaveKey(DBKey.DS人生剧, 1);
        Create();
        player.Click("踏入乱世");
        player.Press(Key.Escape);
        Assert.Equal(1, DB.LoadKeyToInt(DBKey.DS人生剧));
        player.Click("踏入乱世");
        player.Click("不需要");
        Assert.Equal((false, 2), (Info.hasTutor, DB.LoadKeyToInt(DBKey.DS人生剧)));
    }

    [Theory]
    [InlineData("诸葛", "孔明", "", null)]
    [InlineData("Li", "𠮷", "あ", null)]
    [InlineData("", "云", "", "「姓」还没有填写")]
    [InlineData("赵", "", "子龙", "「名」还没有填写")]
    [InlineData("赵", "云", "赵子龙", "「字」最多两个字")]
    [InlineData("赵", "𠮷𠮷", "", null)]
    [InlineData(" ", "云", "", "「姓」只能用文字")]
    [InlineData("<b", ">", "", "「姓」只能用文字")]
    [InlineData("赵", "云\t", "", "「名」只能用文字")]
    [InlineData("赵", "\u3164", "", "「名」只能用文字")]
    public void A_name_is_refused_with_its_reason(string xing, string ming, string zi, string? reason)
    {
        var objection = PlayerNames.Objection(xing, ming, zi);
        if (reason == null) Assert.Null(objection);
        else Assert.StartsWith(reason, objection);
    }

    [Fact]
    public void A_banned_word_split_over_two_parts_starts_nothing()
    {
        var word = zb_check.Words.First(word => word.Length == 2 && !zb_check.isBan(word[..1]) && !zb_check.isBan(word[1..]));
        Create();
        var names = player.Find<NameForm>();
        player.Type(names.XingInput, word[..1]);
        player.Type(names.ZiInput, word[1..]);
        player.Click("踏入乱世");
        Assert.True(player.Sees("连起来读"));
        Assert.Equal(("这个名字不合礼数，请换一个。", ResultType.BAD), GameResult.Lines[^1]);
        Assert.Equal(0, DB.LoadKeyToInt(DBKey.DS人生剧));
    }

    [Fact]
    public void A_locked_role_starts_only_after_it_is_paid_for()
    {
        Talents.Points = 399;
        Create(role: "燕赵游侠");
        player.Press(Key.Enter);
        player.Click("解锁");
        Assert.Equal("历练不足", GameResult.Lines[^1].Text);
        Assert.False(player.Sees("踏入乱世") || DB.ExistsKey(DBKey.DS人生剧));

        Talents.Points = 400;
        player.Click("解锁");
        Assert.True(player.Sees("踏入乱世"));
        Assert.Equal(0, Talents.Points);
    }

    [Fact]
    public void Changing_the_sex_and_back_restores_the_portrait_and_escape_walks_back_to_the_title()
    {
        Create(role: "寒门书生");
        player.Click("女");
        Assert.Equal(Sex.女, Info.touXiang!.f_sex);
        player.Click("男");
        player.Click("更换头像");
        player.Click("主角_虎士");
        player.Press(Key.Escape);
        Assert.Equal("主角_书生", Info.touXiang.f_name);

        foreach (var title in (string[])["创建角色", "选择出身", "选择剧本"])
        {
            Assert.Equal(title, player.Find<Page>().Title);
            player.Press(Key.Escape);
        }
        Assert.Empty(player.All<Page>());
    }

    [Theory]
    [InlineData("邺", "韩馥", "可能会在游戏开始后快速灭亡")]
    [InlineData("襄平", "公孙度", "武将较少")]
    public void A_doomed_or_thinly_manned_faction_is_taken_only_after_its_warning_and_free_cities_take_no_click(
        string seat, string ruler, string warning)
    {
        Create();
        player.Click("更换势力");
        Assert.DoesNotContain(player.Clickables(), clickable => clickable.Caption == "新野");
        player.Click(seat);
        player.Click("确定");
        Assert.True(player.Sees($"此势力[{ruler}]{warning}"));
        player.Press(Key.Escape);
        Assert.Equal("曹操", Info.shiLi!.f_junzhu);
        player.Click("确定");
        player.Press(Key.Enter);
        Assert.Equal(ruler, Info.shiLi.f_junzhu);
        Assert.Empty(player.All<Window>());
    }

    [Fact]
    public void Every_faction_of_every_scenario_can_be_picked_by_each_of_its_cities()
    {
        foreach (var scenario in M_JB_JuBen.All)
        {
            Create(scenario.f_showname);
            player.Click("更换势力");
            foreach (var city in M_JB_City.By_juben(scenario.f_name).Where(city => city.f_shili != ""))
            {
                player.Click(player.Find<SuoLueMap>().Marker(city.f_cityname));
                Assert.Equal(city.f_shili, ((M_JB_ShiLi)player.Find<ShiLiWindow>().Chosen!.Faction).f_junzhu);
            }
            Assert.Empty(Inspection.Flaws(player.Stage));
        }
    }

    [Fact]
    public void A_player_without_a_faction_must_choose_one_before_the_year_goes_on()
    {
        SampleGame.Play();
        M_S_ShiLi? chosen = null;
        GameWindow.ShowXuanZeShiLiWindow().Init(faction => chosen = faction);
        player.Press(Key.Escape);
        player.Press(Key.Enter);
        Assert.Null(chosen);
        player.Click("江夏");
        player.Click("确定");
        Assert.Equal("刘表", chosen?.f_name);
    }

    [Fact]
    public void A_reset_of_the_talents_also_refreshes_the_open_details()
    {
        Talents.Points = 300;
        SampleGame.Title();
        foreach (var caption in (string[])["天赋", "威", "升级", "升级"]) player.Click(caption);
        Assert.True(player.Sees("军事提升4点"));
        player.Click("重置天赋");
        Assert.True(player.Sees("不怒自威") && !player.Sees("军事提升"));
        Assert.Equal(300, Talents.Points);
    }

    [Theory]
    [InlineData(79, 81, "优")]
    [InlineData(59, 61, "良")]
    [InlineData(58, 61, "中")]
    [InlineData(20, 39, "差")]
    public void A_range_is_graded_by_its_middle(int min, int max, string grade) =>
        Assert.Equal(grade, AbilityFigure.OfRange([min, max]).Text);

    void Create(string scenario = "反董诸侯", string role = "良家子")
    {
        SampleGame.Title().SelectCunDang(0, null);
        player.Click(scenario);
        player.Click(role);
    }
}
