namespace Fenggu.Game;

/// <summary>The shipped rows of all tables, as the content build left them beside the program.</summary>
public static class ContentPack
{
    static readonly Lock Gate = new();

    public static string FilePath => Path.Combine(AppContext.BaseDirectory, "content.pack");

    /// <summary>Loads the pack unless that has been done. A second caller waits for the first, so it can be started early on another thread.</summary>
    public static void Load()
    {
        lock (Gate)
            if (!Catalogue.Database.HasShippedContent) Catalogue.Database.LoadPack(File.ReadAllBytes(FilePath));
    }
}
