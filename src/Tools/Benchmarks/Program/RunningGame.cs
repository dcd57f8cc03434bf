using System.Collections.Concurrent;
using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>A process of the real program, whose output is followed, and which is ended with this object.</summary>
sealed class RunningGame : IDisposable
{
    readonly Process process;
    readonly ConcurrentQueue<string> lines = [];

    public RunningGame(ProcessStartInfo program)
    {
        program.RedirectStandardOutput = true;
        process = Process.Start(program)!;
        process.OutputDataReceived += (_, line) =>
        {
            if (line.Data != null) lines.Enqueue(line.Data);
        };
        process.BeginOutputReadLine();
    }

    /// <summary>Those that `--trace` has reported so far.</summary>
    public int Frames => lines.Count(line => line == "frame");

    public bool HasEnded => process.HasExited;

    public TimeSpan ProcessorTime => process.TotalProcessorTime;

    /// <returns>All that it has written.</returns>
    public IEnumerable<string> AwaitEnd()
    {
        process.WaitForExit();
        return process.ExitCode == 0 ? lines : throw new InvalidOperationException($"the game ended with status {process.ExitCode}");
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }
}
