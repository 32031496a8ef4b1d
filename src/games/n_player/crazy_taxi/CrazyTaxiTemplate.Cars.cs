namespace Corvane.NPlayers.CrazyTaxi;

/// <content>The taxis, the traffic, and what stands beside the road.</content>
internal static partial class CrazyTaxiTemplate
{
    private const float TaxiScale = 1.25f;

    private static CrazyTaxiEntity AddTaxi(SceneObject view, CrazyTaxiController game, Side side, CrazyTaxiRoad road)
    {
        var item = view.AddItem(0, TaxiHeight);
        item.Transform.LocalScale = new Vector3(TaxiScale);
        return side.IsComputer ? item.Add<CrazyTaxiBot>(Configure) : item.Add<CrazyTaxiEntity>(Configure);

        void Configure(CrazyTaxiEntity car)
        {
            (car.Side, car.controller, car.myRoad) = (side, game, road);
            car.Look = AddLook(item, car, game.Views);
            item.Add<CrazyTaxiTireLineManager>(lines => lines.car = car);
        }
    }

    private static TaxiLook AddLook(SceneObject item, CrazyTaxiEntity car, SplitScreen views) => item.Add<TaxiLook>(look =>
    {
        var side = car.Side;
        var order = StandsOnRoad.OrderAt(TaxiHeight);
        var shadow = item.AddItem(0, 0);
        shadow.AddPicture($"{Folder}/shadow", order - 1);
        var body = item.AddItem(0, 0);
        body.Add<SortingGroup>(group => group.SortingOrder = order);
        var sprung = body.AddItem(0, 0);
        sprung.AddPicture($"{Folder}/seat-{side.Name}", 0, new Vector2(0.5f, -72 / 70f));
        sprung.AddPicture($"{Folder}/taxi-{side.Name}", 10, new Vector2(0.5f, 8 / 204f));

        (look.Car, look.Views, look.Body, look.Shadow) = (car, views, body.Transform, shadow.Transform);
        look.Springs = sprung.Add<SquashStretch>();
        look.Eyes = sprung.AddFace(new Vector2(0, 1.74f), size: 0.78f, order: 20);
        look.Eyes.Head = side.Head;
        look.Passenger = AddPassenger(sprung, side);
        look.BrakeLight = sprung.AddItem(0, 0);
        look.BrakeLight.AddPicture($"{Folder}/brake-light", 11, new Vector2(0.5f, -28 / 68f));
        look.BrakeLight.Active = false;
        look.Motor = item.AddMotor(Things.Motor(), car.controller.settings.carSettings.maxVelocity, volume: 0.22f);
        look.Motor.Speed = 0;
        look.Motor.Pitch = side == Side.Red ? (0.7f, 1.35f) : (0.78f, 1.5f);
        look.LandSound = Things.ThudNow();
    });

    private static Passenger AddPassenger(SceneObject taxi, Side side)
    {
        var seat = taxi.AddItem(0.02f, 1.04f);
        seat.Transform.LocalScale = new Vector3(0.72f);
        seat.Transform.LocalAngle = -16 * side.Forward;
        return seat.Add<Passenger>(passenger =>
        {
            var pivot = new Vector2(50 / 128f, 34 / 98f);
            passenger.Picture = seat.AddItem(0, 0).AddPicture($"{Folder}/passenger-eating", 1, pivot);
            passenger.Eating = passenger.Picture.Sprite!;
            passenger.Licking = seat.LoadPicture($"{Folder}/passenger-licking", pivot);
            passenger.Smeared = seat.LoadPicture($"{Folder}/passenger-smeared", pivot);
            passenger.Amazed = seat.LoadPicture($"{Folder}/passenger-amazed", pivot);
            passenger.RelishSound = Voices.Hm(side.Head);
            passenger.SmearSound = Elements.Squelch().With(Voices.Aww(side.Head), 0.25f);
            passenger.AmazedSound = Voices.Gasp(side.Head);
        });
    }

    private static void BuildTrafficCar(SceneObject item)
    {
        var standing = item.Add<StandsOnRoad>();
        item.AddItem(0.05f, 0).AddPicture($"{Folder}/shadow", -1);
        item.Add<TrafficCar>(car =>
        {
            car.Standing = standing;
            var body = item.AddItem(0, 0);
            car.Picture = body.Add<SpriteRenderer>();
            car.Eyes = body.AddFace(size: 0.78f, order: 2);
            car.Eyes.Head = null;
            car.Horn = Things.CarHorn();
        });
    }

    private static void BuildSign(SceneObject item)
    {
        item.Add<StandsOnRoad>();
        item.AddPicture($"{Folder}/sign", 0, new Vector2(0.5f, 12 / 262f));
        item.Add<CrazyTaxiMilestone>(sign => sign.Text = item.AddItem(0, 1.85f).Add<TextRenderer>(text =>
        {
            (text.Size, text.Color, text.SortingOrder) = (0.95f, Palette.Ink, 1);
        }));
    }

    private static void BuildPalm(SceneObject item)
    {
        item.Add<StandsOnRoad>();
        item.AddPicture($"{Folder}/palm", 0, new Vector2(160 / 332f, 16 / 436f));
    }

    private static void BuildFinish(SceneObject item)
    {
        item.Add<StandsOnRoad>();
        item.Add<CrazyTaxiEndPoint>();
        foreach (var side in new[] { -1, 1 }) item.AddItem(3.35f * side, 0).AddPicture($"{Folder}/pole", 0, new Vector2(0.5f, 12 / 442f));
        item.AddItem(0, 3.7f).AddPicture($"{Folder}/banner", 1);
    }

    private static TrafficLook LoadLook(string name, Vector2 size, float face) =>
        new(Sprite.Load($"{Folder}/{name}", PixelsPerUnit, new Vector2(0.5f, 8 / size.Y)), new Vector2(0, face));
}
