namespace Fenggu.Game;

/// <summary>One button of a group of which exactly one is chosen.</summary>
public sealed class NewGameOption : Toggle
{
    NewGameOption(string caption) : base(caption)
    {
        Height = 76;
        MinWidth = 150;
        Padding = (28, 0);
        Skin = Plate(Color.White);
        OnSkin = Plate(Color.Bytes(151, 195, 178));
    }

    /// <summary>Where there is nothing to choose, it is a plain text.</summary>
    public static Node Row<T>(List<T> choices, T current, Action<T> changed) where T : Enum
    {
        if (choices is [var only]) return new Text($"{only}");
        var group = new Tabs(choices.Select(choice => new NewGameOption($"{choice}")), index => changed(choices[index]));
        group.SelectQuietly(choices.IndexOf(current));
        return group;
    }

    static Skin Plate(Color color) => new(Art.Option(color)) { TextColor = Theme.Ink };
}
