namespace Fenggu.Game;

/// <summary>功过: one mark of merit or demerit, lit when it has been earned.</summary>
public sealed class GongGuoSprite : Stack
{
    readonly Color lit;

    public GongGuoSprite(Color lit)
    {
        this.lit = lit;
        Width = 20;
        Height = 20;
        Rotation = 45;
    }

    public GongGuoSprite Init(bool isOn)
    {
        Background = new Surface(isOn ? lit : Color.Clear, 2, lit.WithAlpha(isOn ? 1 : 0.6f));
        return this;
    }

    public static HBox Row(string caption, int earned, int slots, Color lit)
    {
        var marks = Enumerable.Range(0, slots).Select(index => new GongGuoSprite(lit).Init(index < earned));
        return new(14) { new Text(caption, Theme.Small, lit) { Wrap = false }, marks };
    }
}
