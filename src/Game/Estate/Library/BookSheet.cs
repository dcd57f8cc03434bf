namespace Fenggu.Game;

/// <summary>An ancient book in full: its cover, and the two works that annotating it may yield.</summary>
public sealed class BookSheet : HBox
{
    public BookSheet(M_S_GuShu book, params Node[] lines) : base(gap: 48)
    {
        var cover = new Lacquer
        {
            new ItemIcon(280) { AlignSelf = Align.Center }.Show(book.IconSprite(), book.f_rare),
            new Text(book.f_showname, 52, book.f_rare.LightColor()) { Face = FontFace.Brush, Align = Align.Center, Wrap = false },
            new Text(GuShuOption.Subjects(book), 36, Theme.Cream) { Align = Align.Center },
        };
        var works = Annotation.Yields(book);
        var better = Annotation.BetterPercent(book);
        var yields = new Section("注成可得") { new YieldLine(works[0], 100 - better), new YieldLine(works[1], better) };
        var facts = new VBox(14) { new Field("难度", GuShuOption.Difficulty(book)) };
        facts.Add([.. lines, yields]);
        Add(cover.Sized(width: 480).Padded((30, 48)), facts.Grown());
    }
}
