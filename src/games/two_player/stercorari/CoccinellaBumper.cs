using System.Collections;

namespace Corvane.Lumira.Stercorari;

/// <summary>A ladybird that kicks the ball away and flaps its wings. While they are open, it doesn't kick.</summary>
public sealed class CoccinellaBumper : Component
{
    private const float Volume = 0.5f;

    private bool isAnimando;

    /// <summary>The ball's speed after a kick, for each unit between their middles.</summary>
    public float potenza { get; set; }

    /// <summary>Seconds in which the wings open, and close again.</summary>
    public float velocitaAperturaAli { get; set; }

    public float velocitaChiusuraAli { get; set; }

    /// <summary>How far they open, in degrees.</summary>
    public float OpenAngle { get; set; }

    public SceneObject alaSinistra { get; set; } = null!;

    public SceneObject alaDestra { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public AudioClip suonoCoccinella { get; set; } = null!;

    public void ApriAli()
    {
        if (!isAnimando) Run(Flap());
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (isAnimando || !contact.Object.TryGet<PallinaLetame>(out var ball)) return;
        ball.myRigidbody.Velocity = (ball.myRigidbody.Position - Transform.Position2D) * potenza;
        ApriAli();
    }

    private IEnumerator Flap()
    {
        isAnimando = true;
        suonoCoccinella.Play(volume: Volume);
        Eyes.Show(Mood.Ouch);
        Turn(OpenAngle, velocitaAperturaAli);
        yield return Wait.Seconds(velocitaAperturaAli);
        Turn(0, velocitaChiusuraAli);
        yield return Wait.Seconds(velocitaChiusuraAli);
        isAnimando = false;
    }

    private void Turn(float angle, float seconds)
    {
        TarselTween.RuotaZ(alaSinistra, -angle, seconds);
        TarselTween.RuotaZ(alaDestra, angle, seconds);
    }
}
