using System.Runtime.InteropServices;

namespace Fenggu.Graphics;

/// <summary>Painting ahead leaves the cores to the frames.</summary>
static class LowPriority
{
    const int OfThread = 0, Current = 0, Niceness = 10;

    public static void Take()
    {
        Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        // The runtime keeps that from Linux.
        if (OperatingSystem.IsLinux()) _ = SetPriority(OfThread, Current, Niceness);
    }

    [DllImport("libc", EntryPoint = "setpriority")]
    static extern int SetPriority(int which, int who, int niceness);
}
