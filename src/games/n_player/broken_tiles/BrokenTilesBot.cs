namespace Corvane.NPlayers.BrokenTiles;

/// <summary>
/// The computer's fruit wanders from cube to cube. The weaker it is, the less it minds lemonade, the lighter it is, and the
/// sooner it no longer cares when a cube on its way breaks.
/// </summary>
public sealed class BrokenTilesBot : BrokenTilesEntity
{
    private static readonly Vector2Int[] directions = [Vector2Int.Up, Vector2Int.Right, Vector2Int.Down, Vector2Int.Left];

    private static readonly Vector2Int[] allDirections = [.. directions, new(1, -1), new(-1, -1), Vector2Int.One, new(-1, 1)];

    private readonly Queue<Vector2Int> path = [];
    private int pathRecalculationCount;
    private bool usingBrokenTilesInPath;

    /// <summary>How often it goes for a hole, and how often it walks over holes: easy, medium, hard.</summary>
    public Vector3 brokenTileChance { get; set; }

    /// <summary>Its mass: how hard it pushes.</summary>
    public Vector3 weight { get; set; }

    /// <summary>How many times in a match it chooses another way because a cube has broken.</summary>
    public Vector3 maxPathRecalculation { get; set; }

    /// <summary>Units a second that it turns towards the next cube in a physics step.</summary>
    public float rotationForce { get; set; }

    /// <summary>It has reached a cube that is nearer.</summary>
    public float minDistanceFromTile { get; set; }

    public override void Reset()
    {
        base.Reset();
        path.Clear();
        myRigidbody.Mass = Pick(weight);
    }

    protected override void OnEnabled() => brokenTilesController.OnTileBroken += OnTileBroken;

    protected override void OnDisabled() => brokenTilesController.OnTileBroken -= OnTileBroken;

    protected override void OnPhysicsStep()
    {
        if (!CanWalk)
        {
            myRigidbody.Velocity = Vector2.Zero;
            return;
        }

        if (path.Count == 0) ChoosePath();
        while (path.TryPeek(out var cell))
        {
            var way = brokenTilesController.GetPlace(cell) - Place;
            if (way.Length() > minDistanceFromTile)
            {
                Walk(Vector2.Normalize(way));
                return;
            }

            path.Dequeue();
        }
    }

    private void Walk(Vector2 way)
    {
        var velocity = myRigidbody.Velocity + rotationForce * way;
        myRigidbody.Velocity = velocity * MathF.Min(1, moveVelocity / velocity.Length());
    }

    private void ChoosePath()
    {
        var start = brokenTilesController.FindPlayerTileIndex(Place);
        var goal = GetPathTarget(start);
        foreach (var cell in Ways.Find(start, goal, StepsFrom) ?? [start]) path.Enqueue(cell);
    }

    private Vector2Int GetPathTarget(Vector2Int start)
    {
        var ice = new List<Vector2Int> { start };
        var water = new List<Vector2Int>();
        for (var i = 0; i < ice.Count; i++)
        {
            foreach (var way in directions)
            {
                var cell = ice[i] + way;
                if (brokenTilesController.GetTile(cell) is not { } tile) continue;
                var places = tile.isBroken ? water : ice;
                if (!places.Contains(cell)) places.Add(cell);
            }
        }

        var chance = Pick(brokenTileChance);
        usingBrokenTilesInPath = water.Count > 0 && Randomness.Value < chance;
        if (water.Count > 0 && Randomness.Value < chance) return TarselFramework.RandomElemento(water);
        if (ice.Count > 1) ice.RemoveAt(0);
        return TarselFramework.RandomElemento(ice);
    }

    private IEnumerable<(Vector2Int Cell, float Cost)> StepsFrom(Vector2Int cell)
    {
        foreach (var way in allDirections)
        {
            if (brokenTilesController.GetTile(cell + way) is not { } tile || (tile.isBroken && !usingBrokenTilesInPath)) continue;
            yield return (cell + way, ((Vector2)way).Length());
        }
    }

    private void OnTileBroken(Vector2Int cell)
    {
        if (usingBrokenTilesInPath || !path.Contains(cell) || pathRecalculationCount >= Pick(maxPathRecalculation)) return;
        pathRecalculationCount++;
        path.Clear();
        myRigidbody.Velocity = Vector2.Zero;
    }

    private float Pick(Vector3 easyMediumHard) => brokenTilesController.difficultySetting.Pick(easyMediumHard);
}
