namespace Fenggu.Tools;

/// <summary>
/// A folder on the disk that writes only when it is flushed. A robot saves a hundred times for each load, and packing the saves that
/// the next one replaces would take a quarter of its time. What it loads has still been through the disk.
/// </summary>
sealed class SparingFolder(string path) : DataFolder
{
    readonly DiskFolder disk = new(path);
    readonly OrderedDictionary<string, DataFile> held = [];

    public override string Place => disk.Place;

    public override string PathOf(string name) => disk.PathOf(name);

    public override byte[]? Read(string name) => held.TryGetValue(name, out var file) ? file.Bytes : disk.Read(name);

    public override byte[]? ReadPrevious(string name) => disk.ReadPrevious(name);

    public override void Write(params DataFile[] files)
    {
        foreach (var file in files) held[file.Name] = file;
    }

    public override bool Flush()
    {
        if (held.Count > 0) disk.Write([.. held.Values]);
        held.Clear();
        return disk.Flush();
    }
}
