using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>The traffic of a race, row after row. It drives on at one speed.</summary>
public sealed class CrazyTaxiObstacleSimulator
{
    private const int Lanes = 3;

    private readonly int[] playerClosestObstacleIndex = new int[2];

    public CrazyTaxiObstacleSimulator(CrazyTaxiSettings settings, Difficulty difficulty, bool isVsComputer)
    {
        var speeds = settings.obstacleVelocity;
        currentVelocity = difficulty.Pick(speeds.X, speeds.Y, speeds.Z);
        var gaps = settings.waveGapMultiplierRangeEMH;
        var gap = difficulty.Pick(gaps[0], gaps[1], gaps[2]);
        var chances = settings.GetRowCarCountChance(isVsComputer ? difficulty : Difficulty.Medium);
        var wave = 0;
        for (var position = settings.firstSpawnPositionOffset; position < settings.roadLength; position += Within(gap))
        {
            for (var rows = Within(settings.rowsSequenceRange); rows > 0; rows--, position += settings.distanceBetweenRows)
            {
                AddRow(position, wave++, CountCars(chances), settings.obstacleLooks);
            }
        }
    }

    public List<CrazyTaxiObstacleInformation> obstacles { get; } = [];

    public float currentVelocity { get; }

    /// <summary>Fills a list with the cars around a side's taxi: those ahead in their order, then those behind it.</summary>
    public void GetClosestObstacles(List<CrazyTaxiObstacleInformation> found, float carPosition, float maxDistance, Side side, float time)
    {
        found.Clear();
        ref var index = ref playerClosestObstacleIndex[(int)side];
        var first = index;
        while (first < obstacles.Count && MathF.Abs(WayTo(first)) >= maxDistance) first++;
        if (first == obstacles.Count) return;
        index = first;
        for (var i = first; i < obstacles.Count && WayTo(i) <= maxDistance; i++) found.Add(obstacles[i]);
        for (var i = first - 1; i >= 0 && -WayTo(i) <= maxDistance; i--) found.Add(obstacles[i]);

        float WayTo(int i) => obstacles[i].GetRealPosition(time, currentVelocity, side) - carPosition;
    }

    private static int Within((int Least, int Most) range) => Randomness.Range(range.Least, range.Most + 1);

    private static int CountCars(Vector2 chances)
    {
        var luck = Randomness.Value;
        if (luck < chances.X) return 1;
        return luck < chances.X + chances.Y ? 2 : Lanes;
    }

    private void AddRow(float position, int wave, int cars, TrafficLook[] looks)
    {
        var (lane, look) = (Randomness.Range(0, Lanes), Randomness.Range(0, looks.Length));
        for (var i = 0; i < cars; i++)
        {
            obstacles.Add(new CrazyTaxiObstacleInformation(position, (lane + i) % Lanes, wave, looks[(look + i) % looks.Length]));
        }
    }
}
