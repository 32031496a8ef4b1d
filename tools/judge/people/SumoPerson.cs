using Corvane.Lumira.Sumo;

/// <summary>Pushes when the breath should be full, and in the beat of the last push.</summary>
[Plays("10_SUMO")]
internal sealed class SumoPerson(Seat seat) : Person(seat)
{
    private float lastPush;

    private static ControllerSumo Match => Game.Get<ControllerSumo>()!;

    private Sumoka Wrestler => Side == Side.Red ? Match.sumokaRosso : Match.sumokaBlu;

    protected override void Watch()
    {
        if (Clock.Now < lastPush + Wrestler.BreathTime + Slip) return;
        lastPush = Clock.Now;
        Tap(Pixel(Wrestler.pulsantePunch));
    }
}
