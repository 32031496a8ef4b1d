/*
 * Turns the touches of each frame into calls on the clocks. OnFrame does nothing until input is
 * ready. Then a touch that begins goes to Take, which notes the finger and its clock in
 * piecesTouched; later phases look the clock up there by finger, until LetGo strikes it out.
 * countdownIsFinished decides whether a finger drags and shoots a clock or merely holds it. The
 * input bounds must be set before dragging starts, since drag targets are clamped into them.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>Fingers take hold of clocks: one in each half.</summary>
public sealed class SlingPuckInput : Component
{
    /// <summary>A finger is wider than its tip.</summary>
    private const float FingerRadius = 0.15f;

    /// <summary>
    /// The search starts from this distance, so a clock that lies this far away or farther is not
    /// found.
    /// </summary>
    private const float FarthestPiece = 999;

    /// <summary>
    /// Handed to each overlap query for its hits, so that a touch needs no list of its own.
    /// </summary>
    private readonly List<Collider2D> underTouch = [];

    public Camera gameCamera { get; set; } = null!;

    /// <summary>The clocks' layer.</summary>
    public ulong layerMask { get; set; }

    /// <summary>Who is held, by the finger's number.</summary>
    public Dictionary<int, SlingPuckPiece> piecesTouched { get; } = [];

    /// <summary>Where the clocks of each half can be dragged.</summary>
    public Rect redInputBounds { get; set; }

    public Rect blueInputBounds { get; set; }

    /// <summary>Nobody touches blue's half.</summary>
    public bool playingAgainstCPU { get; set; }

    public bool inputIsReady { get; set; }

    /// <summary>Whether a clock can be shot; before, it can only be held.</summary>
    public bool countdownIsFinished { get; set; }

    public void SetInputBounds(Rect redBounds, Rect blueBounds) => (redInputBounds, blueInputBounds) = (redBounds, blueBounds);

    public void SetInputReady(bool isReady) => inputIsReady = isReady;

    public void SetCountdownFinished(bool isFinished) => countdownIsFinished = isFinished;

    public void SetIsCPU(bool isCPU) => playingAgainstCPU = isCPU;

    /// <summary>
    /// Goes by the half that a held clock counts for now, not by the side of the finger that took
    /// it.
    /// </summary>
    public bool AlreadyTouchedBoardSide(Player boardSide) => piecesTouched.Values.Any(piece => piece.currentBoardSide == boardSide);

    /// <summary>
    /// Measures to the middle of each clock, not to its edge. Between equals the first hit stays,
    /// since only a smaller distance replaces it; null when no hit is a clock of that half.
    /// </summary>
    public SlingPuckPiece? GetClosestPieceToTouch(List<Collider2D> hits, Player touchSide, Vector2 touchPosition)
    {
        SlingPuckPiece? closest = null;
        var distance = FarthestPiece;
        foreach (var hit in hits)
        {
            if (hit.Owner.GetInParents<SlingPuckPiece>() is not { } piece || piece.currentBoardSide != touchSide) continue;
            var away = Vector2.Distance(piece.Transform.Position2D, touchPosition);
            if (away < distance) (closest, distance) = (piece, away);
        }

        return closest;
    }

    /// <summary>The place nearest to the finger at which the whole clock lies in its half.</summary>
    public Vector3 PositionWithInputBoundaries(SlingPuckPiece piece, Vector3 touchPosition)
    {
        var bounds = piece.currentBoardSide == Player.RED ? redInputBounds : blueInputBounds;
        var radius = piece.pieceRadius;
        // The radius keeps the rim inside, not just the middle: with a right edge of 2 and a
        // radius of 0.3, a finger at 2.5 gives 1.7. In a half narrower than the clock the upper
        // bound wins, where Math.Clamp would throw.
        return new Vector3(
            MathF.Min(MathF.Max(touchPosition.X, bounds.X + radius), bounds.Right - radius),
            MathF.Min(MathF.Max(touchPosition.Y, bounds.Y + radius), bounds.Top - radius),
            touchPosition.Z);
    }

    protected override void OnFrame()
    {
        if (!inputIsReady) return;
        foreach (var touch in InputUtil.touches)
        {
            var position = gameCamera.ScreenToWorld(touch.Position);
            // A finger whose start was refused is not in the list and is passed over. During the
            // countdown a moving finger matches no branch, so the clock stays put; if held until
            // the end, it follows from the next such touch on.
            if (touch.Phase == TouchPhase.Began) Take(touch, position);
            else if (!piecesTouched.TryGetValue(touch.FingerId, out var piece)) continue;
            else if (touch.Phase is TouchPhase.Moved or TouchPhase.Stationary && countdownIsFinished) piece.OnPieceTouchDrag(PositionWithInputBoundaries(piece, position));
            else if (touch.Phase is TouchPhase.Ended or TouchPhase.Canceled) LetGo(touch, piece, position);
        }
    }

    private void Take(Touch touch, Vector3 position)
    {
        var side = touch.Side.Player;
        if (AlreadyTouchedBoardSide(side) || (side == Player.BLUE && playingAgainstCPU)) return;
        Physics2D.OverlapCircleAll(position.ToVector2(), FingerRadius, layerMask, into: underTouch);
        // TryAdd fails when this finger already holds a clock, and the first one is kept.
        if (GetClosestPieceToTouch(underTouch, side, position.ToVector2()) is not { } piece || !piecesTouched.TryAdd(touch.FingerId, piece)) return;
        if (countdownIsFinished) piece.OnPieceTouchStart(PositionWithInputBoundaries(piece, position));
        else piece.OnPieceTouchBeforeCountdown(true);
    }

    private void LetGo(Touch touch, SlingPuckPiece piece, Vector3 position)
    {
        // Struck out whichever way the clock leaves the finger, or its half would stay closed to
        // new touches.
        piecesTouched.Remove(touch.FingerId);
        if (!countdownIsFinished) piece.OnPieceTouchBeforeCountdown(false);
        else if (touch.Phase == TouchPhase.Canceled) piece.OnPieceTouchCanceled();
        else piece.OnPieceTouchEnd(position);
    }
}
