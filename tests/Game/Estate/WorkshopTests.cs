namespace Fenggu.Game.Tests;

public sealed class WorkshopTests : MansionTest
{
    static M_S_ShengChanTuZhi Sword => M_S_ShengChanTuZhi.Require("青铜剑");

    [Theory]
    [InlineData(3, Rare.上品, false, 30)]
    [InlineData(3, Rare.上品, true, 50)]
    [InlineData(1, Rare.逸品, false, 0)]
    public void Fine_work_comes_with_the_level_and_a_deft_spouse(int level, Rare grade, bool isMarried, int percent)
    {
        Build(Workshop.Name, level);
        if (isMarried) Marry(Workshop.DeftHands);
        Assert.Equal(percent, Workshop.FinePercent(grade));
    }

    [Fact]
    public void Weapon_copy_materials_and_days_are_saved_before_the_bar_has_run()
    {
        Supply();
        var items = ZhuJue.I.Items().Count;
        Click("冶兵坊", "青铜剑", "生产");
        Assert.True(GameResult.IsShowing);
        LoadSave();
        Assert.Equal((items + 1, 0, 0, Sword.f_day), (ZhuJue.I.Items().Count, Sword.f_qty, M_S_CangKu.CountEntities, Option.f_day));
    }

    [Fact]
    public void Who_falls_ill_of_it_is_told_when_he_has_seen_his_weapon()
    {
        Supply();
        ZhuJue.I.f_tili = ZhuJue.IllBelow;
        Click("冶兵坊", "青铜剑", "生产");
        Player.AdvanceUntil(() => GameWindow.Top is BaoWuWindow);
        Assert.Null(GameDialogue.Running);
        Player.Press(Key.Escape);
        Assert.IsType<D_ShengBing>(GameDialogue._info);
    }

    [Theory]
    [InlineData(360, false)]
    [InlineData(0, true)]
    public void Nothing_is_forged_in_a_used_up_year_or_in_illness(int day, bool isIll)
    {
        Supply();
        Click("冶兵坊", "青铜剑");
        Option.I.f_day = day;
        ZhuJue.I.f_isshengbing = isIll;
        Click("生产");
        Assert.Equal((true, day, null), (Workshop.HasWork, Option.f_day, GameWindow.Top));
    }

    [Fact]
    public void One_material_short_is_not_enough()
    {
        Supply();
        CangKu.AddCaiLiao(M_S_ShengChanCaiLiao.By_tuzhi(Sword)[^1].f_cailiaoname, -1);
        Click("冶兵坊", "材料不足");
        Assert.DoesNotContain(Player.Clickables(), offer => offer.Caption == "生产");
    }

    static void Supply()
    {
        Build(Workshop.Name, 1);
        Sword.f_qty = 1;
        Stock([.. M_S_ShengChanCaiLiao.By_tuzhi(Sword).Select(need => (need.f_cailiaoname, need.f_qty))]);
    }
}
