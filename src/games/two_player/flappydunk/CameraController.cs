namespace Corvane.Lumira.FlappyDunk;

/// <summary>Follows a bat, and hands on the taps on its half of the screen.</summary>
public sealed class CameraController : Component
{
    private ControllerFlappyDunk controller = null!;
    private int id;
    private Transform? target;
    private Vector3 offset;

    public Touchable TouchArea { get; set; } = null!;

    public void Init(ControllerFlappyDunk controller) => this.controller = controller;

    public void SetTarget(int id, Transform target, Vector3 offset)
    {
        this.id = id;
        this.target = target;
        this.offset = offset;
    }

    public void OnTap(Tocco touch) => controller.InputJump(id);

    protected override void OnLateFrame()
    {
        if (target is not null) Transform.Position = Transform.Position.ModificaX(target.Position.X + offset.X);
    }
}
