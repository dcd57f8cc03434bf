namespace Fenggu.Game;

/// <summary>
/// The first screen of a kind pays for compiling its code, shaping its letters and painting its frame. While the player looks at
/// the title, the first screens are each drawn once beneath it, so that his first clicks are answered as fast as the later ones.
/// </summary>
public static class Rehearsal
{
    const int BeneathTheScene = -1;
    const float FirstPause = 0.4f, Pause = 0.05f;

    static readonly Func<Node>[] Screens =
    [
        () => new CunDangWindow().With(chooser => chooser.Init((_, _) => { }, _ => { })),
        () => new JuBenPage(),
        () => new JueSePage(),
        () => new TianFuPage(),
        () => new HistoryLifePage(),
        () => TestStart.Notice(),
        () => new PanDuanWindow().With(question => question.init("提醒", "确定要这样做吗？")),
    ];

    public static void Begin(Stage stage)
    {
        var wings = stage.Layer(BeneathTheScene);
        wings.RunRoutine(Run(wings));
    }

    static IEnumerable<Wait> Run(Node wings)
    {
        yield return FirstPause;
        foreach (var make in Screens)
        {
            if (TestStart.instance is not { WindowNode.Children.Count: 0, LoadingLayer.Active: false }) yield break;
            // The cover keeps the keys from the screen's buttons.
            wings.Add(make(), new Stack { Modal = true });
            yield return Pause;
            wings.DestroyChildren();
        }
    }
}
