namespace Corvane.Lumira.Pinguini;

/// <summary>What is seen of a penguin: it sways on its feet or lies on its belly, nose first.</summary>
public sealed class PenguinLook : Component
{
    /// <summary>Seconds in which a fish disappears in its beak.</summary>
    public const float GulpTime = 0.2f;

    /// <summary>In degrees, and turns a second.</summary>
    private const float Sway = 7;
    private const float SwayPace = 2.2f;

    /// <summary>The share of a turn that it makes up for in a second.</summary>
    private const float Quickness = 20;

    /// <summary>It opens its beak for a fish that is so near.</summary>
    private const float Appetite = 4;

    /// <summary>How fat it is just after that.</summary>
    private const float Full = 1.25f;

    private float swaying;

    /// <summary>Where it goes.</summary>
    public Vector2 Way { get; set; }

    public bool IsSliding { get; set; }

    /// <summary>It sways on its feet; before play begins, on the spot.</summary>
    public bool IsWaddling { get; set; }

    public bool IsFalling { get; set; }

    /// <summary>A fish is on its way into its beak.</summary>
    public bool IsGulping { get; private set; }

    /// <summary>The fish that it looks at.</summary>
    public Transform? Prey { get; set; }

    public Figure Standing { get; set; } = null!;

    /// <summary>Turns to where it slides.</summary>
    public Transform Belly { get; set; } = null!;

    /// <summary>All that lies on it, drawn sliding to the right.</summary>
    public SpriteRenderer[] Pictures { get; set; } = [];

    public SpriteRenderer Beak { get; set; } = null!;

    public SpriteRenderer OpenBeak { get; set; } = null!;

    /// <summary>The eyes of the one on its belly. It doesn't turn.</summary>
    public Eyes Eyes { get; set; } = null!;

    /// <summary>Where its eyes are when it slides to the right.</summary>
    public Vector2 EyesPlace { get; set; }

    /// <summary>Where fish disappear, on its belly and on its feet.</summary>
    public Transform Mouth => IsSliding ? LyingMouth : StandingMouth;
    public Transform LyingMouth { get; set; } = null!;
    public Transform StandingMouth { get; set; } = null!;

    public TrailRenderer Track { get; set; } = null!;

    public Particles Spray { get; set; } = null!;

    public void Gulp()
    {
        IsGulping = true;
        TarselTween.DelayedCall(Owner, Swallow, GulpTime);
    }

    protected override void OnLateFrame()
    {
        Standing.Owner.Active = !IsSliding;
        Belly.Owner.Active = Eyes.Owner.Active = IsSliding;
        Track.Emitting = Spray.Emitting = IsSliding && !IsFalling;
        Standing.Eyes.Target = Eyes.Target = Prey;
        if (IsSliding) Lie();
        else Waddle();
    }

    private void Swallow()
    {
        IsGulping = false;
        Standing.Squash();
        TarselTween.Punch(Belly.Owner, Full, tempo: GulpTime);
    }

    private void Lie()
    {
        var goal = Rotations.Of(Way) - StaysUpright.AngleOf(Transform);
        Belly.LocalAngle += Rotations.Difference(Belly.LocalAngle, goal) * MathF.Min(1, Quickness * Clock.Delta);
        var isLeft = MathF.Abs(Rotations.Difference(0, Belly.LocalAngle)) > 90;
        foreach (var picture in Pictures) picture.FlipY = isLeft;
        Eyes.Transform.LocalPosition = Rotations.Turn(isLeft ? EyesPlace with { Y = -EyesPlace.Y } : EyesPlace, Belly.LocalAngle).ToVector3();
        OpenBeak.Enabled = IsGulping || Prey is not null && Vector2.Distance(Prey.Position2D, Transform.Position2D) < Appetite;
        Beak.Enabled = !OpenBeak.Enabled;
    }

    private void Waddle()
    {
        swaying = IsWaddling ? swaying + SwayPace * Clock.Delta : 0;
        Standing.Transform.LocalAngle = Sway * MathF.Sin(swaying * MathF.Tau);
    }
}
