namespace Fenggu.Game;

/// <summary>人事: picks one of the player's cities for an official. No screen opens it at present.</summary>
[Unopened]
public sealed class CityRenShiWindow : Window
{
    static readonly string[][] ColumnPages =
        [["武将", "郡尉", "郡丞"], ["兵力", "最大兵力", "士气"], ["繁荣", "规模"], ["资金", "粮食"], ["设施", "人口", "耐久"]];

    readonly CityScrollView cityScrollView = new();
    M_S_WuJiang? _JunCheng;

    public CityRenShiWindow() : base(Wide, Tall)
    {
        Title = "选择城市";
        Body.Add(cityScrollView);
    }

    public void init(M_S_WuJiang juncheng)
    {
        _JunCheng = juncheng;
        var governed = M_S_City.FindEntities(city => city.f_shili == ZhuJue.I.f_shili && city.IsGovernedByPlayer());
        cityScrollView.Init(governed, (index, city, row) => row.init(city, index, SelectCity));
        var place = 0;
        foreach (var (page, columns) in ColumnPages.Index())
            foreach (var column in columns)
                cityScrollView.AddItem(page, place++, column, column == "最大兵力" ? "最大" : column, SortSize.小);
        cityScrollView.ShowScrollView();
    }

    public void SelectCity(string cityname)
    {
        SE.Click.Play();
        GameWindow.ShowRenShiAnPaiWindow().init(_JunCheng, M_S_City.Require(cityname));
        Close();
    }
}
