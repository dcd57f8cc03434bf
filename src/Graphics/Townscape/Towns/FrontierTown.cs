namespace Fenggu.Graphics.Townscape;

/// <summary>A town of rammed earth on the northern plain, between millet fields and pasture.</summary>
sealed class FrontierTown(Diorama diorama, List<Facility> facilities) : Town(diorama, facilities, 6, 51)
{
    protected override void PaintLand()
    {
        Land.At(1, 1).Heath(new(0, 0, 22, 2.5f), 3);
        Land.At(36, 0).Heath(new(0, -0.3f, 30, 1.5f), 4);
        Land.At(-7, 20).Heath(new(0, 0, 10, 5), 2);
        Land.At(54, 12).Heath(new(0, 0, 8, 8), 0);
        Land.Track(0.8f, (Gate + 1, 0), (40, 0.9f), (50, 1.4f), (57, 1.6f), (58.9f, 3), (59, 5));
        Land.Track(0.7f, (Gate + 4, 0), (18, 1.6f), (6, 2.6f), (1, 6), (-0.9f, 15.5f));
        Flood(Land.Stream(0.9f,
            [(6, 25), (4.6f, 22.5f), (4.4f, 18), (4.2f, 7), .. MoatBetween(6.5f, 50.5f), (53, 7), (53.2f, 16), (53.4f, 21), (56, 23)]));
        Land.Fields(new(-3, 6, 0, 12.6f));
        Land.Fields(new(1.4f, 7.6f, 3.1f, 13));
        Land.Fields(new(4, -0.4f, 15, 1.4f));
        Land.Fields(new(39, 1.8f, 47, 3.7f));
        Land.At(13.5f, 2.5f).Cart();
        Land.At(19.5f, 1.9f).Hamlet();
        foreach (var east in Site.Spread(41, 45.4f, 1.1f)) Land.At(east, 0.9f + (east - 41) / 18).Camel();
        Land.At(46.3f, 1.2f).Person();
        Row(7, 17, 3.3f, TreeKind.Leafy, 3.4f);
        Row(48, 52, 2.9f, TreeKind.Fir, 1.3f);
        Land.Grove(new(0, 0.3f, 3.5f, 2.5f), 5);
        PaintSteppe();
    }

    void PaintSteppe()
    {
        foreach (var (east, north, height) in
            new[] { (-6.5f, 25.5f, 4.2f), (-1, 26, 3.6f), (-7.5f, 22.6f, 2.6f), (2, 24, 1.8f), (56.5f, 21, 3) })
            Land.At(east, north).Crag(height * 2.2f, height, 4);
        var beacon = Land.At(-2.6f, 23.6f).Bastion(1.3f, 0.9f, 1.9f).At(0, 0.45f);
        beacon.Banner(Pigments.Cinnabar, 0.9f);
        beacon.Smoke(2.4f, Pigments.Ash);
        for (var i = 0; i < 22; i++) Land.Somewhere(new(54.8f, 12.8f, 60, 15.5f)).Sheep();
        Land.At(55.5f, 15.8f).Peasant();
        foreach (var (east, north) in new[] { (55.6f, 17), (57.6f, 16.4f) }) Land.At(east, north).Tent();
        Land.Grove(new(54.3f, 18.5f, 58, 20.5f), 7, TreeKind.Fir);
    }
}
