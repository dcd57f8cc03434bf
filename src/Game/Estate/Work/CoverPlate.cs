namespace Fenggu.Game;

/// <summary>The picture of a thing, large on lacquer, above its name and kind.</summary>
public sealed class CoverPlate : Lacquer
{
    readonly Text name = Caption("", 52).With(text =>
    {
        text.Align = Align.Center;
        text.ShrinkToFit = true;
    });
    readonly Text kind = new("", 36, Theme.Cream) { Align = Align.Center };

    public CoverPlate()
    {
        Width = 480;
        Padding = (30, 48);
        Justify = Align.Center;
        Add(Icon, name, kind);
    }

    public ItemIcon Icon { get; } = new(280) { AlignSelf = Align.Center };

    public CoverPlate Show(string title, Rare rare, string sort)
    {
        name.Value = title;
        name.Color = rare.LightColor();
        kind.Value = sort;
        return this;
    }

    public CoverPlate Show(M_S_LessonII book)
    {
        Icon.Show(book.IconSprite(), book.f_rare);
        return Show(book.f_lessonname, book.f_rare, $"{book.f_type} · {book.f_rare} · 共{book.f_juanshu}卷");
    }

    /// <summary>With what there is to say about the thing at its right.</summary>
    public HBox Beside(Node facts) => new(48) { Align = Align.Stretch, Children = { this, facts.Grown() } };
}
