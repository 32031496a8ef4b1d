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
    /// <summary>Seconds after a landing in which a leap fails.</summary>
    private const float Balance = 0.45f;

    /// <summary>Seconds after which it leaps anyway.</summary>
    private const float Patience = 3;

    /// <summary>Between two bodies, in units.</summary>
    private const float Reach = 3.2f;

    // Units a second towards the other one: enough from afar, and too much from near.
    private const float Sway = 0.2f;
    private const float Rush = 0.5f;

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

    /// <summary>It has found its balance, and sways towards the other one, but not below their feet.</summary>
    private bool IsGoodMoment()
    {
        var stood = Clock.Now - landing;
        if (stood < Balance) return false;
        var other = WrestleController.instance.playersTransform.Find(head => head != myHead.Transform)!;
        var way = other.Position.X - body.Position.X;
        var sway = body.Owner.Get<Body2D>()!.Velocity.X * MathF.Sign(way);
        return stood > Patience || (MathF.Abs(way) < Reach ? sway < Rush : sway > Sway);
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
