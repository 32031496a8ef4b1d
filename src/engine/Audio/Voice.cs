namespace Engine;

/// <summary>Something the mixer hears. The game sets its values while the device's thread reads them.</summary>
internal abstract class Voice
{
    private readonly Fader fader = new();
    private volatile bool released;
    private bool begun;

    public float Volume { get; set; } = 1;

    /// <summary>Lets it fade out and end.</summary>
    public void Release() => released = true;

    /// <summary>Adds the next samples to the mix; false when the voice is over.</summary>
    public bool AddTo(Span<float> mix, Span<float> own)
    {
        if (!IsReady) return !released;
        if (!begun && BeginsAtOnce) fader.Volume = Volume;
        begun = true;
        var goesOn = Fill(own);
        fader.Apply(own, released ? 0 : Volume);
        for (var i = 0; i < mix.Length; i++) mix[i] += own[i];
        return goesOn && !(released && fader.Volume == 0);
    }

    protected virtual bool IsReady => true;

    /// <summary>It isn't faded in, as its first sample does not click.</summary>
    protected virtual bool BeginsAtOnce => false;

    /// <summary>Writes the next stereo samples; false when there are no more.</summary>
    protected abstract bool Fill(Span<float> stereo);
}
