namespace Corvane.FerrowShared;

/// <summary>What becomes of the particles of an effect that is stopped.</summary>
public enum StopBehaviour
{
    /// <summary>They go at once.</summary>
    StopEmittingAndClear = 0,

    /// <summary>They live on to their end.</summary>
    StopEmitting = 1,
}
