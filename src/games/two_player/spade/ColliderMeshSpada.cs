namespace Corvane.Lumira.Spade;

/// <summary>The blade of a sword, as far as it cuts.</summary>
public sealed class ColliderMeshSpada : Component
{
    private (Vector2 Place, float Angle) before;
    private (Vector2 Place, float Angle) now;

    /// <summary>From the hilt's middle to where the blade begins, and to its tip.</summary>
    public Vector2 Reach { get; set; }

    public float Width { get; set; }

    private (Vector2, float) Pose => (Transform.Position2D, Transform.Angle);

    /// <summary>Once a frame. What is asked afterwards is about the way since the last time.</summary>
    public void Advance() => (before, now) = (now, Pose);

    /// <summary>Where it was at that share of its way.</summary>
    public Vector2 PlaceAt(float share) => Vector2.Lerp(before.Place, now.Place, share);

    /// <summary>Where it meets another one, if it does.</summary>
    public Vector2? Meets(ColliderMeshSpada other, float share)
    {
        var (mine, its) = (At(share), other.At(share));
        if (mine.Crosses(its)) return (mine.Middle + its.Middle) / 2;
        var distance = MathF.Min(
            MathF.Min(mine.DistanceTo(its.Start), mine.DistanceTo(its.End)), MathF.Min(its.DistanceTo(mine.Start), its.DistanceTo(mine.End)));
        return distance < (Width + other.Width) / 2 ? (mine.Middle + its.Middle) / 2 : null;
    }

    public bool Reaches(Vector2 target, float radius, float share) => At(share).DistanceTo(target) < radius + Width / 2;

    protected override void OnEnabled() => before = now = Pose;

    private Edge At(float share)
    {
        var way = Rotations.Direction(90 + before.Angle + share * Rotations.Difference(before.Angle, now.Angle));
        var place = PlaceAt(share);
        return new Edge(place + Reach.X * way, place + Reach.Y * way);
    }
}
