namespace Fenggu.Game;

/// <summary>The units of a city's garrison, beside its strength as a whole.</summary>
public sealed class CityTroopsTab : HBox
{
    readonly Stack summary = new() { Width = 760 };
    readonly ScrollViewContentVertical<LianWuChangOption> junduiScrollView = new(TroopRow.RowHeight, gap: 16)
    {
        Padding = 20, EmptyText = "城中没有驻军",
    };

    public CityTroopsTab() : base(gap: 64)
    {
        Align = Align.Stretch;
        Add(summary, new Section("驻军") { junduiScrollView }.Grown());
    }

    public void ShowJunDui(M_S_City city)
    {
        var units = city.GetBuQus();
        summary.DestroyChildren();
        summary.Add(new VBox(44) { CityInfoTab.View(city), CityInfoTab.Arms(city) });
        junduiScrollView.init(units.Count, (index, row) => row.init(units[index]));
    }
}
