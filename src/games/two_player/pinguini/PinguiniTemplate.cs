namespace Corvane.Lumira.Pinguini;

/// <summary>An ice floe with a hole in it, at sea.</summary>
internal static partial class PinguiniTemplate
{
    private const string Folder = "pinguini";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 31.5f;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 60;

    /// <summary>Width of the picture of a shadow, in its pixels.</summary>
    private const float ShadowWidth = 200;

    private const int WaveOrder = -18;
    private const int FloeOrder = -10;
    private const int HoleOrder = -8;
    private const int TrackOrder = -6;
    private const int ShadowOrder = -5;
    private const int FishOrder = 0;
    private const int PenguinOrder = 10;
    private const int EffectOrder = 40;

    /// <summary>Where the hole can be touched, at the feet of whoever does.</summary>
    private const float HoleRadius = 0.5f;

    private const string HoleLayer = "Hole";

    /// <summary>From the middle of the ice to the snow around it.</summary>
    private static readonly Vector2 Ice = new(7.3f, 8.67f);

    /// <summary>How square the ice is: 1 for an ellipse.</summary>
    private const float Squareness = 1.5f;

    private const int IceCorners = 64;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "80_PINGUINI",
        prefabName = "Pinguini",
        nome = new StringaTradotta("Penguin Slide"),
        descrizione = new StringaTradotta("Walking is hopeless. Bellies are fast."),
        instructions = new StringaTradotta("Hold a direction to waddle, let go to slide. Reach a fish to eat it. Don’t slide into the hole. Twelve fish win."),
        coloreSfondoGioco = Palette.Floors.Lagoon.Base,
    };

    [Template("Pinguini")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lagoon, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(17.9f, 20)));
        var sea = new SceneObject("Sea", root).WithPictures(PixelsPerUnit);
        AddSea(sea);
        AddFloe(sea);
        root.Add<ControllerPinguini>(game =>
        {
            game.punteggioPerVincere = 12;
            game.intervalloDifficoltaEasy = new Vector2(0.1f, 0.4f);
            game.intervalloDifficoltaMedium = new Vector2(0.79f, 0.87f);
            game.intervalloDifficoltaHard = new Vector2(0.88f, 0.96f);
            game.intervalloSogliaLanciaPesceMinimo = new Vector2(1.5f, 2.1f);
            game.intervalloSogliaLanciaPesceMassimo = new Vector2(1, 1.5f);
            game.areaDiGioco = new Box(-5.6f, 5.6f, -7, 7);
            game.poolPesci = AddFish(sea, game);
            game.spruzzoBuco = AddSplash(sea);
            game.suonoSchizzo = Elements.SplashSmall();
            game.giocatoreRosso = AddPenguin(sea, game, Side.Red);
            game.giocatoreBlu = AddPenguin(sea, game, Side.Blue);
            AddSpectators(sea, game);
        });
    }

    private static void AddSea(SceneObject sea)
    {
        sea.AddFloor($"{Folder}/sea");
        Vector2[] waves = [new(-10.5f, -13), new(5, -14.2f), new(-8, 12.6f), new(4.5f, 14), new(1, -10.6f), new(7.8f, 11.5f)];
        foreach (var (x, y) in waves.Select(wave => (wave.X, wave.Y)))
        {
            var wave = sea.AddItem(x, y);
            wave.Add<StaysUpright>();
            wave.AddPicture($"{Folder}/wave", WaveOrder);
        }
    }

    private static void AddSpectators(SceneObject sea, ControllerPinguini game)
    {
        var place = sea.AddItem(-5.3f, -12.7f).InWideWindow(-12.9f, -6.4f);
        place.AddItem(0, -0.3f).AddPicture($"{Folder}/ice", WaveOrder);
        var frog = place.AddFigure($"{Folder}/frog", ShadowOrder, face: new Vector2(0, 1.87f), faceSize: 1.6f, feet: 0.12f);
        var fish = sea.AddItem(5.3f, -12.9f).InWideWindow(13, -6.8f)
            .AddFigure($"{Folder}/clownfish", ShadowOrder, face: new Vector2(-0.47f, 0.15f), faceSize: 1.6f);
        (frog.Eyes.Target, fish.Eyes.Target) = (game.giocatoreRosso.Transform, game.giocatoreBlu.Transform);
    }

    private static void AddFloe(SceneObject sea)
    {
        var floe = new SceneObject("Floe", sea);
        floe.AddThickPicture($"{Folder}/floe", FloeOrder, thickness: 0.35f);
        floe.Add<EdgeCollider2D>(rim => rim.Points = [.. Enumerable.Range(0, IceCorners + 1).Select(i => IceCorner(360f * i / IceCorners))]);

        var hole = new SceneObject("Hole", sea) { Tag = Pinguino.HoleTag, Layer = Layers.Get(HoleLayer) };
        hole.Add<StaysUpright>();
        hole.AddPicture($"{Folder}/hole", HoleOrder);
        hole.Add<CircleCollider2D>(water =>
        {
            water.Radius = HoleRadius;
            water.IsTrigger = true;
        });
        AddPeeper(hole, new Vector2(-0.75f, -0.3f), size: 0.75f);
        AddPeeper(hole, new Vector2(0.7f, -0.5f), size: 0.9f);
    }

    /// <summary>Eyes in the dark water.</summary>
    private static void AddPeeper(SceneObject hole, Vector2 place, float size) => hole.AddFace(place, size, HoleOrder + 1);

    private static Vector2 IceCorner(float angle)
    {
        var direction = Rotations.Direction(angle);
        return Ice * new Vector2(Grow(direction.X), Grow(direction.Y));

        static float Grow(float part) => MathF.Sign(part) * MathF.Pow(MathF.Abs(part), 1 / Squareness);
    }

    private static Particles AddSplash(SceneObject sea) =>
        sea.AddBurst(ParticleShape.Dot, 12, EffectOrder, Palette.Lagoon.Light, Palette.Shell.Light).With(size: (0.25f, 0.6f), speed: (3, 9));

    private static PoolSystem AddFish(SceneObject sea, ControllerPinguini game) => new SceneObject("Fish", sea).Add<PoolSystem>(pool =>
    {
        // They cover the ice where nobody eats them, and whoever waits there for a fish gets one.
        pool.numeroOggetti = 24;
        pool.template = new Template("Fish", AddFish);
        pool.onReady += game.PoolInizializzato;
    });

    private static void AddFish(SceneObject fish)
    {
        fish.Tag = Pinguino.FishTag;
        fish.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        fish.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.8f;
            circle.IsTrigger = true;
        });
        var look = new SceneObject("Look", fish);
        look.Add<StaysUpright>();
        AddShadow(look, width: 1.7f);
        fish.Add<PescePinguni>(p =>
        {
            p.mesh = new SceneObject("Mesh", look);
            p.Look = p.mesh.AddFigure($"{Folder}/fish", FishOrder, face: new Vector2(0.31f, 0.17f), faceSize: 1.15f);
            p.FlopSound = Elements.Squelch();
        });
    }

    private static void AddShadow(SceneObject look, float width)
    {
        var shadow = look.AddItem(0, -0.5f);
        shadow.Transform.LocalScale = new Vector3(width * PixelsPerUnit / ShadowWidth);
        shadow.AddPicture("people/shadow", ShadowOrder);
    }
}
