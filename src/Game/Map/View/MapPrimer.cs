namespace Fenggu.Game;

/// <summary>Has the map painted, unseen, while the player is in a city: he would else wait seconds before bare paper.</summary>
public sealed class MapPrimer : Node
{
    static readonly Rect Sketch = new(Vector2.Zero, MapSheet.Area.Size * 0.3f);

    protected override void Draw(ICanvas canvas)
    {
        if (Stage.Current.IsRealTime && Option.Exists && Option.I.f_city != "")
            canvas.DrawPicture(MapGround.PathFor(Option.I.f_jijie), Sketch, new(Tint: Color.White.WithAlpha(0)));
    }
}
