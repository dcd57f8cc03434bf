namespace Fenggu.Graphics.Portraits;

/// <summary>Puts the blocks of one portrait together, from the back to the front. The sitter is turned a little to the right.</summary>
sealed class Sitter(Pen pen, Look look)
{
    const float NeckY = 110;

    public void Paint()
    {
        var (hair, hats) = (new Hair(pen, look), new Hats(pen, look));
        using var stature = look.IsChild ? pen.At(0, 22) : pen.At(0, 0);
        OnHead(() =>
        {
            hats.PaintBehind();
            hair.PaintBehind();
        });
        using (pen.Warped(BodyShape)) new Body(pen, look).Paint();
        OnHead(() =>
        {
            new Face(pen, look).Paint();
            hair.Paint();
            new Beards(pen, look).Paint();
            hats.Paint();
        });
        using (pen.Warped(BodyShape)) new Arms(pen, look).PaintInFront();
    }

    void OnHead(Action paint)
    {
        using var tilt = pen.At(0, NeckY, look.HeadTilt);
        using var shape = pen.Warped(point => new(point.X * look.FaceWidth, Lengthened(point.Y) - NeckY));
        paint();
    }

    float Lengthened(float y) => y + Math.Clamp(y, 0, 125) * (look.FaceLength - 1);

    // Bodies are drawn for a man. Women and children get narrow, sloping shoulders and a slender neck.
    Vector2 BodyShape(Vector2 point)
    {
        var outward = Math.Clamp((Math.Abs(point.X + 10) - 50) / 170, 0, 1);
        var upper = Math.Clamp((600 - point.Y) / 400, 0, 1);
        if (!look.IsSoft) return new(point.X * look.Build, point.Y - (look.Build - 1) * 110 * upper);
        var width = look.IsChild ? 0.68f : 0.76f * look.Build;
        return new(point.X * width - 2, point.Y + (outward * 16 - (look.IsChild ? 34 : 8)) * upper);
    }
}
