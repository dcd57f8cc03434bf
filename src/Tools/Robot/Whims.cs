namespace Fenggu.Tools;

/// <summary>One act without a purpose: mostly a click on what is new, sometimes a key, the wheel, a drag or a word.</summary>
sealed class Whims(Hand hand, Dice dice)
{
    static readonly Key[] Keys =
    [
        Key.Enter, Key.Enter, Key.Space, Key.Tab, Key.Digit1, Key.Digit2, Key.Digit3, Key.Left, Key.Right, Key.Up, Key.Down,
        Key.Home, Key.End, Key.PageUp, Key.PageDown, Key.Plus, Key.Minus, Key.Backspace,
    ];

    static readonly string[] Words = ["云", "诸葛", "司马", "子龙", "曹", "操", "", " ", "Li", "12", "<b>", "长长长长长长长长长"];

    /// <summary>How often it leaves the HUD alone.</summary>
    public int StayingPercent { get; init; }

    public void Follow()
    {
        var isDone = dice.Range(0, 100) switch
        {
            < 8 => Press(Key.Escape),
            < 14 => Press(dice.Pick(Keys)),
            < 19 => WithAny(hand.Reachable<Node>(IsScrolled), node => hand.Wheel(node, dice.Range(-8, 5))),
            < 22 => WithAny(hand.Reachable<Node>(node => IsScrolled(node) || node is Slider), DragAcross),
            < 26 => WithAny(hand.Offers, offer => hand.Hover(offer.Node)),
            < 28 => WithAny([Somewhere(Stage.Canvas)], hand.ClickAt),
            < 40 => WithAny(hand.Reachable<TextField>(), field => hand.Type(field, dice.One(Words))),
            _ => false,
        };
        if (!isDone && hand.Offers.Count > 0) hand.Click(hand.Curiosity.Choose(Tempting()));
    }

    /// <summary>The HUD has a dozen buttons, and would lure the robot out of every room before it has seen much of it.</summary>
    List<Clickable> Tempting()
    {
        if (StayingPercent == 0 || dice.Range(0, 100) >= StayingPercent) return hand.Offers;
        return hand.Offers.FindAll(offer => offer.Node.Ancestor<MainUI>() == null) is [_, ..] inside ? inside : hand.Offers;
    }

    static bool IsScrolled(Node node) => node is ScrollView { MaxOffset: > 0 } or Camera || node.Wheeled != null || node.Dragged != null;

    bool Press(Key key)
    {
        hand.Press(key);
        return true;
    }

    bool WithAny<T>(List<T> things, Action<T> act)
    {
        if (things.Count > 0) act(dice.One(things));
        return things.Count > 0;
    }

    void DragAcross(Node node) => hand.Drag(Somewhere(node.VisibleBounds), Somewhere(node.VisibleBounds));

    Vector2 Somewhere(Rect box) => box.TopLeft + box.Size * new Vector2(dice.Range(0f, 1f), dice.Range(0f, 1f));
}
