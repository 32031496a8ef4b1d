namespace Corvane.Norvik.SoccerStars;

/// <summary>A disc to throw, and where.</summary>
/// <param name="Score">The cosine of the angle by which it misses the straight way: 1 is perfect.</param>
public sealed record Kick(SoccerPlayer Player, Vector2 Direction, float Score);
