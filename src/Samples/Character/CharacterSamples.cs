namespace Fenggu.Samples;

/// <summary>The pages of persons and their windows, in a sample life.</summary>
static class CharacterSamples
{
    [Sample("character/protagonist")]
    static void Protagonist() => SampleGame.Play(MainUI.ZhuJueTab);

    [Sample("character/protagonist-ruler")]
    static void IllRulerAtYearsEnd()
    {
        Protagonist();
        ZhuJue.I.f_shenfen = ShenFen.君主;
        Option.I.f_junzhu_exp = 2400;
        Option.f_day = 360;
        ZhuJue.f_isshengbing = true;
        ZhuJue.f_tili = 22;
        ZhuJue.f_old = 70;
        ZhuJuePage.NextSeasonFinish();
    }

    [Sample("character/status")]
    static void Status() => Open("关羽");

    [Sample("character/status-player")]
    static void PlayersStatus()
    {
        Protagonist();
        ZhuJuePage.ShowZhuJueDetail();
    }

    [Sample("character/child")]
    static void Child()
    {
        Protagonist();
        var child = M_S_WuJiang.NewEntity(row =>
        {
            row.f_xing = "桓";
            row.f_ming = "宁";
            row.f_old = 9;
            row.f_xingges = ["直率"];
        });
        foreach (var (index, ability) in M_G_Attribute.All.Index())
            M_S_ChildAttribute.NewEntity(row =>
            {
                row.f_child = child;
                row.f_attribute = ability;
                row.f_current = 20 + index;
                row.f_isshow = index % 2 == 0;
            });
        GamePage.ShowZiNvCharacter(M_S_JiaZu.NewEntity(row => row.f_chengyuan = child));
    }

    [Sample("character/abilities")]
    static void Abilities() => Open("曹操", "属性");

    [Sample("character/items")]
    static void Items() => Open("曹操", "宝物");

    [Sample("character/skills")]
    static void Skills() => Open("赵云", "技能");

    [Sample("character/troops")]
    static void Troops() => Open("张飞", "部曲");

    [Sample("character/skill")]
    static void Skill()
    {
        var person = Open("诸葛亮");
        GameWindow.ShowJiNengWindow().Init(M_G_Skill.All.MaxBy(skill => skill.Requirements.Count)!, person);
    }

    [Sample("character/formation")]
    static void Formation()
    {
        var person = Open("周瑜");
        GameWindow.ShowZhenXingWindow().Init(M_G_ZhenXing.All[0], person);
    }

    [Sample("character/item")]
    static void Item()
    {
        PlayersStatus();
        CharacterBaoWu.selectBaoWu(ShengChenUtil.CreateBaoWu(M_G_BaoWu.Require("青龙偃月刀"), ZhuJue.I, false));
    }

    [Sample("character/material")]
    static void Material()
    {
        Protagonist();
        GameWindow.ShowBaoWuWindow().init(M_G_CaiLiao.Require("松木"));
    }

    [Sample("character/rest")]
    static void Rest()
    {
        Protagonist();
        ZhuJue.f_tili = 42;
        XiuXiWindow.Offer();
    }

    [Sample("character/visit")]
    static void Visit()
    {
        SampleGame.Play();
        GameWindow.ShowBaiFangWindow().init();
    }

    [Sample("character/open-matters")]
    static void OpenMatters()
    {
        Protagonist();
        var memo = M_S_JiYao.Require("任务");
        memo.f_isshow = true;
        memo.f_desc = "今年的任务还没有完成。";
        ZhuJuePage.ToNextSeason();
    }

    static M_S_WuJiang Open(string name, string tab = "状态")
    {
        QuickLife.Start("赤壁之战");
        Protagonist();
        var person = M_S_WuJiang.Require(name);
        GamePage.ShowCharacter(person);
        new Driver().Click(tab);
        return person;
    }
}
