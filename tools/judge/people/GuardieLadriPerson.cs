using Corvane.Lumira.GuardieLadri;

/// <summary>As a guard, runs to where the thief will be. As a thief, goes for money, and runs from guard and light.</summary>
[Plays("87_GUARDIELADRI")]
internal sealed class GuardieLadriPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;
    private const int Ways = 16;

    /// <summary>How far they look ahead when they flee.</summary>
    private const float Stride = 2.5f;

    /// <summary>How near a guard has to come before they think of nothing else.</summary>
    private const float Fright = 7;

    /// <summary>Nearer than this, they turn away from a guard at once, and choose later.</summary>
    private const float Fear = 5;

    private Vector2 way;
    private WalkableGround? ground;

    private static ControllerGuardieLadri Match => Game.Get<ControllerGuardieLadri>()!;

    private PersonaggioGuardieLadri Me => Match[Side];

    private WalkableGround Ground =>
        ground ??= new WalkableGround(Me.personaggio.Area!.Value, Me.Owner.Get<CircleCollider2D>()!.Radius, Me.Computer.raycastLayerMask);

    protected override void Choose()
    {
        var rival = See(Me.Rival);
        if (Me.IsGuardia()) way = Ground.Towards(Me.Place, Inside(rival.In(0.3f)));
        else if (Vector2.Distance(Me.Place, rival.In(0)) < Fright || (Me.IsLit && Notices())) way = Flee(rival.In(0.2f));
        else if (Match.Money.Any()) way = Ground.Towards(Me.Place, Best(Match.Money, money => Rate(money, rival.In(0))).Transform.Position2D);
        else way = Vector2.Zero;
    }

    protected override void Watch()
    {
        var rival = See(Me.Rival).In(0);
        if (Me.IsLadro() && Vector2.Distance(Me.Place, rival) < Fear && Vector2.Dot(way, rival - Me.Place) > 0) way = Flee(rival);
        var stick = Me.Stick.Owner;
        if (way == Vector2.Zero) Hand.LetGo();
        else Hand.Steer(stick, Pixel(stick) + StickReach * way);
    }

    /// <summary>What lies before the guard's feet can wait.</summary>
    private float Rate(Moneta money, Vector2 guard)
    {
        var place = money.Transform.Position2D;
        return money.Points - Vector2.Distance(place, Me.Place) - 2 * MathF.Max(0, Fright - Vector2.Distance(place, guard));
    }

    private Vector2 Inside(Vector2 place) => Vector2.Clamp(place, Ground.Area.Min, Ground.Area.Max);

    private Vector2 Flee(Vector2 guard) => Best(Enumerable.Range(0, Ways).Select(static i => Rotations.Direction(360f * i / Ways)), choice =>
    {
        var place = Me.Place + Stride * choice;
        var rating = Vector2.Distance(place, guard);
        if (!Ground.Area.Contains(place) || !Ground.IsOpen(Me.Place, place)) rating -= 2 * Stride;
        if (Me.Rival.fascioLuce.PointsAt(place) && !Me.Rival.fascioLuce.IsShaded(place)) rating -= 1;
        return rating;
    });
}
