namespace Fenggu.Tools.Tests;

public sealed class NameAndAbilityToolsTests : PersonToolTest
{
    [Theory]
    [InlineData("曹操", "曹 操", "操", "")]
    [InlineData("诸葛亮", "诸葛 亮", "亮", "")]
    [InlineData("黄月英", "黄 月英", "", "")]
    [InlineData("马忠2", "马 忠", "忠", "")]
    [InlineData("貂蝉", "貂 蝉", "", "貂/貂蝉")]
    [InlineData("兀突骨", "兀突 骨", "", "兀/兀突骨")]
    public void A_name_is_split_by_the_known_surnames(string key, string split, string pooled, string logged)
    {
        var person = Person(key);
        Add<M_T_WuJiang11>(key).f_biaozi = "孟德";
        TestTemp.createXingMing();
        TestTemp.createXingMing();
        Assert.Equal((split, "孟德"), ($"{person.f_xing} {person.f_ming}", person.f_zi));
        Assert.Equal((pooled, logged), (string.Concat(M_G_Ming.All.Select(row => row.f_name)), Logged.FirstOrDefault() ?? ""));
    }

    [Fact]
    public void The_pools_take_each_name_and_character_once()
    {
        foreach (var (name, zi) in new[] { ("曹操", "孟德"), ("凌操", "德谋"), ("夏侯惇", "元"), ("戏志才", "孟起") })
            Add<M_T_WuJiang11>(name).f_biaozi = zi;
        Add<M_T_WuJiang13>("蔡琰").f_sex = Sex.女;
        Add<M_T_WuJiang9>("蔡琰", row =>
        {
            row.f_zi = "孟姬";
            row.f_xingbie = "女";
        });
        TestTemp.createMing();
        TestTemp.createZi();
        OtherToDB.createZi();
        Assert.Equal(["操", "惇"], M_G_Ming.All.Select(row => row.f_name));
        Assert.Equal("孟-男 -德男 德-男 -谋男 -起男 -姬女",
            string.Join(' ', M_G_Zi.All.Select(row => (row.f_isfront ? $"{row.f_name}-" : $"-{row.f_name}") + row.f_sex)));
    }

    [Theory]
    [InlineData(100, 15, 120)]
    [InlineData(99, 14, 115)]
    [InlineData(94, 13, 99)]
    [InlineData(61, 8, 65)]
    [InlineData(60, 7, 63)]
    [InlineData(10, 1, 11)]
    public void Ratings_are_ranked_and_stretched(int rating, int rank, int stretched) =>
        Assert.Equal((rank, stretched), (TestTemp.GetRank(rating), TestTemp.GetRankNew(rating)));

    [Theory]
    [InlineData("○", 90)]
    [InlineData("", 61)]
    public void A_heroine_is_made_with_ranks_and_her_letters_are_recounted(string debates, int letters)
    {
        Add<M_T_WuJiang12>("曹操");
        Add<M_T_WuJiang12>("祝融", row =>
        {
            row.f_mingzi = "祝融";
            row.f_wuli = 100;
            row.f_zhili = 61;
            row.f_zhengzhi = 90;
            row.f_shezhan = debates;
        });
        TestTemp.createGWuJiang();
        TestTemp.ReCountWuJiangNengLi();
        var person = Assert.Single(M_G_WuJiang.All);
        Assert.Equal((15, 8, letters), (person.f_r_wuyi, person.f_r_moulue, person.f_r_wencai));
    }

    [Theory]
    [InlineData(5, 1, 1)]
    [InlineData(50, 2, 3)]
    [InlineData(100, 4, 7)]
    public void Abilities_straight_from_the_roster_bring_formations_by_leadership(int leadership, int least, int most)
    {
        for (var i = 0; i < 60; i++) Add<M_T_WuJiang12>(Person($"将{i}").f_name, row =>
        {
            row.f_tongshuai = leadership;
            row.f_zhili = 50;
        });
        TestTemp.createNengLi();
        var counts = M_G_NengLi.All.Select(row => M_G_ZhenXing.All.Count(formation => row.Get<bool>(formation.f_dbname))).ToList();
        Assert.Equal((least, most), (counts.Min(), counts.Max()));
        Assert.All(M_G_NengLi.All, row => Assert.InRange(row.f_wc_shici, 40, 59));
    }

    [Theory]
    [InlineData(90, 80, 70, 3, "箕形阵 圆阵")]
    [InlineData(89, 70, 70, 2, "圆阵 箕形阵")]
    [InlineData(60, 66, 65, 2, "箕形阵")]
    [InlineData(59, 65, 65, 1, "")]
    public void Strong_arms_claim_their_formations_and_the_rest_is_chance(int military, int infantry, int passes, int count, string sure)
    {
        var abilities = Add<M_G_NengLi>("", row =>
        {
            row.f_js_bubing = infantry;
            row.f_js_shouguan = passes;
        });
        var draws = Enumerable.Range(0, 50).Select(_ => FormationDraw.Draw(military, abilities)).ToList();
        Assert.All(draws, drawn => Assert.Equal(count, drawn.Distinct().Count()));
        Assert.Equal(sure, string.Join(' ', draws[0].Where(formation => draws.All(drawn => drawn.Contains(formation)))));
    }

    [Fact]
    public void Strengths_get_the_best_draws_and_the_sum_stays()
    {
        var row = Add<M_G_NengLi>("", row =>
        {
            row.f_js_bubing = 90;
            row.f_js_gongbing = 80;
            row.f_js_qibing = 70;
            row.f_js_shuizhan = 10;
        });
        new Strengths([M_G_Attribute.Require("水战"), M_G_Attribute.Require("骑兵")], []).MoveBestDraws(row);
        Assert.Equal((10, 70, 80, 90), (row.f_js_bubing, row.f_js_gongbing, row.f_js_qibing, row.f_js_shuizhan));
    }
}
