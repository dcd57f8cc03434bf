namespace Fenggu.Graphics.Townscape;

/// <summary>A town of white walls and canals, on a southern river among rice fields.</summary>
sealed class RiverTown(Diorama diorama, List<Facility> facilities) : Town(diorama, facilities, -2.5f, 50)
{
    static readonly Plot LongCanal = new(-2.5f, UpperBand - 1.65f, 50, UpperBand - 0.6f);
    static readonly Plot[] CrossCanals = [new(10, SouthWall + 0.7f, 11.2f, NorthWall), new(22.8f, SouthWall + 0.7f, 24, LongCanal.North)];

    protected override void PaintLand()
    {
        PaintRiver();
        PaintCanals();
        Land.Fields(new(54, 13.2f, 61, 17));
        Land.Fields(new(54.3f, -0.3f, 67, 2.2f));
        Land.At(55.5f, 2.9f).Tree(TreeKind.Willow);
        Land.Track(0.6f, (58.5f, 5), (59.5f, 3.2f), (63, 2.9f), (68, 3));
        Land.At(55.5f, 18).Hamlet();
        Land.At(54.6f, 22).Crag(6, 3.6f, 4);
        Land.Grove(new(0, -0.4f, 6, 0.2f), 4, TreeKind.Willow, 1.9f);
        Land.At(-8, 25).Crag(6, 3.8f, 4);
        Land.Heath(new(-8, 17, -4.5f, 24.5f), 5);
        Row(0, 19, 6, TreeKind.Willow, 3.2f);
        Row(38, 49, 6, TreeKind.Willow, 3.2f);
    }

    void PaintRiver()
    {
        Flood(Shore(
            (-6, 5), (6, 5.3f), (14, 4.9f), (21, 5.1f), (Gate - 3.6f, 3.3f), (Gate - 1, 2.3f), (Gate + 4.5f, 2.3f), (Gate + 7.5f, 4.2f),
            (41, 5.2f), (49, 5.2f), (51.3f, 7), (51.4f, 15), (51.8f, 21), (54, 23), (53, 20.5f), (52.7f, 15), (53, 7), (52, 3), (53.5f, -1),
            (50, -2), (40, -1), (Gate + 5.5f, 0.5f), (Gate, 0.6f), (24, -0.8f), (14, -1.5f), (8, 0), (3, 0.9f), (-4, 0.6f)));
        Land.Lotus(new(1, 3.6f, 5, 4.6f));
        Land.Lotus(new(45, 3.8f, 48.5f, 4.8f));
        foreach (var (east, north) in new[] { (7, 1.3f), (13.5f, 2.4f), (42, 1.6f) }) Land.At(east, north).Boat(sails: true);
        foreach (var (east, north) in new[] { (3.5f, 1.8f), (9.5f, 3.9f), (18.5f, 3.5f), (20, 1), (46, 2.4f), (39.5f, 3.6f) })
            Land.At(east, north).Boat();
        Land.At(16.5f, 4.2f).Bridge(0.8f, 1.6f, hump: 0);
        Land.At(16.4f, 4.7f).Person();
        Land.At(17.3f, 5.5f).Jars(3);
        foreach (var pool in new Plot[] { new(22, 2.6f, 23.6f, 3.4f), new(49.5f, 0.8f, 51.5f, 1.8f) }) Land.Fowl(pool);
    }

    Vector2[] Shore(params (float East, float North)[] points)
    {
        var shore = new Contour([.. points.Select(point => Land.Point(point.East, point.North))]);
        return Array.ConvertAll(shore.Spaced((int)(shore.Length / 12)), point => Noise.Warp(point, 70, 12));
    }

    void PaintCanals()
    {
        Land.Water([.. CrossCanals.Append(LongCanal).Select(canal => Land.Flat(canal))]);
        foreach (var entrance in Taken.Where(plot => plot.South > LongCanal.South))
            Land.At(entrance.Middle + 2, LongCanal.South - 0.15f).Bridge(1.5f, 1.3f, 0.15f);
        foreach (var canal in CrossCanals)
        {
            Taken.Add(canal.Grown(0.1f));
            foreach (var north in Site.Spread(LowerBand - 0.9f, canal.North - 4, 4.8f))
            {
                Land.At(canal.Middle, north).Bridge(2, 0.55f, 0.35f);
                Land.At(canal.Middle, north + 0.3f, 0.35f).Person();
            }
            Land.At(canal.West - 0.1f, 12).Tree(TreeKind.Willow);
            Land.At(canal.Middle, LongCanal.South + 0.4f).Boat();
        }
        Land.At(39.5f, LongCanal.South + 0.5f).Boat();
    }
}
