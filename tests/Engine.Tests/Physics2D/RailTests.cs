/// <summary>
/// Shoots a ball from the middle of a frictionless, fully bouncing rail and judges by the farthest
/// point of its path whether it got out.
/// </summary>
public sealed class RailTests
{
    private readonly TestWorld world = new();

    /// <summary>Through the middle of an end lies a goal, and all else throws a ball back.</summary>
    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(0, -1, true)]
    [InlineData(0.6f, 1, false)]
    [InlineData(1, 0, false)]
    public void OnlyGoalsLetABallOut(float x, float y, bool leaves)
    {
        var smooth = new Material2D(friction: 0, bounce: 1);
        new SceneObject("table").AddRail(new Vector2(3, 5), corner: 1, halfGoal: 1, goalDepth: 1, smooth);
        var ball = Make.Body(Make.Circle(Vector2.Zero, 0.3f));
        ball.Velocity = 10 * new Vector2(x, y);
        var farthest = Vector2.Zero;
        for (var frame = 0; frame < 60; frame++)
        {
            world.Play(Clock.FrameLength);
            // The extremes of the whole path are kept, because a ball that broke out and came back
            // would look contained at its last position.
            farthest = Vector2.Max(farthest, Vector2.Abs(ball.Position));
        }

        Assert.True(farthest.X < 3);
        Assert.Equal(leaves, farthest.Y > 5);
        Assert.True(farthest.Y < 6);
    }
}
