namespace Fenggu.Game;

/// <summary>判断: a question with yes and no. The callback runs before the window closes; Esc and the cross mean no.</summary>
public sealed class PanDuanWindow : Window
{
    const int CountedOffer = 2, LettersInNarrow = 21, LettersInMedium = 30;

    static readonly (string Yes, string No)[] Layouts = [("是", "否"), ("确定", "取消"), ("观看", "取消"), ("观看", "取消")];

    readonly Text content = new("", 44) { Align = Align.Center, MinHeight = 200, LineSpacing = 1.6f };
    readonly OfferNote truth = new() { Active = false };
    readonly GameButton yes, no;
    int layout;
    string counter = "";

    public PanDuanWindow()
    {
        Body.Add(content, truth);
        yes = Buttons.Add(Layouts[0].Yes, Yes);
        no = Buttons.Add(Layouts[0].No, No);
    }

    public Action? YesAction { get; set; }

    public Action? NoAction { get; set; }

    public void init(string Title, string Context)
    {
        this.Title = Title;
        content.Value = Context;
        Frame.Width = WidthFor(content.PlainText);
        truth.Active = Context.Contains("广告");
    }

    /// <summary>For what can't be undone: the red button and Enter say no.</summary>
    public void MakeGrave()
    {
        (yes.Skin, no.Skin) = (no.Skin, yes.Skin);
        (yes.Shortcut, no.Shortcut) = (no.Shortcut, yes.Shortcut);
    }

    /// <summary>0 yes and no, 1 confirm and cancel, 2 an interlude offered with a counter, 3 without one.</summary>
    public void SetButtonType(int i)
    {
        if (i >= 0 && i < Layouts.Length) layout = i;
        Refresh();
    }

    public void SetTpye3ButtonText(string text)
    {
        counter = text;
        Refresh();
    }

    public override void Refresh()
    {
        yes.Caption = Layouts[layout].Yes + (layout == CountedOffer ? counter : "");
        no.Caption = Layouts[layout].No;
    }

    public void Yes() => Answer(YesAction);

    public void No() => Answer(NoAction);

    public void close() => Close();

    protected override void Back() => No();

    /// <summary>The wider sheet where it spares a line its break.</summary>
    static float WidthFor(string words) =>
        words.Split('\n').Max(line => line.Sum(letter => char.IsAscii(letter) ? 0.6f : 1)) is > LettersInNarrow and <= LettersInMedium
            ? Medium : Narrow;

    void Answer(Action? action)
    {
        Guard.Run(action);
        Close();
    }
}
