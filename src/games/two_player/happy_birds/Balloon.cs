namespace Corvane.Lumira.HappyBirds;

/// <summary>Carries somebody upwards, lags behind when they fly along, and ducks where it would touch a prickle.</summary>
public sealed class Balloon : Component
{
    private const float StringLength = 0.62f;

    /// <summary>From its knot to its middle.</summary>
    private const float HalfHeight = 0.55f;

    /// <summary>What it keeps free around its middle.</summary>
    private const float Room = 0.5f;

    /// <summary>From the middle of the desert to where the walls leave it room.</summary>
    private const float HalfWidth = 2;

    /// <summary>Degrees for each unit a second.</summary>
    private const float Lag = 20;

    private const float LargestDetour = 150;
    private const float LeanStep = 15;
    private const float Quickness = 12;

    /// <summary>Seconds by which it looks ahead.</summary>
    private const float Foresight = 0.15f;

    private float lean;

    public Body2D holder { get; set; } = null!;

    public LineRenderer cord { get; set; } = null!;

    /// <summary>The layers on which there are prickles.</summary>
    public ulong Prickles { get; set; }

    protected override void OnLateFrame()
    {
        var velocity = holder.Simulated ? holder.Velocity : Vector2.Zero;
        lean = float.Lerp(lean, FindRoom(Lag * velocity.X, Foresight * velocity), 1 - MathF.Exp(-Quickness * Clock.Delta));
        var place = holder.Transform.Position;
        Transform.Position = place + new Vector3(Rotations.Direction(90 + lean) * StringLength, 0);
        Transform.Angle = lean;
        cord.SetPoints(place, Transform.Position);
    }

    /// <summary>The lean nearest to the wanted one that is free; without any, it hangs down.</summary>
    private float FindRoom(float wanted, Vector2 way)
    {
        var place = holder.Transform.Position2D + way;
        var side = wanted < 0 ? -1 : 1;
        for (var more = 0f; more <= LargestDetour; more += LeanStep)
        {
            if (IsFree(wanted + side * more)) return wanted + side * more;
            if (IsFree(wanted - side * more)) return wanted - side * more;
        }

        return side * LargestDetour;

        bool IsFree(float angle)
        {
            var middle = place + Rotations.Direction(90 + angle) * (StringLength + HalfHeight);
            return MathF.Abs(middle.X) < HalfWidth && Physics2D.OverlapCircle(middle, Room, Prickles) is null;
        }
    }
}
