namespace Fenggu.Samples;

/// <summary>The real scenes, for samples and tests: open one, then open what is to be seen on it.</summary>
public static class SampleGame
{
    public static TestStart Title()
    {
        GameApp.Furnish(Stage.Current);
        GameScenes.LoadScene(Scenes.TestStart);
        return TestStart.instance!;
    }

    /// <summary>The game scene on a tab, with its first year begun: of the life in the tables, or of a new one if there is none.</summary>
    public static void Play(int tab = MainUI.DiTuTab)
    {
        if (!Option.Exists) QuickLife.Start();
        GameApp.Furnish(Stage.Current);
        MainUI.ToggleIndex = tab;
        // An empty history would open the character page, only for another tab to close it again.
        if (tab != MainUI.ZhuJueTab) GamePage.histories.Add(new("", null, _ => { }));
        GameScenes.BackToGame();
        new Driver().Advance(0.3f);
    }
}
