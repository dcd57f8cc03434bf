namespace Fenggu.Game;

/// <summary>兵种图: the types of one line from the first to the best, and on each arrow what the step takes for a hundred men.</summary>
public sealed class BingZhongTu : Well
{
    const int Company = 100;

    readonly List<BingZhongTuButton> buttons = [];
    readonly M_S_BuQu unit;
    readonly Action<M_G_BingZhong> clicked;
    M_G_BingZhong picked;

    public BingZhongTu(M_S_BuQu unit, Action<M_G_BingZhong> clicked)
    {
        this.unit = unit;
        this.clicked = clicked;
        picked = unit.f_bingzhong;
        Justify = Align.Center;
        Align = Align.Center;
        Add(M_G_BingZhong.FindEntities(type => type.f_bingzhongtu == picked.f_bingzhongtu && type.f_qianzhibingzhong == "").Select(Branch));
    }

    public M_G_BingZhong GetCurrentBingZhong() => picked;

    /// <summary>Whether it is the type of the unit that the tree was made for.</summary>
    public bool IsCurrentBuDui(M_G_BingZhong type) => type == unit.f_bingzhong;

    /// <summary>Whether soldiers of the unit are ready to become of this type.</summary>
    public bool IsRedPoint(M_G_BingZhong type) => TroopUpgrade.IsOpenTo(unit, type);

    public void SelectBingZhong(M_G_BingZhong type) => clicked(type);

    public void SetCurrentBingZhong(M_G_BingZhong type)
    {
        picked = type;
        foreach (var button in buttons) button.ShowPicked(button.Kind == type);
    }

    static VBox Step(M_G_BingZhong from, M_G_BingZhong to)
    {
        static Text Line(string words, Color color) => new(words, Theme.Small, color) { Align = Align.Center, Wrap = false };
        var head = new Picture(Art.Arrow, 52, 52) { Tint = Theme.Ochre, Rotation = 90, Margin = (-22, 0, 0, 0) };
        var step = new VBox
        {
            Line("每百人", Theme.Faded), Line($"经验{from.f_cost * Company}", Theme.Ink),
            new HBox { new Box(Theme.Ochre) { Height = 8, Grow = 1 }, head },
        };
        step.Add(TroopUpgrade.Prices(to).Select(price => Line($"{price.Name}{Mathf.RoundToInt(price.Each * Company)}", Theme.Ink)));
        return step.Sized(width: 230);
    }

    HBox Branch(M_G_BingZhong type)
    {
        buttons.Add(new(type, this));
        var branch = new HBox(12) { buttons[^1] };
        if (type.Successors.Count > 0)
            branch.Add(new VBox(12) { Children = { type.Successors.Select(next => new HBox(12) { Step(type, next), Branch(next) }) } });
        return branch;
    }
}
