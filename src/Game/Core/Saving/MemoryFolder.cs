namespace Fenggu.Game;

/// <summary>A data folder that lasts as long as the object: for tests, samples and simulations.</summary>
public sealed class MemoryFolder : DataFolder
{
    readonly Dictionary<string, (DataFile? Last, DataFile? Previous)> files = [];

    public override string Place => "（内存）";

    public override string PathOf(string name) => name;

    public override byte[]? Read(string name) => files.GetValueOrDefault(name).Last?.Bytes;

    public override byte[]? ReadPrevious(string name) => files.GetValueOrDefault(name).Previous?.Bytes;

    public override void Write(params DataFile[] written)
    {
        foreach (var file in written) files[file.Name] = (file, files.GetValueOrDefault(file.Name).Last);
    }
}
