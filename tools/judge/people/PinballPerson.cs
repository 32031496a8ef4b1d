using Corvane.Lumira.Pinball;

/// <summary>Lifts the beaks when the ball comes down on them.</summary>
[Plays("28_PINBALL")]
internal sealed class PinballPerson(Seat seat) : Person(seat)
{
    /// <summary>From the middle: where the ball seems to be when it is time. It falls faster than it looks.</summary>
    private const float RightHeight = 2.9f;

    /// <summary>There a finger, like the action key, lifts both.</summary>
    private Vector2 Middle => Pixel(new Vector2(0, -2.5f * Up));

    protected override void Watch()
    {
        var ball = See(Game.Get<ControllerPinball>()!.pallina);
        var comes = ball.Speed.Y * Up < 0;
        if (comes && ball.In(Slip).Y * Up < -RightHeight) Hand.Tap(Middle);
        else Hand.Hover(Middle);
    }
}
