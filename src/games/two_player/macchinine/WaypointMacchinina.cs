namespace Corvane.Lumira.Macchinina;

/// <summary>A line across the road. The computer steers to its place, and then to the next one.</summary>
public sealed class WaypointMacchinina : Component
{
    public int numeroWaypoint { get; set; }
}
