namespace Corvane.Lumira.Macchinina;

/// <summary>The road around the crown of the hat, driven with the crown at the left hand.</summary>
public sealed class PistaMacchinine : Component
{
    /// <summary>From the finish once around, past all that stands on the road.</summary>
    public SplinePath Way { get; set; } = null!;
}
