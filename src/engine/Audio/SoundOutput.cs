using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The sound device. Until a program opens it, sources only keep time and no sound is computed.</summary>
public static unsafe class SoundOutput
{
    /// <summary>Samples a second, for each ear.</summary>
    public const int Rate = Mixer.Rate;

    /// <summary>A hundredth of a second, so that a tap is heard when it happens.</summary>
    private const int DeviceFrames = 480;

    private static readonly float[] Buffer = new float[2 * Mixer.BlockFrames];

    /// <summary>The device plays one buffer while it takes the next.</summary>
    private static readonly HeardClock Clock = new((double)DeviceFrames / Mixer.Rate);

    private static SDL_AudioStream* stream;

    public static bool IsOpen { get; private set; }

    /// <summary>Samples are read at leisure, not in real time, so whoever needs a sound waits until it is computed.</summary>
    internal static bool IsInMemory => IsOpen && stream is null;

    /// <summary>The frame of the mix that is heard now.</summary>
    internal static double Heard => stream is null ? Mixer.Frame : Clock.At(Now);

    private static double Now => Stopwatch.GetElapsedTime(0).TotalSeconds;

    /// <summary>Opens the system's default device; false on a machine without one.</summary>
    public static bool Open()
    {
        if (IsOpen) return true;
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, DeviceFrames.ToString(CultureInfo.InvariantCulture));
        if (SDL_GetHint(SDL_HINT_AUDIO_DRIVER) is null && PulseAudio.LacksDevice()) SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,alsa");
        var spec = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &spec, &Feed, IntPtr.Zero);
            if (stream is null) SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }

        if (stream is null)
        {
            EngineLog.Info($"No sound: {SDL_GetError()}");
            return false;
        }

        Begin();
        SDL_ResumeAudioStreamDevice(stream);
        return true;
    }

    /// <summary>Lets <see cref="Read"/> take the place of a device.</summary>
    public static void OpenInMemory()
    {
        if (!IsOpen) Begin();
    }

    /// <summary>Gives the next samples, left and right in turn, of what an output in memory hears.</summary>
    public static void Read(Span<float> samples)
    {
        if (stream is not null) throw new InvalidOperationException("The sound goes to a device.");
        for (; samples.Length > Buffer.Length; samples = samples[Buffer.Length..]) Mixer.Mix(samples[..Buffer.Length]);
        Mixer.Mix(samples);
    }

    public static void Close()
    {
        if (!IsOpen) return;
        IsOpen = false;
        if (stream is not null)
        {
            SDL_DestroyAudioStream(stream);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            stream = null;
        }

        Mixer.Clear();
    }

    private static void Begin()
    {
        IsOpen = true;
        foreach (var source in Scenes.FindAll<AudioSource>())
        {
            if (source.IsPlaying) source.BeHeard();
        }

        foreach (var sound in Scenes.FindAll<LiveSound>())
        {
            if (sound.Running) sound.BeHeard();
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(IntPtr user, SDL_AudioStream* target, int bytesNeeded, int bytesAsked)
    {
        const int frameSize = 2 * sizeof(float);
        Clock.Take(Now, Mixer.Frame);
        fixed (float* samples = Buffer)
        {
            for (var frames = (bytesNeeded + frameSize - 1) / frameSize; frames > 0; frames -= Mixer.BlockFrames)
            {
                var count = Math.Min(frames, Mixer.BlockFrames);
                Mixer.Mix(Buffer.AsSpan(0, 2 * count));
                SDL_PutAudioStreamData(target, (IntPtr)samples, count * frameSize);
            }
        }
    }
}
