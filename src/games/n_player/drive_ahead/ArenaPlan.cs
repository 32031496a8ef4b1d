namespace Corvane.NPlayers.DriveAhead;

/// <summary>An arena's measures. All of them are those of its right half: the left one mirrors it.</summary>
/// <param name="Name">Also that of the picture behind it.</param>
internal sealed record ArenaPlan(string Name)
{
    /// <summary>From the middle to where the cars stand.</summary>
    public required float Start { get; init; }

    public required Floor Floor { get; init; }

    /// <summary>From the middle to where a car falls off; none between walls.</summary>
    public float? Edge { get; init; }

    /// <summary>Height of the middle of a ball that hangs from the crane.</summary>
    public float? Ball { get; init; }

    /// <summary>Where the computer's driver takes a run-up.</summary>
    public float? RunUp { get; init; }
}
