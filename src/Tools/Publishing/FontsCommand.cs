using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;

namespace Fenggu.Tools;

/// <summary>Fetches the game's two scripts and their licences, so that it looks the same on every system. The build calls it.</summary>
sealed class FontsCommand : IDevCommand
{
    static readonly Font[] Fonts =
    [
        new("MaShanZheng_400Regular", "@expo-google-fonts/ma-shan-zheng@0.4.3", "400Regular/MaShanZheng_400Regular.ttf", "LICENSE_FONT"),
        new("LXGWWenKai-Bold", "@fontsource/lxgw-wenkai@5.3.0", "files/lxgw-wenkai-latin-700-normal.woff", "LICENSE"),
    ];

    public string Name => "fonts";

    public string Usage => "  fetches the two scripts of the game into .fonts, where they are missing";

    public int Run(Arguments arguments)
    {
        var folder = Directory.CreateDirectory(Path.Combine(RealProgram.Checkout, ".fonts")).FullName;
        var missing = Fonts.Where(font => !File.Exists(Path.Combine(folder, font.Licence))).ToList();
        // The game finds others on the system, so a build doesn't wait for the same failure all day.
        var tried = Path.Combine(folder, "tried");
        if (missing.Count == 0 || File.GetLastWriteTimeUtc(tried) > DateTime.UtcNow.AddDays(-1)) return 0;
        File.WriteAllBytes(tried, []);
        try
        {
            foreach (var font in missing) font.FetchInto(folder);
            File.Delete(tried);
        }
        catch (Exception e) when (e is IOException or InvalidDataException or System.ComponentModel.Win32Exception)
        {
            Console.WriteLine($"fonts: the game will look for its scripts on the system; npm could not fetch them: {e.Message}");
        }
        return 0;
    }

    sealed record Font(string File, string Package, string Source, string LicenceSource)
    {
        public string Licence => File + "-LICENSE.txt";

        public void FetchInto(string folder)
        {
            var download = Directory.CreateTempSubdirectory();
            try
            {
                Npm(download.FullName, "pack", "--silent", "--fetch-timeout", "30000", "--fetch-retries", "0", Package);
                var files = Unpack(download.GetFiles("*.tgz").Single().FullName);
                System.IO.File.WriteAllBytes(Path.Combine(folder, File + ".ttf"), WebFont.Unpacked(files[Source]));
                System.IO.File.WriteAllBytes(Path.Combine(folder, Licence), files[LicenceSource]);
            }
            finally
            {
                download.Delete(recursive: true);
            }
        }

        static void Npm(string folder, params string[] words)
        {
            var start = new ProcessStartInfo(OperatingSystem.IsWindows() ? "npm.cmd" : "npm", words) { WorkingDirectory = folder, RedirectStandardOutput = true };
            using var npm = Process.Start(start)!;
            npm.StandardOutput.ReadToEnd();
            npm.WaitForExit();
            if (npm.ExitCode != 0) throw new IOException($"npm {words[0]} ended with {npm.ExitCode}");
        }

        Dictionary<string, byte[]> Unpack(string archive)
        {
            using var tar = new TarReader(new GZipStream(System.IO.File.OpenRead(archive), CompressionMode.Decompress));
            var files = new Dictionary<string, byte[]>();
            while (tar.GetNextEntry() is { } entry)
            {
                var name = entry.Name["package/".Length..];
                if (name != Source && name != LicenceSource) continue;
                using var content = new MemoryStream();
                entry.DataStream!.CopyTo(content);
                files[name] = content.ToArray();
            }
            return files;
        }
    }
}
