namespace Corvane.Lumira.Minigolf;

/// <summary>Lies across the lawn, and only a bridge in the middle leads over it.</summary>
public sealed class River : Component
{
    public ControllerMinigolf Game { get; set; } = null!;

    /// <summary>From its middle to the banks, and to the bridge's rails.</summary>
    public float HalfWidth { get; set; }

    public float HalfBridge { get; set; }

    public AudioClip Splash { get; set; } = null!;

    /// <summary>Lives there, and finds it funny.</summary>
    public Figure Duck { get; set; } = null!;

    public AudioClip Quack { get; set; } = null!;

    public Particles Drops { get; set; } = null!;

    protected override void OnPhysicsStep()
    {
        var place = Game.pallinaRigid.Position;
        if (!Game.IsRolling || MathF.Abs(place.Y) > HalfWidth || MathF.Abs(place.X) < HalfBridge) return;
        Splash.Play(randomPitch: 0.05f);
        Drops.Transform.Position = place.ToVector3();
        Drops.Play();
        Duck.Eyes.Show(Mood.Hooray);
        Duck.Squash();
        Quack.Play(randomPitch: 0.05f);
        Game.PallaFerma();
    }
}
