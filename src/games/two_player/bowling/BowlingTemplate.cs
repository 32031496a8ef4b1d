namespace Corvane.Lumira.Bowling;

/// <summary>Ten feathered pins on one lane, which red and blue see from the same end: they sit side by side.</summary>
internal static partial class BowlingTemplate
{
    private const float FirstPin = 2.1f;
    private const float DistanzaBirilli = 0.87f;
    private const float DistanzaBirilliVerticale = 0.75f;

    private const float BallStart = -3.65f;

    private const int FrameSignOrder = -50;

    /// <summary>Everything in space. What lies flat over it stays on the default layer.</summary>
    private const string Space = "Bowling";

    private const string TouchArea = "Bowling touch area";

    /// <summary>Where the pins stand: half distances to the right, and rows.</summary>
    private static readonly (int Side, int Row)[] PinPlaces =
        [(0, 0), (1, 1), (-1, 1), (2, 2), (0, 2), (-2, 2), (3, 3), (1, 3), (-3, 3), (-1, 3)];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "8_BOWLING",
        prefabName = "Bowling",
        nome = new StringaTradotta("Bowling"),
        descrizione = new StringaTradotta("Ten birds in scarves stand very still. It won’t help them."),
        instructions = new StringaTradotta("Flick the ball over the line; keep moving sideways to make it curve. Two throws a frame, five frames each. Most points win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("Bowling")]
    private static void Build(SceneObject root)
    {
        var view = Create("View", root);
        var camera = BuildCamera(view);
        var effects = BuildEffects(root, camera);
        var ball = BuildBall(root, effects);
        root.Add<ControllerBowling>(game =>
        {
            game.intervalloPotenzaLancio = new Vector2(6.5f, 12);
            game.potenzaLancio = 11;
            game.velocitaLerpPalla = 20;
            game.massimaAmpiezzaOrizzontale = 1.2f;
            game.potenzaEffetto = 300;
            game.potenzaEffettoMassima = 50;
            game.velocitaRotazioneBuchiMassima = 6;
            game.curvaEasy = Errors(usual: 0.3f, rare: 0.5f);
            game.curvaMedium = Errors(usual: 0.065f, rare: 0.23f);
            game.curvaHard = Errors(usual: 0.03f, rare: 0.12f);

            game.miraCorrettaCPU = Mark(root, "Aim", 0.3f, FirstPin);
            game.miraSbagliataCPU = Mark(root, "Widest error", 1.7f, FirstPin);
            game.posizionePallaIniziale = Mark(root, "Start", 0, BallStart, BallShape.Radius);
            game.lineaLancio = Mark(root, "Foul line", 0, Lane.FoulLine);
            game.lineaFineLancio = Mark(root, "End", 0, Lane.End + 3);
            game.fugaSinistra = Mark(root, "Left gutter", -Lane.GutterMiddle, 0);
            game.fugaDestra = Mark(root, "Right gutter", Lane.GutterMiddle, 0);
            game.rotazioneRossa = game.rotazioneBlu = Mark(root, "View", 0, 0);

            game.pernoRotazione = view;
            game.materialeStrisciaBirilli = new Scenery(Create("Scenery", root)).Build();
            game.pallaRigid = ball;
            game.rotazioneBuchi = ball.GetInChildren<Rotazione>()!;
            game.birilli = [.. PinPlaces.Select(place => BuildPin(root, place, ball.Transform, camera.Transform))];
            game.Fans = [.. Enum.GetValues<Side>().SelectMany(side => BuildFans(root, side, ball.Transform, camera.Transform))];
            game.FrameSigns = new(side => BuildFrameSigns(root, side, game.FramesOfOne));
            game.trigger = BuildTouchArea(root, game);
            game.Hands = BuildHands(root);
            game.LaneEffects = effects;
            game.suoniPallaToccaTerra = [Things.ThudNow()];
            AddLaneView(root, camera, ball).Signs = [.. game.FrameSigns.SelectMany(signs => signs).Select(sign => sign.Transform.Parent!)];
        });
    }

    private static SceneObject Create(string name, SceneObject parent) => new(name, parent) { Layer = Layers.Get(Space) };

    private static Transform Mark(SceneObject root, string name, float x, float z, float y = 0)
    {
        var mark = Create(name, root).Transform;
        mark.Position = new Vector3(x, y, z);
        return mark;
    }

    /// <summary>Three throws of five miss the middle by no more than usual, the others by up to the rare most.</summary>
    private static Curve Errors(float usual, float rare) =>
        Curve.Through((0, 0.5f - rare), (0.2f, 0.5f - usual), (0.8f, 0.5f + usual), (1, 0.5f + rare));

    private static Camera BuildCamera(SceneObject view) => Create("Camera", Create("Eye", view)).Add<Camera>(camera =>
    {
        camera.Orthographic = false;
        camera.FieldOfView = 21;
        camera.Background = Palette.Floors.Lilac.Base;
        camera.LayerMask = Layers.Mask(Space);
    });

    private static LaneView AddLaneView(SceneObject root, Camera camera, Body3D ball)
    {
        var view = camera.Transform.Parent!.Owner.Add<LaneView>(eye =>
        {
            eye.Camera = camera;
            eye.Ball = ball;
        });
        root.LayOut(isWide =>
        {
            view.WholeLane = isWide ? new LaneShot(new Vector3(0, 0, -0.6f), 35, 28) : new LaneShot(new Vector3(0, 0, -0.6f), 51, 28);
            view.Pins = isWide ? new LaneShot(new Vector3(0, 0.3f, 3), 30, 17.5f) : new LaneShot(new Vector3(0, 0, 2.2f), 42, 21);
            view.PinsShape = isWide ? 1.65f : 0;
            view.Show(new Vector3(-3.3f, 0, Lane.Start - (isWide ? 0.45f : 1.2f)), new Vector3(0, 1.5f, FirstPin + 3 * DistanzaBirilliVerticale));
        });
        return view;
    }

    private static LaneEffects BuildEffects(SceneObject root, Camera camera)
    {
        var flat = new SceneObject("Effects", root);
        return flat.Add<LaneEffects>(effects =>
        {
            effects.LaneCamera = camera;
            effects.FlatCamera = flat.Add<Camera>(c =>
            {
                c.Order = 1;
                c.ClearsBackground = false;
                c.LayerMask = Layers.Mask("Default");
            });
            effects.StrikeText = new StringaTradotta("Strike!");
            effects.SpareText = new StringaTradotta("Spare!");
            effects.StrikeSound = Animals.Goose().And(Crowds.Cheer(), after: 0.5f, volume: 0.5f);
            effects.SpareSound = Signals.ChimeUp();
            effects.PointsSound = Crowds.Oooh();
            effects.NothingSound = Crowds.Aww();
            effects.PinsLandSound = Things.DiceFall().Pitched(0.8f);
        });
    }

    /// <summary>The whole floor, so that a finger that goes on past the line still bends the ball's way.</summary>
    private static SceneObject BuildTouchArea(SceneObject root, ControllerBowling game)
    {
        var area = new SceneObject("Touch area", root) { Layer = Layers.Get(TouchArea) };
        Physics2D.IgnoreLayers(area.Layer, Layers.Get(Space));
        area.Transform.Position = new Vector3(0, -0.05f, 0);
        area.Add<BoxCollider3D>(box => box.Size = new Vector3(100, 0.1f, 100));
        var touchable = area.Add<Touchable>();
        touchable.eventiTocco.onPress += game.OnPress;
        touchable.eventiTocco.onKeep += game.OnKeep;
        touchable.eventiTocco.onRelease += game.OnRelease;
        touchable.ExpectsFlick(_ => !game.pallaLanciata);
        return area;
    }

    /// <summary>Adds the hands, which begin behind the ball, with room for a run-up.</summary>
    private static PointerKeys[] BuildHands(SceneObject root)
    {
        var start = Mark(root, "Hands", 0, Lane.Start + 0.8f).Owner;
        return [.. Enum.GetValues<Side>().Select(side => root.Add<PointerKeys>(hand =>
        {
            hand.Side = side;
            hand.Target = start;
            hand.ShownWay = Vector2.UnitY;
            hand.DirectionsTake = true;
        }))];
    }
}
