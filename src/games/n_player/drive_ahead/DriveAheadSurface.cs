namespace Corvane.NPlayers.DriveAhead;

/// <summary>A storey of an arena that a car can stand on.</summary>
public sealed class DriveAheadSurface : Component
{
    /// <summary>Larger is higher.</summary>
    public int surfaceHeight { get; set; }
}
