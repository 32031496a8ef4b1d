namespace Corvane.Lumira.Shuriken;

/// <summary>Where a side's glove goes by itself: to the star, or level with it to await a throw, which it doesn't follow.</summary>
public sealed class GlovePlace : Component
{
    /// <summary>The share of its way aside that is done for the keys, so that they are a match for a finger.</summary>
    private const float Following = 0.55f;

    public Side Side { get; set; }

    public Shuriken Star { get; set; } = null!;

    protected override void OnFrame()
    {
        if (Star.IsFlying)
        {
            Transform.Position2D += new Vector2(Following * Star.myRigid.Velocity.X * Clock.Delta, 0);
            return;
        }

        var place = Star.Transform.Position2D;
        Transform.Position2D = Star.IsAtHandOf(Side) ? place : place with { Y = -Side.Forward * Star.StartDistance };
    }
}
