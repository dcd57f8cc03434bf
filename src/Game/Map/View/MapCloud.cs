namespace Fenggu.Game;

/// <summary>A cloud that drifts eastwards over the map and comes round again from the west.</summary>
public sealed class MapCloud : Picture
{
    /// <summary>The cloud's own measure counts from the middle of the map, whose eastern edge lies here.</summary>
    public const float EastEdge = 33, Round = 75.36f;

    public MapCloud(int shape, float x, float y) : base(new CloudPicture(shape).Path, 760, 300)
    {
        Opacity = 0.7f;
        this.At(0, y, Anchor.Left);
        X = x;
    }

    /// <summary>How far it drifts in a fixed step.</summary>
    public float speed { get; set; } = 0.015f;

    public float X
    {
        get;
        private set
        {
            field = value;
            Position = Position with { X = (value / EastEdge + 1) * MapSheet.Area.Width / 2 };
        }
    }

    public void Drift(float steps)
    {
        X += speed * steps;
        if (X > EastEdge) X -= Round;
    }
}
