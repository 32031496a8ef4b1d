namespace Engine;

/// <summary>
/// Stops play as a whole: game time, every sound, and what hands do. Real time goes on. Whoever still has a finger or a
/// key down when play goes on has it down in the game.
/// </summary>
public static class Intermission
{
    public static bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Sound.Paused = value;
            if (value) Fingers.CancelAll();
        }
    }
}
