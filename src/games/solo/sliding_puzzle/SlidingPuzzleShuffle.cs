using System.Collections;

namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>On the gap: it wanders over the board at random, as a player could move it, so that there is always a way back.</summary>
public sealed class SlidingPuzzleShuffle : Component
{
    private const float BarrierDelay = 0.3f;

    /// <summary>From then on it also goes back where it came from.</summary>
    private const int LastChoosyAttempt = 7;

    private static readonly Vector2Int[] Directions = [Vector2Int.Right, Vector2Int.Left, Vector2Int.Up, Vector2Int.Down];

    private bool stopShuffle;

    public SlidingPuzzleLayoutOrganizer layoutOrganizer { get; set; } = null!;

    /// <summary>The pieces that moved last, the oldest first.</summary>
    private Queue<SlidingPuzzleButton> LastButtons { get; } = new();

    /// <summary>Mixes the board. A later call, after the time for it has run out, makes one step.</summary>
    public void Shuffle() => Run(ShufflePieces());

    protected override void OnFirstFrame()
    {
        Shuffle();
        Run(StopShufflePieces());
    }

    /// <summary>A board that happens to be whole again is mixed on.</summary>
    private IEnumerator ShufflePieces()
    {
        do
        {
            var attempt = 0;
            while (!SendRaycast(attempt)) attempt++;
            yield return Wait.Seconds(layoutOrganizer.ShuffleDelay);
        }
        while (!stopShuffle || layoutOrganizer.IsWhole);
    }

    private IEnumerator StopShufflePieces()
    {
        yield return Wait.Seconds(layoutOrganizer.ShuffleTime);
        stopShuffle = true;
        yield return Wait.Seconds(BarrierDelay);
        SlidingPuzzleGameController.Instance.InvisibleBarrier.Active = false;
    }

    /// <summary>Moves the piece on one side, if there is one that may move.</summary>
    private bool SendRaycast(int attempt)
    {
        var direction = TarselFramework.RandomElemento(Directions);
        if (Physics2D.Raycast(Transform.Position2D, direction) is not { } hit) return false;
        var piece = hit.Object.Get<SlidingPuzzleButton>()!;
        if (attempt <= LastChoosyAttempt && LastButtons.Contains(piece)) return false;
        InsertIntoLastButtons(piece);
        piece.InstantMove();
        return true;
    }

    private void InsertIntoLastButtons(SlidingPuzzleButton piece)
    {
        if (LastButtons.Count == 4) LastButtons.Dequeue();
        LastButtons.Enqueue(piece);
    }
}
