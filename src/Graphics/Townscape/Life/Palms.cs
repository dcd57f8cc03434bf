namespace Fenggu.Graphics.Townscape;

/// <summary>椰: a ringed trunk that leans, under a crown of feathered fronds. It is 100 units high and stands on the origin.</summary>
static class Palms
{
    public static void Paint(Brush brush, Chance chance, Color leaves)
    {
        var top = new Vector2(chance.Within(18), -78);
        var trunk = Brush.Bow(default, new(top.X * 0.9f, -30), top, 12);
        brush.Oval(new(10, 1), 20, 4, Site.Shadow);
        brush.Inked(Brush.Ribbon(trunk, i => 5.4f - 0.18f * i), Color.Rgb(0xA08460), Site.Ink, 0.7f);
        brush.Dots(trunk, 2, 0.45f, Palette.Bark);
        foreach (var (color, pitch) in new[] { (leaves.Deep(0.4f), 0.62f), (leaves.Pale(0.1f), 0.75f) })
            foreach (var turn in Site.Spread(-1.9f, 1.9f, pitch))
            {
                var reach = new Vector2(MathF.Sin(turn), -MathF.Cos(turn) * 0.6f) * chance.Range(30, 38);
                var rib = Brush.Bow(top, top + reach * 0.6f - new Vector2(0, 14), top + reach + new Vector2(0, 3), 11);
                Vector2[] Leaflet(Vector2 root, int side) => [root, root + new Vector2(reach.X / 12 + side * 2.4f, 6)];
                brush.Lines([rib, .. rib[2..].SelectMany(root => new[] { Leaflet(root, -1), Leaflet(root, 1) })], 1.3f, color);
            }
        brush.Dots([top + new Vector2(-3, 4), top + new Vector2(2.5f, 5)], 2.5f, 2.7f, Pigments.Ochre);
    }
}
