namespace Fenggu.Graphics.Townscape;

/// <summary>The plan with a stud farm: a town between fields in the west and pasture in the east.</summary>
sealed class FrontierTown(Diorama diorama, TownFace face) : Town(diorama, face, 6, 51)
{
    static readonly (float East, float North, float Height)[] Heights =
        [(-6.5f, 25.5f, 4.2f), (-1, 26, 3.6f), (-7.5f, 22.6f, 2.6f), (2, 24, 1.8f), (55.5f, 23, 3)];

    protected override Site LandmarkSite => Land.At(56.7f, 13.2f);

    protected override void PaintLand()
    {
        Land.At(-7, 20).Heath(new(0, 0, 10, 5), 2);
        if (IsOnRiver) PaintRiver();
        else PaintMoat();
        Land.Fields(new(-3, 6, 0, 12.6f));
        Land.Fields(new(1.4f, 7.6f, 3.1f, 13));
        Land.Track(0.7f, (2, 5.8f), (0.6f, 8), (-0.9f, 15.5f));
        foreach (var (east, north, height) in Heights) Upland(east, north, height);
        if (Land.Style.HasHerds) PaintSteppe();
    }

    void PaintRiver()
    {
        Flood(Land.Shore([.. NearBank(-4, 50), (52.5f, 7), (52.6f, 15), (52.8f, 20), (56, 22), (62, 22), (62, 21), (56, 21),
            (53.9f, 19.4f), (53.7f, 15), (54, 7), (53, 3), (54.5f, -1), (51, -2), .. FarBank, (-4, -1.5f)]));
        Land.Reach(4, Gate - 5);
        Land.Reach(Gate + 10, 52);
        Row(8, 20, 6, null, 3.6f);
    }

    void PaintMoat()
    {
        Land.At(1, 0).Heath(new(0, 0, 22, 1), 2);
        Land.Track(0.8f, (Gate + 1, 0), (40, 0.3f), (50, 0.5f), (57, 1.6f), (58.9f, 3), (59, 5));
        Land.Track(0.7f, (Gate + 4, 0), (18, 0.4f), (7, 0.6f), (3, 3), (2, 6));
        Flood(Land.Stream(Land.Style.Barrenness < 1 ? 0.9f : 0.55f, [(5.6f, 24), (4.6f, 22), (4.4f, 18), (4.2f, 7),
            .. MoatBetween(6.5f, 50.5f), (53, 7), (53.2f, 16), (53.6f, 20), (57, 21.4f), (62, 21)]));
        Land.Suburb(6.5f, Gate - 5.5f);
        Land.Suburb(Gate + 9.5f, 54);
        Land.At(13.5f, 0.5f).Cart();
    }

    void PaintSteppe()
    {
        var beacon = Land.At(-2.6f, 23.6f).Bastion(1.3f, 0.9f, 1.9f).At(0, 0.45f);
        beacon.Standard(1.1f);
        beacon.Smoke(2.4f, Pigments.Ash);
        for (var i = 0; i < 18; i++) Land.Somewhere(new(-6, 19.6f, 2, 21.6f)).Sheep();
        Land.At(1, 20.6f).Peasant();
    }
}
