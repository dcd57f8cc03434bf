namespace Fenggu.Graphics.Townscape;

/// <summary>
/// What surrounds the yards: lanes, the outer wall and its gate. A hedge of stakes becomes a walled seat as the 将军府 rises.
/// </summary>
static class Precinct
{
    const float South = 1.9f, North = 15.1f, Lane = 8.6f, Half = 18.1f;

    /// <param name="axis">At the picture's foot, due south of the main hall.</param>
    public static void Paint(Site axis, int rank)
    {
        PaintLanes(axis, rank);
        Enclose(axis, rank);
        PaintGate(axis.At(0, South), rank);
        PaintSurroundings(axis, rank);
    }

    static void PaintLanes(Site axis, int rank)
    {
        axis.Track(1.1f, (-20, 0.7f), (-9, 0.8f), (0, 0.7f), (12, 0.6f), (27, 0.9f));
        if (rank >= 3)
        {
            axis.Lawn(new(-Half, South, Half, North));
            axis.Paving(new(-Half + 0.3f, Lane - 0.3f, Half - 0.3f, Lane + 0.4f));
            axis.Paving(new(-0.8f, 1, 0.8f, Lane));
        }
        else
        {
            axis.Track(0.55f, (-Half + 0.4f, Lane), (-8, Lane + 0.15f), (0, Lane), (9, Lane - 0.1f), (Half - 0.4f, Lane));
            axis.Track(0.9f, (0, 0.5f), (0.1f, 4), (0, Lane));
        }
        axis.Crowd(new(-Half + 1, Lane - 0.2f, Half - 1, Lane + 0.2f), rank * 3);
    }

    static void Enclose(Site axis, int rank)
    {
        var walls = new Plot(-Half - 0.1f, South, Half + 0.1f, North);
        if (rank < 3) axis.Pen(walls, 2);
        else axis.YardWall(walls, 2.2f, rank == 6 ? Palette.Pillar.Pale(0.12f) : Palette.Plaster);
        if (rank < 5) return;
        foreach (var east in new[] { -Half + 0.2f, Half - 1 }) axis.At(east, North + 0.1f).Bastion(1.2f, 0.9f, 0.9f).At(0, 0.2f)
            .Hall(0.8f, 0.5f, 2);
    }

    static void PaintGate(Site gate, int rank)
    {
        if (rank < 3) gate.At(0, -0.2f).Shelter(1.5f, 0.45f, rank == 1 ? Roofing.Thatch : new(gate.Style.Tiles), height: 0.9f);
        else gate.At(0, -0.3f).Terrace(2.2f, 0.9f, 0.12f).At(0, 0.1f).Hall(1.9f, 0.7f, rank < 5 ? 1 : 2, MainCourt.Tiles(gate, rank));
        foreach (var side in new[] { -1, 1 })
        {
            if (rank >= 2) gate.At(side * 1.35f, -0.45f).Lantern();
            if (rank >= 3) gate.At(side * 0.85f, -0.65f).Soldier();
            if (rank >= 4) gate.At(side * 2.2f, -0.5f).Que(side, 0.7f + rank * 0.2f);
        }
        for (var cart = 1; cart < rank; cart++) gate.At((cart % 2 * 2 - 1) * (3 + cart * 1.5f), -1.15f).Cart();
        gate.Crowd(new(-3, -1.5f, 3, -0.9f), rank * 2 - 1);
    }

    static void PaintSurroundings(Site axis, int rank)
    {
        axis.Grove(new(-Half - 6, North + 0.5f, Half, North + 1.6f), 46, height: 1.4f);
        axis.Heath(new(-Half - 7, 7, -Half - 1.2f, 14), 5);
        axis.At(-Half - 5.4f, 13.4f).Crag(4.6f, 3, 3);
        var brook = axis.Stream(1.1f, (Half + 3, 13), (Half + 1.6f, 9), (Half + 2.3f, 6), (Half + 2, 3), (Half + 3.4f, 0.6f),
            (Half + 4, -1.5f));
        axis.Water(brook);
        axis.Banks(brook, _ => true);
        axis.At(Half + 3.3f, 0.45f).Bridge(2.2f, 0.6f);
        axis.Fields(new(Half + 3.4f, 2, Half + 7, 6));
        foreach (var north in new[] { 2.6f, 6.4f }) axis.At(Half + 1, north).Tree(TreeKind.Willow, 2);
        axis.At(-11, 0.6f).Pedlar();
        axis.At(13, 0.6f).Horse(ridden: rank > 1);
        if (axis.Season == Season.Spring) axis.At(-Half - 2, 8).KiteFlyer();
    }
}
