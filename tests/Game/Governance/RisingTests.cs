namespace Fenggu.Game.Tests;

public sealed class RisingTests : GovernmentTest
{
    [Fact]
    public void Supporters_keep_their_posts_and_a_loyalist_goes_home_even_after_a_won_debate()
    {
        var loyalist = Serve(M_G_ZhongCheng.FindEntity(row => row.f_junzhu == "曹操")!.f_wujiangs[0], "许昌", ShenFen.郡丞);
        loyalist.f_isteammate = true;
        loyalist.f_teammate_type = TeammateType.同僚;
        loyalist.f_qinmi = 100;
        var friend = Serve("魏延", "许昌", ShenFen.郡尉);
        Sieges.Declare(Home, City("汝南"));

        Rising.Found(Rising.SoundOut(), wonDebate: true);

        Assert.Equal((ShenFen.君主, GuanJie.无, Player), (Player.f_shenfen, Player.f_guanjie, Home.GetShiLi()!.GetJunZhu()));
        Assert.Equal((Player.f_shili, ShenFen.郡尉), (friend.f_shili, friend.f_shenfen));
        Assert.Equal(("曹操", "陈留", ShenFen.一般, false), (loyalist.f_shili, loyalist.f_suoshu, loyalist.f_shenfen, loyalist.f_isteammate));
        Assert.Equivalent(new[] { Player, friend }, Sieges.OfPlayer()!.f_attack_wujiang, strict: true);
        Assert.Equal([20, 20, 50],
            [Friendliness(Player.f_shili, "曹操"), Friendliness("曹操", Player.f_shili), Friendliness("袁术", Player.f_shili)]);
    }

    [Fact]
    public void His_own_banner_brings_new_counsel_and_closes_his_former_lords_offices()
    {
        Whereabouts.OpenOffices();
        YearsDirection.RandomFangZhen(Home);
        Assert.True(IsReceivedBy("主记", "陈留"));

        Rising.Found(Rising.SoundOut(), wonDebate: false);
        Assert.Equal((0, 0, false), (M_S_FangZhen.CountEntities, M_S_XianCe.CountEntities, IsReceivedBy("主记", "陈留")));
    }

    [Fact]
    public void Whoever_returns_to_his_lord_has_no_proposal_on_the_new_rulers_desk()
    {
        var loyalist = Serve(M_G_ZhongCheng.FindEntity(row => row.f_junzhu == "曹操")!.f_wujiangs[0], "许昌");
        YearsDirection.Set(Home, FangZhen.充实内政);
        Assert.Contains(XianCeManager.Open, proposal => proposal.f_tian_wujiang == loyalist);

        Rising.Found(Rising.SoundOut(), wonDebate: false);
        Assert.NotEmpty(XianCeManager.Open);
        Assert.DoesNotContain(XianCeManager.Open, proposal => proposal.f_tian_wujiang == loyalist);
    }

    [Fact]
    public void Among_the_undecided_the_warmest_is_for_and_the_coldest_against()
    {
        foreach (var (name, closeness) in new[] { ("魏延", 90), ("吕布", 100), ("孟达", 80) })
        {
            var general = Serve(name, "许昌");
            general.f_qinmi = closeness;
            general.f_yili = 1;
        }
        Assert.Equal([Person("孟达")], Rising.SoundOut().Who(DuLiTaiDu.反对));

        var loyalist = Serve("许褚", "许昌");
        Assert.Equal([loyalist], Rising.SoundOut().Who(DuLiTaiDu.反对));
    }

