namespace Engine;

/// <summary>What everyone hears.</summary>
public static class Sound
{
    public static float Volume { get; set; } = 1;

    /// <summary>Every source stands still until this is off again.</summary>
    public static bool Paused { get; set; }
}
