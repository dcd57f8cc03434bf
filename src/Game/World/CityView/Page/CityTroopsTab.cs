namespace Fenggu.Game;

/// <summary>The units of a city's garrison.</summary>
public sealed class CityTroopsTab : VBox
{
    readonly StatBar total = new("兵力");
    readonly ScrollViewContentVertical<LianWuChangOption> junduiScrollView = new(TroopRow.RowHeight, gap: 16)
    {
        Columns = 2, Padding = 20, EmptyText = "城中没有驻军",
    };

    public CityTroopsTab() : base(Theme.Gap) => Add(total, junduiScrollView);

    public void Show(M_S_City city)
    {
        var units = city.GetBuQus();
        total.Show(city.Soldiers(), city.f_maxbingli, $"{city.Soldiers()}/{city.f_maxbingli}");
        junduiScrollView.init(units.Count, (index, row) => row.init(units[index]));
    }
}
