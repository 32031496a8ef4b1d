using System.Collections;

namespace Corvane.Lumira.BlockPuzzle;

/// <content>Laying a piece down, and clearing what it completes.</content>
public sealed partial class BlockPuzzleController
{
    /// <summary>How many pieces in a row have cleared something.</summary>
    private int streak;

    /// <summary>Lays the piece down with its pivot on the cell. False, with nothing changed, when it does not fit.</summary>
    public bool Place(Slot slot, Piece piece)
    {
        if (!CheckPiece(slot, piece)) return false;
        var completing = highlight.Where(scoreHighlight.Contains).ToList();
        var (cleared, left) = (scoreHighlight.Count, highlight.Count - completing.Count);
        foreach (var covered in highlight) covered.Land();
        highlight.Clear();

        streak = cleared == 0 ? 0 : streak + 1;
        var points = ScoreController.instance.AddScore(streak, cleared, left);
        alivePieces.Remove(piece);
        var willSpawn = alivePieces.Count == 0 && difficultySetting != Difficulty.Easy;
        if (willSpawn) CreatePieces();
        if (cleared == 0)
        {
            dropPieceSound.Play(randomPitch: 0.05f);
            UpdatePiecesAvailability(willSpawn);
            return true;
        }

        canTap = false;
        ShowPoints(points, piece.Transform.Position2D);
        Streak(piece.Transform.Position, combo: cleared > BoardSize);
        Run(ScoreAnimationRoutine(completing, willSpawn));
        return true;
    }

    /// <summary>Above the piece, and never half outside the view.</summary>
    private void ShowPoints(long points, Vector2 place)
    {
        var reach = myCamera.View.Width / 2 - 1;
        Effects.FloatingText(new Vector3(Math.Clamp(place.X, -reach, reach), place.Y + 1, 0), $"+{points}", Palette.Tangerine);
    }

    /// <summary>The completed lines burst in rings that spread out from the piece. Its own cells burst twice.</summary>
    private IEnumerator ScoreAnimationRoutine(List<Slot> completing, bool willSpawn)
    {
        yield return Wait.Seconds(delayBeforeAnimation);
        foreach (var ring in completing.Concat(scoreHighlight).GroupBy(DistanceToPiece).OrderBy(ring => ring.Key))
        {
            popSound.Play(pitch: 1 + 0.07f * ring.Key, volume: 0.6f);
            foreach (var slot in ring.Where(slot => !slot.isBlocked)) slot.Run(slot.PopRoutine(solveParticle));
            yield return Wait.Seconds(delayBetweenPops);
        }

        TotalClear();
        UpdatePiecesAvailability(willSpawn);
        canTap = true;

        int DistanceToPiece(Slot slot) => completing.Min(part =>
            Math.Abs(part.position.X - slot.position.X) + Math.Abs(part.position.Y - slot.position.Y));
    }
}
