/// <summary>
/// Tweens that follow each other or run side by side, put together at once and ended as one. A
/// <see cref="TarselTween.DelayedCall"/> is a tween, too: it makes a pause or does something in between.
/// </summary>
public sealed class TweenSequence
{
    private readonly List<Tween> tweens = [];
    private float begin;
    private float end;

    /// <summary>Begins when all before it are over.</summary>
    public TweenSequence Then(Tween tween)
    {
        begin = end;
        return With(tween);
    }

    /// <summary>Begins together with the one before it.</summary>
    public TweenSequence With(Tween tween)
    {
        end = MathF.Max(end, tween.Postpone(begin));
        tweens.Add(tween);
        return this;
    }

    /// <summary>Ends all of them where they are.</summary>
    public void Cancella()
    {
        foreach (var tween in tweens) tween.Cancella();
    }
}
