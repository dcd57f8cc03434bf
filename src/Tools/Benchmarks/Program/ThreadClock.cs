using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Fenggu.Tools;

/// <summary>The time this thread has worked, which other programs on the machine don't add to. Outside Linux, the time passed.</summary>
static class ThreadClock
{
    const int ThreadCpuTime = 3;

    public static double Milliseconds => OperatingSystem.IsLinux() && clock_gettime(ThreadCpuTime, out var time) == 0
        ? time.Seconds * 1e3 + time.Nanoseconds / 1e6
        : Stopwatch.GetElapsedTime(0).TotalMilliseconds;

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out TimeSpec time);

    readonly record struct TimeSpec(nint Seconds, nint Nanoseconds);
}
