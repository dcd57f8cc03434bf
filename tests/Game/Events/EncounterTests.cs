using System.Text.RegularExpressions;

namespace Fenggu.Game.Tests;

/// <summary>Encounters on a stage: what is asked, what the answer costs and brings, and what is told of it.</summary>
public sealed class EncounterTests : GameTest
{
    const int Tired = 40;
    const string EarlierNews = "供养不足";

    readonly Driver player;

    public EncounterTests()
    {
        player = Headless.StartWithStage(seed: 1);
        QuickLife.Start();
        ZhuJue.I.f_tili = Tired;
        ZhuJue.I.f_suozai = "襄阳";
    }

    static M_S_WuJiang Guest => M_S_WuJiang.Require(GameDialogue._info!.WuJiangs["wujiangname"]);

    static string Told => GameResult.Lines is [(EarlierNews, _)] ? "" : string.Join(' ', GameResult.Lines.Select(line => line.Text));

    static string Tale => GameDialogue.Running?.Line ?? "";

    /// <summary>Begins the encounter and reads on to its question.</summary>
    /// <returns>What was said.</returns>
    static string Meet(string name)
    {
        GameResult.Say(EarlierNews, ResultType.BAD);
        Assert.True(GameEventII.Begin(M_S_GameEvent.Require(name)));
        var said = Tale;
        while (GameDialogue.Running!.Choices.Count == 0)
        {
            GameDialogue.Advance();
            said += Tale;
        }
        return said;
    }

    /// <summary>Gains are told in one colour, losses in another.</summary>
    void Answer(int answer)
    {
        GameDialogue.Choose(answer);
        player.Settle();
        Assert.All(GameResult.Lines, line =>
            Assert.Equal(Regex.IsMatch(line.Text, "不足|-|失|下降|疏远|生病") ? ResultType.BAD : ResultType.GOOD, line.Type));
    }

    [Theory]
    [InlineData("刺客", 0, FightResult.Win, 0, 2, 0, "", "要得太低了")]
    [InlineData("刺客", 0, FightResult.Lost, 0, -3, 0, "你生病了 你的健康下降了", "肋下一凉")]
    [InlineData("切磋", 0, FightResult.Win, 0, 3, 25, "与{来客}的关系变得亲密了", "输得心服口服")]
    [InlineData("切磋", 0, FightResult.Lost, 0, -3, 0, "", "承让")]
    [InlineData("切磋", 1, FightResult.Lost, 0, -2, -5, "与{来客}的关系变得疏远了", "改日")]
    [InlineData("仙人赠书", 1, FightResult.Win, 500, 2, 0, "资金+500", "饶命")]
    [InlineData("仙人赠书", 1, FightResult.Lost, -700, -3, 0, "资金-700", "就这点本事")]
    public void A_fight_is_paid_in_money_fame_and_friendship(
        string name, int answer, FightResult outcome, int gold, int fame, int closeness, string told, string tale)
    {
        ZhuJue.I.f_gold = 700;
        Meet(name);
        var guest = name == "切磋" ? Guest : ZhuJue.I;
        var (fameBefore, closenessBefore) = (ZhuJue.I.f_mingsheng, guest.f_qinmi);
        using var _ = SideTrip.StandIn(_ => outcome);
        Answer(answer);
        Assert.Equal((gold, fame, closeness), (ZhuJue.f_gold - 700, ZhuJue.I.f_mingsheng - fameBefore, guest.f_qinmi - closenessBefore));
        Assert.Equal(told.Replace("{来客}", guest.FullName()), Told);
        Assert.Contains(tale, Tale);
    }

    [Theory]
    [InlineData("刺客", 0, false)]
    [InlineData("切磋", 0, true)]
    [InlineData("势力比试", 0, true)]
    [InlineData("仙人赠书", 1, false)]
    public void He_enters_a_duel_half_rested_and_a_friendly_one_is_called_so_and_met_fresh(string name, int answer, bool isFriendly)
    {
        foreach (var person in M_S_WuJiang.All.Where(person => !person.IsPlayer())) person.f_tili = 10;
        Meet(name);
        var atStart = 0;
        using var _ = SideTrip.StandIn(_ =>
        {
            atStart = ZhuJue.I.f_tili;
            return FightResult.Win;
        });
        Answer(answer);
        Assert.Equal((70, Tired), (atStart, ZhuJue.I.f_tili));
        Assert.Equal((isFriendly, isFriendly ? 100 : 10), (DanTiaoManager.isQieCuo, DanTiaoManager.EnemyWuJiang.f_tili));
    }

