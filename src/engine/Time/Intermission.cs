namespace Engine;

/// <summary>
/// Stops play as a whole: game time, every sound, what hands do, and all that lives in the active scene. The other scenes and
/// real time go on. Whoever still has a finger or a key down when play goes on has it down in the game.
/// </summary>
public static class Intermission
{
    private static bool wasOn;

    /// <summary>Takes the fingers away. The next frame is still played, so that whatever they held hears of it.</summary>
    public static bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) Fingers.CancelAll();
        }
    }

    /// <summary>Nothing is played in this frame.</summary>
    internal static bool HasBegun
    {
        get;
        private set
        {
            if (field == value) return;
            field = Sound.Paused = value;
        }
    }

    /// <summary>The object lives in the scene that stands still.</summary>
    public static bool Stops(SceneObject item)
    {
        if (!HasBegun) return false;
        var root = item.Transform;
        while (root.Parent is { } parent) root = parent;
        return root.Owner.RootOf == Scenes.Active;
    }

    internal static void BeginFrame()
    {
        HasBegun = IsOn && wasOn;
        wasOn = IsOn;
    }

    internal static void End()
    {
        IsOn = false;
        BeginFrame();
    }
}
