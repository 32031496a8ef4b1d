namespace Corvane.Lumira.Shuriken;

/// <summary>
/// Where the glove of a side's keys is: at the star, which they push aside or away, or level with it to await a throw,
/// which it doesn't quite follow.
/// </summary>
public sealed class GlovePlace : Component
{
    /// <summary>The share of its way aside that is done for the keys, so that they are a match for a finger.</summary>
    private const float Following = 0.8f;

    /// <summary>Speed at which the keys push the star aside.</summary>
    private const float Speed = 12;

    private bool wasTouching;
    private bool hasStar;

    public Side Side { get; set; }

    public Shuriken Star { get; set; } = null!;

    public PointerKeys Glove { get; set; } = null!;

    public BendKeys Directions { get; set; } = null!;

    /// <summary>It has thrown once, and needs no hint any more.</summary>
    public bool HasThrown { get; private set; }

    /// <summary>Shown while the star waits there.</summary>
    public SceneObject Hint { get; set; } = null!;

    protected override void OnFrame()
    {
        HasThrown |= Star.Threatens(Side.Other);
        Hint.Active = Star.IsAtHandOf(Side);

        if (Glove.IsTouching)
        {
            hasStar |= Star.isRaccolto;
        }
        else
        {
            // Who grabbed too late doesn't throw the star that has appeared there since.
            if (wasTouching && hasStar) Star.Fly(Side);
            hasStar = Hint.Active;
        }

        wasTouching = Glove.IsTouching;
        if (Hint.Active) PushStar();
        if (Star.IsFlying) Transform.Position2D += new Vector2(Following * Star.myRigid.Velocity.X * Clock.Delta, 0);
        else Transform.Position2D = Star.Transform.Position2D with { Y = Hint.Active ? Star.Transform.Position.Y : -Side.Forward * Star.StartDistance };
        var tip = Screen.PlaceOf(Owner)!.Value;
        Glove.Area = new Rect(tip.X, tip.Y, 0, 0);
    }

    private void PushStar()
    {
        if (Directions.Way.Y * Side.Forward > 0) Star.Fly(Side);
        else Star.Carry(Speed * Clock.Delta * Directions.Way.X);
    }
}
