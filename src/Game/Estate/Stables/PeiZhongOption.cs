namespace Fenggu.Game;

/// <summary>One of the player's horses, and how often it can still be bred.</summary>
public sealed class PeiZhongOption : Button
{
    static readonly Color Spent = Color.Bytes(82, 4, 0), Left = Color.Bytes(1, 82, 0);
    readonly ItemIcon icon = new(108);
    readonly Text name = new("", 42) { Wrap = false, Grow = 1 }, grade = new("", 36, Theme.Faded) { Wrap = false };
    readonly Text times = new("", 36) { Wrap = false };

    public PeiZhongOption()
    {
        Padding = (20, 0, 32, 0);
        Margin = 5;
        Add(new HBox(22) { icon, name, grade, times });
    }

    public bool CanBreed { get; private set; }

    public void Init(M_S_BaoWu baoWu, bool isChosen, Action<M_S_BaoWu> clicked)
    {
        var model = baoWu.f_baowu;
        var left = Breeding.TimesLeft(baoWu);
        CanBreed = left > 0;
        icon.Show(model);
        name.Value = baoWu.f_showname;
        name.Color = model.f_rare.NameColor();
        grade.Value = $"{model.f_rare}";
        times.Value = $"剩余{left}次";
        times.Color = CanBreed ? Left : Spent;
        Skin = isChosen ? Skins.ChosenCard : Skins.Card;
        Clicked = () => clicked(baoWu);
    }
}
