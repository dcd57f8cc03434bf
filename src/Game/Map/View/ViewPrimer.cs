namespace Fenggu.Game;

/// <summary>
/// Has the view that comes next painted, unseen: the map while the player is in a city, and on the map the city that he stands
/// before or rides to. He would else wait before bare paper.
/// </summary>
public sealed class ViewPrimer : Node
{
    static readonly Rect Sketch = new(Vector2.Zero, MapSheet.Area.Size * 0.3f);

    protected override void Draw(ICanvas canvas)
    {
        if (!Stage.Current.IsRealTime || !Option.Exists) return;
        if (Option.I.f_city != "") canvas.DrawPicture(MapGround.PathFor(Option.I.f_jijie), Sketch, new(Tint: Color.White.WithAlpha(0)));
        else if (M_G_City.At(Option.I.f_worldpos) is { } city) canvas.PaintAhead(CityScenery.PictureOf(city), CityScenery.SizeFromAbove);
    }
}
