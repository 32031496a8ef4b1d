using System.Globalization;

namespace Corvane.Lumira.Robot;

/// <summary>The life that a robot has left, beside it as long as it runs down, and away from its rival.</summary>
public sealed class LifeCounter : Component
{
    private const float Duration = 0.9f;
    private const float Distance = 2;
    private const float MovingTime = 0.15f;

    private static readonly Vector2[] Ways = [.. Enumerable.Range(0, 8).Select(i => Distance * Rotations.Direction(45 * i))];

    private float until;
    private Vector2 way;
    private Vector2 velocity;

    public Label Number { get; set; } = null!;

    public Transform Rival { get; set; } = null!;

    /// <summary>Half of the mat on which numbers can be read.</summary>
    public Vector2 Area { get; set; }

    private Vector2 Centre => Transform.Parent!.Position2D;

    public void Show(int life)
    {
        if (!Number.Owner.Active) way = FreeWay();
        until = Clock.Now + Duration;
        Number.Text = life.ToString(CultureInfo.InvariantCulture);
        Number.Owner.Active = true;
    }

    protected override void OnFrame()
    {
        if (Clock.Now > until) Number.Owner.Active = false;
        way = Approach.Step(way, FreeWay(), ref velocity, MovingTime, Clock.Delta);
        Transform.Position2D = Centre + way;
    }

    private Vector2 FreeWay() => Ways.Where(IsInArea).MaxBy(way => Vector2.Distance(Centre + way, Rival.Position2D));

    private bool IsInArea(Vector2 way)
    {
        var place = Vector2.Abs(Centre + way);
        return place.X <= Area.X && place.Y <= Area.Y;
    }
}
