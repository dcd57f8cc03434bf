namespace Fenggu.Tables;

/// <summary>Files that must survive a killed process and a full disk.</summary>
public static class SafeFile
{
    /// <summary>Where writing keeps what the file held before.</summary>
    public static string PreviousOf(string path) => path + ".previous";

    /// <summary>Whether a new file can be made there, which every write needs.</summary>
    public static bool CanWriteIn(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            File.Create(Path.Combine(folder, "probe"), 1, FileOptions.DeleteOnClose).Dispose();
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>
    /// Writes every file beside its place, flushes it to the disk and reads it back, and only then renames them all, in order.
    /// So a full disk leaves all as they were, and at every moment a path holds either its old bytes or its new ones.
    /// </summary>
    /// <param name="isWhole">What fails this test is replaced without becoming the previous file, which may be the last good one.</param>
    /// <exception cref="IOException">Or <see cref="UnauthorizedAccessException"/>.</exception>
    public static void Write(IReadOnlyList<(string Path, byte[] Bytes)> files, Func<byte[], bool>? isWhole = null)
    {
        try
        {
            foreach (var (path, bytes) in files) Patiently(() => WriteBeside(path, bytes));
            foreach (var (path, _) in files) Patiently(() => PutInPlace(path, isWhole));
        }
        finally
        {
            foreach (var fresh in files.Select(file => FreshOf(file.Path)).Where(File.Exists)) File.Delete(fresh);
        }
    }

    static void PutInPlace(string path, Func<byte[], bool>? isWhole)
    {
        if (File.Exists(path) && isWhole?.Invoke(File.ReadAllBytes(path)) != false) File.Replace(FreshOf(path), path, PreviousOf(path));
        else File.Move(FreshOf(path), path, overwrite: true);
    }

    // Under Windows a virus scanner may still be reading what was just written. Each try looks anew at what is there: one that failed may
    // have moved the old file away already.
    static void Patiently(Action step)
    {
        for (var tries = 20; ; tries--)
        {
            try
            {
                step();
                return;
            }
            catch (Exception failure)
                when (tries > 0 && OperatingSystem.IsWindows() && failure is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(50);
            }
        }
    }

    static string FreshOf(string path) => path + ".new";

    static void WriteBeside(string path, byte[] bytes)
    {
        var fresh = FreshOf(path);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        if (!File.ReadAllBytes(fresh).AsSpan().SequenceEqual(bytes)) throw new IOException($"{fresh} did not read back as written.");
    }
}
