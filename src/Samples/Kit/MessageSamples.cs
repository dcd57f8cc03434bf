namespace Fenggu.Samples;

/// <summary>The kinds of window and message that need no life.</summary>
static class MessageSamples
{
    [Sample("kit/confirm")]
    static void Confirm()
    {
        SampleScene.Open();
        GameWindow.ShowPanDuanWindow().init("提醒", "时候尚早,\n是否要跳过本年?");
    }

    [Sample("kit/notice")]
    static void Notice()
    {
        SampleScene.Open();
        GameWindow.ShowWindow(new CloseWIndow("用户协议", Assets.Text("shell/agreement.txt")));
    }

    [Sample("kit/result-scroll")]
    static void Scroll()
    {
        SampleScene.Open();
        GameResult.ShowResult("巡城有功", $"三日之间遍历坊市，拿获盗贼七人。\n功绩 {"+120".Colored(Theme.Jade)}　体力 {"-15".Colored(Theme.Vermilion)}");
    }

    [Sample("kit/result-mission")]
    static void Mission()
    {
        ChooserSamples.Begin();
        GameResult.ShowMissionResult(new("修筑城墙")
        {
            Desc = $"历时{"二十".Colored(Theme.Vermilion)}日，东门一带的城墙修葺一新，百姓交口称赞。",
            JiBenGongXian = 60, PlusGongXian = 24, SkillGongXian = 12, XieLiGongXian = 8, WanChengGongXian = 20, TotalGongXian = 124,
            star = 3, NengLiUp = MissionAttr.内政, state = MissionState.完成,
        });
    }

    [Sample("kit/result-event")]
    static void Event()
    {
        ChooserSamples.Begin();
        GameResult.ShowLiShiResult(["董卓焚毁洛阳，迁都长安", "孙坚进驻洛阳", "袁绍与袁术反目", "关东诸侯各自散去"], null);
    }

    [Sample("kit/year")]
    static void Year()
    {
        SampleScene.Open();
        GameResult.NextSeason(191, JiJie.春, null);
    }

    [Sample("kit/progress", Seconds = 0.4f)]
    static void Progress()
    {
        SampleScene.Open();
        GameResult.ShowProgress("休息中...", null);
        GameResult.Say("在府中静养了十日");
        GameResult.Append("体力 +50", ResultType.GOOD);
        GameResult.Append("资金 -200", ResultType.BAD);
    }
}
