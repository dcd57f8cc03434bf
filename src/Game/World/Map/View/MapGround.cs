namespace Fenggu.Game;

/// <summary>The painted map in its season.</summary>
public sealed class MapGround : Node
{
    public MapGround() => (Width, Height) = (MapSheet.Area.Width, MapSheet.Area.Height);

    public JiJie Season { get; set => Repaint(ref field, value); }

    protected override void Draw(ICanvas canvas) => canvas.DrawPicture($"Texture/Map/{Season}", MapSheet.Area);
}
