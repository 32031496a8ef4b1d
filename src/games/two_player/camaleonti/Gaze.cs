namespace Corvane.Lumira.Camaleonti;

/// <summary>What a chameleon's eyes do.</summary>
public enum Gaze
{
    Watches,
    Crosses,
    Rolls,
}
