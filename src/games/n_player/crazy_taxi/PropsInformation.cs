namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Something that stands at the road.</summary>
/// <param name="place">-1 at its left side, 1 at its right one, 0 on its middle.</param>
/// <param name="milestone">The number on a sign; 0 for all else.</param>
public sealed class PropsInformation(float spawnPosition, int place, Template propGameObject, int milestone = 0)
{
    public float spawnPosition { get; } = spawnPosition;

    public int Place { get; } = place;

    public Template propGameObject { get; } = propGameObject;

    public int Milestone { get; } = milestone;
}
