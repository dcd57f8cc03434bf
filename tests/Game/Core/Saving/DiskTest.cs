namespace Fenggu.Game.Tests;

/// <summary>A test with a data folder of its own on the disk.</summary>
public abstract class DiskTest : GameTest
{
    protected DiskTest() => Restart();

    protected string Folder { get; } = Directory.CreateTempSubdirectory("fenggu-").FullName;

    protected string ListFile => Path.Combine(Folder, CunDang2Manager.FileName);

    public override void Dispose()
    {
        DataFolder.Use(new MemoryFolder());
        Directory.Delete(Folder, recursive: true);
        base.Dispose();
    }

    /// <summary>Forgets all that isn't on the disk.</summary>
    protected void Restart()
    {
        DataFolder.Use(new DiskFolder(Folder));
        DB.Clear();
    }

    /// <summary>Begins a life that its gold tells from others, saves it, and returns the path of its file.</summary>
    protected static string SaveLife(int slot, int gold)
    {
        // Each life has names of its own only if the clock has moved on.
        WallClock.Fixed = WallClock.Now.AddMinutes(1);
        QuickLife.Start(adjust: choices => choices.slotid = slot).f_gold = gold;
        Assert.True(DB.SaveAndWait());
        return DB.getSavePath(DB.GetCunDang(slot));
    }

    /// <summary>Makes writing a file fail as on a full disk: the new file beside it can't be made.</summary>
    protected static void Obstruct(string file) => Directory.CreateDirectory(file + ".new");

    protected static void Spoil(string file, string how)
    {
        var bytes = File.ReadAllBytes(file);
        File.Delete(file);
        if (how == "flipped") bytes[bytes.Length / 2] ^= 0x10;
        bytes = how switch
        {
            "empty" => [],
            "cut" => bytes[..(bytes.Length / 2)],
            "foreign" => [.. "{}"u8],
            "swapped" => Records.File("", new HistoryList()).Bytes,
            _ => bytes,
        };
        if (how != "missing") File.WriteAllBytes(file, bytes);
    }
}
