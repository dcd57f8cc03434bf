namespace Fenggu.Tables.Tests;

public sealed class SafeFileTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    string Slot => Path.Combine(folder.FullName, "slot");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void Writing_keeps_the_previous_file_and_ignores_what_a_killed_process_left()
    {
        SafeFile.Write([(Slot, [1])]);
        SafeFile.Write([(Slot, [2])]);
        File.WriteAllBytes(Slot + ".new", [9, 9, 9]);
        SafeFile.Write([(Slot, [3])]);
        Assert.Equal([3], File.ReadAllBytes(Slot));
        Assert.Equal([2], File.ReadAllBytes(SafeFile.PreviousOf(Slot)));
        Assert.Equal(2, folder.GetFiles().Length);
    }

    [Fact]
    public void A_folder_that_takes_no_file_is_known_beforehand()
    {
        Assert.True(SafeFile.CanWriteIn(folder.FullName));
        Assert.Empty(folder.GetFiles());
        File.WriteAllBytes(Slot, []);
        Assert.False(SafeFile.CanWriteIn(Slot));
    }

    [Fact]
    public void A_full_disk_is_reported_and_leaves_the_file_as_it_was()
    {
        Assert.SkipUnless(File.Exists("/dev/full"), "needs a device that is always full");
        SafeFile.Write([(Slot, [1])]);
        File.CreateSymbolicLink(Slot + ".new", "/dev/full");
        Assert.Throws<IOException>(() => SafeFile.Write([(Slot, [2])]));
        Assert.Equal([1], File.ReadAllBytes(Slot));
    }
}
