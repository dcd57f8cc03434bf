namespace Fenggu.Graphics.Townscape;

/// <summary>A capital of green-glazed roofs under the mountains, whose stream feeds its moat.</summary>
sealed class HillCapital(Diorama diorama, List<Facility> facilities) : Town(diorama, facilities, 9, 60)
{
    protected override int GateStoreys => 3;

    protected override void PaintLand()
    {
        Land.At(2, 0).Heath(new(0, 0, 22, 2.5f), 4);
        Land.At(37, 0).Heath(new(0, 0, 6, 1), 2);
        Land.At(52, 1).Heath(new(0, 0, 10, 3), 2);
        Land.At(-5, 16).Heath(new(0, 0, 10, 4), 3);
        Land.Track(0.8f, (Gate + 3, -0.2f), (22, 1.5f), (10, 2.2f), (4, 4), (2, 10));
        Flood(Land.Stream(1.2f, [(2.7f, 21.3f), (4.2f, 19.5f), (7, 16), (7.2f, 7.5f), .. MoatBetween(9.5f, 60), (68, 3)]));
        Land.Fields(new(11, 2.6f, 20, 3.5f));
        Land.Fields(new(43, 0.2f, 52, 3.4f));
        Land.At(25.5f, 0.6f).Hamlet();
        Land.At(15, 1.8f).Cart();
        PaintMountains();
        PaintUpperTown();
        Row(42, 58, 6, null, 4);
        Row(11, 25, 6, null, 4);
    }

    // The upper band lies on a shelf of the mountain: stairs climb its retaining wall, and rock breaks through between the wards.
    void PaintUpperTown()
    {
        const float Rise = 0.85f;
        var foot = Land.At(Walls.Middle, UpperBand - 1.75f);
        foot.Block(Walls.Width, 0.1f, Rise, Buildings.Stone.Deep(0.1f));
        Ramparts.Courses(foot, Walls.Width, Rise, 0, Buildings.Stone, bricks: true);
        foot.Up(Rise).Railing(Walls.Width, 0.1f, Palette.Plaster);
        foreach (var plot in Taken.Where(plot => plot.South > foot.Place.Y))
            Buildings.Stairs(Land.At(plot.Middle + 1.2f, foot.Place.Y), 3.2f, Rise);
        foreach (var (west, east) in new[] { (9.5f, 12.4f), (22, 27.5f) })
        {
            var knoll = new Plot(west, UpperBand, east, NorthWall);
            Taken.Add(knoll);
            Land.Lawn(knoll.Grown(-0.2f));
            Land.At(knoll.Middle, 25).Crag(knoll.Width + 3, 4.6f, 4);
            Land.At(knoll.Middle + 0.5f, 22.6f).Crag(knoll.Width + 0.6f, 2.6f, 3);
            Land.Grove(knoll.Grown(-0.5f) with { North = 22 }, (int)knoll.Width + 2);
        }
        Land.At(24.4f, 20).Terrace(1.5f, 1, 0.3f, 0.5f).At(0, 0.2f).Hall(1, 0.6f, storeys: 3);
    }

    void PaintMountains()
    {
        (float East, float North, float Height)[] peaks =
        [
            (-6, 23, 6.6f), (0, 23.5f, 6), (4.5f, 24.5f, 4.6f), (-5, 19, 4.4f), (3, 21.5f, 3.4f), (2.5f, 0, 3.4f), (7.5f, -0.6f, 2),
            (64, 0, 5), (59, -0.4f, 3.2f), (55, -0.5f, 1.8f), (63, 7.5f, 3),
        ];
        foreach (var (east, north, height) in peaks)
        {
            var foot = Land.At(east, north);
            foot.Crag(height * 1.35f + 1, height, 5);
            foot.Grove(new(-height / 2, -0.7f, height / 2, -0.1f), (int)height + 1, TreeKind.Pine, 1.2f);
        }
        Land.At(3.3f, 20.6f).Waterfall(2.7f);
        foreach (var (east, north) in new[] { (-6, 22.4f), (0, 22.9f), (5, 24), (-4.5f, 18.4f) }) Land.At(east, north).Mist(3.4f);
        Land.At(-0.5f, 19).Terrace(1.9f, 1.1f, 0.4f, 0.5f).At(0, 0.2f).Hall(1.2f, 0.75f, storeys: 3);
    }
}
