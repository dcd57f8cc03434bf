using System.Runtime.InteropServices;

namespace Fenggu.Graphics;

/// <summary>The GNU allocator keeps what is freed, for each thread apart, unless it is told otherwise.</summary>
static unsafe class NativeHeap
{
    const int MapThresholdOption = -3, LargeBlock = 128 << 10;

    static readonly nint MallocTrim = Export("malloc_trim"), MallOpt = Export("mallopt");

    /// <summary>From now on the pixels of a print go back to the system as soon as they are freed.</summary>
    public static void ReturnLargeBlocks()
    {
        if (MallOpt != 0) ((delegate* unmanaged<int, int, int>)MallOpt)(MapThresholdOption, LargeBlock);
    }

    public static void Trim()
    {
        if (MallocTrim != 0) ((delegate* unmanaged<nuint, int>)MallocTrim)(0);
    }

    static nint Export(string name) =>
        NativeLibrary.TryLoad("libc.so.6", out var libc) && NativeLibrary.TryGetExport(libc, name, out var function) ? function : 0;
}
