using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.RudeRace;

/// <summary>
/// Two trolleys race up two aisles with the same obstacles, faster and faster. Each obstacle and each shelf that is hit costs
/// a life; whoever has none left loses. When both lose the last one at once, it's a tie.
/// </summary>
public sealed partial class ContollerRudeRace : LevelController
{
    /// <summary>The first few obstacles, one of which stands in the middle: nobody gets anywhere by doing nothing.</summary>
    private const int FirstObstacles = 3;

    private const int MiddleLane = 1;

    /// <summary>Seconds in which the other trolley can still crash, too.</summary>
    private const float SameMoment = 0.1f;

    /// <summary>Seconds until the winner is cheered, once the other trolley can't crash any more.</summary>
    private const float BeforeCheers = 0.9f;
    private const float Cheers = 1;

    /// <summary>Time passes so much slower for the first moments of the last crash.</summary>
    private const float LastCrashPace = 0.35f;

    private const float SlowTime = 0.3f;

    private const float ShoutSize = 2;

    private static readonly StringaTradotta Rude = new("Rude!");

    private float lastSpawnTime;
    private int obstaclesSpawnedCount;
    private int midObstacleSpawnedCount;

    public bool isGameStarted { get; private set; }

    public bool shouldSpawnObstacles { get; private set; }

    /// <summary>The race is over; nothing can hurt now.</summary>
    public bool inResetAnimation { get; private set; }

    /// <summary>Speed of both roads, in units a second.</summary>
    public float currentMovementSpeed { get; private set; }

    public float currentObstacleSpawnInterval { get; private set; }

    /// <summary>Seconds from the start of the match for which the computer pays attention.</summary>
    public float currentBotLifespanCalculated { get; private set; }

    public float roundStartTime { get; private set; }

    public TwoPlaces places { get; set; } = null!;

    protected override Goal goal => new(GoalKind.Keep, Pick(startingLives));

    public void FillObstaclePool()
    {
        for (var pair = 0; pair < poolCount; pair++)
        {
            var prefab = TarselFramework.RandomElemento(obstaclePrefabs)!;
            foreach (var _ in roads)
            {
                var obstacle = prefab.Instantiate(readyObstaclesParent.Position, readyObstaclesParent.Owner).Get<ObstacleRudeRace>()!;
                obstacle.Circle.Radius = obstacle.colliderRadius * Pick(obstacleColliderSizes);
            }
        }
    }

    /// <summary>The obstacle leaves its road and can be used again.</summary>
    public void Return(ObstacleRudeRace obstacle)
    {
        foreach (var road in roads) road.liveObstacles.Remove(obstacle);
        obstacle.Transform.SetParent(readyObstaclesParent);
        obstacle.Transform.Position = readyObstaclesParent.Position;
    }

    /// <summary>Each road takes its share in making the race faster.</summary>
    public void Accelerate()
    {
        if (!shouldSpawnObstacles)
        {
            currentMovementSpeed *= 0.99f;
            return;
        }

        currentMovementSpeed = MathF.Min(currentMovementSpeed + Pick(movementIncreaseRatios) * Clock.Delta, Pick(maxMovementSpeeds));
        currentObstacleSpawnInterval = MathF.Max(
            currentObstacleSpawnInterval - Pick(obstacleSpawnSpeedIncreaseRatios) * Clock.Delta, Pick(minSpawnIntervals));
    }

    /// <summary>The more lives the computer has lost, the longer it pays attention.</summary>
    public void UpdateNextHitTime()
    {
        var lives = Pick(startingLives);
        var span = Pick(botLifespans) * (1f / lives + lives - roads[Side.Blue].car.currentHp);
        currentBotLifespanCalculated = float.Lerp(span.X, span.Y, Math.Clamp(difficultyCalculatedInverse, 0, 1));
    }

    /// <summary>Somebody was in the way.</summary>
    public void Shout(Side side, Vector3 place)
    {
        // Both alike: in a wide window they are one picture.
        foreach (var viewer in Enum.GetValues<Side>()) places.Views[viewer].Push(-Vector2.UnitY);
        Effects.FloatingText(places.Views.InFront(side, place + 2.4f * Vector3.UnitY), Rude, side.Colors, ShoutSize);
    }

    /// <summary>A trolley has had its last crash.</summary>
    public void LoseTrolley()
    {
        if (!shouldSpawnObstacles) return;
        shouldSpawnObstacles = false;
        carSound.IsOff = true;
        SlowMotion.Start(LastCrashPace);
        TarselTween.DelayedCall(Owner, SlowMotion.End, SlowTime);
        Run(AwaitOther());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        FillObstaclePool();
        currentMovementSpeed = Pick(movementSpeeds);
        currentObstacleSpawnInterval = Pick(obstacleSpawnIntervals);
        foreach (var road in roads) road.car.SetLives(Pick(startingLives));
        UpdateNextHitTime();
        roundStartTime = Clock.Now;
    }

    protected override void Initialize()
    {
        base.Initialize();
        isGameStarted = shouldSpawnObstacles = true;
        carSound.IsOff = false;
    }

    protected override void OnFrame()
    {
        carSound.Speed = currentMovementSpeed;
        if (shouldSpawnObstacles && Clock.Now > lastSpawnTime + currentObstacleSpawnInterval) SpawnObstacles();
    }

    /// <summary>The other car may crash in the same moment.</summary>
    private IEnumerator AwaitOther()
    {
        yield return Wait.Seconds(SameMoment);
        inResetAnimation = true;
        EndMatch(Leader, LastMoment());
    }

    private IEnumerator LastMoment()
    {
        yield return Wait.Seconds(BeforeCheers);
        if (roads.FirstOrDefault(static road => road.car.currentHp > 0) is { } survivor)
        {
            pointGained.Play();
            survivor.car.Cheer();
        }

        yield return Wait.Seconds(Cheers);
    }

    /// <summary>One on each road, in the same lane.</summary>
    private void SpawnObstacles()
    {
        lastSpawnTime = Clock.Now;
        if (readyObstaclesParent.Children.Count < 2) return;
        var lane = ChooseLane();
        foreach (var road in roads)
        {
            var obstacle = readyObstaclesParent.Children[0].Owner.Get<ObstacleRudeRace>()!;
            obstacle.InitObstacle(road, lane, Pick(obstacleSizes));
            road.liveObstacles.Add(obstacle);
        }
    }

    private int ChooseLane()
    {
        var lane = Randomness.Range(0, roads[Side.Red].spawnPoses.Count);
        if (obstaclesSpawnedCount >= FirstObstacles) return lane;
        obstaclesSpawnedCount++;
        if (obstaclesSpawnedCount == FirstObstacles && midObstacleSpawnedCount == 0) lane = MiddleLane;
        if (lane == MiddleLane) midObstacleSpawnedCount++;
        return lane;
    }

    private T Pick<T>(List<T> values) => values[(int)difficultySetting];
}
