using System.Runtime.InteropServices;

namespace Fenggu.Graphics;

/// <summary>The GNU allocator keeps what is freed, for each thread apart, until it is asked to give it back.</summary>
static unsafe class NativeHeap
{
    static readonly nint MallocTrim =
        NativeLibrary.TryLoad("libc.so.6", out var libc) && NativeLibrary.TryGetExport(libc, "malloc_trim", out var trim) ? trim : 0;

    public static void Trim()
    {
        if (MallocTrim != 0) ((delegate* unmanaged<nuint, int>)MallocTrim)(0);
    }
}
