namespace Fenggu.Tools.Tests;

public sealed class PersonFieldsTests : PersonToolTest
{
    [Theory]
    [InlineData("莽撞", "贪心", 0, 13, "", "反骨 野心 贪婪")]
    [InlineData("大胆", "无欲", 1, 12, "", "慷慨 刚烈")]
    [InlineData("小心", "", 13, 2, "多疑", "多疑 忠义 淡泊")]
    [InlineData("冷静", "", 12, 3, "", "冷静")]
    [InlineData("别的", "", 5, 5, "", "")]
    public void Traits_come_from_the_rosters_the_hand_set_first(
        string temper, string desire, int loyalty, int ambition, string own, string traits)
    {
        var person = Person("张三");
        person.f_xingge7 = own;
        Add<M_T_WuJiang13>("张三", row =>
        {
            row.f_gexing = temper;
            row.f_wuyu = desire;
        });
        Add<M_T_WuJiang9>("张三", row =>
        {
            row.f_qingyi = loyalty;
            row.f_yexin = ambition;
        });
        OtherToDB.CreateWuJiangXingGe();
        OtherToDB.CreateWuJiangXingGe2();
        Assert.Equal(traits, string.Join(' ', person.f_xingges));
    }

    [Theory]
    [InlineData("刚烈", 1, "刚烈 高傲 直率 暴戾", 2)]
    [InlineData("刚烈", 2, "刚烈 高傲 直率", 2)]
    [InlineData("冷静", 3, "冷静 谦逊 直率 仁慈", 2)]
    [InlineData("冷静", 2, "冷静 谦逊 直率", 2)]
    [InlineData("忠义", 4, "忠义", 1)]
    public void A_lone_temper_becomes_two_kindred_traits(string only, int duty, string possible, int count)
    {
        for (var i = 0; i < 40; i++) Add<M_G_WuJiang>($"{i}", person =>
        {
            person.f_xingges = [only];
            person.f_yili = duty;
        });
        OtherToDB.CreateWuJiangXingGe3();
        OtherToDB.CountXingGe();
        Assert.All(M_G_WuJiang.All, person => Assert.Equal(count, person.f_xingges.Distinct().Count()));
        Assert.Equal(possible.Split(' ').Order(), M_G_WuJiang.All.SelectMany(person => person.f_xingges).Distinct().Order());
        Assert.Equal(40 * count, Logged.Sum(line => int.Parse(line[3..])));
    }

    [Fact]
    public void A_person_missing_from_the_rosters_is_logged_and_left_as_he_was()
    {
        var person = Person("张三");
        person.f_rare = WuJiang_Rare.乙;
        Action[] tools =
        [
            OtherToDB.CreateWuJiangXingGe, OtherToDB.CreateWuJiangRare, OtherToDB.SetYeXin, OtherToDB.CreateWuJiangLike,
            TestTemp.createXingMing, TestTemp.ReCountWuJiangNengLi,
        ];
        foreach (var tool in tools) tool();
        Assert.Equal(["张三No13", "张三No9", "NNN:张三", "张三", "张三No13", "No11:张三", "张三!!!"], Logged);
        Assert.Equal((WuJiang_Rare.乙, -1), (person.f_rare, person.f_yexin));
    }

    [Theory]
    [InlineData("Ｓ", WuJiang_Rare.绝)]
    [InlineData("Ｃ", WuJiang_Rare.丁)]
    [InlineData("S", WuJiang_Rare.丙)]
    public void Only_full_width_letters_are_grades(string letter, WuJiang_Rare grade)
    {
        Person("张三").f_rare = WuJiang_Rare.丙;
        Add<M_T_WuJiang12>("张三").f_gefu = letter;
        OtherToDB.CreateWuJiangRare();
        Assert.Equal(grade, M_G_WuJiang.All[0].f_rare);
    }

    [Theory]
    [InlineData(70, 70, 70, ZhiYe.谋士)]
    [InlineData(70, 70, 69, ZhiYe.文臣)]
    [InlineData(70, 69, 69, ZhiYe.武官)]
    public void The_highest_rating_gives_the_career(int military, int civil, int strategy, ZhiYe career)
    {
        var person = Person("张三");
        person.f_r_junshi = military;
        person.f_r_neizheng = civil;
        person.f_r_moulue = strategy;
        OtherToDB.CreateWuJiangZhiYe();
        Assert.Equal(career, person.f_zhiye);
    }

