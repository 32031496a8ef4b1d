namespace Corvane.Lumira.HungryHippos;

/// <summary>What stands around the water, and jumps when a pelican burps.</summary>
public sealed class Harbour : Component
{
    private const float HopTime = 0.45f;
    private const float HopHeight = 0.15f;
    private const float FlightTime = 0.7f;
    private const float FlightHeight = 0.6f;

    /// <summary>Degrees by which a roof turns until it lands askew.</summary>
    private const float RoofTurn = 372;

    public SceneObject[] Huts { get; set; } = [];

    public SceneObject[] Roofs { get; set; } = [];

    /// <param name="strength">1 for a usual burp.</param>
    public void Shake(float strength)
    {
        Camera.Main!.Shake(strength);
        foreach (var hut in Huts)
        {
            // It may still hop from the last burp.
            TarselTween.Cancella(hut);
            hut.Transform.LocalPosition = Vector3.Zero;
            TarselTween.Salta(hut, new Vector3(0, HopHeight * strength, 0), HopTime).SetLocalCoordinate();
        }
    }

    public void BlowOffRoofs()
    {
        foreach (var roof in Roofs)
        {
            TarselTween.Salta(roof, new Vector3(0, FlightHeight, 0), FlightTime).SetLocalCoordinate();
            TarselTween.RuotaZ(roof, RoofTurn, FlightTime).SetAdditivo();
        }
    }
}
