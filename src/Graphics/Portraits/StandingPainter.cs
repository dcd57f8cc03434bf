using static Fenggu.Graphics.Pigments;

namespace Fenggu.Graphics.Portraits;

/// <summary>The sitter of a portrait on his feet.</summary>
public sealed class StandingPainter : IPainter
{
    const int SamplesShown = 48;

    static readonly SKRect View = SKRect.Create(-365, -280, 730, 1280);

    public IEnumerable<string> Paths =>
        LookBook.Shipped.Keys.Take(SamplesShown).Select(face => new PortraitPicture(PortraitView.Standing, new(face)).Path);

    public PictureInfo? Describe(string path) =>
        PortraitPicture.Read(path) is { View: PortraitView.Standing } ? new(150, 263) { Slow = true } : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var look = LookBook.Shipped.Of(PortraitPicture.Read(path)!);
        using var restore = new SKAutoCanvasRestore(canvas);
        if (look.IsMirrored) canvas.Scale(-1, 1, size.Width / 2, 0);
        canvas.Scale(size.Width / View.Width, size.Height / View.Height);
        canvas.Translate(-View.Left, -View.Top);
        using var pen = new Pen(canvas);
        pen.Glow(0, 950, 330, 48, Ink.WithAlpha(0.55f));
        using (pen.At(-8, 0, width: (look.IsSoft ? 0.8f : 0.95f) * (look.Build + 0.16f * look.Paunch), height: 1)) Skirt(pen, look);
        if (new Postures(look, new Physique(look, withArms: true)).Chosen.Things is [{ Degrees: 0 } upright])
            new Weapons(pen, look).PaintFoot(upright.X, 600, 955);
        // The sitter ends at the hips in a straight cut; rounded off, that reads as the fall of his sleeves.
        using (pen.Inside("-365 -280!, 365 -280!, 365 560!, 250 626, 0 648, -250 626, -365 560!"))
            new Sitter(pen, look, withArms: true).Paint();
    }

    static void Skirt(Pen pen, Look look)
    {
        var hemY = look.IsArmoured || look.Dress is Dress.布衣 or Dress.兽皮 ? 830 : 915;
        foreach (var x in (ReadOnlySpan<int>)[-90, 70])
        {
            pen.Form($"{x - 52} 780!, {x + 52} 780!, {x + 42} 925!, {x - 42} 925!", look.IsArmoured ? Soot.Pale(0.1f) : Hemp, 5);
            pen.Form($"{x - 50} 905!, {x + 40} 905, {x + 100} 925, {x + 104} 964!, {x - 54} 964!", Soot, 5);
        }
        var hem = $"-226 {hemY}!, 0 {hemY + 22}, 222 {hemY}!";
        Contour skirt = $"-184 540!, -196 720, {hem}, 192 720, 176 540!";
        Robes.Cloth(pen, look, skirt);
        using (pen.Inside(skirt))
        {
            pen.Fold(look.Robe, 34, $"-110 640, -124 780, -140 {hemY}", $"-10 660, -14 800, -20 {hemY}", $"110 640, 124 780, 140 {hemY}");
            pen.Shade(90, Ink.WithAlpha(0.45f), "-230 610, 0 640, 230 610");
            pen.Border(hem, -40, look.Trim, null);
        }
        pen.Outline(skirt, 5, Ink);
        if (look.IsArmoured) pen.Plates("-188 600, 0 620, 182 600", "-208 760, 0 790, 204 760", 3, 8, look.Armour);
    }
}
