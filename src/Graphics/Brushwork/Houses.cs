namespace Fenggu.Graphics;

/// <summary>界画: small buildings seen from the front and a little from above. Each stands on the middle of its front edge.</summary>
sealed class Houses(Brush brush, float line = 0.7f, bool snowy = false)
{
    static readonly Color Ink = Palette.Ink.WithAlpha(0.85f);

    /// <summary>A hipped roof with upturned eaves.</summary>
    public void Roof(Vector2 eaves, float width, float height, Color color)
    {
        Vector2 At(float x, float y) => eaves + new Vector2(x * width / 2, -y * height);
        Vector2[] outline =
        [
            .. Brush.Bow(At(-1, 0.24f), At(-0.66f, 0.36f), At(-0.54f, 1), 5), .. Brush.Bow(At(0.54f, 1), At(0.66f, 0.36f), At(1, 0.24f), 5),
            At(0.8f, 0), At(-0.8f, 0),
        ];
        brush.Inked(outline, snowy ? Palette.Snow : color, Ink, line);
        var rows = Math.Max(3, (int)(width / line / 4.5f));
        var tiles = Enumerable.Range(0, rows).Select(row => 2f * row / (rows - 1) - 1);
        brush.Lines(tiles.Select(x => new[] { At(x * 0.48f, snowy ? 0.3f : 0.9f), At(x * 0.7f, 0.1f) }), line * 0.7f, color.Pale(0.25f));
        brush.Line([At(-0.62f, 1.2f), At(-0.52f, 1), At(0.52f, 1), At(0.62f, 1.2f)], line * 1.5f, color.Deep(0.6f));
    }

    /// <summary>A hall with red pillars; with more storeys, a tower.</summary>
    public void Hall(Vector2 foot, float width, Color roof, int storeys = 1)
    {
        for (var storey = 0; storey < storeys; storey++, width *= 0.78f)
        {
            var height = width * 0.22f + 3 * line;
            var bays = width > 24 * line ? 5 : 3;
            var left = foot.X - width / 2;
            var top = foot.Y - height;
            brush.Box(left, top, width, height, Palette.Pillar);
            for (var bay = 0; bay < bays; bay++)
                brush.Box(left + width * (bay + 0.22f) / bays, top, width * 0.56f / bays, height * 0.8f, Ink.Mix(Palette.Pillar, 0.2f));
            Roof(foot with { Y = top + line }, width * 1.5f, width * (storey == storeys - 1 ? 0.32f : 0.2f), roof);
            foot.Y = top - width * 0.13f;
        }
    }

    public void Cottage(Vector2 foot, float width, Color roof)
    {
        var half = width / 2;
        var height = width * 0.38f;
        Vector2[] wall = [new(-half, 0), new(-half, -height), new(half, -height), new(half, 0)];
        brush.Oval(foot + new Vector2(width * 0.2f, 0), width * 0.7f, width * 0.14f, Palette.Ink.WithAlpha(0.14f));
        brush.Inked(Array.ConvertAll(wall, corner => foot + corner), Palette.Plaster, Ink, line * 0.8f);
        brush.Box(foot.X - width * 0.1f, foot.Y - height * 0.7f, width * 0.2f, height * 0.7f, Palette.Bark);
        Roof(foot with { Y = foot.Y - height * 0.85f }, width * 1.45f, width * 0.42f, roof);
    }

    /// <summary>The face of a town wall, with courses of brick and battlements.</summary>
    public void Rampart(Vector2 foot, float width, float height, Color stone)
    {
        var half = width / 2;
        var top = foot.Y - height;
        var batter = height * 0.12f;
        Vector2[] face =
            [new(foot.X - half - batter, foot.Y), new(foot.X - half, top), new(foot.X + half, top), new(foot.X + half + batter, foot.Y)];
        brush.Wash(face, top, foot.Y, [stone.Pale(0.1f), stone.Deep(0.3f)]);
        var courses = Enumerable.Range(1, 3).Select(row => top + height * row / 4);
        brush.Lines(courses.Select(y => new Vector2[] { new(foot.X - half, y), new(foot.X + half, y) }), line / 2, Ink.WithAlpha(0.25f));
        brush.Line([.. face, face[0]], line, Ink);
        var merlons = Math.Max(2, (int)(width / line / 6.5f));
        var pitch = width / (merlons - 0.4f);
        for (var x = foot.X - half; x < foot.X + half; x += pitch)
        {
            brush.Box(x - line / 2, top - 3.4f * line, pitch * 0.6f + line, 3.4f * line, Ink);
            brush.Box(x + line / 4, top - 2.6f * line, pitch * 0.6f - line / 2, 3.4f * line, snowy ? Palette.Snow : stone.Pale(0.2f));
        }
    }

    public void Archway(Vector2 foot, float width, float height)
    {
        var arch = Brush.Trace(9, part => new Vector2(-MathF.Cos(part * MathF.PI), -MathF.Sin(part * MathF.PI)) * width / 2);
        var spring = foot with { Y = foot.Y - height + width / 2 };
        brush.Fill([foot - new Vector2(width / 2, 0), .. arch.Select(point => spring + point), foot + new Vector2(width / 2, 0)], Ink);
    }
}
