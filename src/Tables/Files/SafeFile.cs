namespace Fenggu.Tables;

/// <summary>Files that must survive a killed process and a full disk.</summary>
public static class SafeFile
{
    /// <summary>Where <see cref="Write"/> keeps what the file held before.</summary>
    public static string PreviousOf(string path) => path + ".previous";

    /// <summary>
    /// Writes to a new file, flushes it to the disk, reads it back and only then renames it. At every moment the path holds
    /// either the old bytes or the new ones.
    /// </summary>
    /// <exception cref="IOException">Or <see cref="UnauthorizedAccessException"/>: the file is as it was.</exception>
    public static void Write(string path, byte[] bytes)
    {
        var fresh = path + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        try
        {
            using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            if (!File.ReadAllBytes(fresh).AsSpan().SequenceEqual(bytes)) throw new IOException($"{fresh} did not read back as written.");
            if (File.Exists(path)) File.Replace(fresh, path, PreviousOf(path));
            else File.Move(fresh, path);
        }
        finally
        {
            if (File.Exists(fresh)) File.Delete(fresh);
        }
    }
}
