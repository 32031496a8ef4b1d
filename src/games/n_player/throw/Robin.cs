/*
 * Measures each frame how far away the target of the eyes is and, within 1.3 units, chirps and
 * hops, while landsAt holds back the next hop until this one is over.
 */
namespace Corvane.NPlayers.Throw;

/// <summary>Follows every ball with his eyes, and gets out of its way.</summary>
public sealed class Robin : Component
{
    private const float Shyness = 1.3f;
    private const float HopHeight = 1.1f;
    private const float HopTime = 0.7f;

    private float landsAt;

    public Figure Figure { get; set; } = null!;

    public AudioClip Chirp { get; set; } = null!;

    protected override void OnFrame()
    {
        // Without a target, or once it is destroyed, he stays put.
        if (Clock.Now < landsAt || Figure.Eyes.Target is not { Owner.Destroyed: false } ball) return;
        if (Vector2.Distance(ball.Position2D, Transform.Position2D) > Shyness) return;
        landsAt = Clock.Now + HopTime;
        Chirp.Play(randomPitch: 0.04f, volume: 0.6f);
        TarselTween.Salta(Figure.Owner, new Vector3(0, HopHeight, 0), HopTime).SetLocalCoordinate().SetOnComplete(Figure.Squash);
    }
}
