using System.Collections;

namespace Corvane.Shared;

/// <summary>Waits for several step sequences that run at the same time.</summary>
public sealed class ParallelCoroutine
{
    private readonly List<Sequence> sequences = [];

    public void Add(Sequence running) => sequences.Add(running);

    public IEnumerator WaitForAll()
    {
        foreach (var sequence in sequences) yield return sequence;
    }
}
