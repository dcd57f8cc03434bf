namespace Fenggu.Game;

/// <summary>A letter in the mailbox: its title, its first line, and a seal while it is unopened.</summary>
public sealed class YouJianOption : Button
{
    public YouJianOption(M_S_Mail mail) : base(() => YouJianPage.SelectMail(mail.f_name))
    {
        Skin = Skins.Card;
        Padding = (44, 30);
        Height = 260;
        AccessibleName = mail.f_title;
        Silent = true;
        var title = new Text(mail.f_title, 52, mail.f_isread ? Theme.Faded : Theme.Oxblood) { Face = FontFace.Brush, Wrap = false };
        var desc = new Text(mail.f_neirong.Split('\n')[0], 36) { Height = 110, ShrinkToFit = true };
        var seal = new Seal(mail.f_isread ? "已阅" : "亲启", 150) { Opacity = mail.f_isread ? 0.3f : 1 };
        var delete = GameButton.Small("删除", () => YouJianPage.DeleteMail(mail.f_name));
        Add(new HBox(36) { seal, new VBox(8) { title, desc }.Grown(), delete });
    }
}
