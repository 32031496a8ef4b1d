namespace Corvane.NPlayers.Archery2;

/// <summary>What is heard of bow, arrow and sheet.</summary>
public sealed record Archery2Sounds
{
    /// <summary>Again and again, behind everything else.</summary>
    public required AudioClip AmbientSounds { get; init; }

    public float AmbientSoundVolume { get; init; } = 0.5f;

    public required AudioClip PlayerTurnStarts { get; init; }

    public required AudioClip ArrowLaunch { get; init; }

    public required AudioClip ArrowTravel { get; init; }

    public required AudioClip BoardHit { get; init; }

    /// <summary>Cloth without a ring, or the meadow.</summary>
    public required AudioClip WoodHit { get; init; }

    public required AudioClip Miss { get; init; }
}
