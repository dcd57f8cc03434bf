namespace Fenggu.Game.Tests;

public sealed class RowHelpersTests : LittleLifeTest
{
    [Theory]
    [InlineData(0, "零", "零")]
    [InlineData(10, "十", "十")]
    [InlineData(11, "十", "十一")]
    [InlineData(20, "十", "二十")]
    [InlineData(21, "十", "21")]
    public void Small_numbers_are_written_in_characters(int number, string upToTen, string upToTwenty) =>
        Assert.Equal((upToTen, upToTwenty), (number.GetChnNumber(), number.ChnNumber()));

    [Theory]
    [InlineData(0, 0, "东")]
    [InlineData(5, 0, "东")]
    [InlineData(0, 5, "北")]
    [InlineData(-5, 0, "西")]
    [InlineData(0, -5, "南")]
    [InlineData(5, 5, "东")]
    [InlineData(5, 6, "北")]
    [InlineData(-6, 5, "西")]
    [InlineData(-5, -6, "南")]
    [InlineData(6, -5, "东")]
    public void The_compass_word_is_that_of_the_nearest_direction(int east, int north, string word) =>
        Assert.Equal(word, new Vector2(20 + east, 30 + north).GetFangWei(new Vector2(20, 30)));

    [Fact]
    public void A_draw_from_nothing_says_what_was_missing() =>
        Assert.Contains(nameof(M_S_City), Assert.Throws<ArgumentException>(() => RandomA.One<M_S_City>([])).Message);

    [Fact]
    public void Only_empty_texts_at_the_front_leave_no_separator() => Assert.Equal("x,,y", new List<string> { "", "x", "", "y" }.Join(","));

    [Theory]
    [InlineData(Rare.下品, "[em7]剑[/em7]", "#808080", "rare01")]
    [InlineData(Rare.珍品, "[em10]剑[/em10]", "#5B01BA", "rare04")]
    [InlineData((Rare)9, "[em11]剑[/em11]", "#808080", "rare01")]
    public void A_rarity_has_its_mark_colour_and_frame(Rare rare, string spoken, string color, string frame) => Assert.Equal(
        (spoken, $"<color={color}>剑</color>", "Texture/Rare/" + frame),
        ("剑".GetDialogueText(rare), "剑".DarkRareColorText(rare), rare.RareSprite()));

    [Theory]
    [InlineData(33, "陌生")]
    [InlineData(34, "友好")]
    [InlineData(66, "友好")]
    [InlineData(67, "爱戴")]
    [InlineData(100, "尊崇")]
    public void A_citys_standing_has_its_word(int standing, string word)
    {
        var label = new Text("");
        City.f_guanxi = standing;
        City.SetCityGuanXiText(label);
        Assert.Equal(word, label.Value);
    }

    [Fact]
    public void A_faction_is_shown_by_its_title_else_by_its_present_ruler()
    {
        var faction = M_S_ShiLi.NewEntity();
        faction.f_name = "刘备";
        faction.f_junzhu = "ZhuJue";
        Assert.Equal(("张三", ""), ("刘备".ShiLiShowName(), "".ShiLiShowName()));
        faction.f_guohao = "蜀";
        Assert.Equal("蜀", City.GetShiLi()!.ShowName());
    }

    [Fact]
    public void A_citys_generals_are_those_in_play_who_serve_its_owner_there()
    {
        var comrade = General("comrade");
        General("dead").f_isdead = true;
        General("child").f_isdengchang = false;
        General("wife").f_npctype = NPCType.NPC;
        General("enemy").f_shili = "曹操";
        General("away").f_suoshu = "宛";
        Assert.Equal([Player, comrade], City.GetWuJiangs());
    }

    [Theory]
    [InlineData(170, NPCType.武将, false, "关羽@30")]
    [InlineData(0, NPCType.NPC, false, "关羽")]
    [InlineData(170, NPCType.武将, true, "关羽")]
    [InlineData(170, NPCType.主角, true, "关羽@30")]
    public void A_portrait_carries_the_age_where_it_is_known(int born, NPCType kind, bool invented, string key)
    {
        Player.f_touxiang = "关羽";
        Player.f_chusheng = born;
        Player.f_old = 200 - born;
        Player.f_npctype = kind;
        State.f_is_huanxiang = invented;
        Assert.Equal(("Texture/TouXiang/" + key, "Texture/BanShen/" + key), (Player.TouXiang(), Player.BanShen()));
    }

    [Theory]
    [InlineData("商人", "2", "2")]
    [InlineData("医师", "2", "医师")]
    [InlineData("医师", "华佗", "华佗")]
    [InlineData("武学博士", "3", "武学博士")]
    [InlineData("", "汉献帝", "汉献帝@9")]
    public void Townsfolk_look_like_their_trades_and_the_emperor_like_a_boy_in_190(string trade, string portrait, string key)
    {
        var person = General("somebody");
        person.f_zhiye = trade;
        person.f_touxiang = portrait;
        person.f_chusheng = 0;
        State.f_nian = 190;
        Assert.Equal("Texture/TouXiang/" + key, person.TouXiang());
    }

    [Fact]
    public void Places_near_a_city_keep_their_distances_until_none_is_left()
    {
        var city = City.f_city;
        while (Util.RandomPos(city) is { } place)
        {
            Assert.InRange(city.Cells.Min(cell => Vector2.Distance(cell, place)), 3, 8);
            Assert.All(M_G_City.All.SelectMany(other => other.Cells), cell => Assert.True(Vector2.Distance(cell, place) >= 3));
            Assert.All(M_S_MapPoint.All, point => Assert.True(Vector2.Distance(point.f_pos, place) > 2));
            M_S_MapPoint.NewEntity().f_pos = place;
        }
        Assert.True(M_S_MapPoint.CountEntities > 3);
    }
}
