namespace Fenggu.Game;

/// <summary>The ring on the ground around the place that is chosen.</summary>
public sealed class SelectionRing : Node
{
    const float SettleSeconds = 0.3f;

    public SelectionRing() => this.At(0, 0, Anchor.Center).Active = false;

    public void Show(Vector2 place, float cells)
    {
        Position = place;
        Width = cells * MapSheet.Cell;
        Height = cells * MapSheet.Cell;
        Scale = 1.6f;
        Active = true;
        StopTweens();
        ScaleTo(1, SettleSeconds);
    }

    protected override void Draw(ICanvas canvas)
    {
        canvas.DrawBox(LocalBounds, Theme.Gold.WithAlpha(0.1f), Size.X / 2, Theme.Cream, 13);
        canvas.DrawBox(LocalBounds.Inset(3), Color.Clear, Size.X / 2 - 3, Theme.Vermilion, 7);
    }
}
