namespace Fenggu.Game;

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