    [Theory]
    [InlineData(FightResult.Win, 10)]
    [InlineData(FightResult.Lost, 0)]
    public void The_winner_of_his_lords_contest_earns_a_tenth_of_a_years_quota(FightResult outcome, int percent)
    {
        var announced = Meet("势力比试");
        var points = M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_ligong * percent / 100;
        Assert.Contains(Guest.FullName(), announced);
        Assert.StartsWith(Guest.GetChengHu(), GameDialogue.Running!.Choices[0].Text);
        using var _ = SideTrip.StandIn(_ => outcome);
        Answer(0);
        Assert.Equal((points, points > 0 ? $"贡献+{points}" : ""), (ZhuJue.f_niangongxian, Told));
    }

    [Theory]
    [InlineData("刺客", 0, 90, 80)]
    [InlineData("刺客", 0, 50, 45)]
    [InlineData("仙人赠书", 1, 90, 70)]
    [InlineData("仙人赠书", 1, 50, 40)]
    public void A_ruffian_fights_a_little_worse_than_he_and_never_like_a_master(string name, int answer, int own, int his)
    {
        ZhuJue.I.f_r_wuyi = own;
        Meet(name);
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        Answer(answer);
        Assert.Equal(his, DanTiaoManager.EnemyWuJiang.f_r_wuyi);
    }

    [Theory]
    [InlineData("行脚商人", 1)]
    [InlineData("商业投资", 3)]
    [InlineData("获得部曲", 1)]
    [InlineData("探寻宝藏", 1)]
    [InlineData("试药", 1)]
    [InlineData("仙人赠书", 2)]
    [InlineData("交换书籍", 1)]
    public void He_may_decline_and_nothing_comes_of_it(string name, int answer)
    {
        foreach (var book in M_S_LessonII.All) book.f_qty = 1;
        static string State() => $"{ZhuJue.f_gold} {ZhuJue.I.f_mingsheng} {ZhuJue.f_tili} {ZhuJue.I.Items().Count} {M_S_BuQu.CountEntities} "
            + $"{Option.I.f_tipo} {Option.I.f_mingshu} {Option.f_day} {M_S_LessonII.All.Sum(book => book.f_qty)}";
        ZhuJue.I.f_gold = 3000;
        Meet(name);
        Assert.Equal(answer + 1, GameDialogue.Running!.Choices.Count);
        var before = State();
        Answer(answer);
        Assert.Equal((before, ""), (State(), Told));
        while (GameDialogue.Running is { Choices.Count: 0 }) GameDialogue.Advance();
        Assert.Equal((null, M_S_GameEvent.Require(name).f_max_cd), (GameDialogue.Running, M_S_GameEvent.Require(name).f_cd));
    }

    [Theory]
    [InlineData("获得部曲", 0, false)]
    [InlineData("获得部曲", 1, true)]
    [InlineData("交换书籍", 2, false)]
    [InlineData("交换书籍", 3, true)]
    [InlineData("需求材料", 999, false)]
    [InlineData("需求材料", 1000, true)]
    public void Nobody_asks_for_what_he_has_not_got(string name, int amount, bool comes)
    {
        foreach (var person in M_S_WuJiang.All) person.f_qinmi = 40;
        foreach (var book in M_S_LessonII.All) book.f_qty = 0;
        EventIICommon.Room("练武场")!.f_lv = 1;
        EventIICommon.Room("练武场")!.f_params_int = [ZhuJue.I.GetBuQus().GetMaxBingLi() + amount];
        EventIICommon.Room("书斋")!.f_lv = 2;
        M_S_LessonII.FindEntity(book => book.f_rare == Rare.下品)!.f_qty = amount;
        CangKu.Qty_LiangShi = 0;
        CangKu.Qty_TieKuang = 0;
        CangKu.Qty_MuCai = amount;
        var row = M_S_GameEvent.Require(name);
        Assert.Equal(comes, GameEventII.GetObject(row)!.isActive(row));
    }

