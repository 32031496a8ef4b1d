namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>Light falls on a ball from the same side, however that turns.</summary>
public sealed class SteadyLight : Component
{
    public Transform Light { get; set; } = null!;

    protected override void OnLateFrame() => Light.Angle = 0;
}
