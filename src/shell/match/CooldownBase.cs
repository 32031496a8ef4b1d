using System.Collections;

/// <summary>One way of showing 3-2-1-GO. Each step is held for <see cref="duration"/>, in game time.</summary>
public abstract class CooldownBase : Component
{
    private const int Channel = 4;

    private static readonly AudioClip suonoTic = Signals.CountdownTick();
    private static readonly AudioClip suonoFischio = Signals.Go();

    private float endsAt;

    public float duration { get; set; } = 0.45f;

    public Cooldown cooldown { get; set; } = null!;

    public bool isPlaying { get; private set; }

    /// <summary>Seconds until GO, in game time.</summary>
    public float TimeLeft => isPlaying ? endsAt - Clock.Now : 0;

    /// <summary>The numbers as each person sees them.</summary>
    protected abstract CountdownNumbers[] numbers { get; }

    /// <summary>What covers the game for this match, and keeps fingers from it.</summary>
    protected abstract Image[] overlays { get; }

    public float GetDurataComplessiva() => 4 * duration;

    public IEnumerator PlayAnimation(bool isLandscape = false, Action? callback = null)
    {
        isPlaying = true;
        endsAt = Clock.Now + GetDurataComplessiva();
        SetUp(isLandscape);
        foreach (var set in numbers) set.Begin();
        foreach (var overlay in overlays)
        {
            overlay.Transform.LocalScale = Vector3.One;
            overlay.IsTouchTarget = true;
            overlay.Owner.Appari();
        }

        yield return Wait.Seconds(duration);
        var steps = numbers[0].figures.Length;
        for (var step = 0; step < steps; step++)
        {
            foreach (var set in numbers) set.Show(step);
            var isLast = step == steps - 1;
            (isLast ? suonoFischio : suonoTic).Play(volume: isLast ? 1 : 0.7f, channel: Channel);
            if (!isLast) yield return Wait.Seconds(duration);
        }

        foreach (var overlay in overlays)
        {
            // Whoever is quick acts while it fades.
            overlay.IsTouchTarget = false;
            overlay.Owner.Scompari();
        }

        foreach (var set in numbers) set.Leave();
        isPlaying = false;
        callback?.Invoke();
    }

    /// <summary>Ends it without its callback.</summary>
    public void StopAnimation()
    {
        cooldown.StopSequences();
        isPlaying = false;
        foreach (var overlay in overlays) overlay.Owner.Active = false;
        foreach (var set in numbers) set.Hide();
    }

    public virtual void MakeCountdownClickThrough()
    {
        foreach (var overlay in overlays) overlay.IsTouchTarget = false;
    }

    protected abstract void SetUp(bool isLandscape);
}
