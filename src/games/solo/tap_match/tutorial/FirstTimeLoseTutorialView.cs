using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>
/// Explains a lost level, which then goes on for nothing. A match asks for an advertisement instead; this comes only when
/// <see cref="TutorialsView.RequestActivation"/> is called for it.
/// </summary>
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