    [Fact]
    public void Who_has_lost_his_post_meanwhile_hears_of_it_before_the_year_goes_on()
    {
        HeadStart.Give(Standing.Governor);
        Meet("试药");
        ZhuJue.City!.f_taishou = "";
        ZhuJue.I.f_shenfen = ShenFen.一般;
        Answer(1);
        Assert.Contains("[em2]太守[/em2]一职就此卸下", (string)Assert.IsType<D_SuoShuBianGeng>(GameDialogue._info).variables["shiluo"]);
    }

    [Fact]
    public void The_venture_is_told_to_the_coin()
    {
        HashSet<bool> outcomes = [];
        for (var visit = 0; visit < 20; visit++)
        {
            ZhuJue.I.f_gold = 3000;
            Assert.Contains("3000", Meet("商业投资"));
            Answer(1);
            var change = ZhuJue.f_gold - 3000;
            Assert.Equal($"资金{change:+0;-0}", Told);
            Assert.Contains(change > 0 ? $"{change}" : "本钱，全没了", Tale);
            outcomes.Add(change > 0);
        }
        Assert.Equal(2, outcomes.Count);
    }

    [Fact]
    public void The_fortune_teller_helps_for_a_fee_or_is_right_about_the_harm()
    {
        HashSet<string> told = [];
        for (var visit = 0; visit < 40; visit++)
        {
            Option.I.f_mingshu = 50;
            Option.I.f_tipo = 50;
            Meet("算命");
            Answer(visit % 2);
            Assert.Equal(
                (Told.Contains("命数提升"), Told.Contains("命数下降"), Told.Contains("健康下降")),
                (Option.I.f_mingshu > 50, Option.I.f_mingshu < 50, Option.I.f_tipo < 50));
            Assert.Contains(visit % 2 == 1 ? "" : Option.I.f_mingshu > 50 ? "黑气已散" : "钱是不退的", Tale);
            told.Add(Told);
        }
        Assert.Equal(["你的健康下降了", "你的命数下降了", "资金-400", "资金-400 你的命数提升了"], told.Order(StringComparer.Ordinal));
    }

    [Fact]
    public void As_many_volunteers_join_as_he_was_told_of_if_he_has_room()
    {
        EventIICommon.Room("练武场")!.f_params_int = [5000];
        for (var visit = 0; visit < 10; visit++)
        {
            var (before, fame) = (ZhuJue.I.GetBuQus().GetTotalBingLi(), ZhuJue.I.f_mingsheng);
            Meet("获得部曲");
            var offer = (string)GameDialogue._info!.variables["shibing"];
            Answer(0);
            var joined = ZhuJue.I.GetBuQus().GetTotalBingLi() - before;
            Assert.InRange(joined, 150, 249);
            Assert.Equal(fame + 2, ZhuJue.I.f_mingsheng);
            Assert.Equal(offer, $"{joined}名{Told.Split('「', '」')[1]}");
            Assert.All(ZhuJue.I.GetBuQus(), unit => Assert.True(unit.f_bingzhong.f_isbasic));
        }
    }

    [Theory]
    [InlineData(FightResult.Win, "资金 +500 与{来客}的关系更加亲密了", "怎么换个次序就赢了", 1)]
    [InlineData(FightResult.Lost, "", "马不如人", 0)]
    public void A_race_won_for_a_friend_is_told_and_remembered(FightResult outcome, string told, string tale, int entries)
    {
        foreach (var person in M_S_WuJiang.All) person.f_qinmi = 20;
        Meet("体验赛马");
        SJE_01_SaiMa.GetInstance().saiMaBack(outcome);
        Assert.Equal(told.Replace("{来客}", Guest.FullName()), Told);
        Assert.Contains(tale, Tale);
        Assert.Equal(entries, M_S_Life.FindEntities(line => line.f_desc.Contains(Guest.FullName()) && line.f_desc.Contains("赛马")).Count);
    }

