namespace Corvane.Lumira.Chess2.Engine;

/// <summary>Remembers positions that a search has seen. A newer one takes the place of an older one.</summary>
public sealed class TranspositionTable(Memory<TranspositionTableEntry> entries)
{
    public const int TableSize = 4_200_000;

    public TranspositionTable() : this(new TranspositionTableEntry[TableSize])
    {
    }

    /// <summary>One of several equal parts. Searches that run at once take one each, so that none depends on another's pace.</summary>
    public TranspositionTable GetPart(int number, int count)
    {
        var size = entries.Length / count;
        return new TranspositionTable(entries.Slice(number * size, size));
    }

    /// <summary>An empty entry when the position is unknown.</summary>
    public TranspositionTableEntry Retrieve(ulong hash)
    {
        var entry = entries.Span[GetSlot(hash)];
        return entry.ZobristHash == hash ? entry : default;
    }

    public void Add(TranspositionTableEntry entry) => entries.Span[GetSlot(entry.ZobristHash)] = entry;

    private int GetSlot(ulong hash) => (int)(hash % (ulong)entries.Length);
}
