namespace Corvane.NPlayers.SlotCars;

/// <content>The cars, and the crown of whoever leads.</content>
internal static partial class SlotCarsTemplate
{
    private const float MaxSpeed = 0.42f;

    /// <summary>From the pin in the slot to the middle of the car, about which its picture is drawn.</summary>
    public const float PinDistance = 0.38f;

    /// <summary>From the pin to the car's tail.</summary>
    public const float CarLength = 0.95f;

    private static RaceCar AddCar(SceneObject table, SlotCarsController game, Side side)
    {
        var item = new SceneObject($"{side} car", table);
        return item.Add<RaceCar>(car =>
        {
            car.Player = side.Player;
            car.Game = game;
            car.Track = game.trackSelected;
            car.Tureen = game.Tureen;
            car.OffsetOnTrack = TrackPainter.LaneOffset * side.Forward;
            car.MaxSpeed = MaxSpeed;
            car.AccelerationForce = 0.25f;
            car.DecelerationForce = -0.85f;
            car.BlockTapTimer = 0.05f;
            car.SpeedValueToActivateSparks = game.trackSelected.Curves.Min(static curve => curve.MaxSpeedAllowed);
            car.Look = AddLook(item, car, side);
        });
    }

    private static CarLook AddLook(SceneObject item, RaceCar car, Side side)
    {
        var pin = new SceneObject("Look", item);
        pin.Add<SortingGroup>(group => group.SortingOrder = CarOrder);
        var body = pin.AddItem(0, -PinDistance);
        body.AddThickPicture($"{Folder}/{side.Name}", 2, thickness: 0.05f);
        var noodle = body.AddItem(0, -0.22f);
        noodle.AddPicture($"{Folder}/noodle", 7);
        return pin.Add<CarLook>(look =>
        {
            look.Car = car;
            look.Noodle = noodle;
            look.Eyes = body.AddFace(new Vector2(0, 0), size: 0.36f, order: 3);
            look.Eyes.Head = side.Head;
            look.Motor = pin.AddMotor(Things.ToyMotor(), 2 * MaxSpeed, volume: 0.5f);
            look.Motor.Pitch = side == Side.Red ? (0.8f, 2) : (0.9f, 2.2f);
            look.Trail = body.AddTrail(0.3f, side.Colors.Light, 0);
            look.Arc = body.AddTrail(0.7f, side.Colors.Light, 0);
            look.Arc.Lifetime = 0.5f;
            look.Sparks = AddSparks(pin);
            look.LaunchSound = Elements.Whoosh();
            look.ReturnSound = Elements.Squelch();
        });
    }

    private static Particles AddSparks(SceneObject pin) => new SceneObject("Sparks", pin).Add<Particles>(sparks =>
    {
        sparks.Shape = ParticleShape.Star;
        sparks.Colors = [Palette.Sun.Light, Palette.Tangerine.Base, Color.White];
        sparks.Looping = true;
        sparks.Emitting = false;
        sparks.Rate = 60;
        sparks.Size = (0.14f, 0.26f);
        sparks.Lifetime = (0.2f, 0.35f);
        sparks.Speed = (2, 4);
        sparks.SortingOrder = -1;
    });

    private static LeaderCrown AddCrown(SceneObject table)
    {
        var item = new SceneObject("Crown", table);
        item.Add<StaysUpright>();
        item.AddItem(0, 0.42f).WithPictures(0.65f * Tracks.PixelsPerUnit).AddPicture("match/crown", CrownOrder);
        item.Active = false;
        return item.Add<LeaderCrown>(crown =>
        {
            crown.crownEffectInterval = 0.5f;
            crown.crownLeader = Things.SmallBell();
        });
    }
}