    [Theory]
    [InlineData(80, 100, 0)]
    [InlineData(30, 30, 30)]
    [InlineData(0, 0, 0)]
    public void The_warmer_he_is_to_the_player_the_likelier_he_is_for_him(int leaning, int supports, int wavers)
    {
        var general = Serve("孟达", "许昌");
        general.f_qinmi = leaning;
        general.f_yili = 3;
        general.f_fuqin = "his father";
        general.f_muqin = "his mother";
        Serve("魏延", "许昌").f_qinmi = 200;
        Serve("许褚", "许昌");

        var minds = Enumerable.Range(0, 100).Select(_ => Rising.SoundOut().Infos.Find(opinion => opinion.wuJiang == general)!.taidu).ToList();
        Assert.Equal(supports, minds.Count(mind => mind == DuLiTaiDu.支持), tolerance: supports % 100 * 2 / 3);
        Assert.Equal(wavers, minds.Count(mind => mind == DuLiTaiDu.观望), tolerance: wavers * 2 / 3);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void An_opponent_who_likes_him_stays_only_if_the_debate_is_won(bool isWon)
    {
        var general = Serve("魏延", "许昌");
        var opinions = Rising.SoundOut();
        opinions.Infos[0].taidu = DuLiTaiDu.反对;
        opinions.Infos[0].value = 100;
        Rising.Found(opinions, isWon);
        Assert.Equal(isWon ? Player.f_shili : "曹操", general.f_shili);
    }

    [Fact]
    public void His_chronicle_names_the_city_in_which_he_rose()
    {
        City("洛阳").f_shili = "曹操";
        City("洛阳").f_taishou = Player.f_name;
        Option.I.f_city = "洛阳";
        Rising.Found(Rising.SoundOut(), wonDebate: false);
        Assert.Contains(M_S_Life.All, line => Marks.Strip(line.f_desc).EndsWith("在洛阳起兵,宣告自立。"));
        Assert.Equal((Player.f_name, Player.f_name), (City("洛阳").f_shili, Home.f_shili));
    }

    [Fact]
    public void One_officer_alone_is_for_it_however_cold_he_is()
    {
        Serve("李典", "陈留");
        var officer = Serve("孟达", "许昌");
        officer.f_qinmi = 0;
        officer.f_yili = 5;
        Assert.Equal([officer], Rising.SoundOut().Who(DuLiTaiDu.支持));
        Assert.Single(Rising.SoundOut().Infos);
    }

    [Fact]
    public void Kin_and_clan_weigh_and_a_child_is_sure_while_loyalty_to_another_lord_is_none_to_this()
    {
        DuLiWuJiangInfo OpinionOf(string name, string father = "")
        {
            var general = Person(name);
            general.f_qinmi = 50;
            general.f_yili = 3;
            general.f_fuqin = father;
            general.f_muqin = "somebody";
            return new(general, Person("曹操"));
        }

        Player.f_fuqin = "his father";
        Assert.Equal((50, false, false), Leaning(OpinionOf("孟达")));
        Assert.Equal((100, false, false), Leaning(OpinionOf("孟达", father: "his father")));
        Assert.Equal((20, true, false), Leaning(OpinionOf("曹彰")));
        Assert.Equal((50, false, false), Leaning(OpinionOf("关羽")));
        Assert.Equal((0, false, true), Leaning(OpinionOf("许褚")));
        Assert.Equal(DuLiTaiDu.支持, OpinionOf("孟达", father: Player.f_name).taidu);

        var sworn = OpinionOf("许褚");
        sworn.value = 100;
        sworn.Change(isWin: true);
        Assert.Equal(DuLiTaiDu.反对, sworn.taidu);

        Player.f_muqin = "somebody";
        Assert.Equal((100, false, false), Leaning(OpinionOf("孟达")));

        static (int, bool, bool) Leaning(DuLiWuJiangInfo opinion) => (opinion.value, opinion.isJiaZu, opinion.isZhongXin);
    }

    [Fact]
    public void The_council_hears_a_voice_on_either_side_and_counts_them()
    {
        var friend = Serve("魏延", "许昌");
        friend.f_qinmi = 100;
        friend.f_yili = 1;
        var loyalist = Serve("许褚", "许昌");
        friend.TakeGrade(GuanJie.三品);
        foreach (var lower in new[] { Serve("孟达", "许昌"), Serve("吕布", "许昌") })
        {
            lower.f_qinmi = 100;
            lower.f_yili = 1;
        }
        var opinions = Rising.SoundOut();
        var lines = Rising.Council(opinions).dialogues;
        Assert.Contains(lines, line => line.wuJiang == loyalist && line.dialogue.Contains("天下人所不耻"));
        Assert.Contains(lines, line => line.wuJiang == friend && line.dialogue.Contains("顺天而为"));
        Assert.Contains(lines, line => line.wuJiang == Player && line.dialogue.Contains("今日当是我起兵"));

        Assert.Equal(HuiYiJiLu.ShowDuLiYiJian, lines[^1].dialogue);

        var choices = new List<bool>();
        var talk = new D_DuLiHuiYi(opinions, choices.Add);
        Assert.Equal([3, 0, 1], new[] { "zhichi", "guanwang", "fandui" }.Select(word => talk.variables[word]));
        GameDialogue.StartConversation(talk);
        Assert.Equal(Player, Session.State<Conversation>().Speaker);
        talk.actions["anpailunzhan"]();
        talk.actions["zhijieduli"]();
        Assert.Equal([true, false], choices);
    }

    [Theory]
    [InlineData("魏延", DuLiTaiDu.反对, 100, false, DuLiTaiDu.反对)]
    [InlineData("魏延", DuLiTaiDu.反对, 60, true, DuLiTaiDu.支持)]
    [InlineData("魏延", DuLiTaiDu.观望, 90, false, DuLiTaiDu.支持)]
    [InlineData("魏延", DuLiTaiDu.观望, -60, true, DuLiTaiDu.反对)]
    [InlineData("魏延", DuLiTaiDu.观望, 40, true, DuLiTaiDu.支持)]
    [InlineData("魏延", DuLiTaiDu.观望, -10, false, DuLiTaiDu.反对)]
    [InlineData("曹彰", DuLiTaiDu.反对, -20, true, DuLiTaiDu.反对)]
    [InlineData("曹彰", DuLiTaiDu.观望, -40, true, DuLiTaiDu.反对)]
    [InlineData("曹彰", DuLiTaiDu.观望, 10, false, DuLiTaiDu.反对)]
    public void Only_a_won_debate_reaches_those_against_and_the_lords_kin_are_harder_to_move(
        string name, DuLiTaiDu before, int leaning, bool isWon, DuLiTaiDu after)
    {
        var general = Serve(name, "许昌");
        for (var time = 0; time < 30; time++)
        {
            var opinion = new DuLiWuJiangInfo(general, Person("曹操")) { taidu = before, value = leaning };
            opinion.Change(isWon);
            Assert.Equal(after, opinion.taidu);
        }
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(12, 8)]
    public void The_council_seats_two_to_eight(int generals, int seated)
    {
        foreach (var general in M_S_WuJiang.FindEntities(person => person is { f_npctype: NPCType.武将, f_shili: "" }).Take(generals))
            Serve(general, "许昌");
        Assert.Equal(seated, Rising.Council(Rising.SoundOut()).xiashus.Distinct().Count());
    }

    [Fact]
    public void A_second_rising_after_a_fall_revives_the_old_faction()
    {
        Rising.Found(Rising.SoundOut(), wonDebate: false);
        var first = ZhuJue.ShiLi!;
        first.f_guohao = "魏";
        FactionFall.End(first, "");
        Home.f_shili = "袁术";
        Serve(Player, "许昌", ShenFen.太守, GuanJie.一品);

        Rising.Found(Rising.SoundOut(), wonDebate: false);

        Assert.Equal((first, false, Player.f_name), (ZhuJue.ShiLi, first.f_isfinished, first.f_name));
        Assert.Equal(Player.FullName(), first.ShowName());
        Assert.Equal((20, 50), (Friendliness(first.f_name, "袁术"), Friendliness(first.f_name, "曹操")));
        Assert.Equal(4, M_S_ShiLiGuanXi.By_shili1(first).Count);
    }

    static int Friendliness(string faction, string toward) => Relations.Friendliness(faction, toward)!.Value;
}
