namespace Engine;

/// <summary>What everyone hears.</summary>
public static class Sound
{
    private static bool paused;
    private static double pausedAt;
    private static double standstill;

    /// <summary>From 0 to 1.</summary>
    public static float Volume
    {
        get;
        set => field = value > 0 ? MathF.Min(value, 1) : 0;
    } = 1;

    /// <summary>Every source stands still until this is off again.</summary>
    public static bool Paused
    {
        get => paused;
        set
        {
            if (paused == value) return;
            if (value) pausedAt = Now;
            else standstill = Clock.RealNowExact - pausedAt;
            paused = value;
        }
    }

    /// <summary>Real time without the pauses.</summary>
    internal static double Now => paused ? pausedAt : Clock.RealNowExact - standstill;

    internal static void Reset()
    {
        Volume = 1;
        Mixer.Asleep = false;
        paused = false;
        pausedAt = 0;
        standstill = 0;
    }
}
