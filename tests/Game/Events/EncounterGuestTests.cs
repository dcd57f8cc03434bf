namespace Fenggu.Game.Tests;

/// <summary>Who comes to the player: thirteen generals, each a little cleverer and better at arms than the one before.</summary>
public sealed class EncounterGuestTests : LittleWorld
{
    readonly List<M_S_WuJiang> generals;

    public EncounterGuestTests()
    {
        var lord = Person("公孙度");
        generals = [lord, .. M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将 && person != lord).Take(12)];
        foreach (var (place, general) in generals.Index())
        {
            if (place > 0) Serve(general, "襄平");
            general.f_r_moulue = place;
            general.f_r_wuyi = Player.f_r_wuyi + place;
        }
        CangKu.Qty_LiangShi = 1000;
    }

    static M_S_WuJiang Meet(string name)
    {
        Assert.True(GameEventII.Begin(M_S_GameEvent.Require(name)));
        return M_S_WuJiang.Require(GameDialogue._info!.WuJiangs["wujiangname"]);
    }

    /// <summary>The first of them is his lord, and by one point too close a friend or not close enough.</summary>
    [Theory]
    [InlineData("体验赛马", 20, 19, 10)]
    [InlineData("指导好友", 20, 19, 10)]
    [InlineData("需求材料", 40, 39, 12)]
    [InlineData("切磋", 20, 21, 10)]
    [InlineData("势力比试", 0, 0, 5)]
    public void Friends_without_guile_ask_for_help_and_men_of_his_own_skill_for_a_bout(string name, int closeness, int lords, int choice)
    {
        generals.ForEach(general => general.f_qinmi = closeness);
        generals[0].f_qinmi = lords;
        var guests = Enumerable.Range(0, 150).Select(_ => Meet(name)).ToHashSet();
        Assert.Equal(generals[1..(choice + 1)], guests.OrderBy(generals.IndexOf));
    }

    [Fact]
    public void His_own_child_does_not_come_as_an_acquaintance()
    {
        generals.ForEach(general => general.f_qinmi = 20);
        generals[1].f_fuqin = Player.f_name;
        Assert.DoesNotContain(generals[1], Enumerable.Range(0, 100).Select(_ => Meet("体验赛马")));
    }

    [Theory]
    [InlineData(false, "将军")]
    [InlineData(true, "主公")]
    public void A_ruler_is_called_lord_by_his_own_men(bool rules, string address)
    {
        if (rules) Usurp(M_S_ShiLi.GetEntity("公孙度")!);
        generals.ForEach(general => general.f_qinmi = 20);
        Meet("体验赛马");
        Assert.Equal(address, GameDialogue._info!.variables["zhujuechenghu"]);
    }

    [Fact]
    public void A_friend_asks_about_what_the_player_knows_no_worse_than_he()
    {
        generals.ForEach(general => general.f_qinmi = 20);
        foreach (var field in Enum.GetValues<MissionAttr>())
            generals.ForEach(general => general.Set(field.RatingColumn(), Player.Rating(field) + (field == MissionAttr.文才 ? 9 : 10)));
        for (var visit = 0; visit < 20; visit++)
        {
            Meet("指导好友");
            Assert.Equal("文才", GameDialogue._info!.variables["attrname"]);
        }
    }
}
