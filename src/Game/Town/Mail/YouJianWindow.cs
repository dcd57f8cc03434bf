namespace Fenggu.Game;

/// <summary>One letter, opened.</summary>
public sealed class YouJianWindow : Window
{
    readonly Text DescText = new() { LineSpacing = 1.6f };
    M_S_Mail? _mail;

    public YouJianWindow() : base(Medium)
    {
        Body.Add(new ScrollView { MaxHeight = 900, Children = { DescText } });
        Buttons.Add(("收起", Close), ("删除", Delete));
    }

    public void Init(M_S_Mail mail)
    {
        Title = mail.f_title;
        DescText.Value = mail.f_neirong;
        _mail = mail;
    }

    public void Delete()
    {
        YouJianPage.DeleteMail(_mail!.f_name);
        Close();
    }
}
