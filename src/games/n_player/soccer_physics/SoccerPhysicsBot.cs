using System.Collections;

namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>
/// A figure that the computer plays. It leaps when the ball comes near certain places around it, or when it has not leapt for
/// long, and its partner leaps with it: they have one button, too.
/// </summary>
public sealed class SoccerPhysicsBot : SoccerPhysicsEntity
{
    private BotSetting currentBotSetting = null!;
    private bool isLegRising;
    private float noJumpCooldown;

    public override bool isBot => true;

    /// <summary>Seconds in which the leg rises. It falls twice as fast.</summary>
    public float kickingDuration { get; set; }

    /// <summary>The shortest and the longest time without a leap.</summary>
    public Vector2 maxTimeWithoutJump { get; set; }

    private bool canJump => CanLeap && !isLegRising;

    public void SetBotSettings(BotSetting[] botSettings, Difficulty difficulty)
    {
        currentBotSetting = Array.Find(botSettings, setting => setting.difficulty == difficulty) ?? botSettings[^1];
        jumpCooldown = currentBotSetting.jumpCooldown;
    }

    public void Jump()
    {
        if (!canJump) return;
        isJumping = true;
        noJumpCooldown = Randomness.Range(maxTimeWithoutJump);
        Run(KickRoutine());
    }

    public override void Reset()
    {
        base.Reset();
        isLegRising = false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetBotSettings(soccerPhysicsController.botSettings, soccerPhysicsController.difficultySetting);
        noJumpCooldown = Randomness.Range(maxTimeWithoutJump);
    }

    protected override void Play()
    {
        if (!canJump) return;
        noJumpCooldown -= Clock.Delta;
        if (IsBallInCircle() || noJumpCooldown < 0) soccerPhysicsController.StartBotsJump();
    }

    private bool IsBallInCircle()
    {
        var ball = soccerPhysicsController.ball.Position;
        foreach (var circle in currentBotSetting.parameters)
        {
            var center = Transform.ToWorld(circle.radiusCenterOffset.ToVector3()).ToVector2();
            if (Vector2.Distance(center, ball) < circle.triggerRadius) return true;
        }

        return false;
    }

    private IEnumerator KickRoutine()
    {
        isLegRising = true;
        for (var time = 0f; time < 1; time += Clock.Delta / kickingDuration)
        {
            legAngle = -90 * time;
            yield return null;
        }

        isLegRising = false;
        for (var time = 0f; time < 1; time += 2 * Clock.Delta / kickingDuration)
        {
            legAngle = -90 * (1 - time);
            yield return null;
        }

        legAngle = 0;
    }
}
