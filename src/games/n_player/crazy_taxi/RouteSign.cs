namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>A small taxi on the band between the views, which shows how far its side has come.</summary>
public sealed class RouteSign : Component
{
    private const float RouteLength = 9.4f;

    /// <summary>From the band's middle.</summary>
    private const float Aside = 0.42f;

    public CrazyTaxiEntity Car { get; set; } = null!;

    protected override void OnLateFrame()
    {
        // Where the band stands upright, the way leads up.
        var along = (Car.position / Car.controller.settings.FinishPosition - 0.5f) * RouteLength;
        Transform.Position = new Vector3(Screen.IsLying ? -along : along, -Aside * Car.Side.Forward, 0);
    }
}
