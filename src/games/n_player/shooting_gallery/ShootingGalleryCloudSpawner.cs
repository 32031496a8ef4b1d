namespace Corvane.NPlayers.ShootingGallery;

/// <summary>Hot-air balloons that rise from behind the meadow, in place of clouds.</summary>
public sealed class ShootingGalleryCloudSpawner : Component
{
    private readonly List<SceneObject> cloudPool = [];
    private float elapsed;

    public Template[] cloudPrefabs { get; set; } = [];

    /// <summary>Balloons a second.</summary>
    public float spawnRate { get; set; }

    /// <summary>Units a second.</summary>
    public Vector2 cloudSpeedMinMax { get; set; }

    public Vector2 cloudSizeMinMax { get; set; }

    /// <summary>From where they come to where they are out of sight.</summary>
    public Rect Sky { get; set; }

    /// <summary>As many as there will be later are in the sky at once.</summary>
    protected override void OnFirstFrame()
    {
        for (var height = Sky.Y; height < Sky.Top; height += cloudSpeedMinMax.X / spawnRate) SpawnCloud(height);
    }

    protected override void OnFrame()
    {
        elapsed += Clock.Delta;
        if (elapsed * spawnRate < 1) return;
        elapsed = 0;
        SpawnCloud(Sky.Y);
    }

    private void SpawnCloud(float height)
    {
        var cloud = TarselFramework.RandomElemento(cloudPool) ?? TarselFramework.RandomElemento(cloudPrefabs)!.Instantiate(Owner);
        cloudPool.Remove(cloud);
        cloud.Active = true;
        cloud.Transform.Position2D = new Vector2(Randomness.Range(Sky.X, Sky.Right), height);
        cloud.Transform.LocalScale = new Vector3(Randomness.Range(cloudSizeMinMax));
        TarselTween.MuoviY(cloud, Sky.Top, (Sky.Top - height) / Randomness.Range(cloudSpeedMinMax)).SetOnComplete(() =>
        {
            cloud.Active = false;
            cloudPool.Add(cloud);
        });
    }
}
