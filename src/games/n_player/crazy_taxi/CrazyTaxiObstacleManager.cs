namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Shows a side the traffic around its taxi, and tells the taxi when it hits a car.</summary>
public sealed class CrazyTaxiObstacleManager : Component
{
    /// <summary>Below the view, where nothing of a car is seen any more.</summary>
    private const float OutOfSight = -8.4f;

    private readonly Dictionary<CrazyTaxiObstacleInformation, TrafficCar> instantiatedObstacles = [];
    private readonly List<CrazyTaxiObstacleInformation> infront = [];

    public CrazyTaxiController controller { get; set; } = null!;

    public CrazyTaxiRoad road { get; set; } = null!;

    public CrazyTaxiEntity car { get; set; } = null!;

    public Template obstaclePrefab { get; set; } = null!;

    private float crashDistance => controller.difficultySetting.Pick(controller.settings.maxDistanceToCrashEMH);

    private float maxHeightToCrash => controller.difficultySetting.Pick(controller.settings.maxJumpHeightToCrashEMH);

    public float HeightOf(CrazyTaxiObstacleInformation obstacle) => instantiatedObstacles[obstacle].Transform.Position.Y;

    /// <summary>The cars of the next row that the taxi will meet.</summary>
    public List<CrazyTaxiObstacleInformation> GetInfrontObstacles()
    {
        infront.Clear();
        foreach (var obstacle in controller.Traffic.obstacles)
        {
            if (infront.Count > 0 && obstacle.waveID != infront[0].waveID) break;
            if (instantiatedObstacles.ContainsKey(obstacle) && HeightOf(obstacle) >= car.ScreenHeight) infront.Add(obstacle);
        }

        return infront;
    }

    protected override void OnLateFrame()
    {
        if (controller.Traffic is not { } traffic) return;
        road.Follow(car.position, controller.Course.GetBend(car.position));
        foreach (var obstacle in traffic.obstacles)
        {
            var position = obstacle.GetRealPosition(controller.currentTime, traffic.currentVelocity, car.Side);
            if (MathF.Abs(position - car.position) <= controller.settings.ViewDistance) Show(obstacle, position);
            else if (instantiatedObstacles.Remove(obstacle, out var item)) item.Owner.Destroy();
        }
    }

    private void Show(CrazyTaxiObstacleInformation obstacle, float position)
    {
        if (!instantiatedObstacles.TryGetValue(obstacle, out var item))
        {
            item = obstaclePrefab.Instantiate(Owner, copy => copy.Get<TrafficCar>()!.Paint(obstacle.Look, car.Look.Body)).Get<TrafficCar>()!;
            instantiatedObstacles.Add(obstacle, item);
        }

        item.Standing.PutOn(road, road.LaneX(obstacle.lane), position - car.position);
        var y = item.Transform.Position.Y;
        if (y < OutOfSight || (!controller.canTap && y < car.ScreenHeight)) obstacle.SetCarPassed(car.Side, position);
        if (MathF.Abs(y - car.ScreenHeight) >= crashDistance) return;
        var isInLane = obstacle.lane == car.currentLane;
        if (car.height >= maxHeightToCrash) item.Complain(isBelowTaxi: isInLane);
        else if (isInLane) car.Crash(y);
    }
}
