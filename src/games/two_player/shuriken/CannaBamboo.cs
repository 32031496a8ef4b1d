using System.Collections;

namespace Corvane.Lumira.Shuriken;

/// <summary>A cane of bamboo. Cut, it stands still for a moment before its top slides off, which its panda eats.</summary>
public sealed class CannaBamboo : Component
{
    private const float ColoringTime = 2;
    private const float StandingTime = 0.3f;
    private const float SlidingTime = 0.22f;
    private const float FallingTime = 0.25f;

    /// <summary>Down along the cut, and from there to the ground.</summary>
    private static readonly Vector2 Slide = new(-0.5f, -0.35f);
    private static readonly Vector2 Fall = new(-0.35f, -0.75f);

    public Giocatore giocatore { get; set; }

    /// <summary>The part that falls when it is cut.</summary>
    public SceneObject sopra { get; set; } = null!;

    /// <summary>In its owner's colour, which appears during the countdown.</summary>
    public SpriteRenderer Band { get; set; } = null!;

    public Particles particella { get; set; } = null!;

    public Particles Flash { get; set; } = null!;

    public Panda Panda { get; set; } = null!;

    public AudioClip suonoTaglio { get; set; } = null!;

    public AudioClip FallSound { get; set; } = null!;

    public bool tagliata { get; private set; }

    public void Taglia()
    {
        tagliata = true;
        suonoTaglio.Play();
        Flash.Play();
        particella.Play();
        Panda.Gasp();
        Run(LoseTop());
    }

    protected override void OnFirstFrame() => TarselTween.Alpha(Band, 1, ColoringTime).SetFrom(0);

    private IEnumerator LoseTop()
    {
        yield return Wait.Seconds(StandingTime);
        yield return MoveTop(Slide, angle: 8, SlidingTime);
        yield return MoveTop(Slide + Fall, angle: 80, FallingTime);
        FallSound.Play(randomPitch: 0.08f);
        Panda.Eat(sopra);
    }

    private Wait MoveTop(Vector2 place, float angle, float seconds)
    {
        TarselTween.Muovi(sopra, place.ToVector3(), seconds).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        TarselTween.RuotaZ(sopra, angle, seconds);
        return Wait.Seconds(seconds);
    }
}
