/// <summary>Lets what a camera shows give way and swing back. The camera itself stays, so nobody aims at another place.</summary>
public sealed class CameraShake : Component
{
    private const float Duration = 0.5f;
    private const float Fading = 9;
    private const float Pace = 55;

    private Vector2 push;
    private float elapsed;

    public void Push(Vector2 way)
    {
        push = way;
        elapsed = 0;
    }

    protected override void OnLateFrame()
    {
        Get<Camera>()!.Sway = elapsed < Duration ? push * MathF.Exp(-Fading * elapsed) * MathF.Cos(Pace * elapsed) : Vector2.Zero;
        elapsed += Clock.Delta;
    }
}
