namespace Fenggu.Game;

/// <summary>A city's figures: who holds it, its people, its arms, its treasury and what it is known for.</summary>
public sealed class CityInfoTab : HBox
{
    const float LabelWidth = 150, ViewWidth = 760;
    const string None = "—";

    public CityInfoTab() : base(gap: 64) => Align = Align.Start;

    public void Show(M_S_City city)
    {
        DestroyChildren();
        Add(
            new VBox(Theme.Gap) { View(city), Rule(city) }.Sized(width: ViewWidth),
            new VBox(44) { People(city), Arms(city) }.Grown(),
            new VBox(44) { Treasury(city), Renown(city.f_city) }.Grown(1.15f));
    }

    internal static PortraitFrame View(M_S_City city) => new(ViewWidth, 420, CityScenery.PictureOf(city.f_city));

    static HBox Rule(M_S_City city)
    {
        var (standing, standingColor) = city.GuanXiText();
        var governor = city.GetTaiShou();
        var facts = new VBox(22)
        {
            OnLacquer("太守", Link(new NameLink().Show(governor))),
            OnLacquer("势力", Link(new NameLink().Show(city.GetShiLi()))),
            OnLacquer("状态", new Text($"{city.f_status}", color: city.f_status == CityStatus.平常 ? Color.White : CityPage._Alert)),
            OnLacquer("影响", new Text(standing, color: standingColor)),
        };
        var portrait = new PortraitFrame(300, path: governor?.TouXiang());
        return new HBox(44) { Background = Art.DarkPanel, Padding = (44, 56), Children = { portrait, facts.Grown() } };
    }

    static Section People(M_S_City city) => new("民生", gap: 22)
    {
        Fact("规模", city.f_guimo),
        Fact("人口", city.f_renkou),
        Gauge("繁荣", city.f_fanrongdu, city.f_fanrongdumax, Theme.Ochre),
        Fact("武将", city.GetWuJiangs().Count),
        Fact("设施", city.Buildings().Count()),
    };

    internal static Section Arms(M_S_City city) => new("军备", gap: 22)
    {
        Gauge("兵力", city.Soldiers(), city.f_maxbingli, Theme.Vermilion),
        Gauge("士气", city.f_shiqi, 100, Theme.Jade),
        Gauge("耐久", city.f_naijiu, city.f_maxnaijiu, Theme.Azure),
    };

    static Section Treasury(M_S_City city) => new("钱粮", gap: 22)
    {
        new Well(18)
        {
            Ledger("", [.. new[] { "现存", "收入", "支出" }.Select(head => head.Colored(Theme.Faded))]),
            new Divider(),
            Account("资金", city.f_zijin, city.ZiJinIn(), city.ZiJinOut()),
            Account("粮食", city.f_liangcao, city.LiangCaoIn(), city.LiangCaoOut()),
        },
    };

    static Section Renown(M_G_City city) => new("风物", gap: 22)
    {
        Fact("特殊设施", city.SpecialFacility ?? None, LabelWidth),
        Fact("特产", city.f_techan?.f_showname ?? None, LabelWidth),
        Fact("兵种设施", M_G_BingZhong.FirstBy_city(city)?.f_jianzhuname ?? None, LabelWidth),
        new Field("学舍", Names(city.f_tezhengs.FindAll(feature => feature.EndsWith("学堂"))), LabelWidth),
        new Field("武器图纸", Names(city.f_tuzhis_name.ConvertAll(name => M_S_ShengChanTuZhi.Require(name).f_showname)), LabelWidth),
        new Field("名物", Names(city.f_mingwus_name.ConvertAll(name => M_G_BaoWu.Require(name).f_showname)), LabelWidth),
    };

    /// <summary>A line ends only between two names.</summary>
    static Node Names(List<string> names) => names.Count == 0
        ? new Text(None)
        : new WrapBox(0) { names.Select((name, i) => new Text(i < names.Count - 1 ? name + "·" : name) { Wrap = false }) }.Grown();

    static Field Fact(string label, object value, float labelWidth = 0) => new(label, value, labelWidth);

    static Field OnLacquer(string label, Node value) => new(label, value) { Label = { Color = Theme.Gold } };

    static NameLink Link(NameLink link) => link.With(name => name.Label.Color = Theme.Cream);

    static StatBar Gauge(string label, int value, int max, Color color) => new StatBar(label, color: color).With(bar =>
    {
        bar.Figure.MinWidth = 270;
        bar.Show(value, max, $"{value}/{max}");
    });

    static HBox Account(string goods, int stock, int income, int expense) =>
        Ledger(goods, [$"{stock}", $"{income}", $"{expense}".Colored(income < expense ? CityPage._Alert : Theme.Ink)]);

    static HBox Ledger(string label, string[] cells) => new()
    {
        new Text(label, 36, Theme.Faded) { Width = 90 },
        cells.Select(cell => new Text(cell) { Grow = 1, Align = Align.End, Wrap = false }),
    };
}
