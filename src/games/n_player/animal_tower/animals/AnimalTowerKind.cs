namespace Corvane.NPlayers.AnimalTower;

/// <summary>What one animal has that others have not. Its form is that of its picture.</summary>
public sealed record AnimalTowerKind
{
    public required string name { get; init; }

    /// <summary>Its name, if nobody can know it.</summary>
    public StringaTradotta? Caption { get; init; }

    /// <summary>Its size: small, middle or big.</summary>
    public required Difficulty difficulty { get; init; }

    public required float Mass { get; init; }

    /// <summary>The middle between its eyes, in the picture's pixels from its middle.</summary>
    public required Vector2 Face { get; init; }

    public required float FaceSize { get; init; }

    public required ColorRamp Colors { get; init; }

    /// <summary>What it says as it falls.</summary>
    public required AudioClip Cry { get; init; }

    /// <summary>What it is made of can be heard as it lands; others land softly.</summary>
    public AudioClip? Landing { get; init; }

    public Head Head => difficulty.Pick(Head.Small, Head.Middle, Head.Big);
}