    [Fact]
    public void The_pedlars_box_costs_what_he_asks_and_holds_the_kind_he_names_in_a_grade_more_or_less()
    {
        Dictionary<bool, HashSet<Rare>> grades = new() { [false] = [], [true] = [] };
        for (var visit = 0; visit < 100; visit++)
        {
            ZhuJue.I.f_gold = 4000;
            Meet("行脚商人");
            var price = (int)GameDialogue._info!.variables["jiage"];
            var offer = $"{GameDialogue._info.variables["wupin"]}";
            var before = ZhuJue.I.Items().ToHashSet();
            Answer(0);
            var item = Assert.Single(ZhuJue.I.Items().Except(before));
            Assert.Equal(4000 - price, ZhuJue.f_gold);
            Assert.StartsWith(item.f_baowu.f_itemtype == ItemType.美酒 ? "一壶" : "一件", offer);
            Assert.Contains($"{item.f_baowu.f_itemtype}", offer);
            Assert.Equal($"资金 -{price} 获得了「{item.f_showname}（{item.f_baowu.f_rare}）」", Told);
            grades[price > 2000].Add(item.f_baowu.f_rare);
        }
        Assert.Equal([Rare.凡品, Rare.上品, Rare.珍品], grades[false].Order());
        Assert.Equal([Rare.上品, Rare.珍品, Rare.逸品], grades[true].Order());
    }

    [Theory]
    [InlineData(GuanJie.八品, 100_000, Rare.凡品)]
    [InlineData(GuanJie.五品, 100_000, Rare.上品)]
    [InlineData(GuanJie.四品, 100_000, Rare.珍品)]
    [InlineData(GuanJie.一品, 100_000, Rare.逸品)]
    [InlineData(GuanJie.八品, 1000, Rare.凡品)]
    public void The_caravan_brings_what_suits_his_rank_from_afar_at_under_three_times_its_price(GuanJie rank, int purse, Rare best)
    {
        ZhuJue.I.f_guanjie = rank;
        HashSet<Rare> grades = [];
        for (var visit = 0; visit < 60; visit++)
        {
            ZhuJue.I.f_gold = purse;
            Meet("购买材料");
            var offer = GameDialogue._info!.variables;
            var material = M_G_CaiLiao.All.Single(material => material.f_showname == (string)offer["cailiao"]);
            var (quantity, price, stock) = ((int)offer["qty"], (int)offer["zijin"], CangKu.GetCaiLiaoQty(material.f_name));
            Assert.True(purse < 100_000 || quantity is >= 5 and <= 9);
            Assert.InRange(price, material.f_cost * quantity * 2.5f, Math.Min(purse, material.f_cost * quantity * 3.1f));
            Assert.True(material.f_chandis.Count < 2 || ZhuJue.City!.ShowName() != (string)offer["city"]);
            Answer(visit % 2);
            var isBought = visit % 2 == 0;
            Assert.Equal(isBought ? (purse - price, stock + quantity) : (purse, stock), (ZhuJue.f_gold, CangKu.GetCaiLiaoQty(material.f_name)));
            Assert.Equal(isBought ? $"资金-{price} 获得了「{material.f_showname}」×{quantity}" : "", Told);
            grades.Add(material.f_rare);
        }
        Assert.Equal(Enumerable.Range((int)Rare.凡品, (int)best).Select(grade => (Rare)grade), grades.Order());
    }

    [Fact]
    public void A_friend_borrows_only_what_there_is_and_remembers_it()
    {
        for (var visit = 0; visit < 20; visit++)
        {
            CangKu.Qty_LiangShi = 1000;
            CangKu.Qty_MuCai = 499;
            CangKu.Qty_TieKuang = 0;
            foreach (var person in M_S_WuJiang.All) person.f_qinmi = 40;
            Meet("需求材料");
            var (guest, quantity) = (Guest, (int)GameDialogue._info!.variables["qty"]);
            Assert.InRange(quantity, 500, 1000);
            Assert.Contains("粮食【1000】份", Tale.Replace("[em1]", "【").Replace("[/em1]", "】"));
            Answer(visit % 2);
            var isLent = visit % 2 == 0;
            Assert.Equal(isLent ? 1000 - quantity : 1000, CangKu.Qty_LiangShi);
            Assert.Equal(isLent ? 40 + quantity * 3 / 100 : 30, guest.f_qinmi, tolerance: 1);
            Assert.Equal(isLent ? $"失去了{quantity}「粮食」 与{guest.FullName()}的关系变得亲密了" : $"与{guest.FullName()}的关系变得疏远了", Told);
        }
    }

