namespace Corvane.Lumira.Pinball;

/// <summary>A beak that a motor throws up, and down again.</summary>
public sealed class BraccioPinball : Component
{
    private const float Volume = 0.5f;

    public HingeJoint2D vincolo { get; set; } = null!;

    /// <summary>Where a finger lifts it.</summary>
    public Touchable trigger { get; set; } = null!;

    /// <summary>Degrees per second on its way up.</summary>
    public float potenzaSalita { get; set; }

    /// <summary>Degrees per second on its way down.</summary>
    public float potenzaDiscesa { get; set; }

    /// <summary>It rises clockwise.</summary>
    public bool flip { get; set; }

    public AudioClip suono { get; set; } = null!;

    public bool alzato { get; private set; }

    public void AlzaBraccio()
    {
        if (alzato) return;
        alzato = true;
        Turn(potenzaSalita);
        suono.Play(randomPitch: 0.1f, volume: Volume);
        Camera.Main!.Shake(0.5f);
    }

    public void AbbassaBraccio()
    {
        if (!alzato) return;
        alzato = false;
        Turn(-potenzaDiscesa);
    }

    private void Turn(float speed) => vincolo.MotorSpeed = flip ? -speed : speed;
}
