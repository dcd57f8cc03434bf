namespace Fenggu.Graphics;

/// <summary>A capital of green-glazed roofs under the mountains, whose stream feeds its moat.</summary>
sealed class HillCapital(Diorama diorama, List<Facility> facilities) : Town(diorama, facilities, 9, 60)
{
    protected override int GateStoreys => 3;

    protected override void PaintLand()
    {
        Land.Track(0.8f, (Gate + 2, 0), (22, 1.5f), (10, 2.2f), (4, 4), (2.2f, 8.5f));
        Land.Water(Land.Stream(1.2f, [(1.5f, 22), (4.5f, 19.5f), (7, 16), (7.2f, 7.5f), .. MoatBetween(9.5f, 60), (68, 3)]));
        Land.Fields(new(11, 2.7f, 22, 3.9f));
        Land.Fields(new(43, 0.2f, 52, 3.4f));
        Land.At(25.5f, 1.7f).Hamlet();
        Land.At(15, 1.8f).Cart();
        PaintMountains();
        Row(42, 58, 6, null, 4);
        Row(11, 25, 6, null, 4);
    }

    void PaintMountains()
    {
        (float East, float North, float Height)[] peaks =
        [
            (-6, 23, 6.6f), (0, 23.5f, 6), (4.5f, 24.5f, 4.6f), (-5, 19, 4.4f), (3, 21.5f, 2.6f), (2.5f, 0, 3.4f), (7.5f, -0.6f, 2),
            (64, 0, 5), (59, -0.4f, 3.2f), (55, -0.5f, 1.8f), (63, 7.5f, 3),
        ];
        foreach (var (east, north, height) in peaks)
        {
            var foot = Land.At(east, north);
            foot.Crag(height * 1.35f + 1, height, 5);
            foot.Grove(new(-height / 2, -0.7f, height / 2, -0.1f), (int)height + 1, TreeKind.Pine, 1.2f);
        }
        Land.At(-0.5f, 19).Terrace(1.9f, 1.1f, 0.4f, 0.5f).At(0, 0.2f).Hall(1.2f, 0.75f, storeys: 3);
    }
}
