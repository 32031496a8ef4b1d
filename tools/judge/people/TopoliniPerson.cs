using Corvane.Lumira.Topolini;

/// <summary>
/// Runs when the mouse will look at the cheese, until it is eaten or missed, and out of every shadow that they notice in time.
/// </summary>
[Plays("85_TOPOLINI")]
internal sealed class TopoliniPerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;

    /// <summary>Degrees by which a mouse turns in a frame.</summary>
    private const float Exactness = 4;

    /// <summary>Farther from the middle of a shadow nobody is afraid.</summary>
    private const float ShadowRadius = 2;

    /// <summary>Seconds after which they see that they push against a wall.</summary>
    private const float Patience = 0.4f;

    private ZampaGatto? threat;
    private bool seesThreat;

    public override bool CanAct => base.CanAct && !Mouse.isStunnato;

    private static ControllerTopolini Match => Game.Get<ControllerTopolini>()!;

    private Topolino Mouse => Side == Side.Red ? Match.topoRosso : Match.topoBlu;

    protected override void Look()
    {
        var place = See(Mouse).Place;
        var above = Match.zampe.FirstOrDefault(paw => paw.Shadow.Active && Vector2.Distance(See(paw.Shadow).Place, place) < ShadowRadius);
        if (above == threat) return;
        threat = above;
        seesThreat = threat is not null && Notices();
    }

    protected override void Watch()
    {
        if (seesThreat)
        {
            Run(() => !seesThreat);
        }
        else if (Match.IsFormaggioAttivo())
        {
            var way = See(Match.formaggio).Place - See(Mouse).Place;
            var angle = See(Mouse).AngleIn(FrameOfTheTouch + Slip);
            if (MathF.Abs(Rotations.Difference(90 + angle, Rotations.Of(way))) < Exactness) Run(HasMissed);
        }
    }

    private void Run(Func<bool> isTime)
    {
        var start = Clock.RealNow;
        Hand.Hold(Screen.MiddleOf(Side), () => !CanAct || isTime() || (Clock.RealNow > start + Patience && See(Mouse).Speed.Length() < 1));
    }

    /// <summary>It is eaten, or lies behind the mouse.</summary>
    private bool HasMissed()
    {
        var mouse = See(Mouse);
        return !Match.IsFormaggioAttivo() || Vector2.Dot(See(Match.formaggio).Place - mouse.Place, Rotations.Direction(90 + mouse.AngleIn(0))) < 0;
    }
}
