namespace Fenggu.Graphics;

/// <summary>Where the stage's canvas lies on a surface of so many pixels: as large as fits, in the middle.</summary>
public readonly record struct Viewport(int Width, int Height)
{
    public float Scale => Math.Min(Width / Stage.Width, Height / Stage.Height);

    public Vector2 Corner => Vector2.Round((new Vector2(Width, Height) - Stage.Canvas.Size * Scale) / 2);

    public Vector2 ToCanvas(Vector2 pixel) => (pixel - Corner) / Scale;

    public Vector2 ToPixels(Vector2 point) => point * Scale + Corner;
}
