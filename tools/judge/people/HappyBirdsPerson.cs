using Corvane.Lumira.HappyBirds;

/// <summary>Looks for a gap in the spikes every now and then, and flaps whenever the bird is about to sink below it.</summary>
[Plays("19_HAPPYBIRDS")]
internal sealed class HappyBirdsPerson(Seat seat) : Person(seat)
{
    /// <summary>From the middle of the gap to where a flap keeps the bird in it.</summary>
    private const float BelowMiddle = 0.3f;

    /// <summary>What a bird falls further than it seems to while the hand moves.</summary>
    private const float Pull = 0.25f;

    /// <summary>Each missing spike makes a gap worth a way this much longer.</summary>
    private const float Room = 0.6f;

    /// <summary>From the middle, where a gap is not too near to the prickles of floor and ceiling.</summary>
    private const float Safe = 1.7f;

    /// <summary>Seconds in which they trust the flap that they have just made. A long way up takes quicker ones.</summary>
    private const float Trust = 0.36f;

    private const float Haste = 0.17f;
    private const float LongWay = 1;

    private float goal;
    private float trustsUntil;

    private static HappyBirdsController Birds => Game.Get<HappyBirdsController>()!;

    private Bird Me => Side == Side.Red ? Birds.redBird : Birds.blueBird;

    protected override void Choose()
    {
        var spikes = Birds.spikeController;
        var height = See(Me).Place.Y;
        var gaps = SpikeController.FindGaps(spikes.appearing, i => spikes.leftSpikes[i].Position2D);
        var gap = Best(gaps, gap => Room * Math.Min(gap.size, 3) - MathF.Abs(gap.Position().Y - height));
        goal = Math.Clamp(gap.Position().Y, -Safe, Safe);
    }

    protected override void Watch()
    {
        if (Clock.RealNow < trustsUntil) return;
        var expected = Up * See(Me).In(Slip).Y - Pull;
        var way = Up * goal - BelowMiddle - expected;
        if (way < 0) return;
        Tap(OwnHalf);
        trustsUntil = Clock.RealNow + (way > LongWay ? Haste : Trust);
    }
}
