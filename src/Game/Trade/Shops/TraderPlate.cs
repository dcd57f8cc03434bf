namespace Fenggu.Game;

/// <summary>The man behind the counter, and how the player's standing in the city bears on the prices.</summary>
public sealed class TraderPlate : Lacquer
{
    readonly PortraitFrame banshen = new(414, 600) { Margin = (0, 0, 0, 12) };
    readonly Text name = Caption("", 52).With(text => text.Align = Align.Center);
    readonly Text standing = new("", 36, Theme.Cream) { Align = Align.Center, Wrap = false, ShrinkToFit = true };
    readonly Text terms = new("", Theme.Small, Theme.Gold) { Align = Align.Center };

    public TraderPlate()
    {
        Width = 470;
        Padding = 28;
        Add(banshen, name, standing, terms);
    }

    public void Show(M_S_WuJiang trader, M_S_City city, string terms)
    {
        var (word, color) = city.GuanXiText();
        banshen.Path = trader.BanShen();
        name.Value = trader.FullName();
        standing.Value = $"{city.ShowName()} · {word.Colored(color)} {city.f_guanxi}";
        this.terms.Value = terms;
    }
}
