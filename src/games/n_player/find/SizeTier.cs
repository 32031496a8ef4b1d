namespace Corvane.NPlayers.Find;

/// <summary>How much of its place a garment fills.</summary>
public enum SizeTier
{
    Small,
    Medium,
    Large,
}
