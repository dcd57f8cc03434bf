namespace Fenggu.Game;

/// <summary>The preview of a city: who holds it, how it fares, what it is known for.</summary>
public sealed class ZsCityWindow : TravelPreview
{
    const float LabelWidth = 110, FigureWidth = 280;
    readonly PortraitFrame TouXiang = new(210, 230);
    readonly NameLink TaiShou = new(), ShiLi = new();
    readonly Text ZhuangTai = Badge(), YingXiangLi = Badge();
    readonly Field GuiMo = new("规模", "", LabelWidth), RenKou = new("人口");
    readonly StatBar FanRongDu = Bar("繁荣度", Theme.Ochre), BingLi = Bar("兵力", Theme.Vermilion);
    readonly StatBar ShiQi = Bar("士气", Theme.Jade), NaiJiu = Bar("耐久", Theme.Azure);
    readonly WrapBox TeZhengs = new(10) { new Text("风物", 36, Theme.Faded) { Wrap = false, Margin = (0, 0, 10, 0) } };
    M_S_City city = null!;

    public ZsCityWindow()
    {
        var state = new HBox(28) { new Field("状态", new Stack { ZhuangTai }), new Field("影响力", new Stack { YingXiangLi }) };
        var holder = new VBox(18) { new Field("太守", TaiShou), new Field("势力", ShiLi), state };
        var figures = new Well { new Grid(2, 24) { GuiMo, RenKou }, FanRongDu, BingLi, ShiQi, NaiJiu };
        Body.Add(new HBox(32) { TouXiang, holder.Grown() }, figures, TeZhengs);
        Buttons.Add("详情", ShowDetail).Silent = true;
    }

    public void init(string cityName, MapPath? path)
    {
        city = M_S_City.Require(cityName);
        Title = city.ShowName();
        ShowHolder(city.GetTaiShou());
        ZhuangTai.Value = $"{city.f_status}";
        ZhuangTai.Color = city.f_status == CityStatus.平常 ? Color.White : CityPage._Alert;
        city.SetCityGuanXiText(YingXiangLi);
        GuiMo.Value = $"{city.f_guimo}";
        RenKou.Value = $"{city.f_renkou}";
        Show(FanRongDu, city.f_fanrongdu, city.f_fanrongdumax);
        Show(BingLi, city.Soldiers(), city.f_maxbingli);
        Show(ShiQi, city.f_shiqi, 100);
        Show(NaiJiu, city.f_naijiu, city.f_maxnaijiu);
        if (city.f_city.f_tezhengs.Count > 0)
            TeZhengs.Add(M_G_CityTeZheng.By_city(city.f_city).Select(feature => new Chip(feature.f_showname, feature.f_rare.DarkColor())));
        Plan(city, path);
    }

    public void ShowDetail()
    {
        SE.Page.Play();
        Visit(() => GamePage.ShowCity(city));
    }

    // The colours of state and standing are made for a dark ground.
    static Text Badge() => new("", Theme.Small) { Background = new Surface(Theme.Ebony, 8), Padding = (16, 2), Wrap = false };

    static StatBar Bar(string label, Color color) =>
        new(label, color: color) { Label = { MinWidth = LabelWidth }, Figure = { MinWidth = FigureWidth } };

    static void Show(StatBar bar, int value, int max) => bar.Show(value, max, $"{value}/{max}");

    void ShowHolder(M_S_WuJiang? governor)
    {
        TouXiang.Path = governor?.TouXiang();
        Lead(TaiShou.Show(governor));
        Lead(ShiLi.Show(governor == null ? null : city.GetShiLi()));
    }
}
