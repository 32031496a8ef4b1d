namespace Corvane.Lumira.Minigolf;

/// <summary>Lies across the lawn. A narrow log leads straight over it, and a wide bridge leads to the pillow.</summary>
public sealed class River : Component
{
    public ControllerMinigolf Game { get; set; } = null!;

    /// <summary>From its middle to the banks.</summary>
    public float HalfWidth { get; set; }

    /// <summary>Where there is a way over it.</summary>
    public (float From, float To)[] Crossings { get; set; } = [];

    public AudioClip Splash { get; set; } = null!;

    /// <summary>Lives there, and finds it funny.</summary>
    public Figure Duck { get; set; } = null!;

    public AudioClip Quack { get; set; } = null!;

    public Particles Drops { get; set; } = null!;

    protected override void OnPhysicsStep()
    {
        var place = Game.pallinaRigid.Position;
        if (!Game.IsRolling || MathF.Abs(place.Y) > HalfWidth || IsOverWood(place.X)) return;
        Splash.Play(randomPitch: 0.05f);
        Drops.Transform.Position = place.ToVector3();
        Drops.Play();
        Duck.Eyes.Show(Mood.Hooray);
        Duck.Squash();
        Quack.Play(randomPitch: 0.05f);
        Game.PallaFerma();
    }

    private bool IsOverWood(float x)
    {
        foreach (var (from, to) in Crossings)
        {
            if (x > from && x < to) return true;
        }

        return false;
    }
}
