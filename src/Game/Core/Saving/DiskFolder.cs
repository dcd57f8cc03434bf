using System.Collections.Concurrent;

namespace Fenggu.Game;

/// <summary>The data folder on the disk. Files are written off the frame, one after the other; reading sees what still waits.</summary>
public sealed class DiskFolder(string path) : DataFolder
{
    readonly ConcurrentDictionary<string, DataFile> waiting = [];
    readonly HashSet<string> unwritten = [];
    Task writing = Task.CompletedTask;

    public override string Place => Path.GetFullPath(path);

    public override string PathOf(string name) =>
        IsPlainName(name) ? Path.Combine(path, name) : throw new IOException($"Not a file of the data folder: {name}");

    public override byte[]? Read(string name) => waiting.TryGetValue(name, out var file) ? file.Bytes : ReadFile(PathOf(name));

    public override byte[]? ReadPrevious(string name)
    {
        writing.Wait();
        return ReadFile(SafeFile.PreviousOf(PathOf(name)));
    }

    public override void Write(params DataFile[] files)
    {
        foreach (var file in files) waiting[file.Name] = file;
        writing = writing.ContinueWith(_ => WriteNow(files), TaskScheduler.Default);
    }

    public override bool Flush()
    {
        writing.Wait();
        var isWhole = unwritten.Count == 0;
        unwritten.Clear();
        return isWhole;
    }

    void WriteNow(DataFile[] files)
    {
        // Or a slow disk would fall ever further behind, and he who leaves the game would wait for all of it.
        if (files.All(IsReplaced)) return;
        unwritten.UnionWith(files.Select(file => file.Name));
        try
        {
            SafeFile.Write([.. files.Select(file => (PathOf(file.Name), file.Bytes))], SealedFile.IsWhole);
            unwritten.ExceptWith(files.Select(file => file.Name));
        }
        catch (Exception error)
        {
            Log.Warning($"Saving failed: {error.Message}");
            ReportFailure();
        }
        foreach (var file in files) waiting.TryRemove(KeyValuePair.Create(file.Name, file));
    }

    bool IsReplaced(DataFile file) => waiting.GetValueOrDefault(file.Name) != file;

    static byte[]? ReadFile(string file)
    {
        try
        {
            return File.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (UnauthorizedAccessException error)
        {
            throw new IOException(error.Message, error);
        }
    }
}
