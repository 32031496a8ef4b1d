namespace Corvane.NPlayers.DotsBoxes;

/// <summary>A line between two neighbouring dots.</summary>
/// <param name="place">Its middle.</param>
public sealed class BoardLine(Vector2 place, bool isUpright)
{
    public Vector2 Place { get; } = place;

    public bool IsUpright { get; } = isUpright;

    public bool IsCompleted { get; set; }

    /// <summary>The one or two boxes beside it.</summary>
    public List<BoardBox> BoxConnections { get; } = [];
}
