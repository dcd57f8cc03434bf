namespace Fenggu.Game;

/// <summary>Switches between the scenes. Without a stage it does nothing.</summary>
public static class GameScenes
{
    const float HeldAt = 0.9f;

    /// <summary>What the last load in steps reported.</summary>
    public static float progressValue { get; private set; }

    public static void LoadScene(Scenes scenes)
    {
        if (GameApp.HasStage) Stage.Current.Load(MakerOf(scenes));
    }

    public static void BackToGame() => LoadScene(Scenes.MainTest);

    /// <summary>A routine that reports progress below 0.9, then 1, and only then lets the new scene in.</summary>
    public static IEnumerable<Wait> LoadSceneAsync(Scenes scenes, Action<float>? progress = null)
    {
        progressValue = 0;
        if (!GameApp.HasStage) yield break;
        var load = Stage.Current.LoadInSteps([0], MakerOf(scenes), hold: true);
        while (!load.IsDone)
        {
            progressValue = load.Progress < HeldAt ? load.Progress : 1;
            load.Hold = progressValue < 1;
            progress?.Invoke(progressValue);
            yield return 0.01f;
        }
    }

    public static IEnumerable<Wait> BackToGameAsync(Action<float>? progress = null) => LoadSceneAsync(Scenes.MainTest, progress);

    static Func<Node> MakerOf(Scenes scene) => scene switch
    {
        Scenes.TestStart => () => new TestStart(),
        Scenes.MainTest => () => new GameController(),
        Scenes.BattleTest => () => new BattleManager(),
        Scenes.DanTiaoTest => () => new DanTiaoManager(),
        Scenes.SheZhanTest => () => new SheZhanManager(),
        Scenes.HuiYi => () => new HuiYiManager(),
        _ => throw new ArgumentOutOfRangeException(nameof(scene)),
    };
}
