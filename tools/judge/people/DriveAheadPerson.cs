using Corvane.NPlayers.DriveAhead;

/// <summary>Drives at the other head, lets go before the car tips over backwards, and turns round before an edge.</summary>
[Plays("14_DRIVEAHEAD")]
internal sealed class DriveAheadPerson(Seat seat) : Person(seat)
{
    private const float Foresight = 0.15f;
    private const float HighEnough = 40;
    private const float NearlyOver = 65;
    private const float DeepestGround = 12;

    /// <summary>Seconds of pushing nose against nose after which they back off for a run-up, and how long that takes.</summary>
    private const float Patience = 1;
    private const float RunUp = 0.7f;
    private const float Creeping = 0.6f;

    /// <summary>From the middle between the pedals, in the playfield's pixels: there is no need to go farther.</summary>
    private const float Reach = 70;

    private float stuckTime;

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

    private static int Choose(Sight car, Sight rival)
    {
        var place = car.In(Foresight);
        var lean = Rotations.Difference(SlopeAt(car.Place) ?? 0, car.AngleIn(Foresight));
        if (MathF.Abs(lean) > NearlyOver) return lean > 0 ? -1 : 1;
        if (SlopeAt(car.In(0.5f) with { Y = car.Place.Y }) is null) return place.X > 0 ? -1 : 1;
        var way = rival.In(Foresight).X > place.X ? 1 : -1;
        return lean * way > HighEnough ? 0 : way;
    }

    /// <summary>None where there is no ground.</summary>
    private static float? SlopeAt(Vector2 place) =>
        Physics2D.Raycast(place, -Vector2.UnitY, DeepestGround, Layers.Mask("Ground")) is { } ground ? Rotations.Of(ground.Normal) - 90 : null;
}
