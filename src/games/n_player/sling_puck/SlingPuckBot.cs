using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>
/// The computer, which plays blue: it carries one clock after the other into its sling and lets go. Its tables hold a value
/// for its weakest, its middle and its greatest strength.
/// </summary>
public sealed class SlingPuckBot : Component
{
    private const float PauseAfterNothing = 0.1f;
    private const float PauseAfterNudge = 0.1f;
    private const float FarthestPiece = 999;

    /// <summary>Whoever is nearer to the line of fire is in the way, in radii.</summary>
    private const float WayWidth = 1.5f;

    private readonly List<SlingPuckPiece> piecesOnTheWay = [];

    private List<SlingPuckPiece> gamePieces = [];
    private SlingPuckBarrier barrierPassthrough = null!;
    private SlingPuckElastic blueSling = null!;
    private SlingPuckPiece? pieceSelected;
    private SlingPuckPiece? pieceJustShot;
    private Difficulty difficultySelected;
    private float difficultyCalculated;
    private float nextShotDelay;
    private float targetSpreadMultiplier;
    private Vector3 pieceSelectionPosition;
    private Vector3 pieceSlingPosition;
    private float moveToSlingDuration;
    private float moveToSlingTimer;
    private bool movePieceToSling;

    /// <summary>Seconds to carry a clock into the sling.</summary>
    public Dictionary<Difficulty, Vector3> moveToSlingDurationRange3 { get; set; } = [];

    /// <summary>Seconds from a shot to the next choice.</summary>
    public Dictionary<Difficulty, Vector3> nextShotDelayRange3 { get; set; } = [];

    /// <summary>How far from the gap's middle it aims, as a share of half its width.</summary>
    public Dictionary<Difficulty, Vector3> targetSpreadMultiplierRange3 { get; set; } = [];

    public Dictionary<Difficulty, float> startPlayingDelay { get; set; } = [];

    /// <summary>It takes only clocks that are slower.</summary>
    public Dictionary<Difficulty, float> minPieceSpeedToSelect { get; set; } = [];

    /// <summary>Height to which it pulls them back.</summary>
    public float slingThrowPositionY { get; set; }

    /// <summary>It nudges only clocks that are slower.</summary>
    public float minPieceSpeedToMoveOut { get; set; }

    public Vector2 movePieceOutSpeed { get; set; }

    /// <summary>Half of the hard matches are harder still.</summary>
    public void StartPlaying(Difficulty difficulty)
    {
        difficultySelected = difficulty == Difficulty.Hard && Randomness.Value <= 0.5f ? Difficulty.ExtraHard : difficulty;
        UpdateDifficultyCalculated(0.5f);
        StartNewPlay(startPlayingDelay[difficultySelected]);
    }

    public void UpdateDifficultyCalculated(float difficultyValue)
    {
        difficultyCalculated = difficultyValue;
        nextShotDelay = Read(nextShotDelayRange3);
        targetSpreadMultiplier = Read(targetSpreadMultiplierRange3);
    }

    public void StopPlaying()
    {
        StopSequences();
        movePieceToSling = false;
    }

    public void StartNewPlay(float delay) => Run(PlayAfter(delay));

    public void SelectPieceToThrow()
    {
        var pieces = GetPiecesOnBlueSide();
        if (pieces.Count <= 2) pieceJustShot = null;
        pieceSelected = FindNearest(pieces);
        if (pieceSelected is null)
        {
            Log.Warning("PieceSelected is null, finding a new play");
            StartNewPlay(PauseAfterNothing);
            return;
        }

        pieceSelectionPosition = pieceSelected.Transform.Position;
        pieceSelected.OnPieceSelectedByCPU();
        pieceSlingPosition = GetBarrierPositionTarget() with { Y = slingThrowPositionY };
        moveToSlingTimer = 0;
        moveToSlingDuration = GetMoveToSlingDuration();
        CheckForPiecesOnTheWay();
    }

