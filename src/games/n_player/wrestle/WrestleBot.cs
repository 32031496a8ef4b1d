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

    /// <summary>Between the two, in units.</summary>
    private const float Reach = 4;

    /// <summary>The height of a head that leaps.</summary>
    private const float High = 2.7f;

    /// <summary>From which a lean carries a leap, of 1.</summary>
    private const float Lean = 0.6f;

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
        landing = Clock.Now;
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

    /// <summary>It leans towards the other one, who is within reach, comes, or will not come.</summary>
    private bool IsGoodMoment()
    {
        if (!myLeg.isGrounded || myLeg.isJumping || myLeg.Sway < Lean) return false;
        var other = WrestleController.instance.playersTransform.Find(head => head != myHead.Transform)!.Position;
        return MathF.Abs(other.X - body.Position.X) < Reach || other.Y > High || Clock.Now > landing + Patience;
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

    private static float ForStrength(Vector3 easyMediumHard) => WrestleController.instance.difficultySetting switch
    {
        Difficulty.Easy => easyMediumHard.X,
        Difficulty.Medium => easyMediumHard.Y,
        _ => easyMediumHard.Z,
    };
}
