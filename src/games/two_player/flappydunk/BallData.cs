namespace Corvane.Lumira.FlappyDunk;

/// <summary>How the bats fly.</summary>
public sealed class BallData
{
    public float Size { get; set; } = 1;

    /// <summary>The velocity that a flap gives, for each difficulty.</summary>
    public Vector2[] Speed { get; set; } = [new(2.5f, 7), new(3.5f, 7), new(4, 7)];

    /// <summary>Above it nobody can flap.</summary>
    public float MaxBallHeight { get; set; } = 6;

    /// <summary>Flying up through a hoop counts, too.</summary>
    public bool AllowScoreFromBelow { get; set; } = true;
}
