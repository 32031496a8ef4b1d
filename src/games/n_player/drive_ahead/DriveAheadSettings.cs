using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>What can be set of a match, its cars and their sounds.</summary>
public sealed class DriveAheadSettings : SettingsBase
{
    public float slowMotionScale { get; init; } = 0.2f;

    /// <summary>Seconds of a round before the concrete rises.</summary>
    public float floodStartTimer { get; init; } = 30;

    /// <summary>Units a second.</summary>
    public float floodSpeed { get; init; } = 2;

    public float waterInitialLevel { get; init; }

    /// <summary>Real seconds of each half of the fade between two rounds.</summary>
    public float roundFadeOutDuration { get; init; }

    /// <summary>Turns the wheels of a person's car; the computer's have values of their own.</summary>
    public float wheelTorque { get; init; }

    public float vehicleTorque { get; init; }

    /// <summary>Degrees a second.</summary>
    public float vehicleMaxAngularVelocity { get; init; }

    public float wheelsMaxAngularVelocity { get; init; }

    public float maxIdleVolume { get; init; } = 1;

    public float maxAccelerationVolume { get; init; } = 1;

    public float engineVolumeTransitionSpeed { get; init; } = 5;

    public required AudioClip idleSound { get; init; }

    public required AudioClip accelerationSound { get; init; }

    public required AudioClip headCrashSound { get; init; }

    public required AudioClip offscreenExplosionSound { get; init; }

    public required AudioClip pointAwardedSound { get; init; }

    public required AudioClip splashSound { get; init; }

    public required AudioClip carLandSound { get; init; }

    public float minimumImpactForceToPlayWheelSound { get; init; } = 10;

    public float hitEffectSizeMultiplier { get; init; } = 1.5f;

    public Color hitEffectColor { get; init; }

    /// <summary>Real seconds between a hit and the confetti.</summary>
    public float winnerParticleDelay { get; init; }

    public float buttonPressedColorMultiplier { get; init; } = 0.5f;

    public BotDifficultyDefinition easy { get; init; } = new();

    public BotDifficultyDefinition medium { get; init; } = new();

    public BotDifficultyDefinition hard { get; init; } = new();

    public BotDifficultyDefinition GetSettings(Difficulty difficulty) => difficulty.Pick(easy, medium, hard);
}
