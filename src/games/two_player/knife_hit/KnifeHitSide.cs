namespace Corvane.Lumira.KnifeHit;

/// <summary>What belongs to one of the two players.</summary>
public sealed class KnifeHitSide
{
    public required Giocatore Player { get; init; }

    public required Template KnifeTemplate { get; init; }

    /// <summary>Where a knife is created, out of sight.</summary>
    public required Vector3 PreSpawnPoint { get; init; }

    /// <summary>Where it waits to be thrown.</summary>
    public required Vector3 SpawnPoint { get; init; }

    /// <summary>Where it meets the target.</summary>
    public required Vector3 DestinyPoint { get; init; }

    /// <summary>A marker for each knife still to be thrown in the round, and what takes its place after a hit or a miss.</summary>
    public required SceneObject[] Dots { get; init; }

    public required SceneObject[] Accepts { get; init; }

    public required SceneObject[] Misses { get; init; }

    public required Particles ScoreEffect { get; init; }

    public required Particles MissEffect { get; init; }

    /// <summary>The player's figure, from which the knives come.</summary>
    public required Figure Figure { get; init; }

    public Eyes Eyes => Figure.Eyes;

    /// <summary>Knives that it still may throw in this round.</summary>
    public int Throws { get; set; }

    /// <summary>A knife waits at <see cref="SpawnPoint"/>.</summary>
    public bool CanThrow { get; set; }

    /// <summary>The one that it threw last, or has ready.</summary>
    public Knife? KnifeInstance { get; set; }
}
