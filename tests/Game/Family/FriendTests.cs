namespace Fenggu.Game.Tests;

public sealed class FriendTests : FamilyTest
{
    readonly M_S_WuJiang friend;

    public FriendTests()
    {
        friend = SampleFamily.Friend(0);
        friend.f_l_jiu = true;
        friend.f_l_baowu = false;
        friend.f_l_yueqi = false;
        friend.f_rare = WuJiang_Rare.乙;
        friend.f_guanjie = GuanJie.九品;
        friend.f_wj_zhiye = ZhiYe.武官;
    }

    [Theory]
    [InlineData(ItemType.美酒, Rare.上品, ZhiYe.武官, 30, true)]
    [InlineData(ItemType.美酒, Rare.逸品, ZhiYe.武官, 40, true)]
    [InlineData(ItemType.美酒, Rare.凡品, ZhiYe.武官, 3, false)]
    [InlineData(ItemType.长兵, Rare.珍品, ZhiYe.武官, 18, true)]
    [InlineData(ItemType.长兵, Rare.珍品, ZhiYe.谋士, 5, true)]
    [InlineData(ItemType.乐器, Rare.上品, ZhiYe.文臣, 15, true)]
    public void A_gift_brings_closer_by_how_well_it_suits(ItemType kind, Rare rare, ZhiYe career, int gain, bool earnsLesson)
    {
        friend.f_wj_zhiye = career;
        var leftOver = SampleFamily.Item(ItemType.宝物, Rare.凡品);
        var gift = SampleFamily.Item(kind, rare);
        leftOver.f_selected = true;
        Meet(friend);
        Assert.Equal(career == ZhiYe.武官, Offered.Contains("切磋"));
        Give(gift);
        Assert.Equal((friend, Player, gain, earnsLesson), (gift.f_wujiang, leftOver.f_wujiang, friend.f_qinmi, friend.f_has_songli));
    }

    [Fact]
    public void His_own_officer_thanks_a_ruler_as_his_lord()
    {
        Player.f_shenfen = ShenFen.君主;
        friend.f_shili = Player.f_shili;
        Meet(friend);
        Give(SampleFamily.Item(ItemType.美酒, Rare.上品));
        Assert.StartsWith("知我者莫若主公啊", (string)Talk["text"]);
    }

