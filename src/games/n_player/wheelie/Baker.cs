using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wheelie;

/// <summary>Rides with his whole body: pulls and leans over, enjoys the balance, and knows when it goes wrong.</summary>
public sealed class Baker : Component
{
    /// <summary>Degrees back with gas, and forward with the brake.</summary>
    private const float Effort = 9;

    /// <summary>How quickly he gets there: the part of the way left that he covers, each second.</summary>
    private const float Quickness = 10;

    /// <summary>How near the fall he is afraid, from 0 to 1.</summary>
    private const float Fear = 0.65f;

    /// <summary>Seconds in the band after which he beams.</summary>
    private const float Pride = 1.2f;

    /// <summary>By how much his hat lifts for each degree a second at which the wheel sinks, and at most.</summary>
    private const float HatLift = 0.006f;
    private const float HighestHat = 0.35f;

    private float proudSince;
    private Vector3 hatPlace;

    public WheelieEntity entity { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Transform Hat { get; set; } = null!;

    private Mood Feeling =>
        entity.Danger > Fear ? Mood.Ouch
        : entity.state == WheelieEntity.State.Wheeling && Clock.Now - proudSince > Pride ? Mood.Hooray
        : Mood.Awake;

    protected override void OnCreated()
    {
        hatPlace = Hat.LocalPosition;
        entity.onStateChanged += React;
    }

    protected override void OnFrame()
    {
        var share = MathF.Min(Quickness * Clock.Delta, 1);
        var effort = entity.inputState switch
        {
            WheelieEntity.InputState.Accelerating => Effort,
            WheelieEntity.InputState.Braking => -Effort,
            _ => 0,
        };
        Transform.LocalAngle += share * Rotations.Difference(Transform.LocalAngle, effort);
        var lift = Math.Clamp(-HatLift * entity.rotationVelocity, 0, HighestHat);
        Hat.LocalPosition = Vector3.Lerp(Hat.LocalPosition, hatPlace + new Vector3(0, lift, 0), share);
        if (!LevelController.gameView.finished) Figure.Eyes.Mood = Feeling;
    }

    private void React(WheelieEntity.State state)
    {
        proudSince = Clock.Now;
        if (state == WheelieEntity.State.Grounded) Figure.Squash();
    }
}
