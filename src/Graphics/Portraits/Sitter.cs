namespace Fenggu.Graphics.Portraits;

/// <summary>Puts the blocks of one portrait together, from the back to the front. The sitter is turned a little to the right.</summary>
sealed class Sitter(Pen pen, Look look, bool withArms)
{
    const float NeckY = 110;

    public void Paint()
    {
        using var stature = pen.At(0, !look.IsChild ? 0 : withArms ? 130 : 16);
        var physique = new Physique(look, withArms);
        using var lean = pen.Warped(physique.Lean);
        if (withArms)
            using (pen.Warped(physique.Shape)) new Body(pen, look).PaintOnBack();
        PaintHead(body: () =>
        {
            using (pen.Warped(physique.Shape)) new Body(pen, look).Paint();
        });
        if (withArms) new Arms(pen, look, physique).PaintInFront();
    }

    /// <param name="body">Comes between what hangs behind the head and the face.</param>
    public void PaintHead(Action? body = null)
    {
        var hair = new Hair(pen, look);
        var hats = new Hats(pen, look);
        OnHead(() =>
        {
            hats.PaintBehind();
            hair.PaintBehind();
        });
        body?.Invoke();
        OnHead(() =>
        {
            new Face(pen, look).Paint();
            hair.Paint();
            new Beards(pen, look).Paint();
            hats.Paint();
        });
    }

    void OnHead(Action paint)
    {
        using var frame = pen.Warped(point => withArms ? point : Framed(point));
        using var tilt = pen.At(0, NeckY, look.HeadTilt + look.Mien.Tilt);
        using var shape = pen.Warped(point => new(Turned(point.X) * look.FaceWidth, Lengthened(point.Y) - Raised(point) - NeckY));
        paint();
    }

    // In the square picture, what towers over the skull or flies out beside it is drawn smaller, so that it is seen whole.
    Vector2 Framed(Vector2 point)
    {
        const float skull = 112, side = 120, roomAbove = 78, roomBeside = 82;
        var above = Math.Max(0, -point.Y - skull);
        var beside = Math.Max(0, Math.Abs(point.X) - side);
        var squeeze = Math.Min(1, roomAbove / (Hats.Height(look) - skull));
        var inward = beside * beside / (beside + roomBeside);
        return point + new Vector2(-MathF.CopySign(inward, point.X), above * (1 - squeeze));
    }

    // A lifted chin carries the front of the head upwards, while the ear and the crown stay.
    float Raised(Vector2 point) => look.Mien.Pitch * Math.Max(0, 1 - MathF.Pow((point.X - 40) / 110, 2))
        * Math.Clamp((point.Y + 130) / 110, 0, 1) * Math.Clamp((190 - point.Y) / 130, 0.5f, 1);

    // The middle of the face moves towards the viewer while its edges stay.
    float Turned(float x) => x - look.Turn * Math.Max(0, 1 - MathF.Pow((x - 30) / (x > 30 ? 56 : 104), 2));

    float Lengthened(float y) => y + Math.Clamp(y, 0, 125) * (look.FaceLength - 1) + Math.Clamp(y - 84, 0, 36) * look.Chin / 6;
}
