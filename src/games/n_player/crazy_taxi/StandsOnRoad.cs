namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Something that grows as the taxi comes nearer.</summary>
public sealed class StandsOnRoad : Component
{
    private const int OrdersPerUnit = 50;

    private SortingGroup group = null!;
    private SpriteGroup pictures = null!;

    public static int OrderAt(float height) => -(int)MathF.Ceiling(height * OrdersPerUnit);

    /// <param name="x">Where its line along the road begins, at the near edge.</param>
    /// <param name="distance">How far ahead of the taxi it is.</param>
    public void PutOn(CrazyTaxiRoad road, float x, float distance)
    {
        var y = road.CalculateYPosition(distance);
        Transform.Position = new Vector3(road.CalculateXPosition(x, y), y, 0);
        Transform.LocalScale = new Vector3(road.settings.scaleCurve.Evaluate(road.ShareOf(y)));
        group.SortingOrder = OrderAt(y);
        var alpha = road.settings.alphaCurve.Evaluate(1 - road.ShareOf(y));
        if (alpha != pictures.alfa) pictures.SetAlfa(alpha);
    }

    protected override void OnCreated()
    {
        group = Owner.Add<SortingGroup>();
        pictures = Owner.Add<SpriteGroup>();
    }
}
