/// <summary>Y-sorting: whatever stands nearer to the eye is drawn over its object. It goes with a <see cref="SortingGroup"/>.</summary>
public sealed class DepthOrder : Component
{
    private SortingGroup group = null!;

    /// <summary>Where it stands on the ground, also while it hops.</summary>
    public Transform Ground { get; set; } = null!;

    /// <summary>The order of what stands in the middle of the world.</summary>
    public int Middle { get; set; }

    /// <summary>Orders in a unit of the world.</summary>
    public float Fineness { get; set; } = 1;

    protected override void OnCreated() => group = Get<SortingGroup>()!;

    protected override void OnLateFrame() =>
        group.SortingOrder = Middle - (int)(Fineness * Rotations.Turn(Ground.Position2D, -StaysUpright.AngleOf(Transform)).Y);
}
