namespace Corvane.NPlayers.RudeRace;

/// <content>What is seen of its accidents, and of its victory.</content>
public sealed partial class CarRudeRace
{
    private const float FlashSize = 2.6f;
    private const float FlashTime = 0.35f;

    public DamageSmoke Smoke { get; set; } = null!;

    public Particles explosion { get; set; } = null!;

    public Particles explosionObstacle { get; set; } = null!;

    public Particles gettingHitEffect { get; set; } = null!;

    /// <summary>Swells up for a moment where it hits something.</summary>
    public SceneObject Flash { get; set; } = null!;

    /// <summary>Its wheels, after the last crash.</summary>
    public Particles LostWheels { get; set; } = null!;

    public WreckRudeRace Wreck { get; set; } = null!;

    public Particles KickDust { get; set; } = null!;

    /// <summary>What falls off a shelf that is hit.</summary>
    public Sprite Goods { get; set; } = null!;

    /// <summary>Flies up around the winner.</summary>
    public Particles winParticle { get; set; } = null!;

    public void Cheer()
    {
        Face.Mood = Mood.Hooray;
        Show(winParticle, Transform.Position);
    }

    private void Crash(Sprite debris, Vector3 place)
    {
        explosionObstacle.Sprite = debris;
        Show(explosionObstacle, place);
        Burst(place, FlashSize);
        game.Shout(team.Side, Transform.Position with { X = Transform.Parent!.Position.X });
    }

    private void FallApart()
    {
        Show(explosion, Transform.Position);
        Show(LostWheels, Transform.Position);
        Burst(Transform.Position, 2 * FlashSize);
        Wreck.Fly(Transform);
    }

    private void Burst(Vector3 place, float size)
    {
        Flash.Transform.Position = place;
        TarselTween.Punch(Flash, size, scalaIniziale: 0, FlashTime);
    }

    private static void Show(Particles effect, Vector3 place)
    {
        effect.Transform.Position = place;
        effect.Play();
    }
}
