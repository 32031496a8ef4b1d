namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>How long everything takes, in seconds, at one difficulty.</summary>
public sealed record SpikeTimes
{
    /// <summary>How long quills shoot out to the other side of the table.</summary>
    public required float spikeMoveDuration { get; init; }

    public required float spikeStayDuration { get; init; }

    public required float spikeRetreatDuration { get; init; }

    /// <summary>From one attack to the next, apart from what its quills take.</summary>
    public required float delayBetweenEachAttack { get; init; }

    /// <summary>From the first warning to the strike: so long one has to reach cover.</summary>
    public required float delayBetweenWarningAndAttack { get; init; }

    public required float playerKnockOutDuration { get; init; }

    /// <summary>What is left of all those times after each attack, as a share.</summary>
    public required float gameTempoIncreaseRatio { get; init; }

    /// <summary>How many more times all those times shrink.</summary>
    public required int maximumTempoIncreaseTimes { get; init; }

    public SpikeTimes AfterAttack() => maximumTempoIncreaseTimes <= 0 ? this : this with
    {
        spikeMoveDuration = gameTempoIncreaseRatio * spikeMoveDuration,
        spikeStayDuration = gameTempoIncreaseRatio * spikeStayDuration,
        spikeRetreatDuration = gameTempoIncreaseRatio * spikeRetreatDuration,
        delayBetweenEachAttack = gameTempoIncreaseRatio * delayBetweenEachAttack,
        delayBetweenWarningAndAttack = gameTempoIncreaseRatio * delayBetweenWarningAndAttack,
        playerKnockOutDuration = gameTempoIncreaseRatio * playerKnockOutDuration,
        maximumTempoIncreaseTimes = maximumTempoIncreaseTimes - 1,
    };
}
