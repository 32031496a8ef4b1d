namespace Corvane.Lumira.Stercorari;

/// <summary>An area that tells the computer's beetle where to go from there.</summary>
public sealed class WaypontStercorari : Component
{
    public Transform posizione { get; set; } = null!;
}
