namespace Fenggu.Game;

/// <summary>The spouse has a word to say, and the player picks one of the children.</summary>
public abstract class ChildChoiceWindow : Window
{
    protected ChildChoiceWindow(string title, string peiouTalk, List<M_S_JiaZu> children) : base(Medium)
    {
        Title = title;
        var cards = new Grid(JiaZu.MostMinors, Theme.Gap) { Justify = Align.Center };
        cards.Add(children.Select((child, index) => new PeiYangZiNvOption(child, SelectZiSi) { Shortcut = Key.Digit1 + index }));
        Body.Add(new Speaker(JiaZu.PeiOu, peiouTalk), cards);
    }

    public abstract void SelectZiSi(M_S_JiaZu zisi);
}
