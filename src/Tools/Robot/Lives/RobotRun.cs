using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>One robot in a process of its own. Its seed decides what kind of robot it is, and where it begins.</summary>
sealed class RobotRun(int seed, int years, IReadOnlyList<string> scenarios)
{
    /// <summary>Ten times what a robot needs: one that has worked so long hangs.</summary>
    const int MostSecondsAYear = 15, SecondsToStart = 60;

    const string OwnCharacter = "";

    // A prime number of them, so that each meets every scenario, and every temper that a robot takes from its seed.
    static readonly string[] Kinds =
    [
        OwnCharacter, "--as officer", "--as governor", "--diligent", "--as ruler", "--as old", "--diligent --as governor",
        OwnCharacter, "--as officer", "--as governor", "--diligent", "--as ruler", "--diligent --as ruler",
        "--as officer --rich", "--as governor --rich", "--as ruler --rich", "--diligent --as officer",
    ];

    /// <summary>What follows `./dev robot` to play the same again.</summary>
    public string Options => $"--seed {seed} --years {years}" + (Kind == OwnCharacter ? "" : $" {Kind} --scenario {Scenario}");

    string Kind => Kinds[seed % Kinds.Length];

    string Scenario => scenarios[seed % scenarios.Count];

    public RobotReport Play()
    {
        var file = Path.GetTempFileName();
        try
        {
            return Play(file);
        }
        finally
        {
            File.Delete(file);
        }
    }

    RobotReport Play(string reportFile)
    {
        string[] words = [typeof(RobotRun).Assembly.Location, "robot", .. Options.Split(' '), "--report", reportFile];
        var start = new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true, RedirectStandardError = true };
        // Side by side there is no idle core for a collector in the background, and fewer collections cost less.
        start.Environment["DOTNET_gcConcurrent"] = "0";
        start.Environment["DOTNET_GCgen0size"] = "4000000";
        using var robot = Process.Start(start)!;
        robot.BeginOutputReadLine();
        var errors = robot.StandardError.ReadToEndAsync();
        if (!HasEndedInTime(robot)) return RobotReport.Lost("Fault: the game hangs");

        var complaint = $"{errors.Result}Fault: the process ended with code {robot.ExitCode}";
        if (new FileInfo(reportFile).Length == 0) return RobotReport.Lost(complaint);
        var report = RobotReport.Read(reportFile);
        if (report.Failure != null) return report;
        return report with { Failure = robot.ExitCode != 0 ? complaint : report.SavesCompared == 0 ? "Fault: no save was compared" : null };
    }

    /// <summary>By the processor's time, so that a busy machine fails nobody.</summary>
    bool HasEndedInTime(Process robot)
    {
        while (!robot.WaitForExit(TimeSpan.FromSeconds(10)))
        {
            if (SecondsWorked(robot) < SecondsToStart + (double)MostSecondsAYear * years) continue;
            robot.Kill();
            return false;
        }
        return true;
    }

    static double SecondsWorked(Process robot)
    {
        try
        {
            robot.Refresh();
            return robot.TotalProcessorTime.TotalSeconds;
        }
        catch (Exception gone) when (gone is InvalidOperationException or System.ComponentModel.Win32Exception)
        {
            return 0;
        }
    }
}
