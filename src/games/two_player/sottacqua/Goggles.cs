/*
 * Throws a fish's goggles up in an arc, spins them twice and sets them back; FlyOff merely
 * restarts the clock, and OnLateFrame does the moving.
 */
namespace Corvane.Lumira.Sottacqua;

/// <summary>A fish's goggles. They fly off when it is bitten, and come back.</summary>
public sealed class Goggles : Component
{
    private const float Height = 2.2f;
    private const float Turns = 2;

    private Vector3 rest;
    private float elapsed;
    private float flight;

    public void FlyOff(float seconds) => (elapsed, flight) = (0, seconds);

    protected override void OnCreated() => rest = Transform.LocalPosition;

    protected override void OnLateFrame()
    {
        if (flight == 0) return;
        elapsed = MathF.Min(elapsed + Clock.Delta, flight);
        var share = elapsed / flight;
        if (share == 1) flight = 0;
        Transform.LocalPosition = rest;
        Transform.LocalAngle = 360 * Turns * share;
        // At half time 4 * 0.5 * 0.5 is 1, so the arc peaks at Height.
        Transform.Position += new Vector3(0, Height * 4 * share * (1 - share), 0);
    }
}
