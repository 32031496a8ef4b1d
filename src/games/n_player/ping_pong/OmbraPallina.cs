namespace Corvane.NPlayers.PingPong;

/// <summary>The ball's shadow on the table or, beside it, on the floor. The higher the ball, the farther away and the smaller it is.</summary>
public sealed class OmbraPallina : Component
{
    private const float Highest = 10;

    private float usualScale;

    public Transform target { get; set; } = null!;

    /// <summary>How far a unit of height moves the shadow to the side.</summary>
    public float modificatoreAltezza { get; set; } = 1;

    protected override void OnCreated() => usualScale = Transform.LocalScale.X;

    protected override void OnLateFrame()
    {
        var ground = Table.IsUnder(target.Position) ? 0 : Table.Floor;
        var height = Math.Clamp(target.Position.Z - ground, 0, Highest);
        Transform.LocalPosition = new Vector3(height * modificatoreAltezza, Table.RiseOf(ground), 0);
        Transform.LocalScale = new Vector3(usualScale * TarselFramework.Remap(height, 0, 5, 1, 0.5f));
    }
}
