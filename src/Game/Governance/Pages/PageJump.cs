namespace Fenggu.Game;

/// <summary>Leads from a row of a page to another page, and keeps this one, sorted and scrolled as it is, for the way back.</summary>
static class PageJump
{
    public static void From(Node row, Action open)
    {
        SE.Page.Play();
        var page = Lookup.IsOpen ? null : row as Page ?? row.Ancestor<Page>();
        page?.Active = false;
        open();
        if (page != null) GamePage.SetBackAction(() => page.Active = true);
    }

    public static Action? Link<T>(Node table, T? subject, Action<T> open) where T : Row =>
        subject == null ? null : () => From(table, () => open(subject));

    public static CityScrollView Cities(List<M_S_City> cities, params string[] pages)
    {
        var table = new CityScrollView();
        table.Init(cities, (index, city, row) => row.init(city, index, _ => From(row, () => GamePage.ShowCity(city))));
        table.SetLink("势力", city => Link(table, city.GetShiLi(), GamePage.ShowShiLiInfo));
        table.SetLink("太守", city => Link(table, city.GetTaiShou(), governor => GamePage.ShowCharacter(governor)));
        table.ShowPages(pages);
        return table;
    }

    public static WuJiangScrollView Generals(List<M_S_WuJiang> generals, params string[] pages)
    {
        var table = new WuJiangScrollView();
        table.Init(generals, (index, general, row) =>
        {
            row.ShowsSelection = false;
            row.Silent = true;
            row.init(general, index, _ => From(row, () => GamePage.ShowCharacter(general)));
        });
        table.SetLink("势力", general => Link(table, general.GetShiLi(), GamePage.ShowShiLiInfo));
        table.SetLink("所属", general => Link(table, general.GetSuoShuCity(), city => GamePage.ShowCity(city)));
        table.ShowPages(pages);
        return table;
    }
}
