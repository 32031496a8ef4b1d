using Corvane.Lumira.Beyblade;

/// <summary>Rams the rival where that will be, and turns back to the middle when the rim comes near.</summary>
[Plays("84_BEYBLADE")]
internal sealed class BeybladePerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>From the middle to where they think of the rim.</summary>
    private const float Edge = 2.3f;

    private Vector2 way;
    private float correctAt;

    private static ControllerBeyBlade Match => Game.Get<ControllerBeyBlade>()!;

    private Beyblade Me => Side == Side.Red ? Match.giocatoreSUD : Match.giocatoreNORD;

    /// <summary>Whoever falls lets go, and doesn't steer again before they have seen where they are back.</summary>
    protected override void Look()
    {
        if (!Me.morto) return;
        Hand.LetGo();
        way = Vector2.Zero;
        correctAt = Clock.RealNow + Skill.Choice;
    }

    protected override void Watch()
    {
        if (Clock.RealNow >= correctAt) Correct();
        var stick = Me.joystick.Owner;
        if (way != Vector2.Zero) Hand.Steer(stick, Pixel(stick) + StickReach * way);
    }

    private void Correct()
    {
        correctAt = Clock.RealNow + Random.Time(Skill.Reaction);
        var place = See(Me.Look).In(Skill.Reaction / 2);
        var rival = Match.RivalOf(Me);
        var goal = rival.morto || place.Length() > Edge ? Vector2.Zero : See(rival.Look).In(Skill.Reaction / 2);
        if (goal != place) way = Vector2.Normalize(goal - place);
    }
}
