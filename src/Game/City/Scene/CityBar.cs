namespace Fenggu.Game;

/// <summary>The bar under the city view: where the player is, who rules there, what he can do, and the way out.</summary>
[Help("城中")]
public sealed class CityBar : HBox
{
    readonly CityNameLabel cityName = new();
    readonly Text sheshiming = new("", 56, Theme.Gold) { Face = FontFace.Brush, Wrap = false, LetterSpacing = 6 };
    readonly NameLink faction = new(), governor = new();
    readonly Text hint = new("", Theme.Small, Theme.Gold.WithAlpha(0.75f)) { Grow = 1, Align = Align.End, Wrap = false };
    readonly GameButton chucheng, likai;

    public CityBar(Action showDetail, Action exitCity, Action exitFacility) : base(gap: 36)
    {
        Height = 120;
        Padding = (24, 0, 40, 0);
        Background = Theme.Ebony;
        chucheng = GameButton.Primary("出城", exitCity);
        likai = GameButton.Primary("离开", exitFacility);
        likai.Shortcut = Key.Escape;
        likai.IsHarmless = true;
        Add(cityName, sheshiming, Labelled("势力", faction), Labelled("太守", governor), hint);
        Add(new HelpButton(this), new GameButton("城市详情", showDetail), chucheng, likai);
        GameTutor.RegisterListener("离开", likai);
    }

    public void ShowStreets() => Show("", "点击匾额，进入城中各处");

    public void ShowFacility(string name, bool hasPeople) => Show(name, hasPeople ? "点击人物，上前叙话" : "此处眼下无人");

    protected override void Draw(ICanvas canvas)
    {
        canvas.DrawBox(new(0, 0, Size.X, 3), Theme.Gold.WithAlpha(0.8f));
        canvas.DrawBox(new(0, 7, Size.X, 1.5f), Theme.Gold.WithAlpha(0.3f));
    }

    static Field Labelled(string label, NameLink link) => new(label, link) { Label = { Color = Theme.Gold.WithAlpha(0.75f) } };

    void Show(string facility, string advice)
    {
        var city = M_S_City.GetEntity(Option.I.f_city);
        cityName.Value = Option.I.f_city;
        sheshiming.Value = facility;
        hint.Value = advice;
        sheshiming.Active = facility != "";
        likai.Active = facility != "";
        chucheng.Active = facility == "";
        faction.Show(city?.GetShiLi()).Label.Color = Theme.Cream;
        governor.Show(city?.GetTaiShou()).Label.Color = Theme.Cream;
    }
}
