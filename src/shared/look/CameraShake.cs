/// <summary>Lets a camera give way and swing back to its place.</summary>
public sealed class CameraShake : Component
{
    private const float Duration = 0.5f;
    private const float Fading = 9;
    private const float Pace = 55;

    private Vector2 push;
    private Vector2 offset;
    private float elapsed;

    public void Push(Vector2 way)
    {
        push = way;
        elapsed = 0;
    }

    protected override void OnLateFrame()
    {
        if (push == Vector2.Zero) return;
        var next = elapsed < Duration ? push * MathF.Exp(-Fading * elapsed) * MathF.Cos(Pace * elapsed) : Vector2.Zero;
        Transform.Position2D += next - offset;
        offset = next;
        elapsed += Clock.Delta;
        if (next == Vector2.Zero) push = Vector2.Zero;
    }
}
