namespace Fenggu.Game;

/// <summary>The red dot on the corner of a button that has news. Switch it with `Active`.</summary>
public sealed class AlertDot : Picture
{
    public AlertDot() : base(Art.Alert, 40, 40)
    {
        Origin = Anchor.Center;
        Anchor = Anchor.TopRight;
    }

    protected override void OnWake()
    {
        // A stack places its children inside its padding; the dot belongs on the very corner.
        var inset = Parent is Stack ? Parent.Padding : default;
        Position = new(inset.Right - 8, 8 - inset.Top);
    }
}
