namespace Corvane.NPlayers.AnimalTower;

/// <summary>Measures for the computer player what an animal could land on.</summary>
public sealed class AnimalTowerPlatformInfoProvider : Component
{
    private const float RoomAbove = 0.25f;

    public AnimalTowerSettings settings { get; set; } = null!;

    /// <summary>The middle of the fan of rays, and the lowest place that they reach.</summary>
    public Transform platformObject { get; set; } = null!;

    /// <summary>The highest points from left to right.</summary>
    public List<Vector2> GetRaycastHits()
    {
        var (middle, foot) = (platformObject.Position.X, platformObject.Position.Y);
        var height = AnimalTowerUtils.GetTopOfStack() + RoomAbove;
        var hits = new List<Vector2>();
        for (var i = 0; i < settings.numRaycasts; i++)
        {
            var x = middle + i * settings.raycastDistance - settings.raycastSpreadWidth / 2;
            var hit = Physics2D.Raycast(new Vector2(x, height), -Vector2.UnitY, height - foot, triggers: false);
            hits.Add(new Vector2(x, hit?.Point.Y ?? foot));
        }

        return hits;
    }
}
