/*
 * Moves its object sideways at a steady speed once the wrestlers are released, and puts it back on
 * the other side at a new random height when it has passed the limit.
 */
namespace Corvane.NPlayers.Wrestle;

/// <summary>Crosses the arena again and again, each time at another height.</summary>
public sealed class MoveObjectHorizontally : Component
{
    private bool isRoundStarted;

    public float xLimit { get; set; }

    public float movementVelocity { get; set; }

    public Vector2 yRangeOnPositionReset { get; set; }

    /// <summary>-1 or 1.</summary>
    public int movementDirection { get; set; }

    protected override void OnEnabled() => WrestleController.OnPlayersRelease += OnPlayersRelease;

    protected override void OnDisabled() => WrestleController.OnPlayersRelease -= OnPlayersRelease;

    /// <summary>
    /// Keeps the x that the arena gave it and draws only the height.
    /// </summary>
    protected override void OnFirstFrame() => Place(Transform.Position.X);

    protected override void OnFrame()
    {
        if (!isRoundStarted) return;
        // With direction 1 and limit 13, an object beyond 13 goes to -13. The test is strict, so
        // it is not sent back again from there but flies on in the next frame.
        if (MathF.Abs(Transform.Position.X) > xLimit) Place(-movementDirection * xLimit);
        else Transform.Position += new Vector3(movementVelocity * movementDirection * Clock.Delta, 0, 0);
    }

    private void Place(float x) => Transform.Position2D = new Vector2(x, Randomness.Range(yRangeOnPositionReset));

    private void OnPlayersRelease() => isRoundStarted = true;
}
