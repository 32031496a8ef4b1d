namespace Corvane.Lumira.KnifeHit;

/// <summary>What belongs to one of the two players.</summary>
public sealed class KnifeHitSide
{
    public required Giocatore giocatore { get; init; }

    public required Template knife { get; init; }

    /// <summary>Where a knife is created, out of sight.</summary>
    public required Vector3 knifePreSpawnPoint { get; init; }

    /// <summary>Where it waits to be thrown.</summary>
    public required Vector3 knifeSpawnPoint { get; init; }

    /// <summary>Where it meets the target.</summary>
    public required Vector3 knifeDestinyPoint { get; init; }

    /// <summary>A marker for each knife still to be thrown in the round, and what takes its place after a hit or a miss.</summary>
    public required SceneObject[] dots { get; init; }

    public required SceneObject[] accepts { get; init; }

    public required SceneObject[] misses { get; init; }

    public required Particles scoreEffect { get; init; }

    public required Particles missEffect { get; init; }

    /// <summary>The player's figure, from which the knives come.</summary>
    public required Figure figure { get; init; }

    public Eyes eyes => figure.Eyes;

    /// <summary>Knives that it still may throw in this round.</summary>
    public int throws { get; set; }

    /// <summary>A knife waits at <see cref="knifeSpawnPoint"/>.</summary>
    public bool canThrow { get; set; }

    /// <summary>The one that it threw last, or has ready.</summary>
    public Knife? knifeInstance { get; set; }
}
