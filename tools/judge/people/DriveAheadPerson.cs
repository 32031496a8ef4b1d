using Corvane.NPlayers.DriveAhead;

/// <summary>
/// Drives at the other head with the front up, lets go before the car tips over backwards, backs off when the other front
/// comes from above, and turns round before an edge.
/// </summary>
[Plays("49_DRIVEAHEAD")]
internal sealed class DriveAheadPerson(Seat seat) : Person(seat)
{
    private const float Foresight = 0.15f;
    private const float NearlyOver = 75;
    private const float DeepestGround = 12;

    /// <summary>Whoever misses moments by a second would let go so many degrees before that.</summary>
    private const float Caution = 500;

    /// <summary>Between two cars that meet.</summary>
    private const float Near = 3.5f;

    // Degrees up to which a front is low, and by which the other one is then above it.
    private const float Low = 10;
    private const float Above = 30;

    /// <summary>Seconds of pushing nose against nose after which they back off for a run-up, and how long that takes.</summary>
    private const float Patience = 1;
    private const float RunUp = 0.7f;
    private const float Creeping = 0.6f;

    /// <summary>From the middle between the pedals, in the playfield's pixels: there is no need to go farther.</summary>
    private const float Reach = 70;

    private float stuckTime;
    private bool isBelow;
    private bool seesDanger;

    private static DriveAheadController Match => Game.Get<DriveAheadController>()!;

    private DriveAheadEntity? Car => Match.playersEntity.Find(car => IsMine(car.myPlayer));

    private DriveAheadEntity? Rival => Match.playersEntity.Find(car => !IsMine(car.myPlayer));

    private SceneObject Pedals =>
        Game.GetAllInChildren<DriveAheadInputController>().First(input => IsMine(input.Buttons[0].player)).Owner;

    /// <summary>Each time that their car gets below the other one, they see it or miss it.</summary>
    protected override void Look()
    {
        if (Car is not { } car || Rival is not { } rival) return;
        var wasBelow = isBelow;
        isBelow = IsBelow(See(car), See(rival));
        seesDanger = isBelow && (wasBelow ? seesDanger : Notices());
    }

    protected override void Watch()
    {
        if (Car is not { } car || Rival is not { } rival) return;
        var way = Choose(See(car), See(rival));
        if (IsStuck(See(car))) way = -way;
        if (way == 0) Hand.LetGo();
        else Hand.Steer(Pedals, Pixel(Pedals) + new Vector2(0, way * Reach));
    }

    private bool IsStuck(Sight car)
    {
        if (stuckTime > Patience) stuckTime += Clock.Delta;
        else stuckTime = car.Speed.Length() < Creeping ? stuckTime + Clock.Delta : 0;
        if (stuckTime > Patience + RunUp) stuckTime = 0;
        return stuckTime > Patience;
    }

    private int Choose(Sight car, Sight rival)
    {
        var place = car.In(Foresight);
        var lean = Rotations.Difference(SlopeAt(car.Place) ?? 0, car.AngleIn(Foresight));
        if (MathF.Abs(lean) > NearlyOver) return lean > 0 ? -1 : 1;
        if (SlopeAt(car.In(0.5f) with { Y = car.Place.Y }) is null) return place.X > 0 ? -1 : 1;
        var way = WayTo(rival, car);
        if (seesDanger) return -way;
        return lean * way > NearlyOver - Caution * Skill.Timing ? 0 : way;
    }

    private static int WayTo(Sight rival, Sight car) => rival.In(Foresight).X > car.In(Foresight).X ? 1 : -1;

    /// <summary>They meet, and whoever drives on with a low front slides under the other car.</summary>
    private static bool IsBelow(Sight car, Sight rival)
    {
        var way = WayTo(rival, car);
        var own = way * Rotations.Difference(0, car.AngleIn(Foresight));
        var other = -way * Rotations.Difference(0, rival.AngleIn(Foresight));
        return MathF.Abs(rival.In(Foresight).X - car.In(Foresight).X) < Near && own < Low && other > own + Above;
    }

    /// <summary>None where there is no ground.</summary>
    private static float? SlopeAt(Vector2 place) =>
        Physics2D.Raycast(place, -Vector2.UnitY, DeepestGround, Layers.Mask("Ground")) is { } ground ? Rotations.Of(ground.Normal) - 90 : null;
}
