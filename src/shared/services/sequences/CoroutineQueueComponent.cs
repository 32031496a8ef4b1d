using System.Collections;

namespace Corvane.Shared;

/// <summary>Runs step sequences strictly one after another.</summary>
public sealed class CoroutineQueueComponent : Component
{
    private readonly Queue<IEnumerator> waiting = [];
    private Sequence? playing;

    public void QueueCoroutine(IEnumerator sequence)
    {
        waiting.Enqueue(sequence);
        if (playing is null or { Finished: true }) playing = Run(PlayAll());
    }

    /// <summary>Stops the running one and forgets the others.</summary>
    public void Reset()
    {
        waiting.Clear();
        StopSequences();
    }

    private IEnumerator PlayAll()
    {
        while (waiting.TryDequeue(out var next)) yield return Run(next);
    }
}
