using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Presents a power as soon as the first toy is on board. It ends when the player uses it.</summary>
public sealed class PowerTutorialView : EnterLevelTutorialView
{
    private const float Pause = 0.2f;

    public string shortType { get; set; } = "";

    public override void Activate() => Run(PresentCo());

    private IEnumerator PresentCo()
    {
        yield return Wait.While(() => levelView.level!.stack.notYetUsed);
        var powerView = PowerView.FindByShortType(shortType);
        levelView.BlockInput();
        LockButtons();
        yield return Wait.Seconds(Pause);

        powerView.tutorialRunning = true;
        powerView.UpdateState();
        Target = powerView.Transform;
        yield return FadeInStepCo();
        LockButtons(except: powerView.Owner);
        _ = new ButtonClickInterceptor(powerView.button, press => Run(PressCo(powerView, press)));
    }

    private IEnumerator PressCo(PowerView powerView, ButtonClickInterceptor press)
    {
        RestoreButtons();
        yield return FadeOutStepCo();
        levelView.UnblockInput();
        press.ResetAndInvoke();
        powerView.tutorialRunning = false;
        powerView.UpdateState();
        RestoreButtons();
        Done();
    }
}
