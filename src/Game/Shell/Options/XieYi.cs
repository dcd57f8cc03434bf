namespace Fenggu.Game;

/// <summary>协议: the user agreement or the privacy policy, to read.</summary>
public sealed class XieYi : Window
{
    readonly Text text = new() { LineSpacing = 1.6f, Margin = (0, 0, 30, 0) };

    public XieYi() : base(Medium, Tall)
    {
        Body.Add(new ScrollView { text }.Grown());
        Buttons.Add("确定", Close);
    }

    public void ShowXieYi()
    {
        Title = "用户协议";
        text.Value = Assets.Text("shell/agreement.txt").Trim();
    }

    public void ShowYinSi()
    {
        Title = "隐私政策";
        text.Value = Assets.Text("shell/privacy.txt").Trim().Replace("{folder}", DataFolder.Current.Place);
    }
}
