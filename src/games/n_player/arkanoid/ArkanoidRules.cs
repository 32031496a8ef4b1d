namespace Corvane.NPlayers.Arkanoid;

/// <summary>What the match computes without its scene.</summary>
internal static class ArkanoidRules
{
    private const float Smallest = 0.00001f;

    /// <summary>
    /// Turns a ball that runs almost along the y axis, and so to neither player, a share of the way towards the smallest
    /// angle in degrees that it should have to that axis. It keeps its quadrant and loses a little speed.
    /// </summary>
    public static Vector2 CorrectBounce(Vector2 velocity, float minimumAngle, float rate)
    {
        var speed = velocity.Length();
        var direction = Direction(velocity);
        var target = Rotations.Direction((direction.Y >= 0 ? 1 : -1) * (90 - (direction.X >= 0 ? 1 : -1) * minimumAngle));
        return MathF.Abs(target.X) > MathF.Abs(direction.X)
            ? Vector2.Lerp(direction, target, Math.Clamp(rate, 0, 1)) * speed
            : velocity;
    }

    /// <summary>The direction of a ball that left a paddle, which faces 1 or -1 along x, so far from its middle.</summary>
    public static Vector2 Aim(float facing, float offset) => Direction(new Vector2(facing, Math.Clamp(offset, -1, 1)));

    /// <summary>The first entry at which the sum of the chances exceeds a draw from 0 to 99.</summary>
    public static int Choose(IReadOnlyList<int> chances, int draw)
    {
        var chosen = 0;
        for (var sum = chances[0]; sum <= draw; sum += chances[chosen]) chosen++;
        return chosen;
    }

    private static Vector2 Direction(Vector2 vector) => vector.Length() > Smallest ? Vector2.Normalize(vector) : Vector2.Zero;
}
