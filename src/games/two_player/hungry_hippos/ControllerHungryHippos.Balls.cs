namespace Corvane.Lumira.HungryHippos;

/// <content>The fish rise from the deep, and dart about so that the harbour never settles.</content>
public sealed partial class ControllerHungryHippos
{
    /// <summary>Units beside the middle of the harbour to which a new fish may swim.</summary>
    private const float Straying = 5;

    /// <summary>Units a second up to which a fish has no way of its own.</summary>
    private const float Standing = 0.1f;

    private float lastTimeBallDropped;
    private float lastTimeForceAddedToBalls;

    public float _spawnABallEverySeconds { get; set; }

    public int maxBallCount { get; set; }

    /// <summary>The largest surplus of one colour at which the next fish may still have it.</summary>
    public int maxBallDifference { get; set; }

    /// <summary>The range of the push with which a fish sets off.</summary>
    public Vector2 _initializeSpeed { get; set; }

    /// <summary>A flick of a tail.</summary>
    public float _randomSpeedAddToBalls { get; set; }

    /// <summary>Seconds between two flicks of one fish.</summary>
    public float _randomSpeedAddTempo { get; set; }

    /// <summary>Only slower fish flick their tails.</summary>
    public float _speedLimit { get; set; }

    public int minimumBallCountNeededForRandomSpeedsToStart { get; set; }

    public PerSide<Template> _ballPrefab { get; set; } = null!;

    public Transform[] _ballsSpawnLocations { get; set; } = [];

    /// <summary>All that swim.</summary>
    public List<Fish> _balls { get; } = [];

    public void SpawnBall()
    {
        if (_balls.Count >= maxBallCount) return;
        lastTimeBallDropped = Clock.Now;
        var place = TarselFramework.RandomElemento(_ballsSpawnLocations)!.Position;
        var fish = _ballPrefab[ChooseColor()].Instantiate(place, Owner).Get<Fish>()!;
        _balls.Add(fish);
        var goal = new Vector2(0, Randomness.Range(-Straying, Straying));
        fish.Push(Randomness.Range(_initializeSpeed) * Vector2.Normalize(goal - place.ToVector2()));
    }

    private Side ChooseColor()
    {
        var lead = _balls.Sum(static fish => fish.Side.Forward);
        if (Math.Abs(lead) > maxBallDifference) return lead > 0 ? Side.Blue : Side.Red;
        return Randomness.Range(0, 2) == 0 ? Side.Red : Side.Blue;
    }

    private void SupplyBalls()
    {
        if (Clock.Now - lastTimeBallDropped > _spawnABallEverySeconds) SpawnBall();
        if (_balls.Count < minimumBallCountNeededForRandomSpeedsToStart) return;
        if (Clock.Now - lastTimeForceAddedToBalls < _randomSpeedAddTempo / _balls.Count) return;
        lastTimeForceAddedToBalls = Clock.Now;
        var fish = TarselFramework.RandomElemento(_balls)!;
        var speed = fish.Body.Velocity.Length();
        if (speed >= _speedLimit) return;
        fish.Push(_randomSpeedAddToBalls * (speed > Standing ? fish.Body.Velocity : new Vector2(Randomness.Range(-1f, 1), Randomness.Range(-1f, 1))));
    }

    /// <summary>The nearest of the fish that it likes.</summary>
    private Fish? NearestTo(Pelican pelican) =>
        _balls.Where(fish => fish.Side == pelican.Side).MinBy(fish => Vector2.DistanceSquared(fish.Transform.Position2D, pelican.Head.Position2D));
}
