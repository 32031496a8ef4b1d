namespace Corvane.Lumira.MathGame;

/// <summary>What belongs to one of the two players.</summary>
public sealed record MathSide(Figure Pupil, Stakes Stars);
