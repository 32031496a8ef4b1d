namespace Corvane.Lumira.Macchinina;

/// <summary>The road around the crown of the hat, driven with the crown at the left hand.</summary>
public sealed class PistaMacchinine : Component
{
    /// <summary>It begins at the finish.</summary>
    public SplinePath Middle { get; set; } = null!;
}
