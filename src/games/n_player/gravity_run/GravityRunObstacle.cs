namespace Corvane.NPlayers.GravityRun;

/// <summary>A piece that is laid again and again. Its place is its rear end.</summary>
public sealed class GravityRunObstacle : Component
{
    public GravityRunObstacleKind Kind { get; set; } = null!;

    public float FrontEnd => Transform.LocalPosition.X + GravityRunObstacleKind.Length;
}
