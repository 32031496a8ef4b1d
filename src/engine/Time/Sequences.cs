namespace Engine;

/// <summary>All running step sequences, advanced in the order in which they started.</summary>
internal static class Sequences
{
    private static readonly List<Sequence> All = [];

    public static void Add(Sequence sequence) => All.Add(sequence);

    public static void Advance(SequencePoint point)
    {
        var count = All.Count;
        for (var i = 0; i < count && i < All.Count; i++) All[i].Advance(point);
        if (point == SequencePoint.EndOfFrame) All.RemoveAll(static sequence => sequence.Finished);
    }

    public static void Reset() => All.Clear();
}
