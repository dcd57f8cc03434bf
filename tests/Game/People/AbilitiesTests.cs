namespace Fenggu.Game.Tests;

public sealed class AbilitiesTests : LittleLifeTest
{
    [Fact]
    public void Only_the_best_bonus_of_the_items_he_holds_counts()
    {
        ZhuJue.NengLi.f_js_bubing = 75;
        Item(Player, ItemType.宝物, bonus: 5);
        Item(Player, ItemType.宝物, bonus: 8);
        Item(Player, ItemType.宝物, ability: "骑兵", bonus: 20);
        Item(Player, ItemType.宝物, bonus: 30).Delete();
        Item(General("other"), ItemType.宝物, bonus: 40);

        var infantry = Player.GetNengLi().f_js_bubing;
        Assert.Equal((75, 83, "75<size=60> (+8)</size>"), (infantry.value, infantry.total, infantry.ToString()));
    }

    [Theory]
    [InlineData(false, 1, 75, 85)]
    [InlineData(true, 0, 38, 85)]
    [InlineData(false, 2, 75, 67)]
    [InlineData(false, 3, 75, 48)]
    public void Illness_halves_the_value_and_overwork_the_work(bool ill, int worked, int value, int work)
    {
        Player.f_r_moulue = 75;
        Player.f_isshengbing = ill;
        Player.f_work_times = worked;
        Item(Player, ItemType.宝物, ability: "谋略", bonus: 10);
        var rating = Player.GetNengLi().f_r_moulue;
        Assert.Equal((value, value + 10, work), (rating.value, rating.total, rating.workValue));
        Assert.Equal($"{value} <size=80>（+10）</size>", rating.ToString());
    }

    [Fact]
    public void Equipment_replaces_what_bare_hands_give()
    {
        Player.f_r_wuyi = 25;
        Player.f_r_wencai = 40;
        Item(Player, ItemType.弓).f_gongji = 99;
        var bare = Player.GetNengLi();
        Assert.Equal((75, 75, 90, 0), (bare.f_gongjili, bare.f_fangyuli, bare.f_xuewen, bare.f_yidongli));

        Item(Player, ItemType.佩剑, equipped: true).f_gongji = 20;
        Item(Player, ItemType.文集, equipped: true).f_zhishi = 30;
        Item(Player, ItemType.骏马, equipped: true).f_yidongli = 40;
        var armed = Player.GetNengLi();
        Assert.Equal((20, 0, 30, 40), (armed.f_gongjili, armed.f_fangyuli, armed.f_xuewen, armed.f_yidongli));
        Assert.Equal(75, bare.f_gongjili);
    }

    [Fact]
    public void Every_named_ability_reads_its_own_column()
    {
        foreach (var ability in M_G_Attribute.All)
            (ability.f_ismain ? Player : (Row)ZhuJue.NengLi).Set(ability.f_dbname, ability.Index + 1);
        var view = Player.GetNengLi();
        NengLiValue Named(string column) => (NengLiValue)typeof(CharacterNengLi).GetProperty("f_" + column)!.GetValue(view)!;
        Assert.All(M_G_Attribute.All, ability => Assert.Equal(ability.Index + 1, Named(ability.f_dbname).Value));
    }

    [Fact]
    public void A_lesson_teaches_while_one_ability_is_below_its_limit()
    {
        var lesson = M_S_LessonII.NewEntity();
        lesson.f_attrs = ["步兵", "天文"];
        lesson.f_limit = 40;
        ZhuJue.NengLi.f_js_bubing = 40;
        ZhuJue.NengLi.f_wc_tianwen = 39;
        Assert.True(lesson.HasUpAttr());
        ZhuJue.NengLi.f_wc_tianwen = 40;
        Assert.False(lesson.HasUpAttr());
    }

    [Fact]
    public void A_copy_is_a_stranger_with_the_equipment_and_most_skills_and_leaves_without_a_trace()
    {
        var model = General("model");
        model.f_sex = Sex.女;
        model.f_r_wuyi = 88;
        model.NengLiRow()!.f_wy_tuci = 77;
        Item(model, ItemType.佩剑, equipped: true);
        Item(model, ItemType.弓);
        for (var i = 0; i < 200; i++) M_S_Skill.Create(model, M_G_Skill.All[0], isLearned: true);
        int Rows() => M_S_WuJiang.CountEntities + M_S_NengLi.CountEntities + M_S_Skill.CountEntities + M_S_BaoWu.CountEntities;
        var before = Rows();

        var copy = model.DuplicateWithDetails();
        Assert.Equal((Sex.男, NPCType.NPC, "", ""), (copy.f_sex, copy.f_npctype, copy.f_shili, copy.f_suoshu));
        Assert.Equal((88, 77), (copy.f_r_wuyi, copy.NengLiRow()!.f_wy_tuci));
        Assert.Same(copy, M_S_WuJiang.GetEntity(copy.f_name));
        Assert.Equal(ItemType.佩剑, Assert.Single(copy.Items()).f_baowu.f_itemtype);
        Assert.InRange(copy.Skills().Count, 165, 195);

        copy.DeleteWithDetails();
        Assert.Equal((before, 2, 200), (Rows(), model.Items().Count, model.Skills().Count));
    }

    [Fact]
    public void A_copy_strikes_as_hard_with_a_common_weapon_as_its_model_with_a_famous_one()
    {
        var model = General("关羽");
        var famous = Item(model, ItemType.大刀, equipped: true);
        famous.f_baowu = M_G_BaoWu.Require("青龙偃月刀");
        famous.f_gongji = 180;
        var common = Assert.Single(model.DuplicateWithDetails().Items());
        Assert.Equal((180, ItemType.大刀, false), (common.f_gongji, common.f_baowu.f_itemtype, common.f_baowu.f_isunique));
        Assert.Equal(common.f_baowu.f_showname, common.f_showname);
    }

    [Fact]
    public void A_townsman_without_abilities_can_be_copied_and_deleted()
    {
        var townsman = M_S_WuJiang.NewEntity();
        townsman.DuplicateWithDetails().DeleteWithDetails();
        townsman.DeleteWithDetails();
        Assert.Equal((1, 1), (M_S_WuJiang.CountEntities, M_S_NengLi.CountEntities));
    }

    [Fact]
    public void An_item_takes_its_own_bonus_lines_with_it()
    {
        var kept = Item(Player, ItemType.宝物);
        Item(Player, ItemType.宝物).DeleteWithDetail();
        Assert.Same(kept, Assert.Single(M_S_BaoWuDetail.All).f_baowu);
    }
}