    [Fact]
    public void The_card_names_what_besides_closeness_stands_in_a_colleagues_way()
    {
        friend.f_rare = WuJiang_Rare.乙;
        friend.f_guanjie = GuanJie.四品;
        var lines = new BondCard(friend, 0).Children.OfType<Text>().Select(line => line.PlainText);
        Assert.Equal(["另须 3级将军府", "另须 官至六品"], lines.Where(line => line.StartsWith("另须", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_cancelled_gift_stays_with_the_player()
    {
        var gift = SampleFamily.Item(ItemType.美酒, Rare.上品);
        var window = new SongLiWindow();
        Meet(friend);
        window.selectBaoWu(gift);
        window.Cancel();
        Assert.Equal((Player, 0), (gift.f_wujiang, friend.f_qinmi));
        Assert.Contains("赠礼", Offered);
    }

    [Theory]
    [InlineData("忠义", 12)]
    [InlineData("反骨", 8)]
    public void Characters_that_agree_grow_close_faster(string trait, int gain)
    {
        Player.f_xingges = ["忠义"];
        friend.f_xingges = [trait];
        D_WuJiang.addQinMi(friend, 10);
        Assert.Equal(gain, friend.f_qinmi);
    }

    [Fact]
    public void A_lesson_asks_for_closeness_then_a_gift_and_uses_it_up()
    {
        foreach (var ability in M_G_Attribute.SubAbilities) ZhuJue.NengLi.Set(ability.f_dbname, 100);
        friend.f_qinmi = 79;
        Meet(friend);
        Answer("请教");
        Assert.Contains("亲密度达到80", (string)Talk["shibaiyuanyin"]);
        friend.f_qinmi = 80;
        Answer("请教", "奉上束脩");
        Give(SampleFamily.Item(ItemType.宝物, Rare.上品));
        var lesson = Teaching.Offer(friend)[0];
        var window = new QingJiaoWindow();
        window.init(friend);
        window.selectSkill(lesson);
        window.confirm();
        Assert.Equal((true, false, lesson.f_skill.f_learnday), (Player.HasSkill(lesson.f_skill), friend.f_has_songli, Option.f_day));
        Assert.Contains(lesson.f_skill.f_showname, (string)Talk["text"]);
    }

    [Fact]
    public void A_teacher_is_offered_what_is_of_the_grade_he_asks_for_or_better()
    {
        Stage.Current.Load(() => new GameWindow());
        foreach (var grade in (Rare[])[Rare.凡品, Rare.上品, Rare.珍品]) SampleFamily.Item(ItemType.宝物, grade);
        GameWindow.ShowSongLiWindow().Init(Rare.上品, [], ZhiYe.武官);
        Assert.Equal(2, new Driver().All<SongLiOption>().Count());
    }

    [Fact]
    public void Who_wishes_for_a_weapon_is_offered_no_other()
    {
        Stage.Current.Load(() => new GameWindow());
        var wish = M_S_ShengChanTuZhi.Require("环首刀");
        var weapon = ShengChenUtil.CreateBaoWu(wish.f_chanchu[0], Player, NeedCaiLiao: false);
        SampleFamily.Item(ItemType.长兵, Rare.珍品);
        GameWindow.ShowSongLiWindow().Init(wish);
        Assert.Equal(weapon, Assert.Single(new Driver().All<SongLiOption>())._BaoWu);
    }

    [Theory]
    [InlineData(ZhiYe.武官, "切磋", FightResult.Win, 12, 18)]
    [InlineData(ZhiYe.谋士, "论道", FightResult.Lost, 4, 6)]
    public void A_bout_takes_days_and_then_rests(ZhiYe career, string bout, FightResult outcome, int least, int most)
    {
        using var _ = SideTrip.StandIn(_ => outcome);
        var windows = Stage.Current.Load(() => new GameWindow());
        friend.f_wj_zhiye = career;
        Player.f_wj_zhiye = career;
        Meet(friend);
        Answer(bout);
        ((PanDuanWindow)GameWindow.Top!).Yes();
        Assert.InRange(friend.f_qinmi, least, most);
        Assert.Equal((20, 93), (Option.f_day, Player.f_tili));
        Answer(bout);
        Assert.Equal((90, 0), (Talk["qiecuocd"], windows.Children.Count));
        Option.I.f_day = 110;
        Answer(bout);
        Assert.IsType<PanDuanWindow>(GameWindow.Top);
    }

    [Theory]
    [InlineData(45, 80, 112)]
    [InlineData(0, 100, 200)]
    [InlineData(130, 50, 2)]
    public void Sparring_teaches_more_against_the_strong(int own, int opponents, int gain) =>
        Assert.Equal(gain, D_WuJiang.GetMainExpUp(own, opponents));

    [Theory]
    [InlineData(WuJiang_Rare.绝, GuanJie.九品, 60, "将军府扩建到")]
    [InlineData(WuJiang_Rare.丁, GuanJie.六品, 60, "官阶达到八品")]
    [InlineData(WuJiang_Rare.丁, GuanJie.七品, 59, "亲密度达到60")]
    public void A_refused_colleague_says_why(WuJiang_Rare rank, GuanJie grade, int closeness, string reason)
    {
        friend.f_rare = rank;
        friend.f_guanjie = grade;
        friend.f_qinmi = closeness;
        Meet(friend);
        Answer("成为同僚");
        Assert.Contains(reason, (string)Talk["shibaiyuanyin"]);
        Assert.False(friend.f_isteammate);
    }

    [Theory]
    [InlineData(WuJiang_Rare.丙)]
    [InlineData(WuJiang_Rare.乙)]
    [InlineData(WuJiang_Rare.甲)]
    [InlineData(WuJiang_Rare.绝)]
    public void A_colleague_joins_for_the_weapon_he_wished_for_even_two_grades_above(WuJiang_Rare rank)
    {
        friend.f_rare = rank;
        friend.f_guanjie = GuanJie.七品;
        AskToJoin();
        Assert.Single(M_S_ShiLiXiaoXi.All, notice => notice.f_type == ShiLiXiaoXiType.加入条件);
        var weapon = ShengChenUtil.CreateBaoWu(Companionship.Wish(friend)!, Player, NeedCaiLiao: false);
        Assert.Equal(SongLiWindow.XiAiLevel.任务物品, Gifts.Liking(friend, weapon));
        Give(weapon);
        Assert.Contains(friend, Colleagues.Invited);
        Assert.DoesNotContain("成为同僚", Offered);
        Assert.DoesNotContain(M_S_ShiLiXiaoXi.All, notice => notice.f_type == ShiLiXiaoXiType.加入条件);
    }

    [Fact]
    public void The_wish_of_a_dead_man_is_taken_off_the_board()
    {
        AskToJoin();
        friend.f_isdead = true;
        Companionship.DropVoidWishes();
        Assert.DoesNotContain(M_S_ShiLiXiaoXi.All, notice => notice.f_type == ShiLiXiaoXiType.加入条件);
    }

    [Fact]
    public void The_wish_of_one_who_serves_elsewhere_is_hidden_until_he_returns()
    {
        AskToJoin();
        var wish = M_S_ShiLiXiaoXi.FindEntity(notice => notice.f_type == ShiLiXiaoXiType.加入条件)!;
        foreach (var (faction, isHidden) in new[] { ("别家", true), (Player.f_shili, false) })
        {
            friend.f_shili = faction;
            Companionship.DropVoidWishes();
            Notices.Review();
            Assert.Equal((false, isHidden), (wish.IsDeleted, wish.f_is_hide));
        }
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void A_ruler_needs_no_gift_but_a_seat(int seats, bool joins)
    {
        HeadStart.Give(Standing.Ruler);
        Mansion.Facility(Mansion.Residence).f_params_int = [seats];
        AskToJoin("引为亲信");
        Assert.Equal(joins, friend.f_isteammate);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(6, false)]
    public void A_full_house_is_to_be_extended_only_where_it_can_grow(int level, bool canGrow)
    {
        HeadStart.Give(Standing.Ruler);
        var house = Mansion.Facility(Mansion.Residence);
        house.f_lv = level;
        house.f_params_int = [0];
        AskToJoin("引为亲信");
        Assert.Equal(canGrow, Talk["cankuojian"]);
    }

    [Fact]
    public void Generals_speak_by_fame_temper_and_closeness()
    {
        var generals = M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay());
        List<string> Greetings(int closeness) => [.. generals.Select(general =>
        {
            general.f_qinmi = closeness;
            return new Manner(general).Greeting;
        })];
        var strangers = Greetings(0);
        var friends = Greetings(60);
        Assert.True(strangers.Distinct().Count() > 50);
        Assert.Empty(strangers.Intersect(friends));
    }

    [Theory]
    [InlineData("曹操", 0)]
    [InlineData("吕布", Manner.Acquainted)]
    public void Neither_his_lord_nor_an_acquaintance_asks_who_the_player_is(string name, int closeness)
    {
        var general = M_S_WuJiang.Require(name);
        general.f_qinmi = closeness;
        var manner = new Manner(general);
        Assert.NotEqual(M_G_WenHou.Require(name).f_chujian.Replace(M_G_WenHou.Player, manner.Address), manner.Greeting);
    }

    [Theory]
    [InlineData(ShenFen.太守, "下属", "府君")]
    [InlineData(ShenFen.郡尉, "同僚", "将军")]
    [InlineData(ShenFen.君主, "臣下", "主公")]
    public void Those_who_served_under_the_governor_speak_to_what_he_is_now(ShenFen standing, string footing, string address)
    {
        friend.f_isteammate = true;
        friend.f_teammate_type = TeammateType.下属;
        Player.f_shenfen = standing;
        var manner = new Manner(friend);
        Assert.Equal((footing, address, true), (manner.Footing, manner.Address, manner.KnowsPlayer));
    }

    void AskToJoin(string request = "成为同僚")
    {
        Mansion.Facility(Mansion.Residence).f_params_str = [$"{friend.f_rare}"];
        friend.f_qinmi = 60;
        Meet(friend);
        Answer(request);
    }
}
