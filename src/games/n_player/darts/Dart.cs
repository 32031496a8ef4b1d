namespace Corvane.NPlayers.Darts;

/// <summary>A kiwi in goggles. It sticks by the tip of its beak, and its legs keep running.</summary>
public sealed class Dart : Component
{
    private const float StuckSize = 0.5f;
    private const float WinnersSize = 1.1f;
    private const float ArcHeight = 1.2f;
    private const float FallDepth = 10;
    private const float Trotting = 2.2f;
    private const float Galloping = 4.5f;

    public Figure Figure { get; set; } = null!;

    public Pendolo[] Legs { get; set; } = [];

    public AudioClip Gulp { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    /// <summary>Its beak arrives at the place when the time is over.</summary>
    public void ThrowAnimation(Vector3 target, float seconds, Action callback)
    {
        var (from, up) = (Transform.Position, new Vector3(0, ArcHeight, 0));
        Trail.Emitting = true;
        Run(Trotting);
        TarselTween.Scala(Owner, StuckSize, seconds);
        TarselTween.Muovi(Owner, new CurvaBezier(from, from + up, target + up, target), seconds).SetOnComplete(callback);
    }

    /// <param name="isTreble">It tries even harder.</param>
    public void Stick(bool isTreble)
    {
        Trail.Emitting = false;
        Figure.Squash();
        Figure.Eyes.Show(Mood.Ouch, 0.8f);
        Run(isTreble ? Galloping : Trotting);
        TarselTween.DelayedCall(Owner, () => Run(0), 1.6f);
    }

    /// <summary>Nothing holds it: it tries to fly after all, and drops.</summary>
    public void Fall()
    {
        Run(Galloping);
        TarselTween.Muovi(Owner, Transform.Position - new Vector3(0, FallDepth, 0), 0.6f).SetDelay(0.2f).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
    }

    /// <summary>It has won the worm, which goes down in one gulp.</summary>
    public void Eat(SceneObject worm)
    {
        Figure.Eyes.Show(Mood.Hooray, 3);
        TarselTween.Scala(Owner, WinnersSize, 0.4f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        Run(Galloping);
        worm.Get<SpriteRenderer>()!.SortingOrder = Figure.SortingOrder + 1;
        TarselTween.Muovi(worm, Transform.Position, 0.25f);
        TarselTween.Scala(worm, 1.4f, 0.25f).SetOnComplete(() =>
        {
            Gulp.Play();
            Figure.Squash();
            TarselTween.Scala(worm, 0, 0.4f).SetOnComplete(worm.Destroy);
        });
    }

    public void Hide() => TarselTween.Scala(Owner, 0, 0.2f).SetOnComplete(Owner.Destroy);

    private void Run(float speed)
    {
        foreach (var leg in Legs)
        {
            leg.isPlaying = speed > 0;
            leg.velocita = speed;
        }
    }
}
