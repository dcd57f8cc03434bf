namespace Fenggu.Game;

/// <summary>A city on the faction map: in its owner's colour, led by the first character of his name. A free city takes no click.</summary>
public sealed class ShiLiCitySprite : SuoLuoCity
{
    const float WashSize = 124;

    public FactionSummary? Owner { get; private set; }

    public void init(FactionSummary? owner)
    {
        (Owner, AccessibleName, IgnoresPointer, Tint) = (owner, Caption, owner == null, owner?.Color ?? Color.White);
        if (owner == null) return;
        var wash = new Box(owner.Color.WithAlpha(0.3f), WashSize / 2).Sized(WashSize, WashSize);
        Map.Sheet.Insert(0, wash.At(Position, Anchor.Center));
    }

    // The window hands over the owner.
    protected override void ShowOwner() { }
}
