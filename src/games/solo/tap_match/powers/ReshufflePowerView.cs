namespace Corvane.Lumira.TapMatch;

public sealed class ReshufflePowerView : PowerView
{
    public override bool PerformAction() => ReshufflePowerController.instance!.PerformReshuffle();
}
