namespace Engine;

public enum ForceKind
{
    /// <summary>Acts during the next physics step.</summary>
    Force,

    /// <summary>Changes the velocity at once.</summary>
    Impulse,
}
