namespace Corvane.Lumira.Pool;

/// <summary>
/// Crouches behind a pocket, which is her pouch. Her ears turn to the white ball, and with what she has caught she leaps up.
/// </summary>
public sealed class Kangaroo : Component
{
    private const float HeadDistance = 2.65f;
    private const float HeadHeight = 2.8f;
    private const float LeapHeight = 1.3f;
    private const float CrouchingSize = 0.95f;
    private const float LeapingSize = 1.3f;

    /// <summary>She leaps towards the table, where everybody sees her.</summary>
    private const float Inward = 1.8f;

    /// <summary>How far she leaps down from the upper edge of the window, where the scores would hide her.</summary>
    private const float Downward = 3.2f;

    private const float PawDistance = 2;
    private const float Pat = 0.9f;
    private const float LeapTime = 1.15f;
    private const float CatchTime = 0.3f;
    private const float RefusalTime = 0.8f;
    private const float ShakeAngle = 13;
    private const float ShakeSpeed = 16;
    private const float EarTurn = 20;

    /// <summary>Above or below her pouch, not beside it.</summary>
    private const float Upwards = 0.5f;

    /// <summary>Her ears stand up, or lie aside where they would hide the pouch.</summary>
    private const float EarAngle = 14;
    private const float WideEarAngle = 52;

    private const int HeadBehind = -1;
    private const int HeadBefore = 9;
    private const int CrouchingOrder = 8;
    private const int LeapingOrder = 60;

    private static readonly Curve Leap = Curve.Smooth((0, 0), (0.16f, 1), (0.85f, 1), (1, 0));
    private static readonly Curve Hops = Curve.Smooth((0, 0), (0.22f, 1), (0.42f, 0), (0.6f, 0.5f), (0.76f, 0), (1, 0));

    private static readonly Curve Pats = Curve.Smooth((0, 0), (0.42f, 0), (0.5f, 1), (0.58f, 0), (0.66f, 1), (0.76f, 0), (1, 0));

    private float leap;
    private float hop;
    private float earAngle;
    private float turnedFor = -1;
    private bool shakesHead;

    /// <summary>From the table to her.</summary>
    public Vector2 Outward { get; set; }

    public Transform White { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Transform[] Ears { get; set; } = [];

    /// <summary>What lies in it leaps with it.</summary>
    public SpriteRenderer Pouch { get; set; } = null!;

    public Sprite Open { get; set; } = null!;

    public Sprite Held { get; set; } = null!;

    /// <summary>Leans to the left.</summary>
    public Sprite HeldInCorner { get; set; } = null!;

    /// <summary>The left one, and the right one.</summary>
    public Transform[] Paws { get; set; } = [];

    /// <summary>The burst behind her, her feet and her paws, seen while she leaps.</summary>
    public SceneObject Joy { get; set; } = null!;

    public AudioClip Catching { get; set; } = null!;

    public AudioClip Refusing { get; set; } = null!;

    /// <summary>A ball falls into her pouch.</summary>
    public void Catch(TagPallaBiliardo ball)
    {
        Catching.Play(randomPitch: 0.03f);
        TarselTween.DelayedCall(Owner, () => Rejoice(ball), CatchTime);
    }

    /// <summary>The wrong ball did.</summary>
    public void Refuse()
    {
        Refusing.Play();
        Figure.Eyes.Show(Mood.Ouch);
        shakesHead = true;
        TarselTween.DelayedCall(Owner, () => shakesHead = false, RefusalTime);
    }

    protected override void OnLateFrame()
    {
        if (turnedFor != StaysUpright.AngleOf(Transform)) Pose();
        var way = Seen(White.Position2D - Transform.Position2D);
        var lean = -EarTurn * way.X / MathF.Max(way.Length(), 1);
        Ears[0].LocalAngle = lean + earAngle;
        Ears[1].LocalAngle = lean - earAngle;
        Figure.Transform.LocalAngle = shakesHead ? ShakeAngle * MathF.Sin(ShakeSpeed * Clock.Now) : 0;
    }

    private void Rejoice(TagPallaBiliardo ball)
    {
        ball.Transform.SetParent(Pouch.Transform);
        ball.Figure.Eyes.Mood = Mood.Hooray;
        Figure.Eyes.Show(Mood.Hooray, LeapTime);
        TarselTween.Valore(Owner, 0f, 1f, LeapTime).SetCancellaTweenSimili().SetOnUpdate((float time) =>
        {
            (leap, hop) = (Leap.Evaluate(time), Hops.Evaluate(time));
            for (var i = 0; i < Paws.Length; i++) Paws[i].LocalPosition = new Vector3((2 * i - 1) * (PawDistance - Pat * Pats.Evaluate(time)), 0, 0);
            Pose();
        });
    }

    private void Pose()
    {
        turnedFor = StaysUpright.AngleOf(Transform);
        var outward = Seen(Outward);
        var isBehind = leap > 0.5f || outward.Y > Upwards;
        earAngle = leap > 0.5f || outward.Y > -Upwards ? EarAngle : WideEarAngle;
        var down = Seen(Transform.Position2D).Y > 1 ? Downward : 0;
        var place = leap * (new Vector2(0, hop * LeapHeight - down) - Inward * outward);
        Get<SortingGroup>()!.SortingOrder = leap > 0 ? LeapingOrder : CrouchingOrder;
        Figure.SortingOrder = isBehind ? HeadBehind : HeadBefore;
        Pouch.Transform.LocalPosition = place.ToVector3();
        Figure.Transform.LocalPosition = (place + Vector2.Lerp(HeadDistance * outward, new Vector2(0, LeapingSize * HeadHeight), leap)).ToVector3();
        Pouch.Transform.LocalScale = Figure.Transform.LocalScale = new Vector3(float.Lerp(CrouchingSize, LeapingSize, leap));
        var isInCorner = MathF.Min(MathF.Abs(outward.X), MathF.Abs(outward.Y)) > 0.1f;
        Pouch.Sprite = leap > 0 ? Open : isInCorner ? HeldInCorner : Held;
        Pouch.FlipX = outward.X * outward.Y > 0;
        Joy.Active = leap > 0;
        Joy.Transform.LocalScale = new Vector3(leap);
    }

    /// <summary>As it lies in the window.</summary>
    private Vector2 Seen(Vector2 way) => Rotations.Turn(way, -StaysUpright.AngleOf(Transform));
}