    public List<SlingPuckPiece> GetPiecesOnBlueSide() => gamePieces.FindAll(piece => piece.currentBoardSide == Player.BLUE);

    public Vector3 GetBarrierPositionTarget()
    {
        var gap = barrierPassthrough.Transform.Position;
        var reach = barrierPassthrough.BarrierBounds.Width / 2 * targetSpreadMultiplier;
        return gap with { X = Randomness.Range(gap.X - reach, gap.X + reach) };
    }

    public float GetMoveToSlingDuration() => Read(moveToSlingDurationRange3);

    public void CheckForPiecesOnTheWay()
    {
        var (x, reach) = (pieceSlingPosition.X, WayWidth * pieceSelected!.pieceRadius);
        piecesOnTheWay.Clear();
        piecesOnTheWay.AddRange(GetPiecesOnBlueSide().Where(piece =>
            piece != pieceSelected && MathF.Abs(piece.Transform.Position.X - x) < reach && piece.PieceSpeed < minPieceSpeedToMoveOut));
        Run(MovePieceOutRoutine());
    }

    protected override void OnCreated()
    {
        gamePieces = Owner.GetAllInChildren<SlingPuckPiece>();
        barrierPassthrough = Owner.GetAllInChildren<SlingPuckBarrier>().Find(barrier => barrier.barrierIsPassthrough)!;
        blueSling = Owner.GetAllInChildren<SlingPuckElastic>().Find(sling => sling.Player == Player.BLUE)!;
    }

    protected override void OnPhysicsStep()
    {
        if (!movePieceToSling) return;
        moveToSlingTimer += Clock.PhysicsStep;
        MovePieceToSling();
    }

    private SlingPuckPiece? FindNearest(List<SlingPuckPiece> pieces)
    {
        SlingPuckPiece? nearest = null;
        var distance = FarthestPiece;
        foreach (var piece in pieces)
        {
            if (piece == pieceJustShot || piece.PieceSpeed >= minPieceSpeedToSelect[difficultySelected]) continue;
            var away = Vector3.Distance(piece.Transform.Position, blueSling.Transform.Position);
            if (away < distance) (nearest, distance) = (piece, away);
        }

        return nearest;
    }

    private IEnumerator PlayAfter(float delay)
    {
        yield return Wait.Seconds(delay);
        SelectPieceToThrow();
    }

    /// <summary>Nudges those aside that stand in the line of fire.</summary>
    private IEnumerator MovePieceOutRoutine()
    {
        foreach (var piece in piecesOnTheWay)
        {
            var isRight = piece.Transform.Position.X > pieceSelected!.Transform.Position.X;
            var isUp = Randomness.Range(0, 2) == 1;
            piece.IncreasePieceVelocity(movePieceOutSpeed * new Vector2(isRight ? 1 : -1, isUp ? 1 : -1));
            yield return Wait.Seconds(PauseAfterNudge);
        }

        movePieceToSling = true;
    }

    private void MovePieceToSling()
    {
        var share = Math.Clamp(moveToSlingTimer / moveToSlingDuration, 0, 1);
        pieceSelected!.MovePieceRigidbody(Vector3.Lerp(pieceSelectionPosition, pieceSlingPosition, share));
        if (share < 1) return;
        pieceSelected.OnPieceThrownByCPU(blueSling);
        pieceJustShot = pieceSelected;
        pieceSelected = null;
        movePieceToSling = false;
        StartNewPlay(nextShotDelay);
    }

    private float Read(Dictionary<Difficulty, Vector3> table)
    {
        var row = table[difficultySelected];
        if (difficultyCalculated is > 0.49f and < 0.51f) return row.Y;
        return difficultyCalculated < 0.5f
            ? float.Lerp(row.X, row.Y, Math.Clamp(2 * difficultyCalculated, 0, 1))
            : float.Lerp(row.Y, row.Z, Math.Clamp(2 * (difficultyCalculated - 0.5f), 0, 1));
    }
}
