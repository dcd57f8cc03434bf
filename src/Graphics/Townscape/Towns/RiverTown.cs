namespace Fenggu.Graphics.Townscape;

/// <summary>The plan with an infirmary: a town on low ground, which canals run through where rice is grown.</summary>
sealed class RiverTown(Diorama diorama, TownFace face) : Town(diorama, face, -2.5f, 50)
{
    static readonly Plot LongCanal = new(-2.5f, UpperBand - 1.65f, 50, UpperBand - 0.6f);
    static readonly Plot[] CrossCanals = [new(10, SouthWall + 0.7f, 11.2f, NorthWall), new(22.8f, SouthWall + 0.7f, 24, LongCanal.North)];

    protected override Site LandmarkSite => Land.At(56, 14.2f);

    protected override void PaintLand()
    {
        if (IsOnRiver) PaintRiver();
        else PaintMoat();
        if (Land.Style.GrowsRice && Face.Backdrop is Backdrop.Plain or Backdrop.Hills or Backdrop.Sea) PaintCanals();
        Land.Fields(new(54.3f, -0.3f, 67, 2.2f));
        Land.At(55.5f, 2.9f).Tree();
        Land.Track(0.6f, (58.5f, 5), (59.5f, 3.2f), (63, 2.9f), (68, 3));
        Upland(54.6f, 23.4f, 3.6f);
        Upland(-8, 25, 3.8f);
        Upland(-6.5f, 19, 2.6f);
        if (Face.Backdrop is Backdrop.Cliffs or Backdrop.Karst or Backdrop.Peaks) Upland(3.5f, -0.4f, 4);
        else Land.Grove(new(0, -0.4f, 6, 0.2f), 4, height: 1.9f);
        Row(0, 19, 6, null, 3.2f);
        Row(38, 49, 6, null, 3.2f);
    }

    void PaintRiver()
    {
        Flood(Land.Shore([.. NearBank(-6, 49), (51.3f, 7), (51.4f, 15), (51.8f, 20.5f), (55, 22.6f), (62, 22.6f), (62, 21.4f),
            (55.4f, 21.4f), (53.1f, 19.8f), (52.7f, 15), (53, 7), (52, 3), (53.5f, -1), (50, -2), .. FarBank,
            (8, 0), (3, 0.9f), (-4, 0.6f)]));
        Land.Reach(6, Gate - 5);
        Land.Reach(Gate + 10, 51);
    }

    void PaintMoat()
    {
        Land.Track(0.8f, (Gate + 1, 0), (40, 0.3f), (50, 0.5f), (54, 2.6f), (59.5f, 3.2f));
        Land.Track(0.8f, (Gate + 4, 0), (18, 0.4f), (7, 0.6f), (0, 2));
        Flood(Land.Stream(1, [(-5, 5), .. MoatBetween(3, 49.5f), (52, 7), (52.2f, 16), (52.6f, 20.5f), (56, 22), (62, 22)]));
        Land.Suburb(6.5f, Gate - 5.5f);
        Land.Suburb(Gate + 9.5f, 51);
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
