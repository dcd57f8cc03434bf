namespace Fenggu.Game;

/// <summary>书斋: the books that the player holds, beside the ratings that they raise.</summary>
[Help("书斋")]
public sealed class ShuZhaiPage() : ShelfPage<ShuZhaiBook>(Enum.GetNames<MissionAttr>())
{
    protected override M_S_FuDiSheShi Facility => Mansion.Facility(Bookroom.Name);

    public static void UpdateShuJi() => (GamePage.Current as ShuZhaiPage)?.Refresh();

    protected override void OnStart()
    {
        base.OnStart();
        GameTutor.Next(Bookroom.Name);
    }

    protected override void WriteNotes()
    {
        foreach (var kind in Enum.GetValues<MissionAttr>())
        {
            var bar = Lacquer.Bar(Theme.Gold, 14).Grown();
            bar.Value = ZhuJue.I.Get<int>(kind.ExperienceColumn()) / (float)RatingGain.PerPoint;
            var rating = new Text($"{ZhuJue.I.Rating(kind)}", 40, Theme.Cream) { Wrap = false, MinWidth = 76, Align = Align.End };
            Notes.Add(new HBox(20) { Lacquer.Caption($"{kind}", 40), rating, bar });
        }
    }

    protected override void FillShelf(bool keepOffset)
    {
        var books = Bookroom.Books((MissionAttr?)KindShown);
        Corner.Value = $"藏书 {books.Sum(book => book.f_qty)} 本";
        Shelf.EmptyText = "架上无书。办差、巡城可得书籍，也可向主记兑换。";
        Shelf.init(books.Count, (index, row) => row.init(books[index], Bookroom.CanRead(books[index])), keepOffset);
    }
}
