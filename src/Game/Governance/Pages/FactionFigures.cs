namespace Fenggu.Game;

/// <summary>A faction at a glance: its ruler under his banner, the sums over its cities, and its land on the map.</summary>
sealed class FactionFigures : HBox
{
    /// <param name="troops">A city's; its garrison's soldiers unless given.</param>
    public FactionFigures(M_S_ShiLi faction, Func<M_S_City, int>? troops = null) : base(gap: 48)
    {
        var cities = faction.GetCities();
        var map = TerritoryMap.Of(cities, 950, city => PageJump.From(this, () => GamePage.ShowCity(city)));
        Align = Align.Start;
        Add(new VBox(20) { Ruler(faction), Means(faction, cities, troops ?? (city => city.Soldiers())) }.Grown(), map);
    }

    static HBox Ruler(M_S_ShiLi faction)
    {
        var ruler = faction.GetJunZhu();
        var facts = new VBox(16)
        {
            OnLacquer("君主", Pale(new NameLink().Show(ruler))),
            OnLacquer("国号", new Text(faction.f_guohao == "" ? "—" : faction.f_guohao, color: Theme.Cream)),
            OnLacquer("治所", Pale(new NameLink().Show(faction.f_isfinished ? null : ruler?.GetSuoShuCity()))),
        };
        var portrait = new PortraitFrame(290, 350, ruler?.BanShen());
        return new HBox(36) { Background = Art.DarkPanel, Padding = 40, Children = { portrait, facts.Grown(), Banner.Of(faction, 150) } };
    }

    static Section Means(M_S_ShiLi faction, List<M_S_City> cities, Func<M_S_City, int> troops) => new("国力", gap: 20)
    {
        new Well
        {
            new Grid(2, 30)
            {
                new Field("城市", cities.Count),
                new Field("武将", M_S_WuJiang.By_shili(faction.f_name).Count(person => person.f_npctype.IsWuJiang())),
                new Field("资金", cities.Sum(city => (long)city.f_zijin)), new Field("资金岁入", cities.Sum(city => city.ZiJinIn())),
                new Field("粮食", cities.Sum(city => (long)city.f_liangcao)), new Field("粮食岁入", cities.Sum(city => city.LiangCaoIn())),
                new Field("兵力", cities.Sum(troops)), new Field("最大兵力", cities.Sum(city => city.f_maxbingli)),
            },
        },
        new StatBar("天下城池").With(bar => bar.Show(cities.Count, M_S_City.All.Count, $"{cities.Count}/{M_S_City.All.Count}")),
    };

    static NameLink Pale(NameLink link) => link.With(name => name.Label.Color = Theme.Cream);

    static Field OnLacquer(string label, Node value) => new(label, value) { Label = { Color = Theme.Gold } };
}
