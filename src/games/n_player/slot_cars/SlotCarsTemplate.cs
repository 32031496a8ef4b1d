namespace Corvane.NPlayers.SlotCars;

/// <summary>A dinner table with a toy race track around the soup.</summary>
internal static partial class SlotCarsTemplate
{
    public const int CarOrder = 5;
    public const int BridgeCarOrder = 20;
    public const int FlightOrder = 35;

    private const string Folder = "slot_cars";
    private const int ShadowOrder = -12;
    private const int RoadOrder = -10;
    private const int PaintOrder = -9;
    private const int TureenOrder = 0;
    private const int BridgeOrder = 10;
    private const int SplashOrder = 30;
    private const int CrownOrder = 50;

    // An upright window has the scores above the track's end.
    private const float UprightScale = 0.95f;
    private const float UprightRise = 0.06f;

    private static TrackBag tracksFor2P = new(Tracks.All);

    static SlotCarsTemplate() => UserData.Reloaded += () => tracksFor2P = new(Tracks.All);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "68_SLOTCARS",
        prefabName = "SlotCars",
        nome = new StringaTradotta("Slot Cars"),
        descrizione = new StringaTradotta("Whoever takes a bend too fast lands in the soup."),
        instructions = new StringaTradotta("Hold to drive. If it whines, you are too fast for the orange bends: let go in time. Eight laps win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("SlotCars")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Mint).LiesDown = true;
        root.AddFloor($"{Folder}/floor");
        var table = new SceneObject("Table", root).WithPictures(Tracks.PixelsPerUnit);
        root.LayOut(isWide =>
        {
            table.Transform.LocalScale = new Vector3(isWide ? 1 : UprightScale);
            table.Transform.LocalPosition = new Vector3(0, isWide ? 0 : UprightRise, 0);
        });
        root.Add<SlotCarsController>(game =>
        {
            game.scoreToWin = 8;
            game.trackSelected = tracksFor2P.Draw();
            AddRoad(table, game.trackSelected);
            game.Tureen = AddTureen(table, game.trackSelected.Tureen);
            game.racingCars = new(side => AddCar(table, game, side));
            var (red, blue) = (game.racingCars[Side.Red], game.racingCars[Side.Blue]);
            red.Look.Eyes.Target = blue.Look.Transform;
            blue.Look.Eyes.Target = red.Look.Transform;
            game.Crown = AddCrown(table);
            game.gameUI = root.Add<SlotCarsUI>(ui => ui.Plate = table.AddPoint(game.trackSelected.Plate.X, game.trackSelected.Plate.Y));
            AddAcelerator(root, red);
            game.gameCPU = AddComputer(red, blue, AddAcelerator(root, blue));
        });
    }

    private static SlotCarsAcelerator AddAcelerator(SceneObject root, RaceCar car)
    {
        var side = car.Player.Side;
        var pedal = car.Owner.Add<SlotCarsAcelerator>(pedal => pedal.Car = car);
        root.Add<TapKey>(hand =>
        {
            hand.Side = side;
            hand.Gesture = HandGesture.Hold;
        });
        var half = root.AddHalf(side);
        half.tocchiMassimiConsentiti = 1;
        half.eventiTocco.onPress += _ => pedal.IsPressed = true;
        half.eventiTocco.onRelease += _ => pedal.IsPressed = false;
        half.eventiTocco.onCancel += _ => pedal.IsPressed = false;
        return pedal;
    }

    private static SlotCarsCPU AddComputer(RaceCar red, RaceCar blue, SlotCarsAcelerator pedal) => blue.Owner.Add<SlotCarsCPU>(computer =>
    {
        (computer.redCar, computer.blueCar, computer.blueAcelerator) = (red, blue, pedal);
        computer.easyDifficulty = new SlotCarsDifficulty { keepControlInCurvePercentage = 0.42f, speedDecreaseInCurvePercentage = 0.6f };
        computer.normalDifficulty = new SlotCarsDifficulty { keepControlInCurvePercentage = 0.78f, speedDecreaseInCurvePercentage = 0.82f };
        computer.hardDifficulty = new SlotCarsDifficulty { keepControlInCurvePercentage = 0.83f, speedDecreaseInCurvePercentage = 0.87f };
    });
}
