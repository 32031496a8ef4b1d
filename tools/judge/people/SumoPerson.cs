using Corvane.Lumira.Sumo;

/// <summary>Pushes as fast as the hand goes.</summary>
[Plays("27_SUMO")]
internal sealed class SumoPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds between two taps of a fresh hand that has all the skill there is.</summary>
    private const float Fastest = 0.14f;

    private float nextTap;

    protected override void Watch()
    {
        if (Clock.RealNow < nextTap) return;
        nextTap = Clock.RealNow + Fastest + MathF.Abs(Slip);
        var match = Game.Get<ControllerSumo>()!;
        Tap(Pixel((Side == Side.Red ? match.sumokaRosso : match.sumokaBlu).pulsantePunch));
    }
}
