using System.Runtime.InteropServices;

namespace Fenggu.Graphics;

/// <summary>The GNU allocator keeps what is freed, for each thread apart, unless it is told otherwise.</summary>
public static unsafe class NativeHeap
{
    const int MapThresholdOption = -3, LargeBlock = 128 << 10, ArenasOption = -8, Arenas = 3, TrimPauseMilliseconds = 3000;

    static readonly nint MallocTrim = Export("malloc_trim"), MallOpt = Export("mallopt");
    static long trimmedAt = Environment.TickCount64;

    /// <summary>
    /// From now on the pixels of a print go back to the system as soon as they are freed, and new threads share the heaps that there
    /// are: so it is best called before the program starts any.
    /// </summary>
    public static void KeepSmall()
    {
        if (MallOpt == 0) return;
        var set = (delegate* unmanaged<int, int, int>)MallOpt;
        set(MapThresholdOption, LargeBlock);
        set(ArenasOption, Arenas);
    }

    /// <summary>Trims, unless that was done a moment ago.</summary>
    internal static void TrimNowAndThen()
    {
        if (Environment.TickCount64 - trimmedAt > TrimPauseMilliseconds) Trim();
    }

    /// <summary>Gives the small blocks back that have been freed. It takes too long for a frame.</summary>
    internal static void Trim()
    {
        trimmedAt = Environment.TickCount64;
        if (MallocTrim != 0) ((delegate* unmanaged<nuint, int>)MallocTrim)(0);
    }

    static nint Export(string name) =>
        NativeLibrary.TryLoad("libc.so.6", out var libc) && NativeLibrary.TryGetExport(libc, name, out var function) ? function : 0;
}
