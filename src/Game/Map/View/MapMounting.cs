namespace Fenggu.Game;

/// <summary>裱: the map is mounted as a hand scroll, on dark damask, with a title before it and a verse after it.</summary>
public sealed class MapMounting : Node
{
    const float Table = 4000, Border = 330, Wing = 1900, Roller = 130, Piping = 26, LozengePitch = 220, Lozenge = 62;
    const float LeafWidth = 900, LeafInset = 460;

    static readonly Color Damask = Color.Rgb(0x2F4347), Weave = Color.Rgb(0x3E5557);

    static readonly Rect Silk = MapSheet.Area.Inset((-Wing, -Border));

    public MapMounting()
    {
        Width = MapSheet.Area.Width;
        Height = MapSheet.Area.Height;
        IgnoresPointer = true;
        Add(Leaf("大汉十三州图", 520, -LeafInset - LeafWidth), Leaf("山不厌高　海不厌深", 360, MapSheet.Area.Width + LeafInset));
    }

    protected override void Draw(ICanvas canvas)
    {
        canvas.DrawBox(Silk.Inset(-Table), Theme.Ebony);
        canvas.DrawBox(Silk, Damask, 0, Theme.Gold.WithAlpha(0.5f), Piping / 2);
        for (var x = Silk.X + LozengePitch; x < Silk.Right - Lozenge; x += LozengePitch)
            foreach (var y in (float[])[-Border / 2, MapSheet.Area.Height + Border / 2]) DrawLozenge(canvas, new(x, y));
        foreach (var x in (float[])[Silk.X, Silk.Right])
        {
            canvas.DrawBox(new(x - Roller * 0.35f, Silk.Y - Roller, Roller * 0.7f, Silk.Height + 2 * Roller), Theme.Gold, Piping);
            canvas.DrawBox(new(x - Roller / 2, Silk.Y, Roller, Silk.Height), Theme.Oxblood, Piping / 2);
        }
        canvas.DrawBox(MapSheet.Area.Inset(-Piping), Theme.Ochre, 0, Theme.Gold, Piping / 3);
        canvas.DrawBox(MapSheet.Area, Theme.Paper);
    }

    static void DrawLozenge(ICanvas canvas, Vector2 centre)
    {
        foreach (var (half, color) in ((float, Color)[])[(Lozenge, Weave), (Lozenge * 0.6f, Damask), (Lozenge * 0.25f, Theme.Ochre)])
        {
            Vector2 across = new(half * 1.5f, 0), down = new(0, half);
            canvas.DrawPolygon([centre - across, centre - down, centre + across, centre + down], color);
        }
    }

    static Stack Leaf(string words, float size, float x)
    {
        var text = new Text(words, size, Theme.Ink) { Face = FontFace.Brush, Vertical = true, Wrap = false, LineSpacing = 1.15f };
        var leaf = new Stack { text.Anchored(Anchor.Center) }.Sized(LeafWidth, MapSheet.Area.Height).At(x, 0);
        leaf.Background = new Surface(Color.Rgb(0xCDBB8E), 0, Theme.Ochre, Piping);
        return leaf;
    }
}
