namespace Corvane.Lumira.TapMatch.Making;

/// <summary>Two bits for each picture: how many tiles lie in the tray. Three vanish.</summary>
internal readonly struct Tray(ulong counts, int load)
{
    private readonly ulong counts = counts;

    /// <summary>How many tiles it holds.</summary>
    public int Load { get; } = load;

    public int Count(int icon) => (int)(counts >> 2 * icon & 3);

    public Tray With(int icon) => Count(icon) < 2
        ? new Tray(counts + (1UL << 2 * icon), Load + 1)
        : new Tray(counts & ~(3UL << 2 * icon), Load - 2);
}
