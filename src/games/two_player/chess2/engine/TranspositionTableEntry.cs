namespace Corvane.Lumira.Chess2.Engine;

/// <summary>What a search has found out about a position.</summary>
/// <param name="Data">Type, depth, move and score in one number; never 0, which means that the entry is empty.</param>
public readonly record struct TranspositionTableEntry(ulong ZobristHash, ulong Data)
{
    private const int LengthOfEntryTypeInBits = 3;
    private const int LengthOfDepthAndEntryTypeInBits = 8;
    private const int LengthOfMoveDepthAndEntryTypeInBits = 24;

    public TranspositionTableEntry(ulong zobristHash, int score, ushort bestMove, int depthSearched, EntryType type)
        : this(zobristHash, ComposeData(score, bestMove, depthSearched, type))
    {
    }

    public EntryType Type => (EntryType)(Data & 7);

    public int DepthSearched => (int)(Data >> LengthOfEntryTypeInBits) & 31;

    public ushort BestMove => (ushort)(Data >> LengthOfDepthAndEntryTypeInBits);

    public int Score => (int)(Data >> LengthOfMoveDepthAndEntryTypeInBits);

    private static ulong ComposeData(int score, ushort bestMove, int depthSearched, EntryType type) =>
        (ulong)type
        | (ulong)depthSearched << LengthOfEntryTypeInBits
        | (ulong)bestMove << LengthOfDepthAndEntryTypeInBits
        | (ulong)(uint)score << LengthOfMoveDepthAndEntryTypeInBits;
}
