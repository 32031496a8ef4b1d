namespace Corvane.Lumira.FlappyDunk;

/// <summary>They sit on the wire between the views and can't believe how these bats get to bed.</summary>
public sealed class EarlyBirds : Component
{
    private const float ShakeAngle = 14;
    private const float ShakeTime = 0.12f;

    public Figure[] Figures { get; set; } = [];

    public void ShakeHeads()
    {
        foreach (var figure in Figures)
        {
            figure.Squash();
        }
    }
}
