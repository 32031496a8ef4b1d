namespace Corvane.Lumira.Traffico;

/// <summary>A bridge without railings, high over the sea.</summary>
internal static partial class TrafficoTemplate
{
    private const string Folder = "traffico";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 44;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 43.6f;

    /// <summary>One piece of the road's picture.</summary>
    private const float PieceLength = 640 / PixelsPerUnit;

    private const int Pieces = 10;

    /// <summary>After as many units the road looks the same again.</summary>
    private const float Period = 4 * PieceLength;

    private const float HalfRoad = 320 / PixelsPerUnit;
    private const float RoadThickness = 1.6f;

    /// <summary>A car falls when more than half of it is over the edge.</summary>
    private const float HalfCar = 1.35f;

    private const float LaneDistance = 4.9f;

    /// <summary>A little beside the middle of the road, so that whoever is there knows to which side to turn.</summary>
    private const float InnerLane = 0.7f;

    /// <summary>Seconds from one vehicle to the next. Three beside each other would push both cars out of the window.</summary>
    private const float TrafficInterval = 4.25f;

    /// <summary>Beyond the widest window.</summary>
    private const float Entrance = 34;

    private const int PillarOrder = -14;
    private const int RoadOrder = -10;
    private const int TrafficOrder = 0;
    private const int CarOrder = 10;
    private const int EffectOrder = 30;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "76_TRAFFICO",
        prefabName = "Traffico",
        nome = new StringaTradotta("Highway Bump"),
        descrizione = new StringaTradotta("An orchestra is on tour. The bridge has no railings."),
        instructions = new StringaTradotta("Drive your car into your rival’s and shove it off the bridge. Mind the orchestra: whoever hits it three times loses, too."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Traffico")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(20, Height)));
        var bridge = new SceneObject("Bridge", root).WithPictures(PixelsPerUnit);
        bridge.AddFloor($"{Folder}/floor").Owner.Add<StaysUpright>();
        root.Add<ControllerTraffico>(game =>
        {
            game.punteggioPerVincere = 1;
            game.intervalloDifficoltaEasy = new Vector2(0.31f, 0.42f);
            game.intervalloDifficoltaMedium = new Vector2(0.75f, 0.85f);
            game.intervalloDifficoltaHard = new Vector2(0.85f, 0.95f);
            game.velocitaCorsa = 10;
            var road = AddRoad(bridge);
            game.strada = road.Transform;
            game.Listeners = AddListeners(road);
            game.sogliaResetStrada = Period / 2;
            game.sogliaResetOstacoli = Entrance;
            game.posizioneCorsiaSinistra = bridge.AddPoint(0, Entrance);

            // Two in each half. Which side meets the first one, and the one beside the middle, is up to chance.
            var side = Randomness.Range(0, 2) * 2 - 1;
            float[] lanes = [side * LaneDistance, -side * LaneDistance, side * InnerLane, -side * LaneDistance];
            game.ostacoli = [.. lanes.Select((lane, number) => AddTraffic(bridge, lane, delay: 1 + number * TrafficInterval))];
            game.Tuba = AddLostTuba(bridge);
            game.macchinine = new(side => AddCar(bridge, game, side));
            foreach (var listener in game.Listeners) listener.Eyes.Target = game.macchinine[Side.Red].Transform;
            game.macchinine[Side.Red].Eyes.Target = game.macchinine[Side.Blue].Transform;
            game.macchinine[Side.Blue].Eyes.Target = game.macchinine[Side.Red].Transform;
        });
        foreach (var side in new[] { -1, 1 }) AddEdge(bridge, side);
    }

    private static SceneObject AddRoad(SceneObject bridge)
    {
        var road = new SceneObject("Road", bridge);
        for (var number = 0; number < Pieces; number++)
        {
            var piece = road.AddItem(0, (number - (Pieces - 1) / 2f) * PieceLength);
            piece.AddPicture($"{Folder}/road", RoadOrder);
            if (number % 2 == 0) piece.AddPicture($"{Folder}/{(number % 4 == 0 ? "crossing" : "tune")}", RoadOrder + 1);
            piece.AddPicture($"{Folder}/road-lip", RoadOrder - 1).Hang = RoadThickness;
        }

        AddPillars(road);
        return road;
    }

    /// <summary>Adds the pillars, which are seen where the bridge is seen from its side.</summary>
    private static void AddPillars(SceneObject road)
    {
        var pillars = new SceneObject("Pillars", road);
        for (var number = 0; number < Pieces; number++)
        {
            var pillar = pillars.AddItem(HalfRoad + RoadThickness, (number - (Pieces - 1) / 2f) * PieceLength);
            pillar.Add<StaysUpright>();
            pillar.AddPicture($"{Folder}/pillar", PillarOrder, new Vector2(0.5f, 1));
        }

        road.LayOut(isWide => pillars.Active = isWide);
    }

    private static void AddEdge(SceneObject bridge, int side)
    {
        var edge = bridge.AddItem(side * (HalfRoad + HalfCar + 1), 0);
        edge.Tag = MacchininaTraffico.EdgeTag;
        edge.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(2, 2 * Height);
        });
    }
}
