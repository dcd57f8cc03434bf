namespace Fenggu.Graphics.Townscape;

enum Arm { 步兵, 骑兵, 弓兵, 弓骑兵 }

/// <summary>One man of the ranks, 100 units tall on foot, with his feet at the origin.</summary>
sealed record Solider(Arm Arm, Color Cloth, RanksPose Pose)
{
    static readonly Color Skin = Color.Rgb(0xEBC9A0), Steel = Color.Rgb(0xDDE2E2), Iron = Color.Rgb(0x4A4F57);

    bool IsMounted => Arm is Arm.骑兵 or Arm.弓骑兵;

    float Stride => Pose switch { RanksPose.Rest => 7, RanksPose.Step => 15, _ => 22 };

    public void Paint(Brush brush)
    {
        if (IsMounted) Horse(brush);
        else brush.Lines([[new(-3, -34), new(-Stride, -2)], [new(4, -34), new(Stride, -2)]], 8, Pigments.Soot);
        var height = (IsMounted ? 32 : 0) + (Pose == RanksPose.Step ? 4 : 0);
        using var seated = brush.At(new(0, -height), 1, Pose == RanksPose.Strike ? 0.14f : 0);
        Body(brush);
        if (Arm is Arm.弓兵 or Arm.弓骑兵) Bow(brush);
        else Spear(brush, IsMounted ? 200 : 150);
        if (Arm == Arm.步兵) brush.Shape("8 -68!, 17 -73!, 26 -68!, 26 -30!, 17 -24!, 8 -30!", Cloth.Pale(0.35f));
    }

    void Body(Brush brush)
    {
        brush.Shape("-9 -76, 9 -75, 13 -50, 17 -26!, -18 -26!, -14 -52", Cloth);
        brush.Box(-10, -68, 19, 17, Iron);
        brush.Line([new(-12, -48), new(12, -48)], 4, Pigments.Gamboge);
        brush.Oval(new(3, -83), 8.5f, 9, Skin);
        brush.Shape("-12 -78!, -10 -94, 1 -100, 11 -93, 12 -88!, -1 -87!", Arm == Arm.弓兵 ? Cloth.Deep(0.25f) : Iron);
        brush.Oval(new(-2, -104), 5, 7, Cloth.Pale(0.1f));
    }

    void Horse(Brush brush)
    {
        var coat = Arm == Arm.骑兵 ? Color.Rgb(0x8A5634) : Color.Rgb(0xE4DCC8);
        Vector2[] Leg(float hip, float swing) => [new(hip, -44), new(hip + swing, -22), new(hip + swing * 0.7f, -1)];
        brush.Lines([Leg(-32, -Stride), Leg(-24, Stride / 2), Leg(22, -Stride / 2), Leg(30, Stride)], 6, coat.Deep(0.45f));
        brush.Stroke(Brush.Bow(new(-40, -62), new(-60, -62), new(-58, -26)), 9, Pigments.Soot);
        brush.Shape("-42 -56, -28 -69, 14 -68, 30 -88, 44 -100!, 54 -92, 68 -74!, 60 -68!, 46 -76!, 38 -48, 16 -36, -30 -38", coat);
        brush.Stroke(Brush.Bow(new(42, -100), new(26, -92), new(16, -68)), 7, Pigments.Soot);
        brush.Shape("-20 -68!, 16 -68!, 14 -42!, -18 -42!", Cloth.Deep(0.2f));
    }

    void Spear(Brush brush, float length)
    {
        var way = Vector2.Normalize(Pose == RanksPose.Strike ? new(1, -0.25f) : new(IsMounted ? 0.4f : 0.1f, -1));
        var grip = new Vector2(14, -52);
        var across = new Vector2(-way.Y, way.X);
        var neck = grip + way * (length - 62);
        brush.Line([grip - way * 44, neck], 2.8f, Palette.Bark);
        brush.Inked([neck - across * 3.5f, neck + way * 20, neck + across * 3.5f], Steel, Site.Ink, 1.2f);
        brush.Oval(neck - way * 4, 4.5f, 5, Cloth);
    }

    void Bow(Brush brush)
    {
        using var aimed = brush.At(new(8, -62), 1, Pose == RanksPose.Strike ? -0.5f : 0.2f);
        var draw = Pose == RanksPose.Strike ? -12 : 12;
        brush.Line([new(12, -40), new(draw, 0), new(12, 40)], 1.2f, Site.Ink);
        brush.Line(Brush.Bow(new(12, -40), new(42, 0), new(12, 40)), 4, Palette.Bark);
        brush.Line([new(-6, -4), new(26, 0)], 7, Cloth.Pale(0.2f));
        if (Pose == RanksPose.Strike) brush.Line([new(draw, 0), new(52, 0)], 2, Site.Ink);
    }
}
