/*
 * Reuses the same few particle systems for the hits: a splash is moved to the point of impact and
 * played there, so a new hit takes it away from the last place. BulletSettings calls it when a
 * bullet collides.
 */
namespace Corvane.NPlayers.BallHit;

/// <summary>What is seen and heard when a bullet hits something.</summary>
public sealed class Splashes : Component
{
    private const float LoudestSpeed = 30;

    public Particles splashFX { get; set; } = null!;

    public PerSide<Particles> bulletFX { get; set; } = null!;

    public AudioClip[] bulletHitWall { get; set; } = [];

    public AudioClip[] bulletHitBeachBall { get; set; } = [];

    public void OnWall(Vector2 place, float speed)
    {
        Show(splashFX, place);
        // Grows with the speed of the impact: 15 gives 0.375, and from 30 on it stays at 0.75.
        bulletHitWall.Play(randomPitch: 0.08f, volume: 0.75f * MathF.Min(1, speed / LoudestSpeed));
    }

    public void OnBall(Vector2 place, Side side)
    {
        Show(bulletFX[side], place);
        bulletHitBeachBall.Play(randomPitch: 0.08f, volume: 0.75f);
    }

    private static void Show(Particles splash, Vector2 place)
    {
        splash.Transform.Position2D = place;
        splash.Play();
    }
}
