namespace Engine;

public enum ForceKind
{
    /// <summary>
    /// Acts for the length of the physics step, or of the frame, in whose hook it is added. To hold it, add it in each.
    /// A single push is an <see cref="Impulse"/>.
    /// </summary>
    Force,

    /// <summary>Changes the velocity at once.</summary>
    Impulse,
}
