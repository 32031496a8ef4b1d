using Corvane.NPlayers.DriveAhead;

/// <summary>Drives at the other head, unless it is about to tip over or to drive off an edge.</summary>
[Plays("14_DRIVEAHEAD")]
internal sealed class DriveAheadPerson(Seat seat) : Person(seat)
{
    private const float Foresight = 0.25f;
    private const float TooFarOver = 50;
    private const float DeepestGround = 12;

    /// <summary>From the middle between the pedals, in the playfield's pixels: there is no need to go farther.</summary>
    private const float Reach = 70;

    private static DriveAheadController Match => Game.Get<DriveAheadController>()!;

    private DriveAheadEntity? Car => Match.playersEntity.Find(car => IsMine(car.myPlayer));

    private DriveAheadEntity? Rival => Match.playersEntity.Find(car => !IsMine(car.myPlayer));

    private SceneObject Pedals =>
        Game.GetAllInChildren<DriveAheadInputController>().First(input => IsMine(input.Buttons[0].player)).Owner;

    protected override void Watch()
    {
        if (Car is not { } car || Rival is not { } rival) return;
        var way = Choose(See(car), See(rival));
        Hand.Steer(Pedals, Pixel(Pedals) + new Vector2(0, way * Reach));
    }

    private static int Choose(Sight car, Sight rival)
    {
        var lean = Rotations.Difference(0, car.AngleIn(Foresight));
        if (MathF.Abs(lean) > TooFarOver) return lean > 0 ? -1 : 1;
        var ahead = car.In(2 * Foresight);
        if (Physics2D.Raycast(ahead with { Y = car.Place.Y }, -Vector2.UnitY, DeepestGround, Layers.Mask("Ground")) is null) return ahead.X > 0 ? -1 : 1;
        return rival.In(Foresight).X > car.In(Foresight).X ? 1 : -1;
    }
}
