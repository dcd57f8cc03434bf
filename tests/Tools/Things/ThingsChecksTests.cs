namespace Fenggu.Tools.Tests;

public sealed class ThingsChecksTests : IDisposable
{
    public void Dispose() => Catalogue.Database.Empty();

    [Fact]
    public void Each_slip_of_an_author_is_reported()
    {
        (IContentCheck Check, Action Slip, string Report)[] slips =
        [
            (new CheckItems(), () => Item("环首刀").f_gongji = [120, 100], "「环首刀」 needs gongji"),
            (new CheckItems(), () => Item("九转还丹").f_isunique = true, "an ordinary 逸品 丹药"),
            (new CheckItems(), () => Item("金创药").f_rare = Rare.下品, "restores nothing"),
            (new CheckBreeds(), () => M_G_MaType.Require("黄骠马").f_baowu = Item("赤兔"), "「黄骠马」 has no breed"),
            (new CheckMaterials(), () => M_G_CaiLiao.Require("松木").f_chandi += "，成都", "「成都」 stands in the chandi of 2"),
            (new CheckBlueprints(), () => Blueprint("吴钩").f_chanchu = [Item("龙雀环刀"), Item("吴钩")], "must yield 珍品, then 逸品"),
            (new CheckBlueprints(), () => Blueprint("百辟刀").f_chanchu = [Item("神刀")], "shares 「神刀」"),
            (new CheckBlueprints(), () => Blueprint("檀弓").f_gongjiangcost = 800, "forged for less than it sells for"),
            (new CheckBlueprints(), () => Blueprint("檀弓").f_desc = "东夷旧制，坚韧耐用。", "needs a first sentence of 8"),
            (new CheckCityGoods(), () => M_G_City.Require("宛").f_mingwus_name[0] = "赤兔", "copies of the unique 「赤兔」"),
            (new CheckCityGoods(), () => M_G_City.Require("吴").f_mingwus_name.RemoveAt(0), "「吴」 needs 3 famous goods of 凡品"),
            (new CheckPlacedItems(), () => M_JB_JuBen.NewEntity().f_name = "空白", "「空白」 places 「七星宝刀」 0 times"),
            (new CheckPlacedItems(), () => M_JB_BaoWu.NewEntity(placed => placed.f_name = "野马").f_baowu = Item("赤兔"), "「野马」 is a horse"),
            (new CheckEarnable(), () => M_S_ChengJiu.Require("武官_部曲_4").f_maxvalue = 6001, "「武官_部曲_4」 cannot be earned"),
            (new CheckEarnable(), () => M_S_GuShu.ForEachEntity(book => book.f_cost = 99), "「武官_集注_0」 cannot be earned"),
            (new CheckSources(), () => M_G_FuDiSheShiLv.Of("万卷楼", 2)!.f_needzhengtinglv = 6, "asks for a 正厅"),
            (new CheckSources(), () => M_S_ShengChanCaiLiao.All[0].f_cailiaoname = "陨铁", "「青铜剑」 opens at 八品, where 「陨铁」"),
            (new CheckSources(), () => M_G_FuDiSheShiLv.Of("武官_书斋", 2)!.f_shengjiteshucailiao = "蜀锦", "「武官_书斋_2」 opens at 八品"),
            (new CheckMansion(), () => M_S_FuDiSheShi.Require("武官_马舍").f_showname = "马厩", "武官_马舍"),
            (new CheckLinks(), () => M_S_TeChan.All[0].f_cailiao = null!, "needs a cailiao"),
            (new CheckRetainerTasks(), () => M_G_MenKeRenWu.Require("3级_营生").Delete(), "slot 1 of level 3"),
            (new CheckBooks(), () => M_S_LessonII.Require("鬼谷子").Delete(), "a 逸品 book on 谋略"),
            (new CheckBooks(), () => M_S_GuShu.Require("禹贡图").f_iscanread = false, "「禹贡图」 is never unlocked"),
            (new CheckAcademy(), () => M_S_XueGongNengLi.Require("战法入门").f_skilllv = 9, "has no 技能 to teach"),
            (new CheckMemos(), () => M_S_JiYao.Require("访客").f_type = "访容", "the reminder 「访客」"),
        ];
        Slips.AssertEachIsReported(slips);
    }

    [Fact]
    public void Buildings_start_with_their_levels_parameters_or_with_zeros()
    {
        ContentBuild.Run();
        var mansion = M_S_FuDiSheShi.Require("武官_将军府");
        var first = M_G_FuDiSheShiLv.Require("武官_将军府_1");
        Assert.Equal(first.f_params_int, mansion.f_params_int);
        Assert.Equal(first.f_params_str, mansion.f_params_str);
        Assert.True(M_S_FuDiSheShi.GetEntity("武官_议事厅") is { f_lv: 0, f_maxlv: 5, f_params_int: [0, 0], f_params_str: [] });
    }

    static M_G_BaoWu Item(string name) => M_G_BaoWu.Require(name);

    static M_S_ShengChanTuZhi Blueprint(string name) => M_S_ShengChanTuZhi.Require(name);
}
