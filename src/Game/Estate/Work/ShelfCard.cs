namespace Fenggu.Game;

/// <summary>A book or a blueprint on its shelf: picture and copies, name, state, and two lines about it.</summary>
public abstract class ShelfCard : Button
{
    readonly Text name = new("", 46) { Face = FontFace.Brush, Wrap = false, ShrinkToFit = true, Grow = 1 };
    readonly Text state = new("", Theme.Small) { Wrap = false };
    readonly Text kind = new("", Theme.Small, Theme.Faded) { Wrap = false };
    readonly Text contents = new("", Theme.Small) { Wrap = false, ShrinkToFit = true };

    protected ShelfCard()
    {
        Skin = Skins.Card;
        Padding = (24, 0, 32, 0);
        Margin = 6;
        Add(new HBox(22) { Icon, new VBox(2) { new HBox(12) { name, state }, kind, contents }.Grown() });
    }

    public bool IsReady { get; protected set; }

    protected ItemIcon Icon { get; } = new(160);

    protected void Describe(string title, Rare rare, string firstLine, string secondLine)
    {
        AccessibleName = title;
        name.Value = title;
        name.Color = rare.NameColor();
        kind.Value = firstLine;
        contents.Value = secondLine;
    }

    protected void ShowState(string words, bool isLocked)
    {
        state.Value = words;
        state.Color = IsReady ? Theme.Jade : Theme.Vermilion;
        Icon.Icon.Grey = isLocked;
        Opacity = isLocked ? 0.7f : 1;
    }
}
