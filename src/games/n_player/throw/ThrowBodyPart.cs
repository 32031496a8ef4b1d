namespace Corvane.NPlayers.Throw;

/// <summary>
/// A ball, a twig, a mitten or a boot of a snowman. In the whole figure it sits on its holder and goes where that goes;
/// in a ragdoll a joint keeps it there until it breaks.
/// </summary>
public sealed class ThrowBodyPart : Component
{
    /// <summary>Snow sticks: whatever rolls or slides on it loses so much speed a second, in units and in degrees.</summary>
    private const float Stickiness = 3;
    private const float RollingStickiness = 500;

    /// <summary>Degrees a second for each unit of speed.</summary>
    private static readonly Vector2 Tumbling = new(20, 120);

    private Vector2 fallenPlace;
    private float fallenAngle;
    private bool isOnGround;

    public ThrowBodyPartType BodyPart { get; set; }

    public Body2D BodyPartRigidbody { get; set; } = null!;

    /// <summary>None for the part that the figure stands on.</summary>
    public ThrowBodyPart? Holder { get; set; }

    /// <summary>Where it sits on its holder, or else on the figure, when that faces right.</summary>
    public Vector2 Seat { get; set; }

    /// <summary>The point of its own that sits there.</summary>
    public Vector2 Pivot { get; set; }

    /// <summary>The snow itself, which never shows that it turns.</summary>
    public Transform? Ball { get; set; }

    /// <summary>Enabled while it holds a ragdoll together.</summary>
    public HingeJoint2D? Joint { get; set; }

    /// <summary>Degrees that movement bends it on its seat, towards the back when positive.</summary>
    public float Bend { get; set; }

    public void ChangeRigidbodyType(BodyKind kind)
    {
        BodyPartRigidbody.Kind = kind;
        BodyPartRigidbody.Drag = 0.3f;
        BodyPartRigidbody.AngularDrag = 4;
        if (kind == BodyKind.Dynamic) return;
        BodyPartRigidbody.Velocity = Vector2.Zero;
        BodyPartRigidbody.AngularVelocity = 0;
    }

    /// <summary>Lets it come to rest soon.</summary>
    public void Calm()
    {
        BodyPartRigidbody.Drag = 5;
        BodyPartRigidbody.AngularDrag = 12;
    }

    /// <summary>Ties it to its holder as it sits there now.</summary>
    public void Tie(int facing)
    {
        if (Joint is null) return;
        Joint.ConnectedAnchor = Mirror(Seat, facing);
        Joint.Anchor = Mirror(Pivot, facing);
        Joint.Enabled = true;
    }

    public void Untie()
    {
        if (Joint is not null) Joint.Enabled = false;
    }

    /// <summary>An impulse where a ball hit it.</summary>
    public void AddForceOnHit(Vector2 hitForce, Vector2 hitPosition) =>
        BodyPartRigidbody.AddForceAt(hitForce, hitPosition, ForceKind.Impulse);

    /// <summary>Throws it away from a place, and upwards by a share of that speed.</summary>
    public void AddForceOnPushback(float force, float forceUpwards, Vector2 hitPosition)
    {
        var side = BodyPartRigidbody.Position.X < hitPosition.X ? -1 : 1;
        BodyPartRigidbody.Velocity += new Vector2(side * force, force * forceUpwards);
        BodyPartRigidbody.AngularVelocity -= side * Randomness.Range(Tumbling) * force;
    }

    /// <summary>Remembers where it lies, before it goes back to its seat.</summary>
    public void Gather()
    {
        fallenPlace = BodyPartRigidbody.Position;
        fallenAngle = BodyPartRigidbody.Angle;
    }

    /// <summary>Puts it on its seat, or this share of the way there from where it lay.</summary>
    public void ResetLocalPosition(Vector2 feet, int facing, float share)
    {
        var (holder, turn) = Holder is null ? (feet, 0) : (Holder.Transform.Position2D, Holder.Transform.Angle);
        var angle = turn + facing * Bend;
        var place = holder + Rotations.Turn(Mirror(Seat, facing), turn) - Rotations.Turn(Mirror(Pivot, facing), angle);
        Transform.Position2D = Vector2.Lerp(fallenPlace, place, share);
        Transform.Angle = fallenAngle + Rotations.Difference(fallenAngle, angle) * share;
    }

    protected override void OnCollisionStarted(Contact2D contact) => isOnGround |= contact.Other.Body is null;

    protected override void OnCollisionStayed(Contact2D contact) => isOnGround |= contact.Other.Body is null;

    protected override void OnLateFrame()
    {
        if (Ball is not null) Ball.Angle = 0;
    }

    protected override void OnPhysicsStep()
    {
        if (!isOnGround || BodyPartRigidbody.Kind != BodyKind.Dynamic) return;
        isOnGround = false;
        var (speed, spin) = (BodyPartRigidbody.Velocity.Length(), BodyPartRigidbody.AngularVelocity);
        if (speed > 0) BodyPartRigidbody.Velocity *= MathF.Max(0, 1 - Stickiness * Clock.Delta / speed);
        BodyPartRigidbody.AngularVelocity = MathF.CopySign(MathF.Max(0, MathF.Abs(spin) - RollingStickiness * Clock.Delta), spin);
    }

    private static Vector2 Mirror(Vector2 place, int facing) => place with { X = facing * place.X };
}
