using Corvane.Lumira.CrabbyVolley;

/// <summary>Runs to where the ring shows that the ball will land. Their own shots they bend away from the rival, and then hurry back.</summary>
[Plays("74_CRABBYVOLLEY")]
internal sealed class CrabbyVolleyPerson(Seat seat) : Person(seat)
{
    /// <summary>How far from the net they wait.</summary>
    private const float Waiting = 9;

    /// <summary>The share of a flight after which bending it isn't worth the way back.</summary>
    private const float EndOfBend = 0.45f;

    /// <summary>Nearer to where they want to be, they stop.</summary>
    private const float Arrival = 0.7f;

    private int touch;
    private bool bends;

    private static ControllerCrabbyVolley Match => Game.Get<ControllerCrabbyVolley>()!;

    private Granchio Crab => Match.GranchioDi((Giocatore)Side);

    private Vector2 Home => new(0, -Up * Waiting);

    protected override void Watch()
    {
        var ball = Match.scriptPalla;
        var rival = See(Match.GranchioDi((Giocatore)(1 - Side)));
        if (ball.vergine)
        {
            GoTo(ball.Transform.Position.Y * Up < 0 ? ball.Transform.Position2D : Home);
        }
        else if (!IsMine(ball.ultimoGiocatoreCheHaColpito))
        {
            // Until they have seen that it comes back, they wait.
            var landing = See(Match.posizioneArrivo.Owner).Place;
            GoTo(landing.Y * Up < 0 ? landing : Home);
        }
        else
        {
            if (touch != Match.rimbalzi) (touch, bends) = (Match.rimbalzi, Notices());
            if (bends && Match.Flown < EndOfBend) GoTo(Crab.Transform.Position2D + new Vector2(rival.Place.X > 0 ? -4 : 4, 0));
            else GoTo(Home);
        }
    }

    private void GoTo(Vector2 place)
    {
        if (Vector2.Distance(place, Crab.Transform.Position2D) > Arrival) Hand.Steer(Crab.Owner, Pixel(place));
        else Hand.LetGo();
    }
}
