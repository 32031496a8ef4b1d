using System.Collections;
using Corvane.Shared;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>
/// A wrestler that the computer plays: it presses as it likes, but the stronger it is, the more often it waits for a good
/// moment. When something is near its head, it may hold on.
/// </summary>
public sealed class WrestleBot : WrestlerEntity
{
    /// <summary>Seconds after which it goes and meets an opponent who doesn't come.</summary>
    private const float Patience = 1;

    // Between the two bodies, in units. A leap that leans forward goes almost as far as it can reach.
    private const float Near = 2.8f;
    private const float Reach = 4.5f;

    private float chanceToStretchLegInDanger;
    private float care;
    private float landing;
    private bool isHeadInDanger;
    private Sequence? routine;

    /// <summary>The computer holds its button.</summary>
    public static bool buttonPressed { get; private set; }

    /// <summary>What it takes for a danger.</summary>
    public ulong collisionMask { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        chanceToStretchLegInDanger = ForStrength(Settings.chanceToStretchLegInDangerEMH);
        care = ForStrength(Settings.careEMH);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        buttonPressed = false;
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (!myLeg.isGrounded) landing = Clock.Now;
        isHeadInDanger = Physics2D.OverlapCircle(myHead.Transform.Position2D, Settings.headRaycastRadius, collisionMask) is not null;
    }

    protected override void OnPlayersRelease()
    {
        base.OnPlayersRelease();
        routine = Run(BotRoutine());
    }

    protected override void OnRoundEnd()
    {
        base.OnRoundEnd();
        routine?.Stop();
        LetGo();
    }

    private IEnumerator BotRoutine()
    {
        while (true)
        {
            if (Randomness.Value < care) yield return Wait.Until(IsGoodMoment);
            else yield return Wait.Seconds(TarselFramework.Random(Settings.delayRangeToJump));
            Press();
            if (isHeadInDanger && Randomness.Value <= chanceToStretchLegInDanger)
            {
                yield return null;
                continue;
            }

            yield return Wait.Seconds(TarselFramework.Random(Settings.delayRangeToBendLeg));
            LetGo();
            yield return null;
        }
    }

    /// <summary>It lets the other one come, leaps at them once they are within reach, and away when they are too near.</summary>
    private bool IsGoodMoment()
    {
        if (!myLeg.isGrounded || myLeg.isJumping) return false;
        var other = WrestleController.instance.playersTransform.Find(head => head != myHead.Transform)!;
        return MathF.Abs(other.Position.X - body.Position.X) switch
        {
            < Near => myLeg.Sway < -0.4f,
            < Reach => myLeg.Sway > 0.6f,
            _ => Clock.Now > landing + Patience && myLeg.Sway is > 0 and < 0.6f,
        };
    }

    private void Press()
    {
        WrestleController.Press(myPlayer);
        Settings.legSoundOnButtonPress.Play();
        buttonPressed = true;
        myLeg.tryJumping = myLeg.isGrounded;
    }

    private void LetGo()
    {
        WrestleController.Release(myPlayer);
        buttonPressed = false;
    }

    private static float ForStrength(Vector3 easyMediumHard) => WrestleController.instance.difficultySetting.Pick(
        easyMediumHard.X, easyMediumHard.Y, easyMediumHard.Z);
}
