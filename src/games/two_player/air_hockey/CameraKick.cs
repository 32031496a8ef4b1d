namespace Corvane.Lumira.AirHockey;

/// <summary>Lets a camera give way to a push and swing back to its place.</summary>
public sealed class CameraKick : Component
{
    private const float Return = 0.75f;

    private Vector2 offset;

    public void Kick(Vector2 push) => offset = push;

    protected override void OnLateFrame()
    {
        if (offset == Vector2.Zero) return;
        offset = offset.Length() < 0.01f ? Vector2.Zero : offset * Return;
        Transform.Position2D = offset;
    }
}
