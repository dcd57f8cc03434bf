namespace Fenggu.Game;

/// <summary>The aides at their desks: soldiers on the left, officials on the right, the first nearest.</summary>
sealed class AideRows : Stack
{
    /// <summary>How far from the wall and above the player's desk each one sits, and how wide he looks.</summary>
    static readonly (float Inset, float Rise, float Width)[] Seats = [(0, 0, 440), (370, 70, 360), (680, 130, 300)];

    static readonly Surface Lacquer = new(Color.Rgb(0x2B1512), 4, Theme.Ochre, 3);

    public void Show(List<M_S_WuJiang> soldiers, List<M_S_WuJiang> officials)
    {
        DestroyChildren();
        foreach (var (index, seat) in Seats.Index().Reverse())
        {
            Add(Desk(soldiers[index], ShenFen.郡尉, seat.Width).Anchored(Anchor.BottomLeft, seat.Inset, -seat.Rise));
            Add(Desk(officials[index], ShenFen.郡丞, seat.Width).Anchored(Anchor.BottomRight, -seat.Inset, -seat.Rise));
        }
    }

    static Button Desk(M_S_WuJiang aide, ShenFen post, float width)
    {
        var isVacant = Aides.IsStandIn(aide);
        var figure = new Picture(aide.BanShen(isUnarmed: true, facesLeft: post == ShenFen.郡丞), width, width * 1.2f);
        figure.Tint = isVacant ? Color.Rgb(0x9A8C7C) : Color.White;
        var name = new Text($"{$"{post}".Colored(Theme.Gold)} {(isVacant ? "暂代" : aide.FullName())}", 36, Theme.Cream)
        {
            Align = Align.Center, VerticalAlign = Align.Center, Wrap = false, ShrinkToFit = true,
        };
        var front = new Stack { Height = width * 0.2f, Background = Lacquer, Children = { name } };
        var top = new Box(Color.Rgb(0x8C2F20)) { Height = 14 };
        var desk = new Button(() => GamePage.ShowCharacter(aide)) { Width = width, AccessibleName = aide.FullName() };
        desk.IgnoresPointer = isVacant;
        desk.Add(new VBox { figure, top, front });
        return desk;
    }
}
