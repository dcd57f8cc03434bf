using static Fenggu.Graphics.Lacquer;

namespace Fenggu.Graphics;

/// <summary>Paints what can be clicked or dragged, and the bars.</summary>
static class ControlPieces
{
    public static readonly string[] States = ["normal", "hover", "pressed", "disabled"];

    /// <summary>A colour as it looks in one of the four states.</summary>
    static SKColor In(this SKColor color, string state) => state switch
    {
        "hover" => color.Toward(new SKColor(0xFFFFD9A0), 0.17f),
        "pressed" => color.Toward(SKColors.Black, 0.2f),
        "disabled" => color.Toward(new SKColor(0xFF8F8779), 0.78f),
        _ => color,
    };

    public static void Button(SKCanvas canvas, SKRect box, string state, SKColor top, SKColor bottom)
    {
        var shape = Plaque(box.Shrunk(2), 11);
        if (state == "hover") canvas.Glow(shape, new SKColor(0xFFF2B84E), 5);
        if (state == "normal") canvas.Glow(shape, SKColors.Black.Fade(0.4f), 3, 3);
        canvas.Coat(shape, state == "pressed" ? [bottom.In(state), top.In(state)] : [top.In(state), bottom.In(state)]);
        canvas.Tan(shape, SKColors.Black.Fade(0.22f), 9);
        canvas.Edge(shape, 2.6f, PaleGold.In(state), Gold.In(state), DarkGold.In(state));
        canvas.Edge(Plaque(box.Shrunk(9), 10), 1.2f, PaleGold.In(state).Fade(0.4f));
    }

    /// <summary>A quiet button of paper, for small things inside a window.</summary>
    public static void PaperButton(SKCanvas canvas, SKRect box, string state)
    {
        var shape = Plaque(box.Shrunk(2), 8);
        var fill = state switch { "hover" => new SKColor(0xFFFFF6DF), "normal" => new SKColor(0xFFF7EEDA), _ => PaperShade };
        if (state is "normal" or "hover") canvas.Glow(shape, Umber.Fade(0.35f), 2, 2);
        canvas.Coat(shape, fill, fill.Toward(PaperShade, 0.8f));
        canvas.Edge(shape, 2, state switch { "normal" => Umber, "disabled" => Umber.Fade(0.3f), _ => Vermilion });
    }

    public static void RoundButton(SKCanvas canvas, SKRect box, string state)
    {
        var disc = Disc(box.MidX, box.MidY, box.Width / 2 - 3);
        canvas.Glow(disc, SKColors.Black.Fade(0.45f), 3, 3);
        canvas.Coat(disc, state is "hover" or "pressed" ? [Vermilion.In(state), Oxblood.In(state)] : [Wood.In(state), Ebony.In(state)]);
        canvas.Edge(disc, 3.5f, PaleGold.In(state), Gold.In(state), DarkGold.In(state));
        canvas.Edge(Disc(box.MidX, box.MidY, box.Width / 2 - 10), 1.2f, PaleGold.Fade(0.35f));
    }

    public static void Tab(SKCanvas canvas, SKRect box, SKColor top, SKColor bottom, SKColor line)
    {
        var l = box.Left + 1;
        var t = box.Top + 2;
        var r = box.Right - 1;
        var b = box.Bottom;
        var shape = Outline($"M{l} {b}V{t + 14}A14 14 0 0 0 {l + 14} {t}H{r - 14}A14 14 0 0 0 {r} {t + 14}V{b}");
        canvas.Coat(shape, top, bottom);
        canvas.Edge(shape, 2, line);
    }

    public static void BarTrack(SKCanvas canvas, SKRect box)
    {
        var shape = Rounded(box.Shrunk(1), 4);
        canvas.Coat(shape, Ink.Fade(0.26f), Ink.Fade(0.12f));
        canvas.Edge(shape, 1.5f, Umber.Fade(0.6f));
    }

    /// <summary>Light, to be tinted.</summary>
    public static void BarFill(SKCanvas canvas, SKRect box) =>
        canvas.Coat(Rounded(box.Shrunk(2), 3), SKColors.White, new SKColor(0xFFF0F0F0), new SKColor(0xFFBEBEBE));

    /// <summary>A ring of jade (玉璧).</summary>
    public static void Knob(SKCanvas canvas, SKRect box)
    {
        var x = box.MidX;
        var y = box.MidY;
        var radius = box.Width / 2 - 5;
        canvas.Glow(Disc(x, y, radius), SKColors.Black.Fade(0.5f), 2, 2);
        canvas.Coat(Disc(x, y, radius), new SKColor(0xFFDDEBD2), new SKColor(0xFF6FA287));
        canvas.Edge(Disc(x, y, radius), 2.5f, Gold, DarkGold);
        canvas.Edge(Disc(x, y, radius * 0.64f), 1.2f, SKColors.White.Fade(0.6f));
        canvas.Coat(Disc(x, y, radius * 0.28f), Oxblood, Vermilion);
    }

    /// <summary>Light, to be tinted.</summary>
    public static void Chip(SKCanvas canvas, SKRect box)
    {
        canvas.Coat(Plaque(box.Shrunk(1), 8), SKColors.White, new SKColor(0xFFDCDCDC));
        canvas.Edge(Plaque(box.Shrunk(5), 7), 1, SKColors.Black.Fade(0.18f));
    }

    public static void ChipEdge(SKCanvas canvas, SKRect box) => canvas.Edge(Plaque(box.Shrunk(1), 8), 1.6f, Ink.Fade(0.42f));
}
