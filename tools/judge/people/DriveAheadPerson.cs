using Corvane.NPlayers.DriveAhead;

/// <summary>
/// Drives at the other head with the front up, lets go before the car tips over backwards, backs off when the other front
/// comes from above, and turns round before an edge.
/// </summary>
[Plays("14_DRIVEAHEAD")]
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
    private bool backsOff;

    private static DriveAheadController Match => Game.Get<DriveAheadController>()!;

    private DriveAheadEntity? Car => Match.playersEntity.Find(car => IsMine(car.myPlayer));

    private DriveAheadEntity? Rival => Match.playersEntity.Find(car => !IsMine(car.myPlayer));

    private SceneObject Pedals =>
        Game.GetAllInChildren<DriveAheadInputController>().First(input => IsMine(input.Buttons[0].player)).Owner;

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
        var way = rival.In(Foresight).X > place.X ? 1 : -1;
        if (BacksOff(car, rival, way)) return -way;
        return lean * way > NearlyOver - Caution * Skill.Timing ? 0 : way;
    }

    /// <summary>Whoever drives on with a low front gets below the other car.</summary>
    private bool BacksOff(Sight car, Sight rival, int way)
    {
        var wasBelow = isBelow;
        var isNear = MathF.Abs(rival.In(Foresight).X - car.In(Foresight).X) < Near;
        var own = way * Rotations.Difference(0, car.AngleIn(Foresight));
        var other = -way * Rotations.Difference(0, rival.AngleIn(Foresight));
        isBelow = isNear && own < Low && other > own + Above;
        if (isBelow && !wasBelow) backsOff = Notices();
        return isBelow && backsOff;
    }

    /// <summary>None where there is no ground.</summary>
    private static float? SlopeAt(Vector2 place) =>
        Physics2D.Raycast(place, -Vector2.UnitY, DeepestGround, Layers.Mask("Ground")) is { } ground ? Rotations.Of(ground.Normal) - 90 : null;
}
