namespace Fenggu.Game;

/// <summary>Keeps a second copy of the game out of the data folder. The system lets go of it when the process ends, however it ends.</summary>
public sealed class FolderLock(FileStream? held) : IDisposable
{
    /// <summary>Null when another copy has the folder. Where no lock file can be made nothing can be saved either, and play is allowed.</summary>
    public static FolderLock? Take(string folder)
    {
        var file = Path.Combine(folder, "lock");
        try
        {
            Directory.CreateDirectory(folder);
            return new(new FileStream(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return failure is IOException && File.Exists(file) ? null : new(null);
        }
    }

    public void Dispose() => held?.Dispose();
}
