namespace Fenggu.Graphics.Portraits;

/// <summary>Each brow is drawn by its two edges, from its head beside the nose to its tail.</summary>
sealed class Brows(Pen pen, Look look)
{
    static readonly Dictionary<Brow, (Contour Top, Contour Bottom)> Drawings = new()
    {
        [Brow.剑眉] = ("0 -2, 20 -9, 42 -15!, 59 -16", "-1 3, 20 -1.6, 41 -8.4, 59 -16"),
        [Brow.蚕眉] = ("-1 0, 8 -7, 22 -9, 38 -17, 50 -16, 58 -11", "-1 2, 10 3, 25 -1, 39 -7, 49 -9.4, 58 -11"),
        [Brow.一字眉] = ("-1 -6, 18 -7.4, 40 -7.6, 55 -3", "-2 1.4, 18 0.4, 40 -0.6, 55 -2"),
        [Brow.愁眉] = ("0 -11, 14 -10, 34 -6, 53 4", "-1 -6, 14 -4, 34 -1.4, 53 4"),
        [Brow.弯眉] = ("0 -3, 12 -8.4, 28 -11.6, 43 -9.6, 55 -2", "0 0, 13 -3.4, 28 -6, 42 -5.6, 55 -2"),
        [Brow.刀眉] = ("0 0, 20 -8, 42 -18!, 56 -6", "0 3, 20 -1.6, 40 -6, 56 -5"),
        [Brow.浓眉] = ("-3 -4, 14 -11, 36 -17, 58 -17", "-3 4, 16 2, 38 -2.6, 56 -5"),
        [Brow.短眉] = ("0 -3, 11 -8, 28 -11.4!, 46 -5", "0 1.4, 12 -0.6, 28 -3.6, 46 -4.4"),
        [Brow.吊眉] = ("0 2, 18 -6, 38 -16!, 56 -9", "0 4, 19 -1, 38 -10!, 56 -9"),
        [Brow.柳眉] = ("1 -3, 16 -8.6, 36 -11.6, 56 -6", "1 -2, 16 -5, 36 -8.4, 56 -6"),
        [Brow.远山眉] = ("0 -2, 20 -6.4, 42 -10.6, 60 -8", "0 1, 20 -2.4, 42 -6.8, 60 -8"),
    };

    public void Paint()
    {
        var y = -16 - look.BrowHeight * 2.2f - look.Mien.BrowLift - (look.Eye is Eye.环眼 or Eye.杏眼 ? 2 : 0) - (look.IsSoft ? 2 : 0);
        using (pen.At(25 - look.EyeSpacing * 2, y, 0, -look.BrowLength, 1)) PaintOne(look.Mien.Smirk);
        using (pen.At(49, y, 0, 0.56f * look.BrowLength, 1)) PaintOne(-look.Mien.Smirk * 0.3f);
    }

    void PaintOne(float cocked)
    {
        var frown = look.Mien.Frown;
        using var mood = pen.Warped(point => point with
        {
            Y = point.Y + frown * 4.4f * MathF.Exp(-point.X / 20) - point.X / 55 * (look.BrowSlant * 1.6f - look.Wrinkles * 4)
                - cocked * 5 * MathF.Sin(point.X / 20),
        });
        var (top, bottom) = Drawings[look.Brow];
        var half = look.BrowWeight * (look.IsSoft ? 0.32f : 0.5f) * (look.Brow >= Brow.柳眉 ? 1.4f : 1);
        Contour upper = Contour.Blend(top, bottom, 0.5f - half), lower = Contour.Blend(top, bottom, 0.5f + half);
        var color = look.BrowColor;
        pen.Soft(half * 13, color.Deep(0.3f).WithAlpha(0.4f), Contour.Blend(top, bottom, 0.5f));
        pen.Fill(Contour.Between(upper, lower), new(-4, 0), new(12, 0), color.WithAlpha(0.35f), color.WithAlpha(0.8f));
        if (!look.IsSoft && pen.IsFine) Hairs(upper.Spaced(20), lower.Spaced(20));
    }

    void Hairs(Vector2[] upper, Vector2[] lower)
    {
        var unruly = (look.Brow == Brow.浓眉 ? 4 : 1) + look.Wrinkles * 1.5f;
        var hairs = lower.SkipLast(2).Select((root, i) =>
        {
            var tip = upper[Math.Min(i + 2 + i / 6, upper.Length - 1)] - new Vector2(0, pen.Chance.Range(-1, unruly));
            return new Contour([root, (root + tip) / 2 - Vector2.UnitY, tip]) { IsTraced = true };
        });
        pen.Wire(0.8f, look.BrowColor.Deep(0.2f).WithAlpha(0.75f), [.. hairs]);
    }
}
