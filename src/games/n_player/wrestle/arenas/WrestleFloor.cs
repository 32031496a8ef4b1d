namespace Corvane.NPlayers.Wrestle;

/// <summary>A piece of floor, as slippery as its arena wants it.</summary>
public sealed class WrestleFloor : Component
{
    public void SetPhysicsMaterial2D(Material2D material) => Get<Body2D>()!.Material = material;
}
