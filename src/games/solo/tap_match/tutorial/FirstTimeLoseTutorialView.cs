using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Shows a new player what went wrong. This once, the level goes on for nothing.</summary>
public sealed class FirstTimeLoseTutorialView : TutorialView
{
    public override void Activate() => Run(ActivateCo());

    public void ContinuePressed() => Run(LeaveCo(TapMatchController.instance!.Continue));

    public void GiveUpPressed() => Run(LeaveCo(TapMatchController.instance!.GiveUp));

    private IEnumerator ActivateCo()
    {
        LockButtons();
        yield return FadeInStepCo();
        RestoreButtons();
        LockButtons(except: Owner);
    }

    private IEnumerator LeaveCo(Action next)
    {
        RestoreButtons();
        LockButtons();
        yield return FadeOutStepCo();
        RestoreButtons();
        Done();
        next();
    }
}
