namespace Fenggu.Game;

/// <summary>休息: rest until stamina is full, which also cures an illness.</summary>
public sealed class XiuXiWindow : Window
{
    const int StaminaPerDay = 5;
    readonly Speaker dialogue = new(ZhuJue.I, $"要恢复全部体力，\n需要耗费 {Days.Colored(Ink.Bad)} 天时间。");

    public XiuXiWindow()
    {
        Title = "休息";
        var stamina = new StatBar("体力", color: Theme.Jade);
        stamina.Show(ZhuJue.f_tili, figure: $"{ZhuJue.f_tili} → {"100".Colored(Theme.Jade)}");
        Body.Add(dialogue, stamina);
        Buttons.Add(("确定", Confirm), ("取消", Close));
    }

    public static int Days => Mathf.CeilToInt((100 - ZhuJue.f_tili) / (float)StaminaPerDay);

    /// <summary>Opens the window, unless there is nothing to rest from.</summary>
    public static void Offer()
    {
        if (ZhuJue.f_tili < 100) GameWindow.ShowXiuXiWindow();
        else GameResult.Say("体力已满，无需休息");
    }

    public void Confirm()
    {
        if (!Readiness.IsOutOfDays()) Rest();
        Close();
    }

    public override void Close()
    {
        GameTutor.Next("关闭休息");
        base.Close();
    }

    static void Rest()
    {
        var wasIll = ZhuJue.f_isshengbing;
        Option.DayPass(Days, 1);
        ZhuJue.I.f_tili = 100;
        ZhuJue.I.f_isshengbing = false;
        GameResult.ShowProgress("休息中...", () => Wake(wasIll));
    }

    static void Wake(bool wasIll)
    {
        GameResult.Say("体力恢复了", ResultType.GOOD);
        if (wasIll)
        {
            SE.OK1.Play();
            GameResult.Append("你的身体已恢复健康", ResultType.GOOD);
        }
        MainUI.UpdateAll();
        DB.Save();
        // The memo of an illness offers the rest over any page.
        (GamePage.Current as Screen)?.Refresh();
    }
}
