namespace Corvane.Lumira.Calcio;

/// <summary>An ice-cream van whose hatch is a goal. It swallows the ball, and serves it back in a cone.</summary>
public sealed class IceCreamVan : Component
{
    private const float SwallowTime = 0.2f;
    private const float ChewTime = 0.45f;
    private const float PopTime = 0.24f;
    private const float LeaveTime = 0.16f;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>All that is seen of it, and bulges.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>Reaches out of the hatch with a cone; hidden until then.</summary>
    public SceneObject Arm { get; set; } = null!;

    /// <summary>The ball in the cone, as a picture.</summary>
    public SceneObject Scoop { get; set; } = null!;

    public Particles Notes { get; set; } = null!;

    public AudioClip GulpSound { get; set; } = null!;

    /// <summary>Out of tune.</summary>
    public AudioClip Jingle { get; set; } = null!;

    public void Swallow(PalloneCalcio ball)
    {
        GulpSound.Play();
        Eyes.Show(Mood.Hooray, 2);
        TarselTween.Punch(Look, 1.15f, tempo: ChewTime);
        TarselTween.Muovi(ball.Owner, Transform.Position, SwallowTime);
        TarselTween.Scala(ball.Owner, 0, SwallowTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        TarselTween.DelayedCall(Owner, ReachOut, ChewTime);
    }

    /// <summary>Throws the ball out of the cone, back to the middle.</summary>
    public void Serve(PalloneCalcio ball, float seconds)
    {
        Scoop.Active = false;
        TarselTween.Scala(Arm, 0, LeaveTime).SetDelay(seconds / 2).SetOnComplete(() => Arm.Active = false);
        ball.Transform.Position = StaysUpright.PlaceOf(Scoop.Transform).ToVector3();
        ball.Trail.Clear();
        TarselTween.Muovi(ball.Owner, Vector3.Zero, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);

        // Seen from above, what flies high is large.
        TarselTween.Punch(ball.Owner, 1.8f, tempo: seconds);
    }

    private void ReachOut()
    {
        Jingle.Play();
        Notes.Play();
        Arm.Active = Scoop.Active = true;
        TarselTween.Scala(Arm, 1, PopTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
