using Corvane.Lumira.Pinguini;

/// <summary>Slides at the fish that is soonest reached, past the hole where that is in the way, and again as soon as that is gone or missed.</summary>
[Plays("80_PINGUINI")]
internal sealed class PinguiniPerson(Seat seat) : Person(seat)
{
    /// <summary>How far a thumb pulls, in the playfield's pixels.</summary>
    private const float Pull = 90;

    /// <summary>From the hole's middle to where they feel safe, in units of the world.</summary>
    private const float Fear = 2.2f;

    /// <summary>Seconds that direction keys are held before a slide.</summary>
    private const float RunUp = 0.25f;

    private PescePinguni? prey;

    /// <summary>The way in which direction keys are held, and until when.</summary>
    private (Vector2 Way, float Until) run;

    private static ControllerPinguini Floe => Game.Get<ControllerPinguini>()!;

    private Pinguino Me => Side == Side.Red ? Floe.giocatoreRosso : Floe.giocatoreBlu;

    protected override void Watch()
    {
        if (Hand is FingerHand) return;
        if (Clock.Now > run.Until)
        {
            Hand.LetGo();
            return;
        }

        var stick = Scenes.FindAll<StickKeys>().First(keys => keys.Side == Side).Owner;
        Hand.Steer(stick, Pixel(stick) + Pull * run.Way);
    }

    protected override void Choose()
    {
        var me = See(Me);
        if (prey is { isEdibile: true } && IsOnTheWay(me)) return;
        var fish = Floe.poolPesci.oggettiPool.Select(item => item.Get<PescePinguni>()!).Where(fish => fish.isEdibile).ToList();
        if (fish.Count == 0) return;
        prey = Best(fish, f => -Vector2.Distance(f.Transform.Position2D, me.Place) - (IsBehindHole(me.Place, f) ? 12 : 0));
        var thumb = Screen.MiddleOf(Side);
        var way = Vector2.Normalize(prey.Transform.Position2D - me.In(0.1f));
        if (IsBehindHole(me.Place, prey)) way = new Vector2(-way.Y, way.X);
        if (Hand is FingerHand) Hand.Drag(thumb, thumb + Pull * way);
        else run = (way, Clock.Now + RunUp);
    }

    private bool IsOnTheWay(Sight me)
    {
        var way = prey!.Transform.Position2D - me.Place;
        return me.Speed.Length() > 2 && Vector2.Dot(Vector2.Normalize(me.Speed), Vector2.Normalize(way)) > 0.9f;
    }

    private static bool IsBehindHole(Vector2 place, PescePinguni fish)
    {
        var way = fish.Transform.Position2D - place;
        var along = Math.Clamp(Vector2.Dot(-place, way) / way.LengthSquared(), 0, 1.4f);
        return (place + along * way).Length() < Fear;
    }
}
