namespace Fenggu.Game;

/// <summary>The game without a window, the same on every run: for tests, samples, simulations and the robot.</summary>
public static class Headless
{
    /// <summary>Shipped content, a seeded session, a fixed date, and an empty data folder in memory unless a real one is named.</summary>
    public static void Start(ulong seed, string? dataFolder = null)
    {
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
}
