namespace Corvane.Lumira.TapMatch;

/// <summary>Builds the shelf, and on it an engine with seven wagons.</summary>
internal static class TrainTemplate
{
    /// <summary>The playfield's pixels between which the train is seen, from the middle.</summary>
    private const float Top = -290;

    private const float Bottom = -448;

    private const int ShelfOrder = -10;
    private const int TrainOrder = 5;

    /// <summary>The order of the tiles, which lie between a wagon's back and its front.</summary>
    private const int FrontOrder = 10;

    private const float FrontDepth = -10;
    private const float TileDepth = -9;
    private const float TileSize = 0.9f;
    private const float FirstWagon = -2.375f;
    private const float WagonDistance = 1.0375f;
    private const float WagonHeight = -4.4f;

    public static ToyTrain Build(SceneObject root)
    {
        root.AddItem(0, -5.4f).AddPicture("tap_match/shelf", ShelfOrder);
        var place = new SceneObject("Train", root);
        var wagons = Enumerable.Range(0, LevelStack.SIZE).Select(i => AddWagon(place, FirstWagon + i * WagonDistance)).ToArray();
        AddTray(place);

        var engine = place.AddItem(-3.7f, -5.125f);
        engine.AddPicture("tap_match/engine", TrainOrder, new Vector2(0.5f, 0.057f));
        var eyes = engine.AddFace(new Vector2(-0.2f, 0.68f), 0.96f, TrainOrder + 1);
        eyes.Target = root.AddPoint(0, 2);
        return place.Add<ToyTrain>(train =>
        {
            train.engine = engine;
            train.eyes = eyes;
            train.chimney = engine.AddPoint(-0.42f, 1.6f);
            train.wagons = wagons;
            train.landingSound = Things.Knock();
            train.steamSound = Elements.Steam();
            train.departureSound = Whistle(0.3f).With(Whistle(0.8f), 0.4f);
            train.angryLids = Palette.Grape.Shade;
        });
    }

    /// <summary>Lets a question leave everything dark but the train.</summary>
    public static void AddShadeAround(SceneObject question)
    {
        const float Height = 2000;
        foreach (var y in new[] { Top + Height / 2, Bottom - Height / 2 })
        {
            var shade = question.AddPart("Shade", 0, y, 3 * Height, Height);
            shade.AddPlate(Palette.Ink.WithAlpha(0.6f), 0);
            shade.Transform.SiblingIndex = 0;
        }
    }

    private static SceneObject AddWagon(SceneObject train, float x)
    {
        var wagon = train.AddItem(x, WagonHeight);
        wagon.AddPicture("tap_match/wagon", TrainOrder);
        var front = wagon.AddPoint(0, 0);
        front.LocalPosition = new Vector3(0, 0, FrontDepth);
        front.Owner.AddPicture("tap_match/wagon-front", FrontOrder);
        return wagon;
    }

    private static void AddTray(SceneObject train)
    {
        var holder = new SceneObject("Passengers", train);
        holder.Transform.LocalScale = new Vector3(TileSize, TileSize, 1);
        train.Add<LevelStackView>(tray =>
        {
            tray.itemHolderChild = holder;
            tray.slots = [AddSlot(0), AddSlot(1)];
        });
        train.Add<LevelStackController>(tray =>
        {
            tray.solveTileAudioClip = Whistle(0.2f).With(Whistle(0.5f), 0.26f);
            tray.tilesSolvedAnimationPrefab = new Template("Sparks", BuildSparks);
        });

        Transform AddSlot(int index)
        {
            var slot = train.AddPoint(0, 0);
            slot.LocalPosition = new Vector3(FirstWagon + index * WagonDistance, WagonHeight + 0.05f, TileDepth);
            return slot;
        }
    }

    private static void BuildSparks(SceneObject item) => item.Add<Particles>(sparks =>
    {
        sparks.Rate = 0;
        sparks.Burst = 10;
        sparks.Shape = ParticleShape.Star;
        sparks.Colors = [Palette.Sun.Base, Palette.Sun.Glint, Color.White];
        sparks.SortingOrder = 100;
        sparks.Size = (0.25f, 0.45f);
        sparks.Lifetime = (0.3f, 0.5f);
        sparks.Speed = (3, 6);
        sparks.Drag = 4;
    });

    /// <summary>Two pipes, and the steam that blows them.</summary>
    private static Recipe Whistle(float length) =>
        Pipe(Notes.Frequency("C5"), length)
            .With(Pipe(Notes.Frequency("F5"), length).WithVolume(0.8f))
            .With(new Noise(length + 0.15f, 3).Band(0.6f, (0, 1500), (0.2f, 3200), (1, 2200)).Shape((0, 0), (0.08f, 1), (0.75f, 0.7f), (1, 0)).WithVolume(4))
            .InRoom(0.3f, 0.25f);

    private static Held Pipe(float frequency, float length) => new(frequency, length)
    {
        Loud = 2.5f,
        Soft = 2.5f,
        Attack = 0.05f,
        Release = 0.12f,
        Breath = 1,
        Scoop = 1.2f,
    };
}
