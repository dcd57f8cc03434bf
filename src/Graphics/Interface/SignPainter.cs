using static Fenggu.Graphics.Lacquer;

namespace Fenggu.Graphics;

/// <summary>The roofed plaques of a city's facilities, and the name tablets of the people in them.</summary>
public sealed class SignPainter : IPainter
{
    static readonly SKColor Glaze = new(0xFFE0A838), Indigo = new(0xFF27405A);
    static readonly PictureInfo PlaqueInfo = new(212, 112) { Outset = 30 };
    static readonly PictureInfo TabletInfo = new(56, 130) { Outset = 12, AnySize = true };

    readonly Dictionary<string, (PictureInfo Info, Action<SKCanvas, SKRect> Paint)> pieces = new()
    {
        [Signs.Plaque] = (PlaqueInfo, (canvas, box) => RoofedPlaque(canvas, box, isLit: false)),
        [Signs.LitPlaque] = (PlaqueInfo, (canvas, box) => RoofedPlaque(canvas, box, isLit: true)),
        [Signs.Medal] = (new(76, 76) { Outset = 14 }, Medal),
        [Signs.TownTablet] = (TabletInfo, (canvas, box) => Tablet(canvas, box, Wood.Toward(Umber, 0.6f), PaperShade)),
        [Signs.CourtTablet] = (TabletInfo, (canvas, box) => Tablet(canvas, box, Indigo.Toward(Ebony, 0.75f), Gold)),
        [Signs.Halo] = (new(130, 220) { Outset = 40 }, (canvas, box) => canvas.Glow(Rounded(box, 64), new SKColor(0xFFFFE9A0), 12)),
    };

    public IEnumerable<string> Paths => pieces.Keys;

    public PictureInfo? Describe(string path) => pieces.GetValueOrDefault(path).Info;

    public void Paint(SKCanvas canvas, string path, SKSize size) => pieces[path].Paint(canvas, SKRect.Create(size));

    static void RoofedPlaque(SKCanvas canvas, SKRect box, bool isLit)
    {
        var board = new SKRect(22, 34, box.Right - 22, box.Bottom - 4);
        if (isLit) canvas.Glow(Rounded(box.Shrunk(-2), 30), new SKColor(0xFFFFF0B8), 9);
        else canvas.Glow(Rounded(box.Shrunk(8), 30), SKColors.Black.Fade(0.45f), 8, 4);
        canvas.OnBothSides(box, () => Tassel(canvas, 11, 34));
        canvas.Coat(Rounded(board, 4), isLit ? [Vermilion, Oxblood] : [Wood, Ebony]);
        canvas.Edge(Rounded(board.Shrunk(1), 4), 3, PaleGold, Gold, DarkGold);
        canvas.Edge(Plaque(board.Shrunk(7), 6), 1.2f, Gold.Fade(0.55f));
        Roof(canvas, box);
    }

    static void Roof(SKCanvas canvas, SKRect box)
    {
        var right = box.Right;
        var middle = box.MidX;
        var roof = Outline($"M42 9H{right - 42}Q{right - 26} 27 {right + 3} 21Q{right - 6} 37 {right - 28} 38H28Q6 37 -3 21Q26 27 42 9Z");
        canvas.Coat(roof, Glaze.Toward(Paper, 0.4f), Glaze.Toward(Oxblood, 0.25f));
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.ClipPath(roof, antialias: true);
            for (var rib = -8; rib <= 8; rib++)
                canvas.Edge(Outline($"M{middle + rib * 8} 9Q{middle + rib * 9} 26 {middle + rib * 12} 38"), 1.6f, Oxblood.Fade(0.55f));
        }
        canvas.Edge(roof, 1.8f, Ebony);
        canvas.Edge(Outline($"M-1 24Q8 37 28 37H{right - 28}Q{right - 8} 37 {right + 1} 24"), 2.4f, Oxblood);
        var tip = right - 33;
        var ridge = Outline($"M33 -1Q38 6 48 6H{tip - 15}Q{tip - 5} 6 {tip} -1Q{tip} 13 {tip - 13} 13H46Q33 13 33 -1Z");
        canvas.Coat(ridge, Vermilion, Oxblood);
        canvas.Edge(ridge, 1.2f, Ebony);
    }

    static void Tassel(SKCanvas canvas, float x, float y)
    {
        canvas.Edge(Outline($"M{x} {y}v22"), 1.6f, Oxblood);
        canvas.Coat(Outline($"M{x - 3} {y + 22}h6l3 28h-12Z"), Vermilion, Oxblood);
        canvas.Coat(Disc(x, y + 19, 4.5f), PaleGold, DarkGold);
    }

    static void Medal(SKCanvas canvas, SKRect box)
    {
        var disc = Disc(box.MidX, box.MidY, box.Width / 2 - 2);
        canvas.Glow(disc, SKColors.Black.Fade(0.5f), 4, 3);
        canvas.Coat(disc, Paper, PaleGold);
        canvas.Edge(disc, 4, Vermilion, Oxblood);
    }

    /// <summary>榜题: the upright strip that names a figure in an old painting.</summary>
    static void Tablet(SKCanvas canvas, SKRect box, SKColor ground, SKColor trim)
    {
        canvas.Glow(Rounded(box, 5), SKColors.Black.Fade(0.35f), 3, 2);
        canvas.Coat(Rounded(box, 5), ground, ground.Toward(Ebony, 0.6f));
        canvas.Edge(Rounded(box.Shrunk(1), 5), 2, trim);
    }
}
