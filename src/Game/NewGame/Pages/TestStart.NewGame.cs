namespace Fenggu.Game;

// The pages on the way into a new life, and the talents.
public sealed partial class TestStart
{
    public static void ShowJuBenPage() => TurnTo(new JuBenPage());

    public static void ShowJueSePage() => TurnTo(new JueSePage());

    public static void ShowNewGamePage() => TurnTo(new NewGamePage());

    public static TouXiangWindow ShowTouXiangWindow() => ShowWindow(new TouXiangWindow());

    public static AttributeWindow ShowAttributeWindow() => ShowWindow(new AttributeWindow());

    public static ShiLiWindow ShowShiLiWindow() => ShowWindow(new ShiLiWindow());

    static void TurnTo(Page page)
    {
        SE.Page.Play();
        ShowPage(page);
    }
}
