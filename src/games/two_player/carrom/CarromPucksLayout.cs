namespace Corvane.Lumira.Carrom;

/// <summary>Where the pucks lie at the start. Placing them uses the layout up.</summary>
public sealed class CarromPucksLayout : Component
{
    public List<Transform> _redPositions { get; set; } = [];

    public List<Transform> _bluePositions { get; set; } = [];

    /// <summary>Pucks without a place leave the board. The queen stays where she is.</summary>
    public void ConfigurePucksForLayout(IReadOnlyList<CarromPuck> pucks)
    {
        Place(pucks, PuckType.RED_PUCK, _redPositions);
        Place(pucks, PuckType.BLUE_PUCK, _bluePositions);
    }

    private static void Place(IReadOnlyList<CarromPuck> pucks, PuckType type, List<Transform> places)
    {
        foreach (var puck in pucks.Where(puck => puck.Type == type))
        {
            if (places.Count == 0)
            {
                puck.Owner.Active = false;
                continue;
            }

            puck.Transform.Position = places[0].Position;
            places.RemoveAt(0);
        }
    }
}
