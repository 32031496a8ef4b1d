using System.Collections;

/// <summary>
/// Plays one piece of music over and over, and goes on where it last stopped. Its fades take real time, and a new order
/// replaces the last one.
/// </summary>
public sealed class MusicManager : SingletonIstanziabile<MusicManager>
{
    /// <summary>Seconds for which a tune that is ready waits for stillness, such as the end of a fanfare.</summary>
    private const float LongestWait = 1;

    private AudioSource source = null!;

    /// <summary>The newest tune, until what its composing left behind is given back.</summary>
    private AudioClip? composed;

    private Sequence? order;
    private Sequence? volumeChange;
    private float fade;
    private float volumeMassimo = 1;

    /// <summary>Nothing moves and nothing sounds, so that nobody notices a pause.</summary>
    private static bool IsStill => !Display.Changed && !Scenes.FindAll<AudioSource>().Any(static sound => sound.IsPlaying);

    /// <summary>Starts a piece as soon as it is ready.</summary>
    public void Play(string nomeTraccia, float durataFadeIn = 0, Action? callbackCompletata = null)
    {
        order?.Stop();
        if (Music.TryFind(nomeTraccia, out var clip))
        {
            order = Run(Start(clip, durataFadeIn, callbackCompletata));
            return;
        }

        Log.Warning($"MUSIC MANAGER: Traccia non trovata: {nomeTraccia}");
        callbackCompletata?.Invoke();
    }

    public void Stop(float durataFadeOut = 0, bool chiamaGarbageCollector = false, Action? callbackCompletata = null)
    {
        order?.Stop();
        order = Run(End(durataFadeOut, chiamaGarbageCollector, callbackCompletata));
    }

    /// <summary>How loud the music is at most, from 0 to 1.</summary>
    public void ImpostaVolumeMassimo(float volume, float durataTransizione = 0, Action? callbackCompletata = null)
    {
        volumeChange?.Stop();
        volumeChange = Run(Change(volumeMassimo, volume, durataTransizione, SetVolume, callbackCompletata));
    }

    /// <summary>Gives back what composing left behind, unless a tune plays. All stops for a moment, so nothing may move.</summary>
    public void TidyUp()
    {
        if (composed is not { Ready: true } || source.IsPlaying) return;
        composed = null;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!Destroyed) source = Owner.Add<AudioSource>(audio => audio.Loop = true);
    }

    private static IEnumerator Change(float from, float to, float seconds, Action<float> set, Action? done)
    {
        for (var time = 0f; time < seconds; time += Clock.RealDelta)
        {
            set(float.Lerp(from, to, time / seconds));
            yield return null;
        }

        set(to);
        done?.Invoke();
    }

    private IEnumerator Start(AudioClip clip, float seconds, Action? done)
    {
        clip.Prepare();
        if (!clip.Ready)
        {
            composed = clip;
            while (!clip.Ready) yield return null;
            for (var waited = 0f; !IsStill && waited < LongestWait; waited += Clock.RealDelta) yield return null;
            if (IsStill) TidyUp();
        }

        if (source.Clip != clip)
        {
            source.Clip?.Forget();
            source.Clip = clip;
            SetFade(0);
        }

        source.Resume();
        if (!source.IsPlaying) source.Play();
        yield return Change(fade, 1, seconds, SetFade, done);
    }

    private IEnumerator End(float seconds, bool collect, Action? done)
    {
        yield return Change(fade, 0, source.IsPlaying ? seconds : 0, SetFade, null);
        source.Pause();
        source.Clip?.Forget();
        if (collect) GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
        done?.Invoke();
    }

    private void SetFade(float value)
    {
        fade = value;
        source.Volume = fade * volumeMassimo;
    }

    private void SetVolume(float value)
    {
        volumeMassimo = Math.Clamp(value, 0, 1);
        SetFade(fade);
    }
}
