namespace Fenggu.Game;

/// <summary>指引: asks for consent to the agreement and the privacy policy. The desktop program has no need to open it.</summary>
[Unopened]
public sealed class IOSZhiYinPage : Window
{
    public IOSZhiYinPage()
    {
        Title = "开卷之前";
        CanGoBack = false;
        var papers = new HBox(Theme.Gap) { GameButton.Small("用户协议", ShowXieYi), GameButton.Small("隐私政策", ShowYinSi) };
        Body.Add(new Text("请阅读用户协议与隐私政策。\n同意之后即可开始游戏。") { Align = Align.Center }, papers.Aligned(Align.Center));
        Buttons.Add(("同意", TongYi), ("不同意", BuTongYi));
    }

    public void TongYi()
    {
        DB.SaveKey(DBKey.IosShowZhiYin, false);
        Close();
    }

    public static void BuTongYi() => Stage.Current.Quit();

    public void ShowXieYi() => Add(new XieYi()).ShowXieYi();

    public void ShowYinSi() => Add(new XieYi()).ShowYinSi();
}
