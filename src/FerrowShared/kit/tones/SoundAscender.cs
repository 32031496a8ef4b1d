namespace Corvane.FerrowShared;

/// <summary>Plays one sound ever higher, note by note of a scale, while what causes it goes on without a pause.</summary>
/// <param name="thresholdMs">A longer pause brings the first note back; a negative one never does.</param>
/// <param name="chordalAscension">Climbs the notes of a chord, not of the whole scale.</param>
/// <param name="resetAscensionWhenPitchMultiplierChanges">Another pitch, too, brings the first note back.</param>
/// <param name="maxOctaves">Begins from below again after so many; -1 for never.</param>
public sealed partial class SoundAscender(
    int thresholdMs = 1500, bool chordalAscension = false, bool resetAscensionWhenPitchMultiplierChanges = false, int maxOctaves = -1)
{
    private NullableTimerExAppPauses timeSinceLast;
    private int lastNote;
    private float lastPitchMultiplier = -1;

    /// <summary>Gives the note that is heard.</summary>
    /// <param name="playFn">Gets the pitch and the volume.</param>
    /// <param name="note">The first one, counted from the bottom of the scale.</param>
    /// <param name="autoAscend">Off, it is always that note.</param>
    public int Play(Action<float, float> playFn, int note = 0, float pitchMultiplier = 1, bool autoAscend = false, float volume = 1)
    {
        if (!Utils.HasAudioManager()) return note;
        if (autoAscend)
        {
            if (resetAscensionWhenPitchMultiplierChanges && pitchMultiplier != lastPitchMultiplier) timeSinceLast.SetNull();
            lastPitchMultiplier = pitchMultiplier;
            if (!timeSinceLast.IsNull && (thresholdMs < 0 || timeSinceLast.Ms < thresholdMs)) note = lastNote + 1;
        }

        playFn(GetPitch(note, chordalAscension, maxOctaves) * pitchMultiplier, volume);
        lastNote = note;
        timeSinceLast.Reset();
        return note;
    }

    /// <param name="playFn">Gets the pitch only.</param>
    public int Play(Action<float> playFn, int note = 0, float pitchMultiplier = 1, bool autoAscend = false, float volume = 1) =>
        Play((pitch, _) => playFn(pitch), note, pitchMultiplier, autoAscend, volume);

    public int Play(AudioClipWithVolume clip, int note = 0, float pitchMultiplier = 1, bool autoAscend = false, float volume = 1) =>
        Play((pitch, loudness) => clip.Play(pitch, vol: loudness), note, pitchMultiplier, autoAscend, volume);

    /// <summary>Plays the note on a source of its own.</summary>
    public int Play(AudioSource source, int note = 0, float pitchMultiplier = 1, bool autoAscend = false, float volume = 1)
    {
        return Play(PlaySource, note, pitchMultiplier, autoAscend, volume);

        void PlaySource(float pitch, float loudness)
        {
            source.Pitch = pitch;
            source.Volume = loudness;
            source.Play();
        }
    }

    /// <summary>
    /// Plays one note of a scale that seems to rise for ever: the higher it is, the more of it is heard an octave lower, until
    /// it is the first one again.
    /// </summary>
    /// <param name="audioClipDownOctave">The sound an octave lower, which is better than the sound played slowly.</param>
    /// <param name="audioClipUpOctave">The same an octave higher, for the upper notes; only beside the lower one.</param>
    /// <param name="baseVol">What is always left of either voice.</param>
    /// <param name="pow">Higher than 1, the voices change places faster.</param>
    public static void PlayUsingShepardScale(
        AudioClip audioClip, int n, bool chromatic = true, AudioClip? audioClipDownOctave = null, AudioClip? audioClipUpOctave = null,
        float basePitch = 1, float baseVol = 0.03f, float pow = 1.25f)
    {
        const float highPitch = 1.4f;
        var length = chromatic ? SemitonesInOctave : diatonicBaseScale.Count;
        n %= length;
        var share = n / (length - 1f);
        var (upper, lower) = (Loudness(1 - share), Loudness(share));
        var pitch = (chromatic ? GetChromaticPitch(n) : GetPitch(n)) * basePitch;

        var hasBoth = audioClipDownOctave is not null && audioClipUpOctave is not null;
        var isHigh = hasBoth && pitch > highPitch;
        if (isHigh)
        {
            Utils.PlayAudio(audioClip, pitch, volume: upper * 2 / 3);
            Utils.PlayAudio(audioClipUpOctave, pitch / 2, volume: upper / 3);
        }
        else if (hasBoth)
        {
            Utils.PlayAudio(audioClip, pitch, volume: upper);
        }

        if (audioClipDownOctave is null || isHigh) Utils.PlayAudio(audioClip, pitch / 2, volume: lower);
        else Utils.PlayAudio(audioClipDownOctave, pitch, volume: lower);
        Utils.PlayAudio(audioClip, pitch, volume: upper);

        float Loudness(float share) => float.Lerp(baseVol, 1, MathF.Pow(share, pow));
    }
}
