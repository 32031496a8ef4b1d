using Corvane.Lumira.Beyblade;

/// <summary>Rams the rival, and turns back to the middle when the rim comes near.</summary>
[Plays("12_BEYBLADE")]
internal sealed class BeybladePerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;
    private const float Foresight = 0.25f;

    /// <summary>From the middle to where they think of the rim.</summary>
    private const float Edge = 2.3f;

    private static ControllerBeyBlade Match => Game.Get<ControllerBeyBlade>()!;

    private Beyblade Me => Side == Side.Red ? Match.giocatoreSUD : Match.giocatoreNORD;

    protected override void Watch()
    {
        var place = See(Me.Look).In(Foresight);
        var rival = Match.RivalOf(Me);
        var goal = rival.morto || place.Length() > Edge ? Vector2.Zero : See(rival.Look).In(Foresight);
        var (stick, way) = (Me.joystick.Owner, goal - place);
        Hand.Steer(stick, Pixel(stick) + StickReach * way / MathF.Max(1, way.Length()));
    }
}
