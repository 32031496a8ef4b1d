namespace Corvane.Lumira.FlappyDunk;

/// <summary>Hangs up the same hoops for both bats, a few at a time.</summary>
public sealed class HoopsManager : Component
{
    private readonly Queue<Hoop> hoopsPool = [];
    private readonly Dictionary<int, List<Hoop>> spawnedHoops = [];
    private ControllerFlappyDunk controller = null!;
    private Vector2 lastPosition;

    public Template HoopPrefab { get; set; } = null!;

    /// <summary>For each difficulty.</summary>
    public float[] DistanceBetweenHoops { get; set; } = [];

    /// <summary>How far behind the end of the last batch the next one begins.</summary>
    public float HoopSpawnPosition { get; set; }

    /// <summary>Where hoops behind their bat are taken away, from it: negative.</summary>
    public float HoopDespawnPosition { get; set; }

    public float HoopMinY { get; set; }

    public float HoopMaxY { get; set; }

    /// <summary>In degrees.</summary>
    public float MinRotation { get; set; }

    public float MaxRotation { get; set; }

    public float HoopBatchSize { get; set; }

    public Action<Hoop>? OnHoopSpawned { get; set; }

    public Action<Hoop>? OnHoopDespawned { get; set; }

    public Action<Hoop>? OnHoopMissed { get; set; }

    public void Init(ControllerFlappyDunk controller)
    {
        this.controller = controller;
        lastPosition = new Vector2(-1, 0);
    }

    /// <summary>The first hoop of a bat's row that it has not passed.</summary>
    public Hoop? NextFor(BallController ball) => spawnedHoops.GetValueOrDefault(ball.Id)?.Find(static hoop => hoop.ScoreArea.Owner.Active);

    public void SpawnHoopBatch()
    {
        for (var i = 0; i < HoopBatchSize; i++)
        {
            var place = new Vector2(HoopSpawnPosition, Randomness.Range(HoopMinY, HoopMaxY));
            var rotation = new Vector3(0, 0, Randomness.Range(MinRotation, MaxRotation));
            SpawnHoop(controller.Player1, place, rotation);
            SpawnHoop(controller.Player2, place, rotation);
            lastPosition.X += DistanceBetweenHoops[controller.DifficultyIndex];
        }
    }

    public Hoop SpawnHoop(BallController target, Vector2 spawnPosition, Vector3 rotation)
    {
        var hoop = hoopsPool.TryDequeue(out var idle) ? idle : HoopPrefab.Instantiate(Owner).Get<Hoop>()!;
        hoop.Transform.Position = (spawnPosition + lastPosition).ToVector3();
        hoop.Transform.LocalAngles = rotation;
        hoop.Owner.Active = true;
        hoop.Owner.SetLayerOnHierarchy(target.Owner.Layer);
        hoop.Spawn(controller);
        hoop.SetTarget(target);
        if (!spawnedHoops.TryGetValue(target.Id, out var row)) spawnedHoops[target.Id] = row = [];
        row.Add(hoop);
        OnHoopSpawned?.Invoke(hoop);
        return hoop;
    }

    public void DespawnHoop(Hoop hoop)
    {
        hoop.Despawn();
        var row = spawnedHoops[hoop.Target.Id];
        row.Remove(hoop);
        OnHoopDespawned?.Invoke(hoop);
        if (HoopBatchSize >= row.Count) SpawnHoopBatch();
    }

    public void AddHoopToPool(Hoop hoop) => hoopsPool.Enqueue(hoop);

    public void HoopMissed(Hoop hoop) => OnHoopMissed?.Invoke(hoop);
}
