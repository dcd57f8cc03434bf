namespace Fenggu.Game;

/// <summary>A city on the faction map: in its owner's colour, with his initial on a badge. A free city takes no click.</summary>
public sealed class ShiLiCitySprite : SuoLuoCity
{
    public FactionSummary? Owner { get; private set; }

    public void init(FactionSummary? owner)
    {
        Owner = owner;
        AccessibleName = Caption;
        IgnoresPointer = owner == null;
        Tint = owner?.Color ?? Color.White;
        if (owner == null) return;
        Map.Sheet.Add(Initial(owner).At(Position + new Vector2(-17 * Caption.Length - 24, -20), Anchor.Center));
    }

    static Text Initial(FactionSummary owner) => new(owner.Name[..1], Theme.Small, Theme.Cream)
    {
        Background = new Surface(Theme.Ebony, 21, owner.Color), Width = 42, Height = 42,
        Align = Align.Center, VerticalAlign = Align.Center, Wrap = false, LineSpacing = 1,
    };

    // The window hands over the owner.
    protected override void ShowOwner() { }
}
