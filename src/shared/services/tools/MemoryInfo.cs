namespace Corvane.Shared;

public static class MemoryInfo
{
    /// <summary>MiB; -1 stands for unknown, as it is on the desktop.</summary>
    public static int freeMemoryMB => -1;
}