    [Fact]
    public void Coaching_that_bears_fruit_teaches_both_in_the_field_he_was_asked_about()
    {
        const int visits = 40;
        List<int> closeness = [];
        for (var visit = 0; visit < visits; visit++)
        {
            Option.I.f_day = 0;
            foreach (var person in M_S_WuJiang.All) person.f_qinmi = 20;
            Meet("指导好友");
            var (guest, field) = (Guest, Enum.Parse<MissionAttr>((string)GameDialogue._info!.variables["attrname"]));
            int Knowledge(M_S_WuJiang person) => 100 * person.Rating(field) + person.Get<int>(field.ExperienceColumn());
            var (his, ours, rating) = (Knowledge(guest), Knowledge(ZhuJue.I), ZhuJue.I.Rating(field));
            Answer(0);
            var isFruitful = guest.f_qinmi == 35;
            Assert.Equal((isFruitful, isFruitful), (Knowledge(guest) > his, Knowledge(ZhuJue.I) > ours));
            var rise = ZhuJue.I.Rating(field) - rating;
            Assert.Equal(
                $"与{guest.FullName()}的关系更加亲密了" + (isFruitful ? $" {field}经验增加了" : "") + (rise > 0 ? $" {field}+{rise}" : ""), Told);
            Assert.Contains(isFruitful ? "豁然开朗" : "又糊涂了", Tale);
            closeness.Add(guest.f_qinmi);
        }
        Assert.Equal([27, 35], closeness.Distinct().Order());
        Assert.InRange(closeness.Count(value => value == 35), visits * 0.3, visits * 0.7);
    }

    /// <summary>The elixir either strengthens body and one ability, or brings down whoever isn't down already.</summary>
    [Theory]
    [InlineData(80, 30, true)]
    [InlineData(20, 20, false)]
    public void The_elixir_strengthens_one_ability_or_makes_him_ill(int stamina, int left, bool fallsIll)
    {
        HashSet<bool> outcomes = [];
        for (var visit = 0; visit < 20; visit++)
        {
            static int Abilities() => Enum.GetValues<MissionAttr>().Sum(field => ZhuJue.I.Rating(field));
            ZhuJue.f_tili = stamina;
            ZhuJue.f_isshengbing = false;
            Option.I.f_tipo = 50;
            Meet("试药");
            var before = Abilities();
            Answer(0);
            var isStronger = Option.I.f_tipo > 50;
            Assert.Equal(isStronger ? (stamina, false, before + 1) : (left, fallsIll, before), (ZhuJue.f_tili, ZhuJue.f_isshengbing, Abilities()));
            Assert.Matches(isStronger ? @"^你的健康提升了 \w+\+1$" : "^你生病了 你的健康下降了$", Told);
            Assert.Contains(isStronger ? "神药" : "腹中", Tale);
            outcomes.Add(isStronger);
        }
        Assert.Equal(2, outcomes.Count);
    }

    [Fact]
    public void The_treasure_is_as_good_as_his_workshop_could_make_and_named_in_the_tale()
    {
        EventIICommon.Room("冶兵坊")!.f_lv = 3;
        var within = M_S_ShengChanTuZhi.FindEntities(blueprint => blueprint.f_requirelv is 2 or 3).SelectMany(blueprint => blueprint.f_chanchu).ToHashSet();
        foreach (var material in M_G_CaiLiao.All) CangKu.SetCaiLiao(material.f_name, 100);
        var finds = 0;
        for (var search = 0; search < 30; search++)
        {
            Option.I.f_day = 0;
            Meet("探寻宝藏");
            var before = ZhuJue.I.Items().ToHashSet();
            Answer(0);
            Assert.Equal(10, Option.f_day);
            if (ZhuJue.I.Items().Except(before).SingleOrDefault() is not { } find)
            {
                Assert.Contains("破瓦罐", Tale);
                continue;
            }
            finds++;
            Assert.Contains(find.f_baowu, within);
            Assert.Contains(find.f_showname, Tale);
            Assert.Equal($"获得了「{find.f_showname}」", Told);
        }
        Assert.InRange(finds, 10, 25);
        Assert.All(M_S_CangKu.All, stock => Assert.Equal(100, stock.f_qty));
    }

