using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The memory of the C library, from which Skia takes its own.</summary>
internal static class NativeHeap
{
    private const int MmapThreshold = -3;
    private const int LargeBlock = 1 << 20;

    /// <summary>
    /// Gives large blocks back to the system once they are free. Linux's library would soon keep them, and images of
    /// many sizes leave gaps there that nothing fits into.
    /// </summary>
    public static unsafe void ReturnLargeBlocks()
    {
        if (!NativeLibrary.TryLoad("libc.so.6", out var library) || !NativeLibrary.TryGetExport(library, "mallopt", out var setOption)) return;
        ((delegate* unmanaged<int, int, int>)setOption)(MmapThreshold, LargeBlock);
    }
}
