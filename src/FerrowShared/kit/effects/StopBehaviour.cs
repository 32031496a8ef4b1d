namespace Corvane.FerrowShared;

/// <summary>What becomes of the particles of an effect that is stopped.</summary>
public enum StopBehaviour
{
    /// <summary>All particles go at once.</summary>
    StopEmittingAndClear = 0,

    /// <summary>Particles that are there live on to their end.</summary>
    StopEmitting = 1,
}
