namespace Corvane.NPlayers.RudeRace;

/// <summary>A trolley after its last crash: it flies up, turns over and over, and stays where it lands.</summary>
public sealed class WreckRudeRace : Component
{
    private const float Flight = 0.9f;

    /// <summary>Degrees; it lands on its head.</summary>
    private const float Turn = 575;

    /// <summary>What its size gains at the top of its flight, in times of that on the ground.</summary>
    private const float Growth = 1.1f;

    private Vector3 start;
    private float size;
    private float elapsed;

    /// <summary>Where it lands.</summary>
    public Vector3 Goal { get; set; }

    public Particles Dust { get; set; } = null!;

    /// <summary>Everybody sees it fly.</summary>
    public AudioClip Gasp { get; set; } = null!;

    public AudioClip Landing { get; set; } = null!;

    public void Fly(Transform trolley)
    {
        start = trolley.Position;
        size = trolley.LocalScale.X;
        Owner.Active = true;
        Gasp.Play();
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
        Transform.LocalScale = new Vector3(size * (1 + Growth * 4 * share * (1 - share)));
    }
}
