using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Rane;

/// <summary>A deep pond with seven lily pads.</summary>
internal static class RaneTemplate
{
    internal const string FlyTag = "Proiettile";
    internal const string DragonflyTag = "Palla";

    private const string PadLayer = "Pads";
    private const string InsectLayer = "Insects";

    private const int PadOrder = 0;
    private const int GazeOrder = 3;
    private const int FrogOrder = 5;
    private const int InsectOrder = 10;
    private const int SplashOrder = 20;

    private const float StartPad = 3.75f;
    private const float PadRadius = 0.66f;

    /// <summary>Each is one jump from the next, whichever end one begins at.</summary>
    private static readonly Vector2[] Pads =
        [new(0, -StartPad), new(-1.65f, -1.9f), new(1.65f, -1.9f), new(0, 0), new(-1.65f, 1.9f), new(1.65f, 1.9f), new(0, StartPad)];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "37_RANE",
        prefabName = "Rane",
        nome = new StringaTradotta("Frog Pond"),
        descrizione = new StringaTradotta("Jump for flies. And never, ever into the water."),
        instructions = new StringaTradotta("Tap to jump where your frog looks. Flies on the way are one point, golden dragonflies five. A bath costs one. 20 points win."),
        coloreSfondoGioco = Palette.Floors.Lagoon.Base,
    };

    [Template("Rane")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Lagoon).LiesDown = true;
        root.AddFloor("rane/floor");
        foreach (var place in Pads) AddPad(root, place);
        root.Add<ControllerRane>(game =>
        {
            game.scoreToWin = 20;
            game.sogliaSpawnMinima = 0.9f;
            game.sogliaSpawnMassima = 2;

            // Frogs turn once in two seconds. One that looks up in step with that sees no pad for long.
            game.valoreSogliaCPU = new DifficultyValue(easy: 1.15f, medium: 0.25f, hard: 0.11f);
            game.posizioniSpawnMosca = [.. Spots().Select(spot => root.AddPoint(spot.X, spot.Y))];
            game.poolMosche = AddPool(root, "fly", FlyTag, 8);
            game.poolLibellule = AddPool(root, "dragonfly", DragonflyTag, 4);
            game.ranaRossa = AddFrog(root, game, Player.RED);
            game.ranaBlu = AddFrog(root, game, Player.BLUE);
        });
    }

    /// <summary>Half-way between neighbouring pads.</summary>
    private static IEnumerable<Vector2> Spots() =>
        from first in Pads
        from second in Pads
        where first.Y < second.Y && Vector2.Distance(first, second) < 2.7f
        select (first + second) / 2;

    private static void AddPad(SceneObject root, Vector2 place)
    {
        root.AddItem(place.X + 0.04f, place.Y - 0.12f).AddPicture("rane/pad-shadow", PadOrder);
        var pad = root.AddItem(place.X, place.Y);
        pad.Layer = Layers.Get(PadLayer);
        pad.AddPicture("rane/pad", PadOrder + 1);
        pad.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = PadRadius;
            circle.IsTrigger = true;
        });
    }

    private static PoolSystem AddPool(SceneObject root, string picture, string tag, int count) =>
        new SceneObject(picture, root).Add<PoolSystem>(pool =>
        {
            pool.numeroOggetti = count;
            pool.template = new Template(picture, insect =>
            {
                insect.Tag = tag;
                insect.Layer = Layers.Get(InsectLayer);
                var look = new SceneObject("Look", insect);
                look.AddPicture($"rane/{picture}", InsectOrder);
                look.Add<StaysUpright>();
                look.Add<Shaker>(hover => hover.intensitaCostante = 0.05f);
                insect.Add<CircleCollider2D>(circle =>
                {
                    circle.Radius = 0.32f;
                    circle.IsTrigger = true;
                });
            });
        });

    private static Rana AddFrog(SceneObject root, ControllerRane game, Player player)
    {
        var (side, up) = (player.Side, player.Side.Forward);
        var start = root.AddPoint(0, up * -5.6f);
        var item = root.AddItem(0, up * -5.6f);
        item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        var frog = item.Add<Rana>(frog =>
        {
            frog.controller = game;
            frog.player = player;
            frog.layerMaskNinfee = Layers.Mask(PadLayer);
            frog.layerMaskInsetti = Layers.Mask(InsectLayer);
            frog.distanzaMassimaSalto = 1.7f;
            frog.raggioRana = 0.22f;
            frog.ComputerRadius = 0.34f;
            frog.posizioneBocca = item.AddPoint(0, 0.5f);
            frog.posizioneNascostaSpawn = start;
            frog.scriptRotazione = item.Add<Rotazione>(turning =>
            {
                turning.rotazione = new Vector3(0, 0, 1.8f);
                turning.timeIndipendent = false;
                turning.isPlaying = false;
            });
            frog.myCollider = item.Add<CircleCollider2D>(circle =>
            {
                circle.Radius = 0.42f;
                circle.IsTrigger = true;
            });
            frog.Look = AddLook(root, item, side);
        });

        root.AddSingleButton(side, _ => frog.Salta());
        root.AddJumpKey(side);
        return frog;
    }

    private static FrogLook AddLook(SceneObject root, SceneObject item, Side side) => item.Add<FrogLook>(look =>
    {
        look.Gaze = item.AddItem(0, 0.5f);
        look.Gaze.AddPicture("rane/gaze", GazeOrder, new Vector2(0.5f, 0));
        look.Gaze.Active = false;
        look.Figure = item.AddFigure("rane/frog", FrogOrder, side, face: new Vector2(-0.01f, 0.42f), faceSize: 0.86f);
        look.Bathrobe = new SceneObject("Bathrobe", look.Figure.Owner) { Active = false };
        look.Bathrobe.AddPicture("rane/robe", 3);
        look.splashAcqua = new SceneObject("Splash", root).AddBurst(ParticleShape.Dot, 16, SplashOrder, Color.White, Palette.Lagoon.Glint);
        look.suoni = [Animals.Frog()];
        look.Pitch = side == Side.Red ? 1.1f : 0.9f;
        look.suonoSplash = Elements.Splash();
        look.Shiver = ShiverSound.Disgusted();
        look.suoniSlurp = [Elements.Cork().Pitched(1.2f)];
        look.Munch = Voices.Munch();
        look.suonoCapocciata = Things.Knock();
    });
}
