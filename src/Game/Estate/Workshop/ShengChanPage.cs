namespace Fenggu.Game;

/// <summary>生产: the workshop's page, with the blueprints that the player holds and how well each grade succeeds.</summary>
[Help("冶兵坊")]
public sealed class ShengChanPage() : ShelfPage<ShengChanOption>(Workshop.Kinds.Select(kind => $"{kind}"))
{
    M_S_FuDiSheShi facility = null!;

    protected override M_S_FuDiSheShi Facility => facility;

    public static void UpdateTuZhi() => (GamePage.Current as ShengChanPage)?.Refresh();

    public static void SelectTuZhi(M_S_ShengChanTuZhi tuZhi) => GameWindow.ShowShengChanWindow().init(tuZhi);

    public void init(M_S_FuDiSheShi sheShi) => facility = sheShi;

    protected override void WriteNotes()
    {
        Notes.Add(Lacquer.Caption("打出精品的把握", 40));
        foreach (var grade in (Rare[])[Rare.凡品, Rare.上品, Rare.珍品])
        {
            var bar = Lacquer.Bar(grade.LightColor(), 14).Grown();
            var percent = Workshop.FinePercent(grade);
            bar.Value = percent / 100f;
            var figure = new Text($"{percent}%", 36, Theme.Cream) { Wrap = false, MinWidth = 84, Align = Align.End };
            Notes.Add(new HBox(16) { new Text($"{grade}图纸", 36, grade.LightColor()) { Wrap = false }, bar, figure });
        }
    }

    protected override void FillShelf(bool keepOffset)
    {
        ItemType? kind = KindShown is { } index ? Workshop.Kinds[index] : null;
        var blueprints = Workshop.Blueprints(kind);
        Corner.Value = kind == null ? "武器图纸" : $"{kind}图纸";
        Shelf.EmptyText = "没有图纸。比武、剿匪可得图纸，也可向主记兑换。";
        Shelf.init(blueprints.Count, (place, row) => row.init(blueprints[place]), keepOffset);
    }
}
