namespace Corvane.Lumira.Shuriken;

/// <summary>Where a side's glove goes by itself: to the star, or level with it to await a throw, which it doesn't follow.</summary>
public sealed class GlovePlace : Component
{
    /// <summary>The share of its way aside that is done for the keys, so that they are a match for a finger.</summary>
    private const float Following = 0.85f;

    public Side Side { get; set; }

    public Shuriken Star { get; set; } = null!;

    /// <summary>It has thrown once, and needs no hint any more.</summary>
    public bool HasThrown { get; private set; }

    /// <summary>Shown while the star waits there.</summary>
    public SceneObject Hint { get; set; } = null!;

    protected override void OnFrame()
    {
        HasThrown |= Star.Threatens(Side.Other);
        if (Star.IsFlying)
        {
            Transform.Position2D += new Vector2(Following * Star.myRigid.Velocity.X * Clock.Delta, 0);
            return;
        }

        var place = Star.Transform.Position2D;
        Hint.Active = Star.IsAtHandOf(Side);
        Transform.Position2D = Hint.Active ? place : place with { Y = -Side.Forward * Star.StartDistance };
    }
}
