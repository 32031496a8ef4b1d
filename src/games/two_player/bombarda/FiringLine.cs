namespace Corvane.Lumira.Bombarda;

/// <summary>Dots that run out of a muzzle, as far as the field reaches.</summary>
public sealed class FiringLine : Component
{
    /// <summary>Dots that leave the muzzle in a second.</summary>
    private const float Pace = 1.5f;

    public Transform Muzzle { get; set; } = null!;

    /// <summary>From the middle of the field to its sides and ends.</summary>
    public Vector2 Reach { get; set; }

    public Transform[] Dots { get; set; } = [];

    protected override void OnFrame()
    {
        var way = Rotations.Direction(Muzzle.Angle + 90);
        foreach (var (number, dot) in Dots.Index())
        {
            dot.Position2D = Muzzle.Position2D + (number + Pace * Clock.Now % 1) * way;
            dot.Owner.Active = MathF.Abs(dot.Position.X) < Reach.X && MathF.Abs(dot.Position.Y) < Reach.Y;
        }
    }
}
