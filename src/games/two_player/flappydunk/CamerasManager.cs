namespace Corvane.Lumira.FlappyDunk;

public sealed class CamerasManager : Component
{
    public CameraController Player1Camera { get; set; } = null!;

    public CameraController Player2Camera { get; set; } = null!;

    /// <summary>From a bat to the middle of its view.</summary>
    public Vector3 CameraTargetOffset { get; set; }

    public void Init(ControllerFlappyDunk controller)
    {
        Player1Camera.Init(controller);
        Player2Camera.Init(controller);
        Player1Camera.SetTarget(0, controller.Player1.Transform, CameraTargetOffset);
        Player2Camera.SetTarget(1, controller.Player2.Transform, CameraTargetOffset);
    }
}
