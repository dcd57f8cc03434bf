namespace Fenggu.Game;

/// <summary>The place in which a talk is set, with the name of the tale, a couplet of two lines and the words of its seal.</summary>
public sealed record Scenery(string Picture, string Title, string Couplet, string Seal);

/// <summary>
/// A talk's painted setting. The title stands large over the narrator's first words, in the third that the landscapes leave free at
/// their left, until somebody steps up.
/// </summary>
sealed class SceneryView : Stack
{
    const float FadeSeconds = 0.45f;

    readonly Picture landscape = new() { Fit = Fit.Cover, Lingers = true };
    readonly Stack frontispiece = new(), heading = new();
    string? tale;
    bool isTitleLarge;
    Job? fading;

    public SceneryView()
    {
        Background = Theme.Paper;
        Add(landscape, frontispiece, heading);
    }

    public void Show(Scenery? scenery, bool stageIsEmpty)
    {
        Active = scenery != null;
        if (scenery == null) return;
        if (scenery.Title != tale) Inscribe(scenery);
        if (scenery.Title != tale || (isTitleLarge && !stageIsEmpty)) Reveal(stageIsEmpty);
        tale = scenery.Title;
        landscape.Path = scenery.Picture;
    }

    void Reveal(bool large)
    {
        isTitleLarge = large;
        frontispiece.Active = large;
        heading.Active = !large;
        var title = large ? frontispiece : heading;
        fading?.Stop();
        title.Opacity = 0;
        fading = title.FadeTo(1, FadeSeconds);
    }

    void Inscribe(Scenery scenery)
    {
        frontispiece.DestroyChildren();
        heading.DestroyChildren();
        frontispiece.Add(Frontispiece(scenery).Anchored(Anchor.TopLeft, 100, 170));
        heading.Add(new HBox(8) { new BrushTitle(scenery.Title), new Seal(scenery.Seal, 92) }.Anchored(Anchor.Top, 0, 44));
    }

    static VBox Frontispiece(Scenery scenery)
    {
        var title = new Text(scenery.Title, 170, Theme.Cream) { Face = FontFace.Brush, Wrap = false, LetterSpacing = 16, LineSpacing = 1 };
        var stroke = new Stack { Background = Art.Tinted(Art.Stroke, Theme.Ink), Padding = (110, 44, 260, 44), Children = { title } };
        var couplet = new Text(scenery.Couplet.Split().Join("\n"), 60, Theme.Cream)
        {
            Wrap = false, LetterSpacing = 8, Padding = (70, 26), Background = Art.DarkPanel, Active = scenery.Couplet != "",
        };
        var foot = new HBox(36) { couplet, new Seal(scenery.Seal, 190) }.Padded((30, 0, 0, 0));
        return new VBox(36) { Align = Align.Start, Children = { stroke, foot } };
    }
}
