namespace Fenggu.Game;

/// <summary>
/// The first screen of a kind pays for compiling its code, shaping its letters and painting its frame. While the player looks at the
/// title or the loading screen, screens are each drawn once beneath it, so that his first clicks are answered as fast as the later ones.
/// </summary>
public static class Rehearsal
{
    const int BeneathTheScene = -1;
    const float FirstPause = 0.4f, Pause = 0.05f;

    static readonly Action<Node>[] TitleScreens =
    [
        wings => wings.Add(new CunDangWindow()).Init((_, _) => { }, _ => { }),
        wings => wings.Add(new JuBenPage()),
        wings => wings.Add(new JueSePage()),
        wings => wings.Add(new TianFuPage()),
        wings => wings.Add(new HistoryLifePage()),
        wings => wings.Add(TestStart.Notice()),
        wings => wings.Add(new PanDuanWindow()).init("提醒", "确定要这样做吗？"),
        wings => WithSomeChoices(() => wings.Add(new NewGamePage())),
        wings => WithSomeChoices(() => wings.Add(new AttributeWindow()).init()),
        wings => WithSomeChoices(() => wings.Add(new ShiLiWindow()).Init(_ => { })),
    ];

    // Between them they have most of the blocks that a life's screens are made of.
    static readonly Action<Node>[] LifeScreens =
    [
        wings => wings.Add(new ZhuJuePage()),
        wings =>
        {
            wings.Add(new CharacterPage());
            CharacterPage.Init(ZhuJue.I);
        },
        wings => wings.Add(new CityPage()).init(M_S_City.All[0]),
    ];

    static Stack Wings => Stage.Current.Layer(BeneathTheScene);

    static bool IsTitleIdle => TestStart.instance is { WindowNode.Children.Count: 0, LoadingLayer.Active: false };

    public static void Begin(Stage stage) =>
        stage.Layer(BeneathTheScene).RunRoutine(Show(TitleScreens.TakeWhile(_ => IsTitleIdle)).Prepend(FirstPause));

    /// <summary>Steps for the loading screen, once the tables hold the life.</summary>
    public static IEnumerable<Wait> OfLife() => Show(LifeScreens);

    static IEnumerable<Wait> Show(IEnumerable<Action<Node>> screens)
    {
        foreach (var open in screens)
        {
            var wings = Wings.Add(new Stack());
            Guard.Run<Node>(wings, open);
            // The cover keeps the keys from the screen's buttons.
            wings.Add(new Stack { Modal = true });
            yield return Pause;
            wings.Destroy();
        }
    }

    // Neither the player's choices nor his dice may remember it.
    static void WithSomeChoices(Action open)
    {
        var (chosen, scenario) = (StartGameInfo.Info, M_JB_JuBen.All[0]);
        StartGameInfo.Info = new() { juBen = scenario, jueSe = M_G_ZhuJue.All[0], shiLi = Roles.DefaultFaction(scenario) };
        Session.Aside(open);
        StartGameInfo.Info = chosen;
    }
}
