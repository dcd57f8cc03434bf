using static Fenggu.Graphics.Lacquer;

namespace Fenggu.Graphics;

/// <summary>Paints what things stand on: panels, cards, plates and frames.</summary>
static class PanelPieces
{
    /// <summary>A sheet of paper in a lacquered frame, with gilt fittings and a fret in each corner.</summary>
    public static void Panel(SKCanvas canvas, SKRect box)
    {
        var frame = Rounded(box, 8);
        canvas.Glow(frame, SKColors.Black.Fade(0.5f), 12, 6);
        canvas.Coat(frame, Ebony.Toward(Wood, 0.45f));
        canvas.Edge(Rounded(box.Shrunk(1), 8), 2, DarkGold);
        var sheet = Rounded(box.Shrunk(13), 2);
        PaperPieces.Sheet(canvas, sheet);
        canvas.Tan(sheet, Umber.Fade(0.2f), 36);
        canvas.Edge(sheet, 2.5f, Gold);
        Fret(canvas, box.Shrunk(28), Umber.Fade(0.55f));
        canvas.InCorners(box, () => Fitting(canvas));
    }

    /// <summary>A hairline that winds into a 回 in each corner.</summary>
    static void Fret(SKCanvas canvas, SKRect box, SKColor color)
    {
        var l = box.Left;
        var t = box.Top;
        var r = box.Right;
        var b = box.Bottom;
        canvas.Edge(Outline($"M{l + 33} {t}H{r - 33}M{l + 33} {b}H{r - 33}M{l} {t + 33}V{b - 33}M{r} {t + 33}V{b - 33}"), 2, color);
        canvas.InCorners(box, () => canvas.Edge(Outline($"M33 0H23V34H11V23H34V11H0V0H11V11M0 33V23H11"), 2, color));
    }

    static void Fitting(SKCanvas canvas)
    {
        var metal = Outline($"M-3 5Q-3 -3 5 -3H66Q74 -3 84 6Q74 15 66 15H24Q15 15 15 24V66Q15 74 6 84Q-3 74 -3 66Z");
        canvas.Coat(metal, PaleGold, Gold, DarkGold);
        canvas.Edge(metal, 1.5f, Ebony.Fade(0.7f));
        canvas.Edge(Outline($"M60 6H12Q6 6 6 12V60"), 1.5f, Ebony.Fade(0.45f));
        canvas.Coat(Disc(68, 6, 2.6f), Ebony.Fade(0.6f));
        canvas.Coat(Disc(6, 68, 2.6f), Ebony.Fade(0.6f));
    }

    /// <summary>Dark lacquer for what lies over a scene: bars of the HUD, floating messages.</summary>
    public static void DarkPanel(SKCanvas canvas, SKRect box)
    {
        var shape = Plaque(box, 14);
        canvas.Glow(shape, SKColors.Black.Fade(0.35f), 5, 3);
        canvas.Coat(shape, Ebony.Fade(0.92f));
        canvas.Edge(shape, 2.5f, Gold);
        canvas.Edge(Plaque(box.Shrunk(7), 14), 1.2f, Gold.Fade(0.4f));
    }

    public static void Card(SKCanvas canvas, SKRect box, SKColor fill, SKColor line, float weight)
    {
        var shape = Plaque(box.Shrunk(2), 12);
        canvas.Coat(shape, fill);
        canvas.Edge(shape, weight, line);
        canvas.Edge(Plaque(box.Shrunk(8), 12), 1, line.Fade(0.22f));
    }

    /// <summary>A shallow hollow in the paper, for lists and text fields.</summary>
    public static void Well(SKCanvas canvas, SKRect box)
    {
        var shape = Rounded(box.Shrunk(1), 6);
        canvas.Coat(shape, SKColors.White.Fade(0.26f));
        canvas.Tan(shape, Umber.Fade(0.14f), 10);
        canvas.Edge(shape, 1.5f, Umber.Fade(0.45f));
    }

