namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>The traffic of a race, row after row. It drives on at one speed.</summary>
public sealed class CrazyTaxiObstacleSimulator
{
    private const int Lanes = 3;

    public CrazyTaxiObstacleSimulator(CrazyTaxiSettings settings, Difficulty difficulty)
    {
        currentVelocity = difficulty.Pick(settings.obstacleVelocity);
        var gaps = settings.waveGapMultiplierRangeEMH;
        var gap = difficulty.Pick(gaps[0], gaps[1], gaps[2]);
        var chances = settings.GetRowCarCountChance(Side.Blue.IsComputer ? difficulty : Difficulty.Medium);
        var wave = 0;
        for (var position = settings.firstSpawnPositionOffset; position < settings.roadLength; position += Within(gap))
        {
            for (var rows = Within(settings.rowsSequenceRange); rows > 0; rows--, position += settings.distanceBetweenRows)
            {
                AddRow(position, wave++, CountCars(chances), settings.obstacleLooks);
            }
        }
    }

    /// <summary>In the order in which they are met.</summary>
    public List<CrazyTaxiObstacleInformation> obstacles { get; } = [];

    /// <summary>Units of the road a second.</summary>
    public float currentVelocity { get; }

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
