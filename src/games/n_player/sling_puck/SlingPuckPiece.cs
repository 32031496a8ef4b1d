using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>A clock. It counts for the half in which it lies, and goes through the gap only when it was slung.</summary>
public sealed partial class SlingPuckPiece : Component
{
    /// <summary>Slower than this it stands still.</summary>
    private const float Creep = 0.04f;

    /// <summary>The share of its speed that a clock loses in a second, were it to go on as it begins, when it comes to rest.</summary>
    private const float Friction = 15;

    private const float BrakesAtTheEnd = 3;

    /// <summary>Whatever touches the gap less deeply only leans on it.</summary>
    private const float LeaningDepth = 0.02f;

    /// <summary>The contact as this clock sees it.</summary>
    public event Action<SlingPuckPiece, SlingPuckPiece, Contact2D>? OnContactBegan;

    public event Action<SlingPuckPiece, SlingPuckPiece>? OnContactEnded;

    public event Action<SlingPuckPiece>? OnCrossedBoardSide;

    public Collider2D pieceCollider { get; set; } = null!;

    public Body2D pieceRigidbody { get; set; } = null!;

    public SlingPuckPieceEffects pieceEffects { get; set; } = null!;

    public AlarmClock Alarm { get; set; } = null!;

    public Player piecePlayer { get; set; }

    public float pieceRadius { get; set; }

    /// <summary>From the middle of the room to where no clock may be.</summary>
    public Vector2 pieceLimitPosition { get; set; }

    /// <summary>Below this speed a clock may pass the gap again.</summary>
    public float velocityThresholdForPass { get; set; } = 0.2f;

    /// <summary>The layer of what blocks the gap.</summary>
    public int passthroughLayer { get; set; }

    /// <summary>What blocks the gap.</summary>
    public Collider2D Gap { get; set; } = null!;

    /// <summary>The half that it counts for.</summary>
    public Player currentBoardSide { get; private set; }

    /// <summary>The match is over: it only slides to rest.</summary>
    public bool stopPiece { get; private set; }

    public float maxVelocityAllowed { get; private set; }

    /// <summary>Nothing blocks it in the gap.</summary>
    public bool IsPassthrough { get; private set; }

    /// <summary>It flies from a sling, or was hit by one that did.</summary>
    public bool IsShotBySling { get; set; }

    /// <summary>Somebody holds it.</summary>
    public bool IsSelected { get; private set; }

    /// <summary>How fast it went into the physics step that has just been.</summary>
    public float SpeedBeforeStep { get; private set; }

    public float PieceSpeed => PieceVelocity.Length();

    public Vector2 PieceVelocity
    {
        get => pieceRigidbody.Velocity;
        set => pieceRigidbody.Velocity = value;
    }

    public Vector3 TopPosition => Transform.Position + new Vector3(0, pieceRadius, 0);

    public Vector3 BottomPosition => Transform.Position - new Vector3(0, pieceRadius, 0);

    public void ConfigureElastic(Vector2 elasticPull, Vector2 elasticForce)
    {
        elasticPullRange = elasticPull;
        elasticForceRange = elasticForce;
        maxVelocityAllowed = elasticForce.Y;
    }

    public void SetIsPassthrough(bool on)
    {
        if (on) EnableBoardPassthrough();
        else DisableBoardPassthrough();
    }

    public void EnableBoardPassthrough()
    {
        IsPassthrough = true;
        pieceRigidbody.ExcludedLayers |= 1ul << passthroughLayer;
    }

    public void DisableBoardPassthrough()
    {
        IsPassthrough = false;
        MeetGap();
    }

    /// <summary>It changes sides when all of it is over the middle.</summary>
    public void CheckBoardCrossing()
    {
        var hasCrossed = currentBoardSide == Player.RED ? BottomPosition.Y > 0 : TopPosition.Y < 0;
        if (!hasCrossed) return;
        currentBoardSide = currentBoardSide.Side.Other.Player;
        OnCrossedBoardSide?.Invoke(this);
    }

    /// <summary>Puts it back when it left the room or got behind its sling's band.</summary>
    public void ResetPiecePositionOnLimit()
    {
        var (place, limit) = (pieceRigidbody.Position, pieceLimitPosition);
        var isTopOut = place.Y + pieceRadius > limit.Y;
        var isBottomOut = place.Y - pieceRadius < -limit.Y;
        if (slingThrower is { } sling && sling.pieceOnSling != this)
        {
            if (currentBoardSide == Player.RED) isBottomOut |= place.Y < sling.LowestNodePositionY;
            else isTopOut |= place.Y > sling.LowestNodePositionY;
        }

        var x = Math.Clamp(place.X, pieceRadius - limit.X, limit.X - pieceRadius);
        if (!isTopOut && !isBottomOut && x == place.X) return;
        if (isTopOut) place.Y = limit.Y - 5 * pieceRadius;
        if (isBottomOut) place.Y = 5 * pieceRadius - limit.Y;
        PieceVelocity = Vector2.Zero;
        pieceRigidbody.Position = place with { X = x };
    }

    public void StopPiece()
    {
        stopPiece = true;
        pieceRigidbody.Drag *= BrakesAtTheEnd;
        DisableBoardPassthrough();
    }

    /// <summary>What somebody holds does not give way.</summary>
    public void IncreasePieceVelocity(Vector2 change)
    {
        if (!IsSelected) PieceVelocity += change;
    }

    public void MovePieceRigidbody(Vector3 position) => pieceRigidbody.MovePosition(position.ToVector2());

    public void PlayWallCollisionEffect(Vector2 point) => pieceEffects.PlayWallCollisionEffect(point);

    public void PlayWinningParticle() => pieceEffects.PlayWinningParticle();

    protected override void OnCreated()
    {
        currentBoardSide = piecePlayer;
        EnableBoardPassthrough();
    }

    protected override void OnFrame() => ResetPiecePositionOnLimit();

    protected override void OnPhysicsStep()
    {
        if (stopPiece) return;
        if (isMovingByTouch) FollowTouch();
        else if (PieceSpeed < velocityThresholdForPass) ComeToRest();
        if (IsSelected) SampleDrag();
        if (!IsPassthrough) MeetGap();
        CheckBoardCrossing();
        if (PieceSpeed > maxVelocityAllowed) PieceVelocity = Vector2.Normalize(PieceVelocity) * maxVelocityAllowed;
        SpeedBeforeStep = IsSelected ? dragVelocity.Length() : PieceSpeed;
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Get<SlingPuckPiece>() is not { } other) return;
        pieceEffects.PlayPieceCollisionEffect(contact.Point);
        Haptic.MediumFeedback();
        OnContactBegan?.Invoke(this, other, contact);
    }

    protected override void OnCollisionEnded(Contact2D contact)
    {
        if (contact.Object.Get<SlingPuckPiece>() is { } other) OnContactEnded?.Invoke(this, other);
    }

    /// <summary>Blocked where it lies in the gap, it would jump out on either side: it has to leave first.</summary>
    private void MeetGap()
    {
        var place = pieceRigidbody.Position;
        var isInGap = Vector2.Distance(place, Gap.ClosestPoint(place)) < pieceRadius - LeaningDepth;
        if (!isInGap) pieceRigidbody.ExcludedLayers &= ~(1ul << passthroughLayer);
    }

    private void ComeToRest()
    {
        EnableBoardPassthrough();
        IsShotBySling = false;
        if (!IsSelected) PieceVelocity *= PieceSpeed < Creep ? 0 : 1 - Friction * Clock.PhysicsStep;
    }
}
