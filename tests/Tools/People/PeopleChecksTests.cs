namespace Fenggu.Tools.Tests;

public sealed class PeopleChecksTests : IDisposable
{
    public void Dispose() => Catalogue.Database.Empty();

    [Fact]
    public void Each_slip_in_the_rows_is_reported()
    {
        (IContentCheck Check, Action Slip, string Report)[] slips =
        [
            (new CheckPersons(), () => Person("吉平").f_name = "华佗", "「华佗」 has another's name"),
            (new CheckPersons(), () => Person("关羽").f_xingges = ["高傲", "谦逊"], "「关羽」 needs one to three traits"),
            (new CheckPersons(), () => PersonRows.SetFormations(Person("贼首").Abilities!, []), "「贼首」 knows no formation"),
            (new CheckPersons(), () => Person("刘禅").f_dengchang = 210, "「刘禅」 begins his career as a child"),
            (new CheckNamedPersons(), () => Person("麴义").f_name = "鞠义", "「麴义」 unknown"),
            (new CheckNamedPersons(), () => Person("传令兵").f_xing = "", "also looked up by the name shown"),
            (new CheckNamedPersons(), () => Person("村民").f_ming = "夫", "「村民」 is also looked up"),
            (new CheckPersons(), () => Person("何进").Abilities!.f_ml_weibao = 0, "「何进」 has 伪报 outside"),
            (new CheckAbilities(), () => M_G_Attribute.Require("警备").f_showname = "士气", "「警备」 is shown like another"),
            (new CheckAbilities(), () => M_G_Attribute.Require("闪避").f_name = "闪躲", "「闪避」 unknown"),
            (new CheckSkills(), () => M_G_WuJiangSkill.ForEachEntity(row => row.Delete(), row => row.f_skillname == "田忌赛马"), "a holder"),
            (new CheckLadders(), () => M_G_TianFu.Require("威0").f_value = 1, "「威0」 is owned by everybody"),
            (new CheckEmptyTables(), () => M_S_ShiLi.NewEntity(), "M_S_ShiLi, which must ship empty"),
            (new CheckStrengths(), () => M_G_NengLi.All.ToList().ForEach(row => row.f_js_bubing = 100), "the curve"),
            (new CheckSkills(), () => M_G_Skill.Require("屯田").Requirements[0].f_value = 60, "「屯田」 needs a first requirement"),
            (new CheckSkills(), () => M_G_Skill.Require("火攻").Requirements[1].f_attrname = "天文", "「火攻」 may only ask"),
            (new CheckRoles(), () => M_G_ZhuJue.All[0].f_techang2 = M_G_TeChang.GetEntity("教子有方"), "two specialities of a player"),
            (new CheckRoles(), () => M_G_ZhuJueNengLi.All[0].f_r_wuyi = [95, 103], "a range of 武艺"),
            (new CheckLadders(), () => M_G_TianFu.Require("富2").Delete(), "「富3」 must be level 2"),
            (new CheckLadders(), () => M_G_JunZhuLevel.All[1].f_exp = 2000, "must take more than 2000"),
            (new CheckNamePools(), () => M_G_Zi.FindEntities(row => row.f_sex == Sex.女).ForEach(row => row.Delete()), "characters of 女"),
            (new CheckFamilies(), () => M_G_JiaZu.Of("吕布")!.Delete(), "「群雄逐鹿_吕布」 its ruler has no family"),
            (new CheckScenarios(), () => M_JB_ShiLi.Require("赤壁之战_曹操").f_is_default = true, "「赤壁之战」 needs one default"),
            (new CheckScenarios(), () => M_JB_City.Require("反董诸侯_南中").Delete(), "「反董诸侯」 lacks 南中"),
            (new CheckScenarios(), () => M_JB_WuJiang.Require("赤壁之战_曹仁").f_suozai = "", "曹仁 is in none of its cities"),
            (new CheckScenarios(), () => M_JB_City.Require("赤壁之战_邺").f_taishou = "袁绍", "邺 has no governor in it"),
            (new CheckScenarios(), () => M_JB_ShiLiGuanXi.All[0].f_guanxi++, "不等：反董诸侯"),
            (new CheckScenarios(), () => M_JB_JuBen.Require("九州争霸").f_nianfen = 185, "「九州争霸」 has only"),
        ];
        Slips.AssertEachIsReported(slips);
    }

    [Theory]
    [InlineData("190 曹操 许倡", "city「许倡」 unknown, did you mean 「许昌」?")]
    [InlineData("190 曹燥", "lord「曹燥」 unknown")]
    [InlineData("196 曹操;190 刘备", "「190 刘备」 is out of order")]
    [InlineData("190曹操", "is not \"year lord")]
    [InlineData("190 曹操 许昌 县令", "is not \"year lord")]
    public void A_slip_in_a_career_is_reported_with_its_line(string career, string report)
    {
        Headless.Start(1);
        var build = new ContentBuild("");
        Biography.Read(build, new SheetLine(build, new Place("people.csv", 7), ["name", "home", "career"], ["典韦", "陈留", career]));
        Assert.StartsWith("people.csv:7", build.Errors.Single().ToString());
        Assert.Contains(report, build.Errors[0].Text);
    }

    static M_G_WuJiang Person(string name) => M_G_WuJiang.Require(name);
}
