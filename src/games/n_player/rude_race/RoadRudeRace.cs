namespace Corvane.NPlayers.RudeRace;

/// <summary>One side's aisle. The trolley stays where it is, and everything else comes down.</summary>
public sealed class RoadRudeRace : Component
{
    /// <summary>From one dash of the lane markings to the next.</summary>
    private const float DashDistance = 1.65f;

    /// <summary>Where obstacles are drawn while the trolley hides a part of them, and while they hide a part of it.</summary>
    public int BehindCar { get; set; }

    public int BeforeCar { get; set; }

    public ContollerRudeRace game { get; set; } = null!;

    public CarRudeRace car { get; set; } = null!;

    /// <summary>Where obstacles appear, lane by lane from the left.</summary>
    public List<Transform> spawnPoses { get; set; } = [];

    public List<ObstacleRudeRace> liveObstacles { get; } = [];

    /// <summary>Pieces of the ground that lie behind each other, without a gap, from one end to the other.</summary>
    public List<Transform> groundParts { get; set; } = [];

    public Transform linesObject { get; set; } = null!;

    protected override void OnFrame()
    {
        if (game.isGameStarted) MoveGround();
    }

    private void MoveGround()
    {
        var step = game.currentMovementSpeed * Clock.Delta;
        var (low, high) = (game.lowEnd.Position.Y, game.highEnd.Position.Y);
        foreach (var part in groundParts)
        {
            Lower(part, step);
            if (part.Position.Y < low) Lower(part, low - high);
        }

        foreach (var obstacle in liveObstacles.ToArray())
        {
            Lower(obstacle.Transform, step);
            obstacle.Look.SortingOrder = obstacle.Transform.Position.Y > car.Transform.Position.Y ? BehindCar : BeforeCar;
            if (obstacle.Transform.Position.Y < low) game.Return(obstacle);
        }

        Lower(linesObject, step);
        if (linesObject.Position.Y <= -DashDistance) Lower(linesObject, -DashDistance);
        game.Accelerate();
    }

    private static void Lower(Transform item, float distance) => item.Position2D -= new Vector2(0, distance);
}
