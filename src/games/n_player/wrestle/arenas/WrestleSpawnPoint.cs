namespace Corvane.NPlayers.Wrestle;

/// <summary>Says where the wrestlers of an arena begin.</summary>
public sealed class WrestleSpawnPoint : Component
{
    public static readonly Vector3 Usual = new(0, 4, 0);

    public Transform? spawnPoint { get; set; }

    public Vector3 position => spawnPoint?.Position ?? Usual;
}
