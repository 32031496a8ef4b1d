namespace Engine;

/// <summary>A sound that is computed while it is heard, as long as the component runs.</summary>
public abstract class LiveSound : Component
{
    /// <summary>Samples a second in each channel.</summary>
    protected const int Rate = Mixer.Rate;

    private LiveVoice? voice;

    /// <summary>
    /// Adds its samples, the channels in turn, to a buffer of zeros. Called on the sound device's thread, and
    /// never without a device.
    /// </summary>
    protected internal abstract void Fill(Span<float> samples, int channels);

    protected internal override void OnEnabled()
    {
        if (SoundOutput.IsOpen) BeHeard();
    }

    protected internal override void OnDisabled() => voice?.Release();

    internal void BeHeard() => Mixer.Add(voice = new LiveVoice(this));

    private sealed class LiveVoice(LiveSound sound) : Voice
    {
        protected override bool Fill(Span<float> stereo)
        {
            stereo.Clear();
            try
            {
                sound.Fill(stereo, 2);
                return true;
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception);
                return false;
            }
        }
    }
}
