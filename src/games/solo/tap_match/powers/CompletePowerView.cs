namespace Corvane.Lumira.TapMatch;

public sealed class CompletePowerView : PowerView
{
    public override bool PerformAction() => CompletePowerController.instance!.PerformComplete();
}
