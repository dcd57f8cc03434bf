using System.Diagnostics;
using Fenggu.Graphics;

namespace Fenggu.Tools;

sealed class ScenesCommand : IDevCommand
{
    public string Name => "scenes";

    public string Usage =>
        "[NAME…] [--out DIR] [--width 1920] [--strip MS]  opens a screen with sample data, or writes the pictures of all that match";

    public int Run(Arguments arguments)
    {
        if (arguments.Text("out") is { } folder)
        {
            if (arguments.Has("strip"))
                return FilmStrip.Write(Matching(ScreenStudio.Samples, arguments.Plain), folder, arguments.Number("strip", 0));
            var sheets = PictureCatalogue.Shipped.Painters.SelectMany(ContactSheet.Of);
            return Write(Matching([.. ScreenStudio.Samples, .. sheets], arguments.Plain), folder, arguments.Number("width", 1920));
        }
        var samples = Matching(ScreenStudio.Samples, arguments.Plain);
        var chosen = samples is [var only] ? only : samples.Find(sample => arguments.Plain.Contains(sample.Name));
        if (chosen != null) return Show(chosen);
        foreach (var sample in samples) Console.WriteLine(sample.Name);
        return 0;
    }

    static List<Sample> Matching(IReadOnlyList<Sample> samples, IReadOnlyList<string> words)
    {
        if (words.Count == 0) return [.. samples];
        bool IsCalled(Sample sample, string word) => sample.Name.Contains(word, StringComparison.OrdinalIgnoreCase);
        if (words.FirstOrDefault(word => !samples.Any(sample => IsCalled(sample, word))) is { } unknown)
            throw new UsageException($"no screen is called {unknown}");
        return [.. samples.Where(sample => words.Any(word => IsCalled(sample, word)))];
    }

    static int Write(List<Sample> samples, string folder, int width)
    {
        Directory.CreateDirectory(folder);
        var studio = new ScreenStudio();
        var flaws = 0;
        foreach (var sample in samples)
        {
            using var shot = studio.Shoot(sample, width, width * 9 / 16);
            var file = Path.Combine(folder, sample.Name.Replace('/', '-') + ".png");
            ScreenStudio.Write(shot.Image, file);
            Console.WriteLine(file);
            foreach (var flaw in shot.Flaws) Console.WriteLine($"  flaw: {flaw}");
            flaws += shot.Flaws.Count;
        }
        return flaws > 0 ? 1 : 0;
    }

    // The desktop program is built after this one, since it needs the content pack: so it is run, not referenced.
    static int Show(Sample sample)
    {
        var project = Path.Combine(Assets.Root, "..", "src", "Desktop");
        var tools = typeof(ScenesCommand).Assembly.Location;
        using var game = Process.Start("dotnet", ["run", "--project", project, "--", "--sample", tools, sample.Name]);
        game.WaitForExit();
        return game.ExitCode;
    }
}
