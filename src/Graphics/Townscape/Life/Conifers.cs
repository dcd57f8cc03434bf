namespace Fenggu.Graphics.Townscape;

/// <summary>Evergreens to be seen close. Each is 100 units high and stands on the origin.</summary>
static class Conifers
{
    /// <summary>柏: a spire of dark dabs, lighter towards the sun.</summary>
    public static void Cypress(Brush brush, Chance chance, bool snowy)
    {
        var green = Palette.Pine.Mix(Pigments.Olive, 0.25f);
        brush.Oval(new(10, 1), 22, 5, Site.Shadow);
        brush.Line([default, new(chance.Within(2), -60)], 4, Palette.Bark);
        foreach (var part in Site.Spread(0, 1, 0.11f))
        {
            var y = -22 - 76 * part;
            var half = 21 * (1.08f - part) * chance.Range(0.85f, 1.15f);
            IEnumerable<Vector2> Dabs(float from, float to, float lift) =>
                Site.Spread(from * half, to * half, 4)
                    .Select(x => new Vector2(x + chance.Within(1.5f), y - lift + MathF.Abs(x) * 0.2f + chance.Within(2)));
            brush.Dots(Dabs(-1, 1, 0), 3.6f, 4.6f, green.Deep(0.4f));
            brush.Dots(Dabs(-1, 0.6f, 2.5f), 2.8f, 3, green.Pale(0.08f));
            brush.Dots(Dabs(-0.9f, snowy ? 0.6f : -0.1f, 4), snowy ? 3 : 1.5f, 1.6f, snowy ? Palette.Snow : green.Pale(0.32f));
        }
    }

    /// <summary>松: a crooked trunk and fans of needles.</summary>
    public static void Pine(Brush brush, Chance chance, bool snowy)
    {
        var side = chance.Pick(-1, 1);
        var trunk = new Contour([default, new(side * 7, -26), new(-side * chance.Range(2, 9), -56), new(side * 5, -90)]).Spaced(12);
        brush.Oval(new(10, 1), 28, 6, Site.Shadow);
        brush.Inked(Brush.Ribbon(trunk, i => 7.5f - 0.5f * i), Color.Rgb(0x8A6444), Site.Ink, 0.8f);
        brush.Dots(trunk[..8].Select(knot => knot + new Vector2(chance.Within(1.6f), -3)), 1.1f, 1.6f, Palette.Bark);
        for (var tier = 5; tier < trunk.Length; tier++)
        {
            side = -side;
            var reach = side * (11 - tier) * chance.Range(3.6f, 5.6f);
            var tip = trunk[tier] + new Vector2(reach, chance.Range(-3, 4));
            brush.Line(Brush.Bow(trunk[tier], trunk[tier] + new Vector2(reach / 2, 7), tip), 1.8f, Palette.Bark);
            Needles(brush, chance, tip, 25 - 1.1f * tier, snowy);
        }
    }

    static void Needles(Brush brush, Chance chance, Vector2 centre, float half, bool snowy)
    {
        var fans = Site.Spread(-1, 1, 0.4f)
            .Select(part => centre + new Vector2(part * half * 0.8f, 5 * part * part - chance.Range(0, 4))).ToList();
        brush.Dots(fans.Select(fan => fan - new Vector2(0, 2)), 7.5f, 4.6f, Palette.Pine.Mix(Pigments.Jade, 0.25f));
        brush.Lines(
            from fan in fans
            from turn in Site.Spread(0, MathF.PI, 0.52f)
            select new[] { fan, fan - new Vector2(8.5f * MathF.Cos(turn), 7.5f * MathF.Sin(turn)) },
            0.7f, Palette.Pine.Deep(0.5f));
        if (snowy) brush.Dots(fans.Select(fan => fan - new Vector2(0, 6)), 6, 2.6f, Palette.Snow);
    }
}
