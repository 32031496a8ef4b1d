using System.Collections;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>What clocks do to each other beyond bouncing: the struck one flies off, and may pass the gap if the other might.</summary>
public sealed partial class SlingPuckController
{
    private const float HardHit = 6;
    private const float BurstSize = 0.6f;

    /// <summary>The share of the faster one's speed that the slower one gets.</summary>
    public float pieceVelocityTransferPercentage { get; set; } = 0.8f;

    /// <summary>The share that the faster one loses.</summary>
    public float pieceVelocityReboundPercentage { get; set; } = 1.1f;

    /// <summary>Who touches whom now.</summary>
    public List<SlingPuckCollision> pieceCollisions { get; } = [];

    public void OnPiecesCollisionEnter(SlingPuckPiece piece1, SlingPuckPiece piece2, Contact2D contact)
    {
        if (pieceCollisions.Exists(collision => collision.ContainsPieces(piece1, piece2))) return;
        pieceCollisions.Add(new SlingPuckCollision(piece1, piece2));
        HandleCollisionPassthrough(piece1, piece2);

        // After a hit on the nose both are equally fast: whoever came faster struck the other.
        var (faster, slower) = piece1.SpeedBeforeStep > piece2.SpeedBeforeStep ? (piece1, piece2) : (piece2, piece1);
        var push = contact.Normal * Vector2.Dot(contact.Normal, faster.PieceVelocity);
        slower.IncreasePieceVelocity(push * pieceVelocityTransferPercentage);
        faster.IncreasePieceVelocity(-push * pieceVelocityReboundPercentage);
        if (faster.SpeedBeforeStep > HardHit) ShowHit(contact.Point);
    }

    public void OnPiecesCollisionExit(SlingPuckPiece pieceA, SlingPuckPiece pieceB) =>
        pieceCollisions.RemoveAll(collision => collision.ContainsPieces(pieceA, pieceB));

    /// <summary>A clock from a sling hands its right to pass on to the one that it strikes; one that is pushed by hand loses it.</summary>
    public void HandleCollisionPassthrough(SlingPuckPiece piece1, SlingPuckPiece piece2)
    {
        var side = piece1.currentBoardSide;
        if (side != piece2.currentBoardSide || side.Side.IsComputer) return;
        var (wasShot1, wasShot2) = (piece1.IsShotBySling, piece2.IsShotBySling);
        var (passed1, passed2) = (piece1.IsPassthrough, piece2.IsPassthrough);
        var passes1 = (wasShot2 && !wasShot1) || (passed1 && (wasShot1 || (passed2 && !piece2.IsSelected)));
        var passes2 = wasShot1 || (passed2 && (wasShot2 || (passed1 && !piece1.IsSelected)));
        SetPassage(piece1, passes1, isShot: wasShot2 && !wasShot1);
        SetPassage(piece2, passes2, isShot: wasShot1);
    }

    private static void ShowHit(Vector2 point) => VFXManager.Instance!.Esplosione(
        TipoImpatto.RadialePiccolo, point.ToVector3(), -Vector3.UnitZ, Vector3.UnitY, new Color(0, 0, 0, 1), BurstSize, 500);

    private void SetPassage(SlingPuckPiece piece, bool passes, bool isShot)
    {
        if (passes)
        {
            Physics2D.IgnorePair(piece.pieceCollider, barrier.BarrierCollider);
            Run(ResetBarrierCollision(piece, barrier));
        }

        piece.SetIsPassthrough(passes);
        piece.IsShotBySling = isShot;
    }

    private static IEnumerator ResetBarrierCollision(SlingPuckPiece piece, SlingPuckBarrier barrier)
    {
        yield return Wait.PhysicsStep;
        yield return Wait.Until(() => !piece.IsPassthrough);
        Physics2D.IgnorePair(piece.pieceCollider, barrier.BarrierCollider, ignore: false);
    }
}
