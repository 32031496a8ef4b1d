namespace Corvane.Lumira.AirHockey;

/// <summary>On a camera: lets the mouse drag 3D bodies.</summary>
public sealed class NewDragRigidbody : Component
{
    private Body3D? preso;
    private Vector2 pixel;
    private Vector3 puntoIniziale;
    private Vector3 posizioneIniziale;
    private float depth;

    public float forceAmount { get; set; } = 500;

    private Camera telecamera => Get<Camera>()!;

    private Vector3 punto => telecamera.ScreenRay(pixel).At(depth);

    protected override void OnFrame()
    {
        foreach (var touch in InputUtil.touches)
        {
            if (touch.FingerId != Fingers.Mouse) continue;
            pixel = touch.Position;
            if (touch.Phase == TouchPhase.Began) Prendi();
            else if (touch.Phase is TouchPhase.Ended or TouchPhase.Canceled) preso = null;
        }
    }

    protected override void OnPhysicsStep()
    {
        if (!preso.Exists()) return;
        preso.Velocity = (punto - puntoIniziale + posizioneIniziale - preso.Transform.Position) * forceAmount * Clock.Delta;
    }

    private void Prendi()
    {
        if (Physics3D.Raycast(telecamera.ScreenRay(pixel)) is not { Collider.Body: { } corpo } hit) return;
        (preso, depth) = (corpo, hit.Distance);
        (puntoIniziale, posizioneIniziale) = (punto, corpo.Transform.Position);
    }
}
