namespace Corvane.Lumira.Macchinina;

/// <summary>A line across the road. A lap counts once all of them were crossed in their order; number 0 is start and finish.</summary>
public sealed class CheckpointMacchinina : Component
{
    public int numeroCheckPoint { get; set; }
}
