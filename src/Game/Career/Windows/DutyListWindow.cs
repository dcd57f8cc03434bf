namespace Fenggu.Game;

/// <summary>Where a duty can be done: what it is, takes and pays on the left, the places on the right.</summary>
public abstract class DutyListWindow : Window
{
    readonly HBox columns = new(32) { Grow = 1, Align = Align.Stretch };
    readonly string place;

    /// <param name="place">The facility that a click on a city leads to.</param>
    protected DutyListWindow(string title, string icon, int days, string place, string reward, string remark) : base(Wide, Tall)
    {
        this.place = place;
        Title = title;
        var emblem = new Lacquer { new Picture(icon, 380, 380).Aligned(Align.Center), new Text(remark, 36, Theme.Cream) };
        emblem.Justify = Align.Center;
        var terms = new Well(8) { new Field("耗时", DayWords.Of(days)), new Field("地点", place), new Divider(), new Text(reward, 36) };
        columns.Add(new VBox(20) { emblem.Grown(), terms }.Sized(width: 560));
        Body.Add(columns);
    }

    public void GoCity(HuoDongCityInfo info)
    {
        Close();
        TargetLocation.SetCityTarget(info.City.f_name, place);
    }

    protected void ShowCities(List<HuoDongCityInfo> cities, Action<HuoDongCityOption, HuoDongCityInfo> fill) =>
        ShowRows(cities, fill, "眼下无处可去。");

    protected void ShowRows<TRow, T>(List<T> places, Action<TRow, T> fill, string whenEmpty) where TRow : Node, new()
    {
        var list = new ScrollViewContentVertical<TRow>(HuoDongCityOption.RowHeight, gap: 8) { EmptyText = whenEmpty, Padding = 12 };
        columns.Add(list).init(places.Count, (index, row) => fill(row, places[index]));
    }
}
