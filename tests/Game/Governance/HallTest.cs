namespace Fenggu.Game.Tests;

/// <summary>The player in his hall, in 袁绍's three cities, reading and clicking as he would.</summary>
public abstract class HallTest : GameTest
{
    protected HallTest(Standing standing = Standing.Ruler) => Player = GovernanceSamples.Sit(standing);

    protected Driver Player { get; }

    protected static M_S_City Home => Domain.Home;

    protected static M_S_City Other => Domain.OfFaction().Elsewhere()[0];

    protected void Click(params string[] captions)
    {
        Player.Settle();
        foreach (var caption in captions)
        {
            Player.Click(caption);
            Player.Settle();
        }
    }

    /// <summary>What stands behind a label; the topmost one, if it is shown more than once.</summary>
    protected string Figure(string label) => WordsOf(Player.All<Field>().Last(field => field.Label.PlainText == label).Content);

    /// <summary>What a table says of one of its rows.</summary>
    protected string Cell(string row, string column) => CellAt(row, column).PlainText;

    protected Text CellAt(string row, string column)
    {
        var place = Player.All<MultipleScrollTitle>().ToList().FindLastIndex(title => Driver.CaptionOf(title) == column);
        return Rows.Last(shown => shown.NameLable.Value == row).Cells.ElementAt(place);
    }

    protected IEnumerable<MultipleScrollOption> Rows => Player.All<MultipleScrollOption>();

    protected List<string> RowNames => [.. Rows.Select(row => row.NameLable.Value)];

    protected bool CanClick(string caption) => Player.Clickables().Any(offer => offer.Caption == caption);

    /// <summary>The picture that tells a button from its neighbours.</summary>
    protected static string? SignOf(Button button) => button.ActiveDescendants().OfType<Picture>().First().Path;

    protected static string WordsOf(Node node) =>
        string.Join(' ', node.ActiveDescendants().Prepend(node).OfType<Text>().Select(text => text.PlainText).Where(words => words != ""));
}
