namespace Corvane.NPlayers.Wheelie;

/// <summary>The scenery passes as fast as somebody rides.</summary>
public sealed class WheelieParallaxController : Component
{
    public WheelieEntity entity { get; set; } = null!;

    public List<WheelieParallaxInstance> parallaxInstances { get; set; } = [];

    protected override void OnFrame() => parallaxInstances.ForEach(layer => layer.Move(entity.speed * Clock.Delta));
}
