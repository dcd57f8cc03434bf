namespace Fenggu.Game;

/// <summary>队员: a member of the player's party, or his empty place. A click opens his page.</summary>
public sealed class DuiYuanOption : Button
{
    readonly PortraitFrame touxiang = new(210, 230);
    readonly Text namelabel = new("", Theme.Large, Theme.Oxblood) { Wrap = false }, shibinglabel = new(), shiqilabel = new();
    readonly Field guanxilabel = new("亲密");
    readonly StatBar zhuangtaibar = new("体力", color: Theme.Jade);
    readonly Text offText = new("虚位以待", 56, Theme.Faded) { Face = FontFace.Brush, Wrap = false, Anchor = Anchor.Center };
    readonly HBox onNode;
    string wujiangName = "";

    public DuiYuanOption()
    {
        Skin = Skins.Card;
        Grow = 1;
        Padding = (30, 20);
        Silent = true;
        Clicked = onClick;
        var head = new HBox(0) { namelabel.Grown(), guanxilabel.Sized(width: 180) };
        var facts = new VBox(8) { head, shibinglabel, shiqilabel, zhuangtaibar };
        onNode = Add(new HBox(Theme.Gap) { touxiang, facts.Grown() });
        Add(offText);
    }

    public void init(M_S_WuJiang? wuJiang)
    {
        Enabled = wuJiang != null;
        onNode.Active = wuJiang != null;
        offText.Active = wuJiang == null;
        wujiangName = wuJiang?.f_name ?? "";
        if (wuJiang == null) return;
        touxiang.Path = wuJiang.TouXiang();
        namelabel.Value = wuJiang.FullName();
        AccessibleName = namelabel.Value;
        guanxilabel.Value = $"{Closeness.Shown(wuJiang)}";
        guanxilabel.Active = !wuJiang.IsPlayer();
        shibinglabel.Value = $"士兵：{wuJiang.f_bingli}";
        shiqilabel.Value = $"士气：{wuJiang.f_shiqi}";
        zhuangtaibar.Show(wuJiang.f_tili, figure: $"{wuJiang.f_tili}%");
    }

    public void onClick()
    {
        if (wujiangName == "" || M_S_WuJiang.GetEntity(wujiangName) is not { } member) return;
        SE.Page.Play();
        if (member.IsPlayer())
        {
            GamePage.Reset();
            MainUI.SetToggle(0);
        }
        GamePage.ShowCharacter(member);
        if (!member.IsPlayer()) GamePage.SetBackAction(BackToFaction);
    }

    static void BackToFaction()
    {
        GamePage.Reset();
        GamePage.ShowShiLi();
    }
}
