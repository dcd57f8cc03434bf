namespace Fenggu.Graphics.Portraits;

/// <summary>Beards and moustaches.</summary>
sealed class Beards(Pen pen, Look look)
{
    Color Color => look.BeardColor;

    public void Paint()
    {
        if (look.Beard == Beard.无须) return;
        using (pen.Warped(point => Grown(Face.OnJaw(look, point)))) PaintChin();
        using var lip = pen.At(43, Mouths.Height(look));
        if (look.Beard is not (Beard.髭须 or Beard.鼠须))
        {
            using var underLip = pen.At(0, Mouths.Gape(look));
            pen.Glow(-3, 19, 8, 10, Color.WithAlpha(0.75f));
            pen.Comb(Color, 9, "-10 12, -8 22, -6 32", "4 12, 2 22, -1 34");
        }
        PaintMoustache();
    }

    Vector2 Grown(Vector2 point) => new(point.X, point.Y + Math.Max(0, point.Y - 120) * (look.BeardLength - 1));

    void PaintChin()
    {
        if (look.Beard is Beard.山羊须 or Beard.三绺 or Beard.垂须) ChinRoots();
        switch (look.Beard)
        {
            case Beard.鼠须:
                pen.Tresses(Color, 3, 3, "32 112, 36 136, 42 166", "44 112, 44 136, 44 164");
                break;
            case Beard.山羊须:
                pen.Tresses(Color, 11, 4, "10 110, 24 138, 41 180", "38 115, 40 146, 44 196", "59 104, 54 134, 46 176");
                break;
            case Beard.三绺:
                pen.Tresses(Color, 4, 7, "-54 4, -54 70, -46 130, -50 190", "-52 6, -50 70, -39 126, -44 170");
                goto case Beard.垂须;
            case Beard.垂须:
                pen.Tresses(Color, 15, 6, "8 108, 18 148, 32 200, 34 250", "37 116, 40 160, 46 216, 42 278",
                    "60 104, 58 144, 56 196, 48 246");
                break;
            case Beard.短髯:
                Stubble();
                pen.Tresses(Color, 24, 3, "-54 20, -57 50, -50 84", "-42 68, -36 88, -24 110", "-4 94, 2 116, 14 140",
                    "36 104, 38 128, 40 158",
                    "60 94, 62 116, 54 140", "73 66, 71 84, 62 108");
                break;
            case Beard.长髯:
                Stubble();
                pen.Tresses(Color, 30, 8, "-54 20, -58 80, -44 150, -28 220", "-28 72, -22 140, 0 220, 8 300",
                    "10 98, 16 170, 30 260, 26 350",
                    "42 102, 50 170, 56 260, 38 366", "74 62, 78 130, 76 210, 60 290");
                break;
            case Beard.络腮:
                Stubble();
                pen.Tresses(Color, 32, 6, "-53 12, -62 50, -62 96", "-34 56, -42 96, -32 138", "-2 86, -2 130, 10 172",
                    "36 101, 40 144, 42 190",
                    "62 88, 70 126, 62 166", "78 46, 85 82, 79 122");
                break;
            case Beard.虬髯:
                Stubble();
                pen.Tresses(Color, 44, 13, "-50 6, -66 34, -92 52", "-36 48, -60 82, -90 108", "-10 76, -26 124, -48 164",
                    "16 98, 14 146, 6 192",
                    "44 100, 54 144, 62 190", "66 80, 88 114, 108 146", "78 38, 94 62, 114 78");
                break;
        }
    }

    void ChinRoots()
    {
        pen.Wash("-8 101, 16 108, 38 108, 52 104, 63 92, 57 120, 38 134, 14 124", Color.WithAlpha(0.8f), 4);
        pen.Comb(Color.WithAlpha(0.45f), 34, "-8 100, 2 116, 14 138", "16 101, 21 120, 28 142", "39 101, 39 120, 40 142",
            "63 92, 61 108, 54 128");
    }

    void Stubble() => pen.Wash("-54 20, -36 56, -4 84, 20 100, 50 100, 66 80, 58 108, 38 126, -14 110, -50 82", Color.WithAlpha(0.7f), 4);

    void PaintMoustache()
    {
        var droop = look.MoustacheDroop;
        var (thickness, reach, fall) = look.Beard switch
        {
            Beard.鼠须 => (1.5f, 46f, 4 + 26 * droop),
            Beard.髭须 => (5, 43, -3 + 14 * droop),
            Beard.山羊须 => (4, 43, 14 * droop),
            Beard.三绺 or Beard.垂须 => (4, 44, 6 + 30 * droop),
            Beard.长髯 => (7, 48, 52),
            Beard.虬髯 => (11, 60, 2 + 12 * droop),
            _ => (7, 43, 8 + 14 * droop),
        };
        foreach (var side in (ReadOnlySpan<float>)[-1, 0.68f])
        {
            using var half = pen.At(0, 0, 0, side, 1);
            Contour upper =
                $"0 {-11 - thickness}, 16 {-7 - thickness}, {reach * 0.74f} {fall * 0.24f - 3 - thickness / 2}, {reach + 3} {fall - 1}";
            Contour lower = $"0 -9, 14 -5.5, {reach * 0.7f} {fall * 0.24f + 1}, {reach} {fall + 2}";
            pen.Soft(thickness + 2, Color.WithAlpha(0.45f), Contour.Blend(upper, lower, 0.3f));
            pen.Line(thickness + 0.5f, Color.WithAlpha(0.7f), Contour.Blend(upper, lower, 0.5f));
            pen.Tresses(Color, 3, 2.5f, upper, lower);
            for (var x = 2; x < 26 && thickness > 3 && pen.IsFine; x += 2)
                pen.Wire(0.7f, Color.WithAlpha(0.7f),
                    $"{x} {x * x / 90f - 12 - thickness}, {x + 4} {x * x / 90f - 9}, {x * 1.15f + 6} {x * x / 80f - 4}");
        }
    }
}
