namespace Fenggu.Game;

/// <summary>The three tabs of the old faction page.</summary>
static class RealmFacts
{
    static List<M_S_City> Held => ZhuJue.ShiLi?.GetCities() ?? [];

    public static Node Faction()
    {
        var ruler = ZhuJue.ShiLi?.GetJunZhu();
        var figures = new Grid(2, 44)
        {
            new Field("势力", new NameLink().Show(ZhuJue.ShiLi)), new Field("君主", new NameLink().Show(ruler)),
            new Field("城池", Held.Count), new Field("武将", ZhuJue.ShiLi?.Officers().Count ?? 0),
            new Field("资金", Held.Sum(city => city.f_zijin)), new Field("粮草", Held.Sum(city => city.f_liangcao)),
            new Field("兵力", Held.Sum(city => city.Soldiers())), new Field("人口", Held.Sum(city => city.f_renkou)),
            new Field("你的官阶", ZhuJue.I.f_guanjie), new Field("你的贡献", ZhuJue.I.f_gongxian),
        };
        return new Well { new HBox(56) { new PortraitFrame(440, 560, ruler?.BanShen()), figures.Grown() } };
    }

    public static Node Cities() => new ScrollView
    {
        Held.Select(city => new Well
        {
            Margin = (0, 0, 0, 12),
            Children =
            {
                new Grid(4, Theme.Gap)
                {
                    new HBox { new NameLink().Show(city) }, new Field("太守", new NameLink().Show(city.GetTaiShou())),
                    new Field("兵力", city.Soldiers()), new Field("繁荣度", city.f_fanrongdu),
                },
            },
        }),
    };

    public static Node Fellows() => new ScrollView
    {
        new WrapBox(Theme.Gap) { (ZhuJue.City?.GetWuJiangs() ?? []).Select(person => new RenWuNPC().With(face => face.init(person))) },
    };
}
