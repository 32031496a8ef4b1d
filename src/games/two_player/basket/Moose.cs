using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Basket;

/// <summary>Carries a hoop in its antlers. A ball that falls through lands in its nose, and that ends in a sneeze.</summary>
public sealed class Moose : Component
{
    private const float SwollenNose = 1.75f;
    private const float Flight = 0.3f;
    private const float Flinch = 0.1f;
    private const float WordSize = 2.2f;

    /// <summary>From the middle to the side on which it has more room.</summary>
    private const float WordWay = 7.2f;

    /// <summary>Above the resting glove, but below the ball, which must be seen at once.</summary>
    private const int WordOrder = 15;

    private static readonly StringaTradotta Achoo = new("Achoo!");

    private float strain;

    public Figure Head { get; set; } = null!;

    public SceneObject Nose { get; set; } = null!;

    public Player Player { get; set; }

    public ControllerBasket Game { get; set; } = null!;

    /// <summary>What flies out with the ball.</summary>
    public Particles Drops { get; set; } = null!;

    public ColorRamp Colors { get; set; } = null!;

    public AudioClip HitSound { get; set; } = null!;

    /// <summary>Ends where the sneeze begins.</summary>
    public AudioClip BreathSound { get; set; } = null!;

    public AudioClip SneezeSound { get; set; } = null!;

    public AudioClip HeaderSound { get; set; } = null!;

    public AudioClip JoySound { get; set; } = null!;

    /// <summary>A ball flies at this moose.</summary>
    private ControllerBasket.LancioPalla Threat => Player == Player.RED
        ? ControllerBasket.LancioPalla.PallaLanciataDalBlu
        : ControllerBasket.LancioPalla.PallaLanciataDalRosso;

    private Vector3 NosePlace => StaysUpright.PlaceOf(Nose.Transform).ToVector3();

    /// <summary>A throw went too far, and bounced off the forehead.</summary>
    public void Bump()
    {
        HeaderSound.Play(randomPitch: 0.05f);
        Head.Eyes.Show(Mood.Ouch, 0.4f);
        Head.Squash();
    }

    /// <summary>The ball is on its way into the nose.</summary>
    /// <param name="end">Where that way ends on the court.</param>
    public void Swallow(SeenFromAbove ball, Vector3 end, float seconds)
    {
        ball.Slide(Vector3.Zero, NosePlace - Court.Seen(end), seconds);
        HitSound.Play();
        Head.Eyes.Show(Mood.Ouch, 0.6f);
        Head.Squash();
    }

    /// <summary>The nose itches more and more.</summary>
    public void HoldBreath(float seconds)
    {
        BreathSound.Play();
        Head.Eyes.Mood = Mood.Asleep;
        TarselTween.Valore(Owner, 0f, 1f, seconds).SetOnUpdate((float value) => strain = value);
    }

    /// <summary>Everything comes out.</summary>
    /// <param name="ball">None when nobody needs it any more.</param>
    public void Sneeze(SeenFromAbove? ball)
    {
        TarselTween.Cancella(Owner);
        strain = 0;
        SneezeSound.Play();
        Head.Eyes.Mood = Mood.Awake;
        Head.Eyes.Show(Mood.Ouch, 0.5f);
        Head.Squash();
        TarselTween.Punch(Nose, 0.7f, tempo: 0.35f);
        Drops.Play();
        var place = Transform.Position;
        Effects.Announce(new Vector3(place.X > 0 ? -WordWay : WordWay, 0.8f * place.Y, 0), Achoo, Colors, WordSize, WordOrder);
        Game.CourtCamera.Shake(1.3f);
        ball?.Slide(NosePlace - Court.Seen(ball.Thing.Position), Vector3.Zero, Flight);
    }

    /// <summary>Its side has scored.</summary>
    public void Rejoice()
    {
        JoySound.Play();
        Head.Eyes.Show(Mood.Hooray, 1.4f);
        Head.Squash();
    }

    protected override void OnFrame()
    {
        if (strain == 0)
        {
            if (Game.lancioPalla == Threat) Head.Eyes.Show(Mood.Ouch, Flinch);
            return;
        }

        var trembling = strain * MathF.Sin(Clock.Now * (20 + 50 * strain));
        Nose.Transform.LocalScale = new Vector3(float.Lerp(1, SwollenNose, strain) + 0.06f * trembling);
        Head.Stretch = 0.14f * strain;
    }
}