    [Fact]
    public void The_scholar_takes_three_books_that_stand_on_the_shelf_and_no_second_copy()
    {
        EventIICommon.Room("书斋")!.f_lv = 5;
        var shelf = M_S_LessonII.FindEntities(book => book.f_rare == Rare.珍品)[..3];
        for (var visit = 0; visit < 10; visit++)
        {
            foreach (var book in M_S_LessonII.All) book.f_qty = shelf.Contains(book) ? 1 : 0;
            var said = Meet("交换书籍");
            Assert.All(shelf, book => Assert.Contains($"「{book.f_lessonname}」 × 1", said));
            Answer(0);
            Answer(4);
            var gained = Assert.Single(M_S_LessonII.All, book => book.f_qty != 0);
            Assert.Equal((1, Rare.逸品, MissionAttr.武艺), (gained.f_qty, gained.f_rare, gained.f_type));
            Assert.All(shelf, book => Assert.Contains($"失去书籍「{book.f_lessonname}」 × 1", Told));
            Assert.StartsWith("好眼力", Tale);
        }
    }

    /// <summary>Three copies of a study book, or, once in a long while, a work of which there is no second.</summary>
    [Fact]
    public void The_old_man_gives_books_for_his_study_or_one_without_equal_or_nothing()
    {
        EventIICommon.Room("书斋")!.f_lv = 3;
        Dictionary<string, int> gifts = new() { ["书"] = 0, ["孤本"] = 0, ["无"] = 0 };
        for (var walk = 0; walk < 200; walk++)
        {
            foreach (var book in M_S_LessonII.All) book.f_qty = 0;
            var before = ZhuJue.I.Items().ToHashSet();
            Meet("仙人赠书");
            Answer(0);
            if (ZhuJue.I.Items().Except(before).SingleOrDefault() is { } work)
            {
                gifts["孤本"]++;
                Assert.True(work.f_baowu is { f_isunique: true, f_rare: >= Rare.珍品 } && work.f_baowu.f_itemtype.IsShuJi());
                Assert.Contains(work.f_showname, Tale);
                Assert.Equal($"获得了{work.f_showname}", Told);
                work.f_wujiang = null;
            }
            else if (M_S_LessonII.All.FirstOrDefault(book => book.f_qty > 0) is { } book)
            {
                gifts["书"]++;
                Assert.Equal((3, Rare.上品, $"获得了「{book.f_lessonname}」×3"), (book.f_qty, book.f_rare, Told));
                Assert.Contains("垫了多年案脚", Tale);
            }
            else
            {
                gifts["无"]++;
                Assert.Contains("缘分未到", Tale);
            }
        }
        Assert.InRange(gifts["孤本"], 3, 20);
        Assert.InRange(gifts["无"], 22, 54);
    }

    [Fact]
    public void Each_of_the_friends_horses_is_no_faster_than_its_rival()
    {
        EnterGame();
        foreach (var person in M_S_WuJiang.All) person.f_qinmi = 20;
        var before = M_S_BaoWu.All.ToHashSet();
        Meet("体验赛马");
        Answer(0);
        var rivals = player.All<SaiMaSprite>().Select(place => place.SelectedMa).OfType<M_S_BaoWu>().ToList();
        var ours = M_S_BaoWu.All.Except(before).Except(rivals).ToList();
        Assert.Equal([Rare.凡品, Rare.上品, Rare.珍品], rivals.Select(horse => horse.f_baowu.f_rare));
        Assert.Equal(3, ours.Count);
        Assert.All(rivals.Zip(ours), pair => Assert.True(pair.First.f_yidongli >= pair.Second.f_yidongli));
        Assert.All(ours, horse => Assert.False(horse.f_baowu.f_isunique));
    }
}
