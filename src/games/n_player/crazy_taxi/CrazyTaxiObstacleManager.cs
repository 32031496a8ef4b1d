namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Shows a side the traffic around its taxi, and tells the taxi when it hits a car.</summary>
public sealed class CrazyTaxiObstacleManager : Component
{
    /// <summary>Below the view, where nothing of a car is seen any more.</summary>
    private const float OutOfSight = -8.4f;

    private const int FullRow = 3;

    private readonly Dictionary<CrazyTaxiObstacleInformation, TrafficCar> instantiatedObstacles = [];
    private readonly List<CrazyTaxiObstacleInformation> near = [];
    private readonly List<CrazyTaxiObstacleInformation> infront = [];
    private readonly List<CrazyTaxiObstacleInformation> gone = [];

    public CrazyTaxiController controller { get; set; } = null!;

    public CrazyTaxiRoad road { get; set; } = null!;

    public CrazyTaxiEntity car { get; set; } = null!;

    public Template obstaclePrefab { get; set; } = null!;

    private CrazyTaxiSettings settings => controller.settings;

    public float HeightOf(CrazyTaxiObstacleInformation obstacle) => instantiatedObstacles[obstacle].Transform.Position.Y;

    /// <summary>The cars of the next row that the taxi will meet.</summary>
    public List<CrazyTaxiObstacleInformation> GetInfrontObstacles()
    {
        infront.Clear();
        foreach (var (obstacle, item) in instantiatedObstacles)
        {
            if (item.Transform.Position.Y < car.ScreenHeight || obstacle.waveID > (infront.Count > 0 ? infront[0].waveID : int.MaxValue)) continue;
            if (infront.Count > 0 && obstacle.waveID < infront[0].waveID) infront.Clear();
            infront.Add(obstacle);
        }

        return infront;
    }

    protected override void OnLateFrame()
    {
        if (controller.Traffic is not { } traffic) return;
        road.Follow(car.position, controller.Course.GetBend(car.position));
        traffic.GetClosestObstacles(near, car.position, settings.ViewDistance, car.Side, controller.currentTime);
        foreach (var obstacle in near)
        {
            if (!obstacle.IsOffRoad(car.Side)) Show(obstacle, obstacle.GetRealPosition(controller.currentTime, traffic.currentVelocity, car.Side));
        }

        foreach (var obstacle in instantiatedObstacles.Keys)
        {
            if (!near.Contains(obstacle)) gone.Add(obstacle);
        }

        foreach (var obstacle in gone)
        {
            instantiatedObstacles[obstacle].Owner.Destroy();
            instantiatedObstacles.Remove(obstacle);
        }

        gone.Clear();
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
        if (y < OutOfSight) obstacle.SetCarPassed(car.Side, position);
        if (obstacle.lane == car.currentLane && MathF.Abs(y - car.ScreenHeight) < CrashDistance) Meet(obstacle, item);
    }

    private float CrashDistance
    {
        get
        {
            var distances = settings.maxDistanceToCrashEMH;
            return controller.difficultySetting.Pick(distances.X, distances.Y, distances.Z);
        }
    }

    private void Meet(CrazyTaxiObstacleInformation obstacle, TrafficCar item)
    {
        var heights = settings.maxJumpHeightToCrashEMH;
        if (car.height >= controller.difficultySetting.Pick(heights.X, heights.Y, heights.Z))
        {
            item.Duck();
            return;
        }

        if (car.isStunned || !controller.canTap) return;
        car.Crash(item.Transform.Position.Y);
        obstacle.KnockOff(car.Side);
        instantiatedObstacles.Remove(obstacle);
        item.FlyOff();
    }
}
