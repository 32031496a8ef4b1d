namespace Engine;

public enum ForceKind
{
    /// <summary>
    /// Acts for as long as the physics step lasts from whose hook it comes, or the frame. Whoever adds it again in each
    /// of them, of whichever kind, holds it.
    /// </summary>
    Force,

    /// <summary>Changes the velocity at once.</summary>
    Impulse,
}
