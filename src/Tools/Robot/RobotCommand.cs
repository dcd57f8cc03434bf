using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>`./dev robot`: plays lives through the real buttons and tells what it met.</summary>
sealed class RobotCommand : IDevCommand
{
    public string Name => "robot";

    public string Usage =>
        "[--seed S] [--years N] [--scenario NAME] [--as governor|ruler|old] [--rich] [--errand A,B] [--out DIR]\n" +
        "      [--draw] [--blind|--diligent|--idle]\n" +
        "      plays through the real buttons; --rich begins with the most of everything;\n" +
        "      --draw draws every screen and watches the memory;\n" +
        "      --blind runs no errands, but presses whatever is offered;\n" +
        "      --diligent plays one life sensibly to its end and prints a line a year, --idle only lets its years pass;\n" +
        "      --keep FILE writes the save of that life where it stops, --from FILE plays on from one;\n" +
        "      --report FILE writes what came of it for `lives` to read";

    public int Run(Arguments arguments)
    {
        var orders = RobotOrders.From(arguments);
        var seed = arguments.Number("seed", 1);
        var years = arguments.Number("years", orders.IsDiligent ? int.MaxValue : 3);
        if (years < 1) throw new UsageException("--years needs at least 1");
        var folder = arguments.Text("out");
        var album = new Album(folder ?? Path.GetTempPath()) { KeepsSome = folder != null, DrawsAll = arguments.Has("draw") };
        var watch = Stopwatch.StartNew();
        using var robot = new Robot(seed, album, orders);
        robot.Story.Written = Console.WriteLine;
        var failure = robot.Play(years);
        if (arguments.Text("keep") is { } file) Keep(file);

        if (orders.IsDiligent) Console.WriteLine($"{robot.Story.Milestones}\nspare days: {robot.Story.Pastimes}");
        else TellWhatWasTried(robot);
        foreach (var life in robot.Diary.Lives) Console.WriteLine(life);
        var report = RobotReport.Of(robot, failure);
        if (arguments.Text("report") is { } reportFile) report.Write(reportFile);
        Console.WriteLine($"seed {seed}: {report}, {robot.Hand.Curiosity.Summary}, {watch.Elapsed.TotalSeconds:0} s");
        if (album.DrawsAll) Console.WriteLine($"{album.Drawn} screens drawn, picture memory {album.PeakMegabytes:0} MB at most");
        if (album.UnknownPictures.Count > 0) Console.WriteLine($"nobody paints {string.Join(' ', album.UnknownPictures)}");
        var unmet = ScreensMet.InPlay.Except(report.Screens).ToList();
        Console.WriteLine($"{unmet.Count} screens of play not met: {string.Join(' ', unmet)}");
        if (failure != null) Console.Error.WriteLine(failure);
        return failure == null ? 0 : 1;
    }

    static void Keep(string file)
    {
        if (Option.Exists && ZhuJue.Exists) File.WriteAllBytes(file, Catalogue.Database.MakeImage().ToBytes());
        else Console.Error.WriteLine("The life has ended, so there is no save of it to keep. A diligent robot stops in the middle of one.");
    }

    static void TellWhatWasTried(Robot robot)
    {
        foreach (var line in robot.Hand.Curiosity.Report()) Console.WriteLine(line);
        Console.WriteLine($"errands: {string.Join(' ', robot.Diary.Errands.Select(errand => $"{errand.Key}×{errand.Value}"))}");
        if (robot.MissionsPlayed.Count > 0)
            Console.WriteLine($"{robot.MissionsPlayed.Count} kinds of mission played: {string.Join(' ', robot.MissionsPlayed)}");
    }
}
