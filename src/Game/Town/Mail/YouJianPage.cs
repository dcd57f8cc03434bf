namespace Fenggu.Game;

/// <summary>邮件: the mailbox. What is read or deleted is so in every save slot.</summary>
public sealed class YouJianPage : Page
{
    readonly Text remain = new("", Theme.Body, Theme.Faded) { Wrap = false };
    readonly ScrollView letters = new(Theme.Gap);
    readonly Text noMail = new("鱼雁无踪，暂无书信", Theme.Large, Theme.Faded) { Anchor = Anchor.Center };
    readonly GameButton deleteButton;

    public YouJianPage()
    {
        Title = "邮件";
        deleteButton = GameButton.Small("删除已读", deleteAll);
        Header.Add(remain, deleteButton);
        var geese = new PortraitFrame(900, 1020, Backdrops.AutumnGeese) { AlignSelf = Align.Start };
        Body.Add(new HBox(40) { Align = Align.Stretch, Grow = 1, Children = { geese, new Stack { letters, noMail }.Grown() } });
    }

    static YouJianPage? instance => GamePage.Current as YouJianPage;

    /// <summary>渠道: whether it is meant for this build's channel; one that names none is meant for all.</summary>
    public static bool IsQuDao(M_S_Mail mail) => mail.f_qudao.Count == 0 || mail.f_qudao.Contains(Ads.SubPackID);

    public static bool NotTimeOut(M_S_Mail mail) => mail.f_timeout == "" || mail.Expiry > WallClock.Now;

    public static void SelectMail(string uid) => instance?.selectMail(M_S_Mail.Require(uid));

    public static void DeleteMail(string uid) => instance?.deleteMail(M_S_Mail.Require(uid));

    public override void Refresh()
    {
        var mails = M_S_Mail.FindEntities(mail => !mail.f_isdelete && mail.IsVisible);
        remain.Value = $"未读：{mails.Count(mail => !mail.f_isread)}";
        deleteButton.Enabled = mails.Exists(mail => mail.f_isread);
        noMail.Active = mails.Count == 0;
        letters.DestroyChildren();
        foreach (var mail in mails) letters.Add(new YouJianOption(mail));
    }

    void selectMail(M_S_Mail mail)
    {
        SE.Page.Play();
        mail.f_isread = true;
        KeepMarks();
        GameWindow.ShowYouJianWindow().Init(mail);
    }

    void deleteMail(M_S_Mail mail)
    {
        mail.f_isdelete = true;
        KeepMarks();
    }

    void deleteAll()
    {
        M_S_Mail.ForEachEntity(mail => mail.f_isdelete = true, mail => mail.f_isread);
        DB.Save();
        KeepMarks();
    }

    void KeepMarks()
    {
        DB.SaveMail();
        MainUI.UpdateAll();
        Refresh();
    }
}
