namespace Corvane.NPlayers.RudeRace;

/// <summary>A trolley after its last crash: it flies up, turns over and over, and stays where it lands.</summary>
public sealed class WreckRudeRace : Component
{
    private const float Flight = 0.9f;
    private const float Turn = 540 + 35;

    /// <summary>How much larger it looks at the top.</summary>
    private const float Nearness = 1.1f;

    private Vector3 start;
    private float size;
    private float elapsed;

    /// <summary>Where it lands.</summary>
    public Vector3 Goal { get; set; }

    public Particles Dust { get; set; } = null!;

    public AudioClip Landing { get; set; } = null!;

    public void Fly(Transform trolley)
    {
        start = trolley.Position;
        size = trolley.LocalScale.X;
        elapsed = 0;
        Owner.Active = true;
        Move();
    }

    protected override void OnFrame()
    {
        if (elapsed >= Flight) return;
        elapsed = MathF.Min(elapsed + Clock.Delta, Flight);
        Move();
        if (elapsed < Flight) return;
        Landing.Play();
        Dust.Play();
    }

    private void Move()
    {
        var share = elapsed / Flight;
        Transform.Position = Vector3.Lerp(start, Goal, share);
        Transform.LocalAngle = Turn * share;
        Transform.LocalScale = new Vector3(size * (1 + Nearness * 4 * share * (1 - share)));
    }
}
