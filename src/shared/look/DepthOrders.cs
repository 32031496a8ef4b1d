/// <summary>Lets things that stand on the ground hide what is behind them.</summary>
public static class DepthOrders
{
    /// <summary>Orders in a unit of the world.</summary>
    private const float Fineness = 2;

    /// <param name="ground">Where it stands, also while it hops.</param>
    /// <param name="middle">The order of what stands in the middle of the world.</param>
    public static DepthOrder StandOnGround(this SceneObject item, Transform ground, int middle)
    {
        item.Add<SortingGroup>();
        return item.Add<DepthOrder>(order => (order.Ground, order.Middle, order.Fineness) = (ground, middle, Fineness));
    }
}
