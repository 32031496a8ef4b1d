namespace Corvane.NPlayers.GravityRun;

/// <summary>Somebody's runner. A tap that comes a little early counts as soon as it has landed.</summary>
public sealed class GravityRunPlayer : GravityRunEntity
{
    private float jumpBufferCounter;

    public void OnJumpTry() => jumpBufferCounter = game.settings.jumpBufferDuration;

    public override void Jump()
    {
        jumpBufferCounter = 0;
        base.Jump();
    }

    protected override void OnFrame() => jumpBufferCounter -= Clock.Delta;

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (isGrounded && jumpBufferCounter > 0) Jump();
    }
}