    [Theory]
    [InlineData(60, 50, 50, WuJiang_Rare.甲, "", "步兵")]
    [InlineData(50, 60, 50, WuJiang_Rare.绝, "", "弩兵")]
    [InlineData(60, 60, 10, WuJiang_Rare.丁, "", "骑兵")]
    [InlineData(60, 50, 50, WuJiang_Rare.丁, "虎豹骑", "虎豹骑")]
    public void The_best_arm_gives_the_troop_type(int infantry, int archers, int cavalry, WuJiang_Rare grade, string set, string troop)
    {
        var person = Person("张三");
        var abilities = PersonRows.NewAbilities(person);
        abilities.f_js_bubing = infantry;
        abilities.f_js_gongbing = archers;
        abilities.f_js_qibing = cavalry;
        person.f_rare = grade;
        person.f_bingzhong = set;
        OtherToDB.CreateWuJiangBingZhong();
        Assert.Equal(troop, person.f_bingzhong);
    }

    [Theory]
    [InlineData(WuJiang_Rare.丁, Rare.凡品)]
    [InlineData(WuJiang_Rare.乙, Rare.珍品)]
    [InlineData(WuJiang_Rare.绝, Rare.逸品)]
    public void A_lover_of_books_likes_an_ordinary_instrument_of_his_grade(WuJiang_Rare grade, Rare itemGrade)
    {
        Person("张三").f_rare = grade;
        Add<M_T_WuJiang13>("张三", row =>
        {
            row.f_l_shuji = "○";
            row.f_l_jiu = "○ ";
        });
        OtherToDB.CreateWuJiangLike();
        OtherToDB.CreateWuJiangSpecialLike();
        var liked = M_G_BaoWu.Require(M_G_WuJiang.All[0].f_special_like);
        Assert.Equal((ItemType.乐器, itemGrade, false), (liked.f_itemtype, liked.f_rare, liked.f_isunique));
        Assert.Empty(Logged);
    }

    [Fact]
    public void The_rating_report_leaves_out_service_persons_and_survives_empty_grades()
    {
        Person("张三", 50);
        Person("李四", 61);
        Person("门卫", 99).f_chusheng = 0;
        OtherToDB.CheckWuJiangShuXing();
        Assert.Equal(["丁", "平均:55.5", "最大:李四:61", "最小:张三:50", "丙", "乙", "甲", "绝"], Logged.Where(line => line[0] != '-'));
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1, 1, 1)]
    [InlineData(2, 1, 3)]
    public void A_range_around_few_points_starts_at_one(int points, int least, int most) =>
        Assert.Equal([least, most], OtherToDB.GetValueList(points));

    [Fact]
    public void A_role_gets_ranges_around_its_ratings_and_a_draw_under_them()
    {
        var ranges = M_G_ZhuJueNengLi.Require("墨家弟子");
        ranges.f_r_junshi = [60];
        ranges.f_r_wuyi = [200];
        OtherToDB.CreateZhuJue();
        Assert.Equal(120, ranges.f_r_junshi.Sum());
        Assert.InRange(ranges.f_r_junshi[1], 62, 65);
        Assert.InRange(M_G_Attribute.Subs(MissionAttr.军事).Sum(sub => ranges.Get<List<int>>(sub.f_dbname).Sum() / 2), 198, 234);
    }

    [Fact]
    public void A_clone_fights_like_its_model()
    {
        var model = Person("鄂焕", 85);
        PersonRows.NewAbilities(model).f_wy_tuci = 77;
        PersonRows.AddSkill(model, "回马枪", isLearned: false);
        OtherToDB.CreateZhuXianNPC();
        var clone = M_G_WuJiang.Require("刘崇2");
        Assert.Equal((NPCType.NPC, "崇", 85, 77), (clone.f_type, clone.f_ming, clone.f_r_wuyi, clone.Abilities!.f_wy_tuci));
        Assert.Equal([("刘崇2_回马枪", false)], M_G_WuJiangSkill.By_wujiang(clone).Select(skill => (skill.f_name, skill.f_islearn)));
    }
}