    /// <summary>The red plate of a title, its ends drawn out like the head of a 如意.</summary>
    public static void TitlePlate(SKCanvas canvas, SKRect box)
    {
        canvas.OnBothSides(box, () => CloudTail(canvas, box.Left, box.MidY));
        var plate = SKRect.Inflate(box, -62, -4);
        canvas.Glow(Cartouche(plate), SKColors.Black.Fade(0.5f), 5, 5);
        canvas.Coat(Cartouche(plate), Vermilion, Oxblood);
        canvas.Tan(Cartouche(plate), Ebony.Fade(0.4f), 16);
        canvas.Edge(Cartouche(plate), 4, PaleGold, Gold, DarkGold);
        canvas.Edge(Cartouche(SKRect.Inflate(plate, -12, -9)), 1.3f, PaleGold.Fade(0.55f));
    }

    static SKPath Cartouche(SKRect box)
    {
        var l = box.Left;
        var t = box.Top;
        var r = box.Right;
        var b = box.Bottom;
        var y = box.MidY;
        var high = t + box.Height * 0.23f;
        var low = b - box.Height * 0.23f;
        string End(float x, float inward, float from, float near, float far, float to) => FormattableString.Invariant(
            $"Q{x + 22 * inward} {from} {x + 22 * inward} {near}Q{x + 8 * inward} {near} {x} {y}") + FormattableString.Invariant(
            $"Q{x + 8 * inward} {far} {x + 22 * inward} {far}Q{x + 22 * inward} {to} {x + 44 * inward} {to}");
        return Outline($"M{l + 44} {t}H{r - 44}{End(r, -1, t, high, low, b)}H{l + 44}{End(l, 1, b, low, high, t)}Z");
    }

    static void CloudTail(SKCanvas canvas, float x, float y)
    {
        using var saved = new SKAutoCanvasRestore(canvas);
        canvas.Translate(x, y);
        var cloud = Outline($"M0 0Q16 -2 24 -10Q30 -22 44 -17Q54 -33 74 -24L90 0L74 24Q54 33 44 17Q30 22 24 10Q16 2 0 0Z");
        canvas.Coat(cloud, PaleGold, Gold, DarkGold);
        canvas.Edge(cloud, 1.5f, Ebony.Fade(0.7f));
        canvas.Edge(Outline($"M44 -17Q40 -6 49 -5Q56 -6 54 -13M44 17Q40 6 49 5Q56 6 54 13M22 0H38"), 1.6f, Ebony.Fade(0.55f));
    }

    /// <summary>The ground behind a portrait.</summary>
    public static void PortraitGround(SKCanvas canvas, SKRect box)
    {
        canvas.Coat(Rounded(box, 5), new SKColor(0xFFB9AC8E), new SKColor(0xFFE6D9B9));
        canvas.Tan(Rounded(box, 5), Umber.Fade(0.3f), 14);
    }

    public static void PortraitFrame(SKCanvas canvas, SKRect box)
    {
        canvas.Edge(Rounded(box.Shrunk(2), 4), 4, Wood);
        canvas.Edge(Rounded(box.Shrunk(4.5f), 2), 1.5f, Gold);
        canvas.InCorners(box, () => canvas.Edge(Outline($"M2 18V2H18"), 4, Gold));
    }

    /// <summary>The tile behind an item's icon, in the colour of its grade; higher grades carry more gold.</summary>
    public static void GradeTile(SKCanvas canvas, SKRect box, SKColor color, int grade)
    {
        var tile = Rounded(box.Shrunk(3), 10);
        SKColor[] light = [color.Toward(SKColors.White, 0.08f), color.Toward(Ebony, 0.62f)];
        using var glow = SKShader.CreateRadialGradient(new(box.MidX, box.MidY), box.Width * 0.68f, light, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = glow };
        canvas.DrawPath(tile, paint);
        canvas.Edge(tile, 5, grade >= 3 ? [PaleGold, Gold, DarkGold] : [color.Toward(SKColors.White, 0.4f), color.Toward(Ebony, 0.4f)]);
        canvas.Edge(Plaque(box.Shrunk(12), 10), 1.5f, PaleGold.Fade(0.25f + 0.12f * grade));
        if (grade >= 2) canvas.InCorners(box, () => canvas.Coat(Lozenge(13, 13, 2 + grade), PaleGold));
    }
}
