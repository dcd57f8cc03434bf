namespace Fenggu.Game;

/// <summary>A building in which things lie ready: its picture and some notes at the side, and the things under tabs.</summary>
public abstract class ShelfPage<TRow> : FacilityPage where TRow : Node, new()
{
    readonly YardPicture picture = new() { Grow = 1 };
    readonly Tabs tabs;

    /// <param name="kinds">The tabs after the first, which shows everything.</param>
    protected ShelfPage(IEnumerable<string> kinds)
    {
        tabs = new(kinds.Prepend("全部").Select(TabView.Tab), _ => Turn()) { Gap = 8, Padding = (16, 0) };
        tabs.Toggles[0].Silent = true;
        var side = new Lacquer(18) { picture, Notes }.Sized(width: 560).Padded(36);
        var shelves = new VBox { new HBox { tabs, Corner }, new Box(Theme.Oxblood) { Height = 4 }, Shelf };
        Body.Add(new HBox(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { side, shelves.Grown() } });
        GameTutor.RegisterListener("书架", Shelf);
    }

    protected ScrollViewContentVertical<TRow> Shelf { get; } = new(rowHeight: 226) { Columns = 2, Padding = 8 };

    protected VBox Notes { get; } = new(6);

    protected Text Corner { get; } = new("", 36, Theme.Faded) { Grow = 1, Align = Align.End, Wrap = false };

    /// <summary>Which of the kinds is asked for; none for all.</summary>
    protected int? KindShown => tabs.Selected > 0 ? tabs.Selected - 1 : null;

    public override void Refresh()
    {
        base.Refresh();
        picture.Show(Facility);
        Notes.DestroyChildren();
        WriteNotes();
        FillShelf(keepOffset: true);
    }

    protected abstract void WriteNotes();

    protected abstract void FillShelf(bool keepOffset);

    void Turn() => FillShelf(keepOffset: false);
}
