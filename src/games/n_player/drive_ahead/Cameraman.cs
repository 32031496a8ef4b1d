namespace Corvane.NPlayers.DriveAhead;

/// <summary>Keeps both cars in the picture, as near as can be, and goes to a head that was hit.</summary>
public sealed class Cameraman : Component
{
    private const float Duration = 0.3f;

    /// <summary>Shares of the whole view.</summary>
    private const float Nearest = 0.72f;
    private const float NearestToHead = 0.62f;

    /// <summary>The share of the way to a head that it goes.</summary>
    private const float Reach = 0.75f;

    /// <summary>What it shows around the cars.</summary>
    private static readonly Vector2 Margin = new(2.8f, 2.4f);

    /// <summary>What it shows around them even when they are faster than it is: nobody leaves the screen inside the playfield.</summary>
    private static readonly Vector2 LeastMargin = new(1.6f, 1.6f);

    /// <summary>Above the higher car: there are the scores.</summary>
    private const float Headroom = 1;

    private Camera view = null!;
    private Vector2 whole;
    private float nearness = 1;
    private float zoomSpeed;
    private Vector2 speed;
    private Transform? head;

    /// <summary>The pedals, which stay where they are on the screen, and leave it for a head.</summary>
    public SceneObject Pedals { get; set; } = null!;

    private static List<DriveAheadEntity> Cars => DriveAheadController.Instance.playersEntity;

    public void GoTo(Transform hitHead)
    {
        head = hitHead;
        Pedals.Active = false;
    }

    /// <summary>Leads the view to the cars of the next round.</summary>
    public void Return()
    {
        head = null;
        Pedals.Active = true;
    }

    protected override void OnCreated()
    {
        view = Get<Camera>()!;
        whole = new Vector2(view.Size, view.Size * view.Aspect);
    }

    protected override void OnLateFrame()
    {
        if (head is not null) Move(Reach * head.Position2D, NearestToHead);
        else if (Cars.Count > 0) FollowCars();
        view.Size = nearness * whole.X;

        // Also while they are hidden: keys that are held touch them as soon as they are back.
        Pedals.Transform.Position2D = Transform.Position2D;
        Pedals.Transform.LocalScale = new Vector3(nearness);
    }

    private void FollowCars()
    {
        var places = Cars.ConvertAll(static car => car.Transform.Position2D);
        var (low, high) = (places.Aggregate(Vector2.Min), places.Aggregate(Vector2.Max) + new Vector2(0, Headroom));
        Move((low + high) / 2, ShareOf((high - low) / 2 + Margin, Nearest));
        var place = Transform.Position2D;
        nearness = ShareOf(Vector2.Max(high - place, place - low) + LeastMargin, MathF.Min(nearness, 1));
        Transform.Position2D = Vector2.Clamp(place, (nearness - 1) * whole, (1 - nearness) * whole);
    }

    private void Move(Vector2 place, float share)
    {
        Transform.Position2D = Approach.Step(Transform.Position2D, place, ref speed, Duration, Clock.PlayDelta);
        nearness = Approach.Step(nearness, share, ref zoomSpeed, Duration, Clock.PlayDelta);
    }

    /// <summary>The share of the whole view that reaches as far as that.</summary>
    private float ShareOf(Vector2 reach, float atLeast) => Math.Clamp(MathF.Max(reach.X / whole.X, reach.Y / whole.Y), atLeast, 1);
}
