namespace Corvane.NPlayers.Arkanoid;

/// <summary>What a side's eyes look at: the ball that is nearest to its end.</summary>
public sealed class BallWatch : Component
{
    /// <summary>Holds the balls in play.</summary>
    public Transform Balls { get; set; } = null!;

    /// <summary>1 for the end at the right, -1 for the one at the left.</summary>
    public float End { get; set; }

    protected override void OnFrame()
    {
        var nearest = Vector2.Zero;
        for (var i = 0; i < Balls.Children.Count; i++)
        {
            var place = Balls.Children[i].Position2D;
            if (i == 0 || place.X * End > nearest.X * End) nearest = place;
        }

        Transform.Position2D = nearest;
    }
}
