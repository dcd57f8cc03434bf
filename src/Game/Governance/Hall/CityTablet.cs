namespace Fenggu.Game;

/// <summary>The tablet over the hall: the city's name and what it has to spend.</summary>
sealed class CityTablet : HBox
{
    public CityTablet() : base(gap: 52)
    {
        Background = Art.DarkPanel;
        Padding = (64, 26);
    }

    public void Show(M_S_City city)
    {
        DestroyChildren();
        Add(new Text($"{city.ShowName()}政厅", 72, Theme.Gold) { Face = FontFace.Brush, Wrap = false, LetterSpacing = 8 },
            Figure("资金", $"{city.f_zijin}{Balance(city.ZiJinIn() - city.ZiJinOut())}"),
            Figure("粮食", $"{city.f_liangcao}{Balance(CitySettlement.GrainBalance(city))}"),
            Figure("繁荣", $"{city.f_fanrongdu}"),
            Figure("耐久", $"{city.f_naijiu}/{city.f_maxnaijiu}"),
            Figure("政令", $"{Option.I.f_zhengling}"));
    }

    static string Balance(int yearly) => $"<size=34> {yearly:岁余 +0;岁亏 0}</size>".Colored(yearly < 0 ? CityPage._Alert : Color.Rgb(0x9CD49A));

    static VBox Figure(string label, string value) => new()
    {
        new Text(label, Theme.Small, Theme.Gold.WithAlpha(0.8f)) { Wrap = false, LineSpacing = 1.2f },
        new Text(value, 44, Theme.Cream) { Wrap = false, LineSpacing = 1.2f },
    };
}
