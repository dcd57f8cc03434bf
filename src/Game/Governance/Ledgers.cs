namespace Fenggu.Game;

/// <summary>
/// Fills the sortable tables of government. A page of columns is written as their names with blanks between them; "name:caption"
/// gives one another heading.
/// </summary>
static class Ledgers
{
    public const string Arms = "兵力 最大兵力:最大 士气", Standing = "繁荣 规模", Stores = "资金 粮食", Works = "设施 人口 耐久";
    public const string FundsFlow = "资金 资金收入:收入 资金支出:支出", GrainFlow = "粮食 粮食收入:收入 粮食支出:支出";
    public const string Ratings = "军事 内政 谋略", Arts = "文才 武艺";

    static readonly Color More = Color.Bytes(8, 116, 0), Less = Color.Bytes(171, 72, 72);

    public static void ShowPages<T, TRow>(this MultipleScrollView<T, TRow> table, params IEnumerable<string> pages)
        where T : Row where TRow : MultipleScrollOption, new()
    {
        var place = 0;
        foreach (var (page, columns) in pages.Index())
            foreach (var column in columns.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                if (column.Split(':') is [var name, var caption])
                    table.AddItem(page, place++, name, caption, caption.Length > 2 ? SortSize.中 : SortSize.小);
                else table.AddItem(page, place++, column);
        table.ShowScrollView();
    }

    /// <param name="chosen">Hears the name of the city whose row was clicked.</param>
    public static void Show(this CityScrollView table, List<M_S_City> cities, Action<string> chosen, params IEnumerable<string> pages) =>
        table.Show(cities, chosen, () => null, pages);

    /// <param name="current">The city whose row is marked.</param>
    public static void Show(
        this CityScrollView table, List<M_S_City> cities, Action<string> chosen, Func<M_S_City?> current, params IEnumerable<string> pages)
    {
        table.Init(cities, (index, city, row) =>
        {
            row.IsChosen = () => city == current();
            row.init(city, index, chosen);
            row.Silent = false;
        });
        table.ShowPages(pages);
    }

    /// <summary>Persons to choose from: the row picks, the face leads to the person's page.</summary>
    public static void Offer(
        this WuJiangScrollView table, List<M_S_WuJiang> persons, Action<M_S_WuJiang> chosen, Func<M_S_WuJiang, bool>? isOpen = null) =>
        table.Init(persons, (index, person, row) =>
        {
            row.init(person, index, chosen);
            row.Enabled = isOpen?.Invoke(person) ?? true;
            row.TouXiang.AccessibleName = "查看";
            row.TouXiang.Clicked = Lookup.LinkTo(person);
        });

    /// <summary>Makes a column known that shows what a figure is planned to become: green for more, red for less.</summary>
    public static void SetPlanColumn(this CityScrollView table, string name, Func<M_S_City, int> now, Func<M_S_City, int> planned) =>
        table.SetColumn(name, planned, city => $"→ {planned(city)}",
            city => planned(city) > now(city) ? More : planned(city) < now(city) ? Less : Color.Black, SortSize.中);
}
