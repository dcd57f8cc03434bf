using System.Diagnostics;
using System.IO.MemoryMappedFiles;

namespace Fenggu.Tools;

/// <summary>An X screen whose pixels lie in a file, so that a program on it can be watched from outside.</summary>
sealed class VirtualScreen : IDisposable
{
    // The game's window leaves some of the desktop free, and is then 1920 × 1080.
    const string Size = "2264x1280x24";
    const int Probes = 2000;

    readonly Process server;
    readonly MemoryMappedViewAccessor pixels;
    readonly byte[] all;

    public VirtualScreen(string folder)
    {
        // The server takes its pointer away while a frame arrives, which would look like a change of the picture.
        string[] words = ["-displayfd", "1", "-noreset", "-nocursor", "-screen", "0", Size, "-fbdir", folder];
        server = Process.Start(new ProcessStartInfo("Xvfb", words) { RedirectStandardOutput = true })!;
        Display = ":" + server.StandardOutput.ReadLine();
        var file = File.Open(Path.Combine(folder, "Xvfb_screen0"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        using var map = MemoryMappedFile.CreateFromFile(file, null, 0, MemoryMappedFileAccess.Read, HandleInheritability.None, false);
        pixels = map.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        all = new byte[pixels.Capacity];
    }

    public string Display { get; }

    /// <summary>A hash of some pixels from all over the screen: it takes no time from the program that is watched.</summary>
    public int Glance()
    {
        var hash = new HashCode();
        var stride = pixels.Capacity / Probes / sizeof(int) * sizeof(int);
        for (var probe = 1; probe < Probes; probe++) hash.Add(pixels.ReadInt32(probe * stride));
        return hash.ToHashCode();
    }

    /// <summary>A hash of all of them.</summary>
    public int Study()
    {
        var hash = new HashCode();
        pixels.SafeMemoryMappedViewHandle.ReadSpan(0, all.AsSpan());
        hash.AddBytes(all);
        return hash.ToHashCode();
    }

    public void Dispose()
    {
        pixels.Dispose();
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }
}
