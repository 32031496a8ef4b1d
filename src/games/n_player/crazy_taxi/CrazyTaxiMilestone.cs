namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>A sign that says how many are left to the finish. The taxi that passes it scores.</summary>
public sealed class CrazyTaxiMilestone : Component
{
    private int number;
    private CrazyTaxiEntity car = null!;
    private bool isPassed;

    public TextRenderer Text { get; set; } = null!;

    public void SetMilestone(int number, CrazyTaxiEntity car)
    {
        (this.number, this.car) = (number, car);
        Text.Text = $"{number}";
    }

    protected override void OnLateFrame()
    {
        if (isPassed || Transform.Position.Y >= car.ScreenHeight + car.controller.settings.milestoneTriggerPositionOffset) return;
        isPassed = true;
        if (car.PassMilestone(number)) car.controller.UpdateScore(car.Side, number);
    }
}
