namespace Fenggu.Samples;

/// <summary>The game without a window, the same on every run: for tests, samples, simulations and the robot.</summary>
public static class Headless
{
    /// <summary>
    /// For the rules alone: shipped content, a seeded session, a fixed date, and an empty data folder in memory unless a real one is
    /// named. Nothing is shown, and continuations run at once.
    /// </summary>
    public static void Start(ulong seed, string? dataFolder = null)
    {
        Stage.Reset();
        WallClock.Fixed = new DateTime(2026, 1, 1, 12, 0, 0);
        ID.Reset();
        DataFolder.Use(dataFolder == null ? new MemoryFolder() : new DiskFolder(dataFolder));
        DB.SavingOff = false;
        GameBGM.Stop();
        ContentPack.Load();
        DB.Clear();
        Session.Begin(seed);
        Ads.Connect(new LocalHost());
    }

    /// <summary>The same on an empty stage with the layers that outlive scenes. Time passes when the driver moves it.</summary>
    public static Driver StartWithStage(ulong seed, string? dataFolder = null)
    {
        Start(seed, dataFolder);
        GameApp.Furnish(Stage.Current);
        return new Driver();
    }
}
