using System.Collections;

namespace Corvane.NPlayers.Wrestle;

/// <summary>
/// A wrestler that the computer plays: it presses as it likes. When something is near its head, it may hold on, the more often
/// the weaker it is.
/// </summary>
public sealed class WrestleBot : WrestlerEntity
{
    private float chanceToStretchLegInDanger;
    private bool isHeadInDanger;
    private Sequence? routine;

    /// <summary>The computer holds its button.</summary>
    public static bool buttonPressed { get; private set; }

    /// <summary>What it takes for a danger.</summary>
    public ulong collisionMask { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        var chance = Settings.chanceToStretchLegInDangerEMH;
        chanceToStretchLegInDanger = WrestleController.instance.difficultySetting.Pick(chance.X, chance.Y, chance.Z);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        buttonPressed = false;
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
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
            yield return Wait.Seconds(Randomness.Range(Settings.delayRangeToJump));
            Press();
            if (isHeadInDanger && Randomness.Value <= chanceToStretchLegInDanger)
            {
                yield return null;
                continue;
            }

            yield return Wait.Seconds(Randomness.Range(Settings.delayRangeToBendLeg));
            LetGo();
            yield return null;
        }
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
}
