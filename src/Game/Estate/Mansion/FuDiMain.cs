namespace Fenggu.Game;

/// <summary>The mansion screen: the painting of all that the player has built, a sign on every yard, and his stores beneath.</summary>
[Help("府邸")]
public sealed class FuDiMain : VBox
{
    readonly Picture painting = new() { Fit = Fit.Stretch, Lingers = true, Background = Theme.Paper };
    readonly Node signs = new();
    readonly Text hint = new("", Theme.Small, Theme.Gold) { Grow = 1, Align = Align.End, Wrap = false, ShrinkToFit = true };
    readonly YardSign jiaZuButton = new(MansionArt.Home, ShowJiaZu) { AccessibleName = "家族", Hint = "家眷起居之处。" };
    readonly YardSign academy = new(MansionArt.Academy, ShowXueGong) { Hint = "聚众研习，用以培养麾下武将。" };

    public FuDiMain()
    {
        Modal = true;
        BindKey(Key.Escape, MainUI.LeaveTab);
        var buildings = MansionArt.Signs.Keys.Select(Mansion.Find).OfType<M_S_FuDiSheShi>();
        signs.Add(buildings.Select(facility => new FuDiButton(facility)));
        signs.Add(academy, jiaZuButton);
        var name = new TitlePlate($"{ZhuJue.I.f_xing}府") { MinWidth = 400 };
        var stores = new FuDITop();
        var rest = GameButton.Primary("休息", XiuXi);
        GameTutor.RegisterListener("家底", stores);
        GameTutor.RegisterListener("府邸休息", rest);
        var bar = new HBox(36) { name, stores, hint, new HelpButton(this), rest }.Sized(height: 120).Padded((24, 0, 40, 0));
        Background = Theme.Ebony;
        Add(new Stack { painting, signs }.Grown(), new Box(Theme.Gold.WithAlpha(0.8f)) { Height = 3, Margin = (0, 0, 0, -3) }, bar);
    }

    public static void XiuXi()
    {
        if (ZhuJue.f_tili < 100) GameTutor.Next("府邸休息");
        XiuXiWindow.Offer();
    }

    public static void ShowXueGong()
    {
        SE.Page.Play();
        GamePage.ShowXueGong();
        GameTutor.Next("学宫");
    }

    public static void ShowJiaZu()
    {
        SE.Click.Play();
        GamePage.ShowJiaZu();
    }

    protected override void OnStart()
    {
        KeepUp();
        Watch(KeepUp);
    }

    void KeepUp()
    {
        painting.Path = MansionArt.Whole;
        academy.Active = ZhuJue.I.f_shenfen == ShenFen.君主;
        jiaZuButton.Active = JiaZu.PeiOu != null;
        jiaZuButton.RedPoint.Active = MansionMarks.ChildWaits;
        hint.Value = signs.Children.OfType<YardSign>().FirstOrDefault(sign => sign.IsPointedAt)?.Hint ?? "点击匾额，进入府中各处";
    }
}
