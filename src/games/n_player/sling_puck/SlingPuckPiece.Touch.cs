using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>Held, dragged, slung and flicked.</summary>
public sealed partial class SlingPuckPiece
{
    private const float StretchSpeed = 0.1f;

    private Vector3 targetDragPosition;
    private Vector2 lastDragPosition;
    private Vector2 dragVelocity;

    /// <summary>The share of the way to the finger that it makes in a second, were it to go on as it begins.</summary>
    public float dragSmoothSpeed { get; set; }

    /// <summary>From the finger's speed to that of a flicked clock.</summary>
    public float dragFlickMultiplier { get; set; }

    /// <summary>The sling in whose reach it is.</summary>
    public SlingPuckElastic? slingThrower { get; private set; }

    /// <summary>The shortest and the longest pull.</summary>
    public Vector2 elasticPullRange { get; private set; }

    /// <summary>The speeds that these give it.</summary>
    public Vector2 elasticForceRange { get; private set; }

    /// <summary>It follows a finger.</summary>
    public bool isMovingByTouch { get; private set; }

    public void OnPieceTouchStart(Vector3 touchPosition)
    {
        Take();
        targetDragPosition = touchPosition with { Z = Transform.Position.Z };
        isMovingByTouch = true;
        IsShotBySling = false;
        DisableBoardPassthrough();
    }

    /// <summary>Before the countdown has ended, a finger only holds it where it is.</summary>
    public void OnPieceTouchBeforeCountdown(bool isSelected)
    {
        targetDragPosition = Transform.Position;
        isMovingByTouch = IsSelected = isSelected;
    }

    public void OnPieceTouchDrag(Vector3 touchPosition) => targetDragPosition = touchPosition with { Z = Transform.Position.Z };

    public void OnPieceTouchEnd(Vector3 touchPosition)
    {
        LetGo();
        SetIsPassthrough(slingThrower is not null);
        if (slingThrower is null) ThrowPieceWithSwipe();
        else ThrowPieceWithSling();
    }

    /// <summary>The finger was taken away: the clock just lies there, and the band pushes it out.</summary>
    public void OnPieceTouchCanceled()
    {
        LetGo();
        PieceVelocity = Vector2.Zero;
        slingThrower?.RemovePieceOnSling(this);
    }

    public void OnPieceSelectedByCPU() => Take();

    public void OnPieceThrownByCPU(SlingPuckElastic sling)
    {
        slingThrower = sling;
        LetGo();
        ThrowPieceWithSling();
    }

    public void ThrowPieceWithSling()
    {
        IsShotBySling = true;
        PieceVelocity = GetSlingThrowForce(slingThrower!.Player == Player.RED) * slingThrower.Transform.Up.ToVector2();
        pieceEffects.PlaySlingThrowAudio();
    }

    /// <summary>The speed follows from how far the edge that faces the sleeper is behind the sling's rest line.</summary>
    public float GetSlingThrowForce(bool slingIsRed)
    {
        var edge = (slingIsRed ? BottomPosition : TopPosition).Y;
        var pull = MathF.Abs(edge - slingThrower!.Transform.Position.Y);
        var (least, most) = (elasticPullRange.X, elasticPullRange.Y);
        var share = least == most ? 0 : Math.Clamp((pull - least) / (most - least), 0, 1);
        return float.Lerp(elasticForceRange.X, elasticForceRange.Y, share);
    }

    public void ThrowPieceWithSwipe()
    {
        pieceEffects.PlayDragFlickAudio(dragVelocity.Length());
        PieceVelocity = dragFlickMultiplier * dragVelocity;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<SlingPuckElastic>() is not { } sling) return;
        slingThrower = sling;
        if (IsSelected) sling.AddPieceOnSling(this);
    }

    protected override void OnTriggerLeft(Collider2D other)
    {
        if (slingThrower is null || other.Owner.Get<SlingPuckElastic>() != slingThrower) return;
        slingThrower.RemovePieceOnSling(this);
        slingThrower = null;
    }

    private void Take()
    {
        pieceEffects.PlayDragStartAudio();
        PieceVelocity = Vector2.Zero;
        pieceRigidbody.AngularVelocity = 0;
        lastDragPosition = pieceRigidbody.Position;
        dragVelocity = Vector2.Zero;
        IsSelected = true;

        // It may have rested against the band.
        slingThrower?.AddPieceOnSling(this);
    }

    private void LetGo()
    {
        isMovingByTouch = IsSelected = false;
        pieceEffects.PauseSlingStretchAudio();
    }

    /// <summary>Never faster than a clock can fly, so that it pushes the others and does not go through them.</summary>
    private void FollowTouch()
    {
        var position = pieceRigidbody.Position;
        var way = (targetDragPosition.ToVector2() - position) * Math.Clamp(dragSmoothSpeed * Clock.PhysicsStep, 0, 1);
        var longest = maxVelocityAllowed * Clock.PhysicsStep;
        if (way.Length() > longest) way *= longest / way.Length();
        MovePieceRigidbody((position + way).ToVector3());
    }

    private void SampleDrag()
    {
        dragVelocity = (pieceRigidbody.Position - lastDragPosition) / Clock.PhysicsStep;
        lastDragPosition = pieceRigidbody.Position;
        if (slingThrower is null) return;
        var stretches = dragVelocity.Length() > StretchSpeed;
        if (stretches && !pieceEffects.SlingAudioIsPlaying) pieceEffects.ResumeSlingStretchAudio();
        else if (!stretches && pieceEffects.SlingAudioIsPlaying) pieceEffects.PauseSlingStretchAudio();
    }
}
