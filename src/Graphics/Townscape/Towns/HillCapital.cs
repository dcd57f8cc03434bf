namespace Fenggu.Graphics.Townscape;

/// <summary>The plan with an observatory: a wide town with its landmark within the walls, and a stream in the west.</summary>
sealed class HillCapital(Diorama diorama, TownFace face) : Town(diorama, face, 9, 60)
{
    static readonly Plot Park = new(20.4f, UpperBand, 29.4f, NorthWall - 0.4f);

    protected override Site LandmarkSite => Land.At(24.9f, UpperBand + 0.1f);

    bool IsMountainous => Face.Backdrop is Backdrop.Peaks or Backdrop.Cliffs or Backdrop.Karst;

    /// <summary>It springs from a fall, or else comes from beyond the picture.</summary>
    (float, float)[] Brook => IsMountainous
        ? [(2.7f, 21.3f), (4.2f, 19.5f), (7, 16), (7.2f, 7.5f)]
        : [(-10, 21), (-5, 21.6f), (0, 22), (4.2f, 20), (7, 16), (7.2f, 7.5f)];

    protected override void PaintLand()
    {
        PaintPark();
        Land.At(-5, 16).Heath(new(0, 0, 10, 4), 3);
        if (IsOnRiver) PaintRiver();
        else PaintMoat();
        foreach (var (east, north, height) in new[] { (-6, 23, 6.6f), (0, 23.5f, 6), (4.5f, 24.5f, 4.6f), (-5, 19, 4.4f) })
            Upland(east, north, height);
        if (IsMountainous) PaintMountainside();
        else Land.At(-0.5f, 18.6f).Hamlet();
        Row(42, 58, 6, null, 4);
        Row(11, 25, 6, null, 4);
    }

    // Open ground sets the landmark off from the wards.
    void PaintPark()
    {
        Land.Lawn(Park.Grown(-0.2f));
        Land.Grove(Park.Grown(-0.5f) with { South = 24.4f }, 9, height: 1.8f);
        foreach (var east in new[] { Park.West + 0.8f, Park.East - 0.8f })
            foreach (var north in Site.Spread(Park.South + 0.6f, 23.4f, 1.8f)) Land.At(east, north).FineTree(1.2f);
        Taken.Add(Park);
    }

    void PaintRiver()
    {
        Flood(Land.Shore([.. NearBank(7, 68), (72, 3), (70, -2), .. FarBank, (8, -1.5f), (-2, -1), (-2, 3), (3, 3.6f)]),
            Land.Stream(1.2f, [.. Brook, (7, 3)]));
        Land.Reach(7, Gate - 5);
        Land.Reach(Gate + 10, 62);
        if (IsMountainous) Upland(65, -0.5f, 4.4f);
    }

    void PaintMoat()
    {
        Land.At(2, 0).Heath(new(0, 0, 22, 1), 3);
        Land.Track(0.8f, (Gate + 3, -0.2f), (22, 0.4f), (10, 0.7f), (4, 4), (2, 10));
        Flood(Land.Stream(1.2f, [.. Brook, .. MoatBetween(9.5f, 60), (68, 3)]));
        Land.Suburb(10, Gate - 5.5f);
        Land.Suburb(Gate + 9.5f, 57);
        Land.At(15, 0.5f).Cart();
        foreach (var (east, north, height) in new[] { (2.5f, 0, 3.4f), (64, 0, 5), (59.5f, -0.4f, 3.2f) }) Upland(east, north, height);
    }

    void PaintMountainside()
    {
        PaintShelf();
        Upland(3, 21.5f, 3.4f);
        var knoll = new Plot(9.5f, UpperBand, 12.4f, NorthWall);
        Taken.Add(knoll);
        Land.Lawn(knoll.Grown(-0.2f));
        Upland(knoll.Middle, 24.5f, 3.8f);
        Land.Grove(knoll.Grown(-0.5f) with { North = 22 }, 4);
        Land.At(3.3f, 20.6f).Waterfall(2.7f);
        foreach (var (east, north) in new[] { (-6, 22.4f), (0, 22.9f), (5, 24), (-4.5f, 18.4f) }) Land.At(east, north).Mist(3.4f);
        Land.At(-0.5f, 19).Terrace(1.9f, 1.1f, 0.4f, 0.5f).At(0, 0.2f).Hall(1.2f, 0.75f, storeys: (int)Face.Size);
    }

    // The upper band lies on a shelf of the mountain: stairs climb its retaining wall.
    void PaintShelf()
    {
        const float Rise = 0.85f;
        var foot = Land.At(Walls.Middle, UpperBand - 1.75f);
        foot.Block(Walls.Width, 0.1f, Rise, Buildings.Stone.Deep(0.1f));
        Ramparts.Courses(foot, Walls.Width, Rise, 0, Buildings.Stone, bricks: true);
        foot.Up(Rise).Railing(Walls.Width, 0.1f, Palette.Plaster);
        foreach (var plot in Taken.Where(plot => plot.South > foot.Place.Y && plot != Park))
            Buildings.Stairs(Land.At(plot.Middle + 1.2f, foot.Place.Y), 3.2f, Rise);
    }
}
