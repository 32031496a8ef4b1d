using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GravityRun;

public sealed class GravityRunSettings : SettingsBase
{
    /// <summary>Seconds in which the dark over the street goes before a run.</summary>
    public float fadeOutDuration { get; init; }

    /// <summary>Seconds from the end of a round until the winner is cheered.</summary>
    public float movementBrakeDuration { get; init; }

    /// <summary>Seconds after that, until the street is hidden.</summary>
    public float roundResetDelay { get; init; }

    public float roundFadeOutDuration { get; init; }

    public float roundFadeInDuration { get; init; }

    /// <summary>Seconds after that, until the countdown.</summary>
    public float roundStartDelay { get; init; }

    /// <summary>How likely the computer runs into something new.</summary>
    public Vector3 chanceOfHittingObstacleEMH { get; set; }

    /// <summary>Seconds until it has understood what happened.</summary>
    public Vector3 recoveryDelayAfterHitEMH { get; init; }

    /// <summary>Seconds for which a tap is remembered.</summary>
    public float jumpBufferDuration { get; init; }

    /// <summary>Units a second, across the street.</summary>
    public float yVelocity { get; init; }

    /// <summary>Units a second, across the street, when it falls over an edge.</summary>
    public float fallVelocity { get; init; }

    /// <summary>Nearer than this, the ground is felt.</summary>
    public float footOverlapRadius { get; init; }

    public GravityRunTrack[] tracks { get; init; } = [];

    /// <summary>What the runners start on. Nothing is in the way there.</summary>
    public GravityRunObstacleKind startObstacle { get; init; } = null!;
}
