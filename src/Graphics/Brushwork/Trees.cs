namespace Fenggu.Graphics;

enum TreeKind { Leafy, Pine, Fir, Willow, Bamboo, Palm, Bare }

/// <summary>Trees 100 units high that stand on the origin: place one with <see cref="Brush.At"/>, or record and stamp it.</summary>
/// <param name="detail">1 for a tree seen 40 pixels high; 3 or 4, with finer lines and more leaves, for one in a foreground.</param>
sealed class Trees(Brush brush, Chance chance, int detail = 1)
{
    public static readonly SKRect Bounds = new(-70, -120, 70, 14);

    float Line => 3.2f / MathF.Sqrt(detail);

    public void Paint(TreeKind kind, Color leaves, bool snowy = false)
    {
        brush.Oval(new(9, 1), 27, 6, Palette.Ink.WithAlpha(0.12f));
        switch (kind)
        {
            case TreeKind.Leafy: Leafy(leaves); break;
            case TreeKind.Pine: Pine(leaves, snowy); break;
            case TreeKind.Fir: Fir(leaves, snowy); break;
            case TreeKind.Willow: Willow(leaves); break;
            case TreeKind.Bamboo: Bamboo(leaves); break;
            case TreeKind.Palm: Palm(leaves); break;
            default: Bare(); break;
        }
    }

    Vector2[] Trunk(float height, float sway, float width = 8)
    {
        var spine = Brush.Bow(Vector2.Zero, new(chance.Within(sway), -height / 2), new(chance.Within(sway / 2), -height));
        brush.Fill(Brush.Ribbon(spine, i => width * (1 - 0.1f * i)), Palette.Bark);
        return spine;
    }

    void Leafy(Color leaves)
    {
        var trunk = Trunk(62, 20, 7);
        Vector2[] boughs = [new(2, -24), new(20, -8), new(-19, -11), new(-2, -4), new(25, 12), new(-23, 9)];
        var crowns = Array.ConvertAll(boughs, bough => trunk[^1] + bough + Scatter(7, 5));
        brush.Strokes(crowns.Select(crown => Brush.Bow(trunk[3], trunk[5], crown, 5)), 4, Palette.Bark);
        foreach (var crown in crowns) Foliage(crown, chance.Range(16, 22), leaves.Deep(0.08f + crown.X / 220));
    }

    // 点叶: a thin wash, and over it dabs of leaves, dark below and light above.
    void Foliage(Vector2 centre, float radius, Color leaves)
    {
        Vector2 Leaf(float lift)
        {
            var angle = chance.Range(0, MathF.Tau);
            var reach = radius * MathF.Sqrt(chance.Range(0.1f, 1));
            return centre + new Vector2(reach * MathF.Cos(angle) - lift / 2, reach * 0.58f * MathF.Sin(angle) - lift);
        }
        var size = 6.4f / MathF.Pow(detail, 0.7f);
        var count = 8 * detail * (detail + 1) / 2;
        brush.Dots(Many(count, () => Leaf(-3)), size, size * 0.66f, leaves.Deep(0.5f));
        brush.Oval(centre, radius * 0.9f, radius * 0.56f, leaves.Deep(0.08f));
        brush.Dots(Many(count, () => Leaf(1)), size, size * 0.66f, leaves);
        brush.Dots(Many(count * 2 / 3, () => Leaf(5)), size * 0.8f, size * 0.52f, leaves.Pale(0.28f));
    }

    void Pine(Color leaves, bool snowy)
    {
        var trunk = Trunk(90, 26);
        var side = chance.Pick(-1, 1);
        for (var tier = 3; tier < trunk.Length; tier++)
        {
            var half = 40f - 3.4f * tier;
            side = -side;
            var aside = side * (6 - tier) * chance.Range(4, 7);
            var centre = trunk[tier] + new Vector2(aside, 0);
            Vector2[] Pad(float sag) =>
            [
                .. Brush.Bow(centre - new Vector2(half, 0), centre - new Vector2(0, 28), centre + new Vector2(half, 0)),
                .. Brush.Bow(centre + new Vector2(half, 0), centre + new Vector2(0, sag), centre - new Vector2(half, 0)),
            ];
            brush.Inked(Pad(7), leaves, leaves.Deep(0.6f), Line * 0.7f);
            brush.Fill(Pad(-12), snowy ? Palette.Snow : leaves.Pale(0.22f));
        }
    }

