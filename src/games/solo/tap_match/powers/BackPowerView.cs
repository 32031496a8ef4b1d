namespace Corvane.Lumira.TapMatch;

public sealed class BackPowerView : PowerView
{
    public override bool PerformAction() => BackPowerController.instance!.PerformBack();

    protected override bool GetButtonIsInteractable() => base.GetButtonIsInteractable() && !LevelView.instance.level!.stack.isEmpty;
}
