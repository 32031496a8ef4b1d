namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>A figure whose button a person holds: a press makes it leap, and its leg goes up until the button is let go.</summary>
public sealed class SoccerPhysicsKicker : SoccerPhysicsEntity
{
    /// <summary>Seconds for which a leg that has just come up still kicks.</summary>
    private const float Grace = 0.05f;

    /// <summary>The size of a leg that has no strength.</summary>
    private const float TiredSize = 0.8f;

    private const float ShrinkTime = 0.1f;

    private bool isPressingButton;
    private float kickEnd;
    private float restStart;
    private float kickStrength = 1;
    private float legSize = 1;
    private float legGrowth;

    /// <summary>Degrees a second by which the leg rises. It falls twice as fast.</summary>
    public float kickVelocity { get; set; }

    /// <summary>Seconds that the leg must hang before it kicks with all its strength again.</summary>
    public float RestTime { get; set; }

    public override float KickStrength => kickStrength;

    private float Rest => Math.Clamp((Clock.Now - restStart) / RestTime, 0, 1);

    protected override bool isKicking => Clock.Now < kickEnd;

    public void PressButton()
    {
        if (CanLeap) isJumping = true;
        if (isPressingButton) return;
        isPressingButton = true;
        kickStrength = Rest;
    }

    public void ReleaseButton()
    {
        isPressingButton = false;
        restStart = Clock.Now;
    }

    protected override void Play()
    {
        if (isPressingButton && legAngle > -90) kickEnd = Clock.Now + Grace;
        legAngle = Math.Clamp(legAngle + (isPressingButton ? -kickVelocity : 2 * kickVelocity) * Clock.Delta, -90, 0);
        var strength = isPressingButton ? kickStrength : Rest;
        legSize = Approach.Step(legSize, float.Lerp(TiredSize, 1, strength), ref legGrowth, ShrinkTime, Clock.Delta);
        legPivot.LocalScale = new Vector3(legSize);
    }
}