    void Fir(Color leaves, bool snowy)
    {
        Trunk(40, 2, 7);
        for (var tier = 0; tier < 4; tier++)
        {
            var y = -18f - 18 * tier;
            var half = 26 - 5 * tier + chance.Within(2);
            Vector2 tip = new(chance.Within(2), y - 32), left = new(-half, y), right = new(half, y);
            Vector2[] west = Brush.Bow(left, new(-half / 3, y - 10), tip, 4), east = Brush.Bow(tip, new(half / 3, y - 10), right, 4);
            brush.Inked([.. west, .. east, new(0, y + 3)], leaves, leaves.Deep(0.6f), Line * 0.6f);
            brush.Fill([.. west, new(snowy ? half / 2 : 0, y - 5)], snowy ? Palette.Snow : leaves.Pale(0.2f));
        }
    }

    void Willow(Color leaves)
    {
        var top = Trunk(70, 24, 10)[^1];
        brush.Haze(top + new Vector2(0, 8), 52, 44, leaves.WithAlpha(0.85f));
        foreach (var color in new[] { leaves.Deep(0.4f), leaves.Pale(0.15f) })
            brush.Strokes(Many(9 * detail, () =>
            {
                var reach = chance.Within(42);
                return Brush.Bow(top + Scatter(8, 8), top + new Vector2(reach, -52), top + new Vector2(reach, chance.Range(20, 56)));
            }), Line * 1.1f, color);
    }

    void Bamboo(Color leaves)
    {
        var canes = Many(4 + detail, () => Brush.Bow(Scatter(12, 2), new(chance.Within(14), -60), new Vector2(0, -88) + Scatter(36, 12)));
        brush.Lines(canes, Line * 0.8f, leaves.Deep(0.45f));
        foreach (var color in new[] { leaves.Deep(0.35f), leaves })
            brush.Strokes(Many(22 * detail, () =>
            {
                var stem = chance.Pick<Vector2[]>(canes)[(int)chance.Range(3, 7)] + Scatter(4, 6);
                var leaf = Scatter(20, 6);
                return Brush.Bow(stem, stem + leaf / 2, stem + leaf + new Vector2(0, 9), 4);
            }), Line * 1.7f, color);
    }

    void Palm(Color leaves)
    {
        var top = Trunk(76, 26, 7)[^1];
        foreach (var color in new[] { leaves.Deep(0.4f), leaves })
            brush.Strokes(Enumerable.Range(-3, 7).Select(frond =>
            {
                var tip = new Vector2(MathF.Sin(frond * 0.62f), -MathF.Cos(frond * 0.62f) * 0.7f) * 40 + Scatter(6, 6);
                return Brush.Bow(top, top + tip * 0.6f - new Vector2(0, 16), top + tip);
            }), 8, color);
    }

    void Bare()
    {
        var trunk = Trunk(52, 12);
        foreach (var turn in new[] { -0.8f, 0.8f, -0.2f, 0.25f }) Branch(trunk[MathF.Abs(turn) > 0.5f ? 4 : 6], turn, 27, 1 + detail);
    }

    void Branch(Vector2 from, float angle, float length, int forks)
    {
        var to = from + length * new Vector2(MathF.Sin(angle), -MathF.Cos(angle));
        brush.Line([from, (from + to) / 2 + Scatter(2, 2), to], length * 0.14f, Palette.Bark);
        if (forks <= 1) return;
        foreach (var side in new[] { -1, 1 }) Branch(to, angle * 0.7f + side * chance.Range(0.2f, 0.7f), length * 0.62f, forks - 1);
    }

    Vector2 Scatter(float across, float down) => new(chance.Within(across), chance.Within(down));

    static T[] Many<T>(int count, Func<T> make) => [.. Enumerable.Range(0, count).Select(_ => make())];
}
