namespace Fenggu.Game;

/// <summary>What the local host shows as its film: a landscape and a verse, which can be closed after three seconds.</summary>
public sealed class Interlude : Stack
{
    const int Seconds = 3;

    readonly Button close;
    int left = Seconds;

    internal Interlude(Verse verse, Action closed)
    {
        Modal = true;
        Clip = true;
        Background = Theme.Paper;
        close = new Button($"{left}", () =>
        {
            Destroy();
            closed();
        })
        {
            Enabled = false, Width = 280, Shortcut = Key.Enter, ReadsOn = true,
        };
        foreach (var key in new[] { Key.Escape, Key.Space }) close.BindKey(key, close.Clicked!);
        var landscape = new Picture(Backdrops.Interlude(verse.Picture)) { Fit = Fit.Cover };
        Add(landscape, Inscription(verse).Anchored(Anchor.TopLeft, 150, 130), close.Anchored(Anchor.BottomRight, -100, -80));
        After(1, CountDown);
    }

    /// <summary>Without a stage it is over at once.</summary>
    public static void Show(Action closed)
    {
        if (GameApp.Overlay is { } overlay) overlay.Add(new Interlude(Looks.Pick(Verse.All), closed));
        else closed();
    }

    void CountDown()
    {
        left--;
        close.Caption = left > 0 ? $"{left}" : "继续";
        close.Enabled = left <= 0;
        if (left > 0) After(1, CountDown);
    }

    /// <summary>The lines in columns from the right, appearing one after the other, signed and sealed on the left.</summary>
    static HBox Inscription(Verse verse)
    {
        var source = new Text($"{verse.Poet}　{verse.Title}", 40) { Vertical = true };
        var signature = new VBox(24) { source, new Seal("建安", 96) }.Aligned(Align.End);
        signature.Align = Align.Center;
        var columns = verse.Lines
            .Select(line => new Text(line, 108) { Vertical = true, Face = FontFace.Brush, LetterSpacing = 14 }).ToList();
        foreach (var (index, column) in columns.Index())
        {
            column.Opacity = 0;
            column.FadeTo(1, 0.8f).Delayed(index * 0.45f);
        }
        columns.Reverse();
        return new HBox(8) { signature, new Spacer(16), columns }.With(row =>
        {
            row.Align = Align.Start;
            row.MinHeight = 800;
        });
    }
}
