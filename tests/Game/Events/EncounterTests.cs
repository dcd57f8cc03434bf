namespace Fenggu.Game.Tests;

public sealed class EncounterTests : EncounterTest
{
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
        static string State() => $"{ZhuJue.f_gold} {ZhuJue.I.f_mingsheng} {ZhuJue.f_tili} {ZhuJue.I.Items().Count} {M_S_BuQu.CountEntities} "
            + $"{Option.I.f_tipo} {Option.I.f_mingshu} {Option.f_day} {M_S_LessonII.All.Sum(book => book.f_qty)}";
        ZhuJue.I.f_gold = 3000;
        FillShelf(copies: 1);
        Meet(name);
        Assert.Equal(answer + 1, GameDialogue.Running!.Choices.Count);
        var before = State();
        Answer(answer);
        Assert.Equal((before, ""), (State(), Told));
        while (GameDialogue.Running is { Choices.Count: 0 }) GameDialogue.Advance();
        Assert.Null(GameDialogue.Running);
        Assert.Equal(Row(name).f_max_cd, Row(name).f_cd);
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
        Befriend(closeness: 40);
        Room("练武场").f_lv = 1;
        Room("练武场").f_params_int = [ZhuJue.I.GetBuQus().GetMaxBingLi() + amount];
        Room("书斋").f_lv = 2;
        FillShelf(copies: 0);
        M_S_LessonII.FindEntity(book => book.f_rare == Rare.下品)!.f_qty = amount;
        CangKu.Qty_LiangShi = 0;
        CangKu.Qty_TieKuang = 0;
        CangKu.Qty_MuCai = amount;
        Assert.Equal(comes, GameEventII.GetObject(Row(name))!.isActive(Row(name)));
    }

    [Fact]
    public void Who_has_lost_his_post_meanwhile_hears_of_it_before_the_year_goes_on()
    {
        HeadStart.Give(Standing.Governor);
        Meet("试药");
        ZhuJue.City!.f_taishou = "";
        ZhuJue.I.f_shenfen = ShenFen.一般;
        Answer(1);
        Assert.IsType<D_SuoShuBianGeng>(GameDialogue._info);
        Assert.Contains("[em2]太守[/em2]一职就此卸下", Offered<string>("shiluo"));
    }

    [Fact]
    public void The_fortune_teller_helps_for_a_fee_or_is_right_about_the_harm()
    {
        HashSet<string> news = [];
        for (var visit = 0; visit < 80; visit++)
        {
            var isPaid = visit % 2 == 0;
            Option.I.f_mingshu = 50;
            Option.I.f_tipo = 50;
            Meet("算命");
            Answer(isPaid ? 0 : 1);
            Assert.Equal(Option.I.f_mingshu > 50, Told.Contains("命数提升"));
            Assert.Equal(Option.I.f_mingshu < 50, Told.Contains("命数下降"));
            Assert.Equal(Option.I.f_tipo < 50, Told.Contains("健康下降"));
            if (isPaid) Assert.Contains(Option.I.f_mingshu > 50 ? "黑气已散" : "钱是不退的", Tale);
            news.Add(Told);
        }
        Assert.Equal(["你的健康下降了", "你的命数下降了", "资金-400", "资金-400 你的命数提升了"], news.Order(StringComparer.Ordinal));
    }

    [Theory]
    [InlineData(80, 30, true)]
    [InlineData(20, 20, false)]
    public void The_elixir_strengthens_one_ability_or_brings_down_whoever_is_not_down_already(int stamina, int left, bool fallsIll)
    {
        static int Abilities() => Enum.GetValues<MissionAttr>().Sum(field => ZhuJue.I.Rating(field));
        HashSet<bool> outcomes = [];
        for (var visit = 0; visit < 20; visit++)
        {
            ZhuJue.f_tili = stamina;
            ZhuJue.f_isshengbing = false;
            Option.I.f_tipo = 50;
            Meet("试药");
            var before = Abilities();
            Answer(0);
            var isStronger = Option.I.f_tipo > 50;
            Assert.Equal(isStronger ? before + 1 : before, Abilities());
            Assert.Equal(isStronger ? (stamina, false) : (left, fallsIll), (ZhuJue.f_tili, ZhuJue.f_isshengbing));
            Assert.Matches(isStronger ? @"^你的健康提升了 \w+\+1$" : "^你生病了 你的健康下降了$", Told);
            Assert.Contains(isStronger ? "神药" : "腹中", Tale);
            outcomes.Add(isStronger);
        }
        Assert.Equal(2, outcomes.Count);
    }
}
