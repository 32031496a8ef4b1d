namespace Corvane.NPlayers.Tennis;

/// <summary>Lies on the lawn below something, and shrinks while that rises.</summary>
public sealed class GroundShadow : Component
{
    private const float Shrinking = 0.05f;

    private Vector3 startingShadowSize;

    public Transform Above { get; set; } = null!;

    protected override void OnCreated() => startingShadowSize = Transform.LocalScale;

    protected override void OnLateFrame()
    {
        var place = Above.Position2D;
        Transform.Position2D = Transform.Position2D with { X = place.X };
        Transform.LocalScale = startingShadowSize * (1 - Shrinking * (place.Y - Transform.Position.Y));
    }
}
