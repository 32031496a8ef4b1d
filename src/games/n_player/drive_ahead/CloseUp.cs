namespace Corvane.NPlayers.DriveAhead;

/// <summary>Brings the camera near to a hit head while time runs slowly.</summary>
public sealed class CloseUp : Component
{
    private const float Nearness = 0.62f;
    private const float Duration = 0.22f;

    /// <summary>The share of the way to the head that the camera goes.</summary>
    private const float Reach = 0.75f;

    private Camera view = null!;
    private float usualSize;
    private Vector2 speed;
    private float sizeSpeed;
    private Transform? head;

    /// <summary>What would be in the picture.</summary>
    public SceneObject Pedals { get; set; } = null!;

    public void Begin(Transform target)
    {
        head = target;
        Pedals.Active = false;
    }

    public void End()
    {
        head = null;
        Pedals.Active = true;
        speed = default;
        sizeSpeed = 0;
        view.Size = usualSize;
        Transform.Position2D = Vector2.Zero;
    }

    protected override void OnCreated()
    {
        view = Get<Camera>()!;
        usualSize = view.Size;
    }

    protected override void OnLateFrame()
    {
        if (head is null) return;
        view.Size = Approach.Step(view.Size, Nearness * usualSize, ref sizeSpeed, Duration, Clock.RealDelta);
        Transform.Position2D = Approach.Step(Transform.Position2D, Reach * head.Position2D, ref speed, Duration, Clock.RealDelta);
    }
}
