namespace Corvane.NPlayers.BallHit;

/// <summary>A rubber duck without its plug: it whizzes round the pool tail first, shrinks, and drops back into its ring.</summary>
public sealed class AirLoss : Component
{
    private const float FlightTime = 1.3f;
    private const float EmptySize = 0.55f;
    private const float HalfWidth = 3.1f;

    /// <summary>How much of its way to the middle of the pool it comes, so that it passes before the other duck.</summary>
    private const float Reach = 0.7f;

    private Vector2 start;
    private float startsAt;

    /// <summary>What streams out of its beak.</summary>
    public Particles Spray { get; set; } = null!;

    public AudioClip Sound { get; set; } = null!;

    protected override void OnCreated()
    {
        start = Transform.Position2D;
        startsAt = Clock.Now;
        Sound.Play(volume: 0.6f);
    }

    protected override void OnFrame()
    {
        var share = MathF.Min(1, (Clock.Now - startsAt) / FlightTime);
        var place = PlaceAt(share);
        Transform.Position2D = place;
        Transform.Angle = Rotations.Of(PlaceAt(share - 0.01f) - place) - 90;
        Transform.LocalScale = new Vector3(float.Lerp(1, EmptySize, share));
        if (share < 1) Spray.Emit(1);
    }

    /// <summary>Two loops, one to each side.</summary>
    private Vector2 PlaceAt(float share)
    {
        var turn = share * MathF.Tau;
        return new Vector2(HalfWidth * MathF.Sin(2 * turn), start.Y * (1 - Reach + Reach * MathF.Cos(turn)));
    }
}
