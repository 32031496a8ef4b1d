using System.Collections;

namespace Corvane.NPlayers.StackJump;

/// <summary>A bookworm. It hops, and loses its glasses when a book sweeps it off.</summary>
public sealed class CharacterStackJump : Component
{
    private const float ReturnTime = 1;
    private const float FlightAngle = 120;

    private static readonly Vector2 Flight = new(2.6f, 2.2f);
    private static readonly Vector3 GlassesFlight = new(0, 1.6f, 0);

    private float velocity;
    private float safetyDelay;

    /// <summary>Units a second with which a jump begins, and what it loses of them in a second.</summary>
    public float jumpPower { get; set; }
    public float fallSpeed { get; set; }

    /// <summary>Seconds after a landing until the next jump.</summary>
    public float jumpSpamSafetyDelay { get; set; } = 0.1f;

    public float HalfWidth { get; set; }

    public Figure Look { get; set; } = null!;

    public SceneObject Glasses { get; set; } = null!;

    /// <summary>Shows its way off the pile.</summary>
    public TrailRenderer fallingTrail { get; set; } = null!;

    public AudioClip jumpSound { get; set; } = null!;

    /// <summary>How high it is above the pile.</summary>
    public float Height { get; private set; }

    public bool IsFalling => velocity < 0;

    public void Jump()
    {
        if (Height > 0 || safetyDelay > 0) return;
        velocity = jumpPower;
        jumpSound.Play(randomPitch: 0.05f);
        Look.Squash();
    }

    public void Step()
    {
        safetyDelay -= Clock.Delta;
        if (Height == 0 && velocity <= 0) return;
        velocity -= fallSpeed * Clock.Delta;
        Height += velocity * Clock.Delta;
        if (Height <= 0) Land();
    }

    public void Land()
    {
        (Height, velocity, safetyDelay) = (0, 0, jumpSpamSafetyDelay);
        Look.Squash();
    }

    /// <summary>Off the pile to one side, and back to its top.</summary>
    /// <param name="seconds">Until it turns back.</param>
    public IEnumerator FlyOff(int side, float seconds)
    {
        (Height, velocity) = (0, 0);
        Look.Eyes.Show(Mood.Ouch, seconds + ReturnTime);
        var home = Look.Transform.LocalPosition;
        fallingTrail.Emitting = true;
        TarselTween.Salta(Glasses, GlassesFlight, seconds + ReturnTime).SetLocalCoordinate();
        TarselTween.Muovi(Look.Owner, home + new Vector3(Flight.X * side, Flight.Y, 0), seconds).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        TarselTween.RuotaZ(Look.Owner, -side * FlightAngle, seconds);
        yield return Wait.Seconds(seconds);
        fallingTrail.Emitting = false;
        TarselTween.Muovi(Look.Owner, home, ReturnTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        TarselTween.RuotaZ(Look.Owner, 0, ReturnTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        yield return Wait.Seconds(ReturnTime);
        Land();
    }
}
