using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>The head, which must not touch anything.</summary>
public sealed class WrestlerHead : Component
{
    private const float maxVelocityMagnitude = 5;
    private const int BurstOrder = 100;

    /// <summary>When heads bump, a difference of height that nobody sees decides nothing.</summary>
    private const float SameHeight = 0.05f;

    private bool isRoundEnded;

    /// <summary>Raised when a head is hit, with the player whose head it is.</summary>
    public static event Action<Player> OnHeadHit = delegate { };

    public Player myPlayer { get; set; }

    public Body2D myRigidbody { get; set; } = null!;

    /// <summary>May hold an arm to the head, as long as nothing hits it.</summary>
    public HingeJoint2D? holdingArmHingeJoint2D { get; set; }

    public bool isDead { get; private set; }

    private static WrestleSettings Settings => WrestleController.instance.settings;

    public void ReleaseArmHold() => holdingArmHingeJoint2D?.Enabled = false;

    protected override void OnEnabled() => WrestleController.OnRoundEnd += OnRoundEnd;

    protected override void OnDisabled() => WrestleController.OnRoundEnd -= OnRoundEnd;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Get<WrestleIgnoreHeadHit>() is not null) return;
        if (contact.Object.Get<WrestlerHead>() is { } other) LowerOne(this, other).HandleCollision();
        else HandleCollision();
    }

    protected override void OnParticleHit(Particles emitter) => HandleCollision();

    private void HandleCollision()
    {
        if (isRoundEnded || isDead) return;
        isDead = true;
        Settings.headBumpSound.Play(MathF.Min(myRigidbody.Velocity.Length() / maxVelocityMagnitude, 1));
        VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.Radiale, Transform.Position, Settings.hitEffectColor, Settings.hitEffectSizeMultiplier, BurstOrder);
        OnHeadHit(myPlayer);
        ReleaseArmHold();
    }

    private void OnRoundEnd() => isRoundEnded = true;

    private static WrestlerHead LowerOne(WrestlerHead one, WrestlerHead other)
    {
        var difference = one.Transform.Position.Y - other.Transform.Position.Y;
        if (MathF.Abs(difference) < SameHeight) difference = Randomness.Value - 0.5f;
        return difference < 0 ? one : other;
    }
}
