namespace Corvane.Lumira.WaterGame;

/// <summary>A water toy for each side, on the back seat of a car at night.</summary>
internal static partial class WaterGameTemplate
{
    private const string Folder = "water_game";

    /// <summary>From the upper edge of a view to the lower one.</summary>
    private const float Height = 5;

    /// <summary>How many pixels of the toys' pictures make a unit; the toys are seen larger in a wide window.</summary>
    private const float PixelsPerUnit = 216;

    private const int TownOrder = -20;
    private const int LampOrder = -19;
    private const int SeatOrder = -18;
    private const int WaterOrder = -10;
    private const int BubbleOrder = -8;
    private const int HoopBackOrder = -5;
    private const int BallOrder = 0;
    private const int HoopFrontOrder = 1;
    private const int ScoreBubbleOrder = 2;
    private const int CaseOrder = 10;
    private const int RhinoOrder = 20;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "70_WATERGAME",
        prefabName = "WaterGame",
        nome = new StringaTradotta("Bubble Hoops"),
        descrizione = new StringaTradotta("Are we there yet? No. Press harder. No, softer."),
        instructions = new StringaTradotta("Tap a pump to lift your balls and push them to its side. Then wait: they only sink into the hoop in calm water. Six win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("WaterGame")]
    private static void Build(SceneObject root)
    {
        Physics2D.BounceThreshold = 0.2f;
        var places = root.AddTwoPlaces(Palette.Floors.Night, Palette.Grape.Lip, Height);
        AddCar(places.Scenery);
        root.Add<ControllerWaterGame>(game =>
        {
            game.maxScore = 6;
            game.intervalloDifficoltaEasy = new Vector2(0.25f, 0.45f);
            game.intervalloDifficoltaMedium = new Vector2(0.6f, 0.8f);
            game.intervalloDifficoltaHard = new Vector2(0.8f, 1);
            game.waterFlowDecreaseRatio = 0.03f;
            game.waterFlowIncreaseAmountPerPress = 260;
            game.gravitationalDragRadius = 0.15f;
            game.gravitationalDragMaximumSpeed = 4;
            game.gravitationalDragMaximumWeight = 2;
            game.gravitationalDragWeightPerSpeedCurve = Curve.Through((0, 0.25f), (1, 1));
            game.gravitationalDragObject = new Template("Weight", BuildWeight);
            game.maxMagnetPower = 2.5f;
            game.aiButtonPressDelay = new Vector2(0.35f, 0.8f);
            game.aiChangeBallTimeDelay = 0.3f;
            game.pressingAudio = Things.Clack().Pitched(0.8f).And(Elements.Bubbles(), after: 0.04f, volume: 0.5f);
            game.scoringAudio = Things.Glass().And(Elements.Bubbles(), after: 0.3f, volume: 0.2f);
            game.Views = places.Views;
            game.Rhino = AddRhino(places.Scenery);
            game.redWaterContainer = AddTank(places.Red, Side.Red);
            game.blueWaterContainer = AddTank(places.Blue, Side.Blue);
            game.easyBaskets = AddBaskets(places, game, 1.1f);
            game.mediumBaskets = AddBaskets(places, game, 0.95f);
            game.hardBaskets = AddBaskets(places, game, 0.9f);
            game.ballsPublic = [.. AddBalls(places.Red, Side.Red), .. AddBalls(places.Blue, Side.Blue)];
            foreach (var side in Enum.GetValues<Side>()) AddHands(places[side], side, game);
        });
    }

    /// <summary>A finger may go down anywhere in the side's half: left of the hoop is the left pump.</summary>
    private static void AddHands(SceneObject place, Side side, ControllerWaterGame game)
    {
        place.AddHalf(side).eventiTocco.onPress += touch =>
        {
            if (!side.CanAct) return;
            if (touch.posizioneWorld.X < place.Transform.Position.X) game.PressLeftButton(side);
            else game.PressRightButton(side);
        };
        var tank = place.GetInChildren<WaterContainer>()!;
        AddKey(side, HandKey.Left, tank.LeftPump);
        AddKey(side, HandKey.Right, tank.RightPump);
    }

    private static void AddKey(Side side, HandKey key, Pump pump) => pump.Owner.Add<TapKey>(hand =>
    {
        hand.Side = side;
        hand.Key = key;
        hand.Target = pump.Owner;
    });

    private static void AddCar(SceneObject scenery)
    {
        var lamp = scenery.AddItem(0, 2.16f);
        lamp.AddPicture($"{Folder}/lamp", LampOrder);
        lamp.Add<StreetLamp>(way => way.Reach = 11);
        scenery.AddPicture($"{Folder}/town", TownOrder, new Vector2(0.5f, -200 / 220f));
        scenery.AddPicture($"{Folder}/seat", SeatOrder, new Vector2(0.5f, 640 / 892f));
    }

    private static Rhino AddRhino(SceneObject scenery)
    {
        var toy = scenery.AddItem(0, -2.3f).WithPictures(PixelsPerUnit / 1.08f);
        toy.AddPicture($"{Folder}/rhino-body", RhinoOrder, new Vector2(0.5f, 30 / 170f));

        // The head turns about its spring.
        var head = toy.AddItem(0, 0.56f);
        var face = head.AddItem(0, 0.33f);
        face.AddPicture($"{Folder}/rhino-head", RhinoOrder + 1, new Vector2(0.5f, 80 / 190f));
        return toy.Add<Rhino>(rhino =>
        {
            rhino.Head = head.Transform;
            rhino.Eyes = face.AddFace(new Vector2(0, 0.14f), 0.5f, RhinoOrder + 2);
        });
    }
}
