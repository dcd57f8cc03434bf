namespace Fenggu.Game;

/// <summary>Chooses one of a few things laid out as cards in rows.</summary>
public class CardsWindow<T> : ChooserWindow<T> where T : class
{
    readonly Grid grid;

    public CardsWindow(int columns = 3) : base(Wide, null)
    {
        grid = new Grid(columns, Theme.Gap) { Justify = Align.Center, Margin = (20, 0) };
        Body.Add(new ScrollView { MaxHeight = 940, Children = { grid } });
    }

    /// <param name="fill">Puts a thing's picture and texts into its card's body; it may disable the card.</param>
    public void Ask(IReadOnlyList<T> things, Action<Card, T> fill, Action<T> chosen)
    {
        Begin(things, most: 1, picked => chosen(picked[0]));
        var group = new ToggleGroup();
        grid.DestroyChildren();
        foreach (var thing in things) fill(grid.Add(new Card(() => Pick(thing)) { Group = group }), thing);
    }

    // The cards' group shows the mark.
    protected override void Mark(T thing, bool isPicked) { }
}
