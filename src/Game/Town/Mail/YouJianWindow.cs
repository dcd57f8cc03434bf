namespace Fenggu.Game;

/// <summary>One letter, opened.</summary>
public sealed class YouJianWindow : Window
{
    readonly Text DescText = new() { LineSpacing = 1.6f };
    Action? delete;

    public YouJianWindow() : base(Medium)
    {
        Body.Add(new ScrollView { MaxHeight = 900, Children = { DescText } });
        Buttons.Add(("收起", Close), ("删除", Delete));
    }

    public void Init(M_S_Mail mail, Action delete)
    {
        (Title, DescText.Value) = (mail.f_title, mail.f_neirong);
        this.delete = delete;
    }

    public void Delete()
    {
        delete?.Invoke();
        Close();
    }
}
