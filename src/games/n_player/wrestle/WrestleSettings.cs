using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>Everything that makes the bouts what they are.</summary>
public sealed class WrestleSettings : SettingsBase
{
    public List<WrestleArenaInfo> arenas { get; init; } = [];

    /// <summary>Real seconds from a head's hit to the next round.</summary>
    public float newRoundDelay { get; init; }

    public float slowMotionTimeScale { get; init; }

    /// <summary>Both wrestlers.</summary>
    public Template LumiraPrefab { get; init; } = null!;

    public Color hitEffectColor { get; init; }

    public float hitEffectSizeMultiplier { get; init; }

    public float ortographicSizeOnZoomIn { get; init; }

    public Curve zoomInAnimationCurve { get; init; } = CurvaAnimazione.Smooth();

    public Curve zoomOutAnimationCurve { get; init; } = CurvaAnimazione.Smooth();

    /// <summary>Seconds after a jump in which another one, of whomever, counts as simultaneous.</summary>
    public float maxJumpMinCooldown { get; init; } = 0.4f;

    /// <summary>The share of its force that a simultaneous jump has.</summary>
    public float simultaneousJumpMultiplier { get; init; }

    /// <summary>How far the thigh swings to either side in the air, in degrees.</summary>
    public float thighAmplitudeOffset { get; init; } = 45;

    public List<RotationInfo> twoPlayersBodyRotations { get; init; } = [];

    /// <summary>Impulse of a jump: forwards, and upwards what depends on how the foot stands.</summary>
    public Vector2 positionalJumpForce { get; init; }

    /// <summary>The slowest and the fastest flip, in degrees a second.</summary>
    public Vector2 bodyRotationOnJump { get; init; }

    /// <summary>Impulse of a jump upwards, however the foot stands.</summary>
    public float twoPlayersJumpForce { get; init; }

    public float gravityValueOnRoundEnd { get; init; }

    /// <summary>The computer's seconds between two presses.</summary>
    public Vector2 delayRangeToJump { get; init; }

    /// <summary>The computer's seconds of a press.</summary>
    public Vector2 delayRangeToBendLeg { get; init; }

    /// <summary>How near to its head the computer sees danger.</summary>
    public float headRaycastRadius { get; init; } = 0.5f;

    /// <summary>How often it then goes on holding: easy, medium, hard.</summary>
    public Vector3 chanceToStretchLegInDangerEMH { get; init; }

    public WrestleAudioSettings breathSoundOnJump { get; init; } = null!;

    public WrestleAudioSettings legSoundOnButtonPress { get; init; } = null!;

    public WrestleAudioSettings soundOnCoconutFall { get; init; } = null!;

    public WrestleAudioSettings soundOnPinballMovement { get; init; } = null!;

    public WrestleAudioSettings headBumpSound { get; init; } = null!;

    /// <summary>What a round's wind is drawn from. The number of a strength is that of the arrows shown.</summary>
    public List<float> windForces { get; init; } = [];

    /// <summary>Degrees a second.</summary>
    public float pinAngularVelocity { get; init; }
}
