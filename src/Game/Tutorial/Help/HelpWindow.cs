namespace Fenggu.Game;

/// <summary>帮助: the numbered paragraphs of one topic.</summary>
public sealed class HelpWindow : Window
{
    readonly VBox paragraphs = new() { Margin = (0, 0, 26, 0) };

    public HelpWindow() : base(1900)
    {
        Body.Add(new ScrollView { MaxHeight = 960, Children = { paragraphs } });
        Buttons.Add("知道了", close);
    }

    public void init(string type)
    {
        var rows = M_G_Help.By_type(type);
        Title = rows.FirstOrDefault()?.f_title ?? "帮助";
        paragraphs.DestroyChildren();
        foreach (var (index, row) in rows.Index()) paragraphs.Add(new HelpOption()).init(index, row);
    }

    public void close() => Close();
}

/// <summary>One paragraph of the help.</summary>
public sealed class HelpOption : HBox
{
    readonly Text Num = new("", Theme.Body, Theme.Vermilion) { Width = 76, Wrap = false, LineSpacing = 1.45f };
    readonly Text Desc = new() { Grow = 1, LineSpacing = 1.45f };

    public HelpOption() : base(gap: 12)
    {
        Align = Align.Start;
        Padding = (28, 18);
        Add(Num, Desc);
    }

    public void init(int index, M_G_Help help)
    {
        Background = index % 2 == 1 ? Theme.Stripe : Color.Clear;
        Num.Value = $"{index + 1}.)";
        Desc.Value = help.f_desc;
    }
}
