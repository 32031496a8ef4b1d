using System.Collections;

namespace Corvane.Lumira.Calcio;

/// <summary>An ice-cream van whose hatch is a goal. It swallows the ball, and serves it back in a cone.</summary>
public sealed class IceCreamVan : Component
{
    private const float SwallowTime = 0.2f;

    /// <summary>Shares of the time in which it serves.</summary>
    private const float Shown = 0.45f;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>All that is seen of it, and bulges.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>Hidden until it serves.</summary>
    public SceneObject Cone { get; set; } = null!;

    public AudioClip GulpSound { get; set; } = null!;

    /// <summary>Out of tune.</summary>
    public AudioClip Jingle { get; set; } = null!;

    public void Swallow(PalloneCalcio ball)
    {
        GulpSound.Play();
        Jingle.Play();
        Eyes.Show(Mood.Hooray, 2);
        TarselTween.Punch(Look, 1.12f, tempo: 0.4f);
        TarselTween.Muovi(ball.Owner, Transform.Position, SwallowTime);
        TarselTween.Scala(ball.Owner, 0, SwallowTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }

    /// <summary>The ball is back in the middle after that time.</summary>
    public void Serve(PalloneCalcio ball, float seconds) => Run(Serving(ball, seconds));

    private IEnumerator Serving(PalloneCalcio ball, float seconds)
    {
        Cone.Active = true;
        TarselTween.Scala(Cone, 1, 0.2f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        ball.Transform.Position = Cone.Transform.Position;
        TarselTween.Scala(ball.Owner, 1, 0.2f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        yield return Wait.Seconds(Shown * seconds);
        TarselTween.Muovi(ball.Owner, Vector3.Zero, (1 - Shown) * seconds);
        TarselTween.Punch(ball.Owner, 1.6f, tempo: (1 - Shown) * seconds);
        TarselTween.Scala(Cone, 0, 0.2f).SetOnComplete(() => Cone.Active = false);
    }
}
