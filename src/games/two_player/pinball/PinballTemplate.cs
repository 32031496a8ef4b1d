/*
 * Lists the game in the catalogue and builds its scene. Build sets the physics, then fills one
 * ControllerPinball in a fixed order: the ball first, as gong, birds and chicks refer to it, then
 * the beaks, and last the nests and hands, which look beaks up by index. In bracciPinball red has
 * 0 and 1, blue 2 and 3, left before right, and the controller, nests and touch areas all rely on
 * that. During play, touches reach the beaks through PremiBraccio and LasciaBraccio.
 */
namespace Corvane.Lumira.Pinball;

internal static partial class PinballTemplate
{
    private const float BallRadius = 0.26f;
    private const float TopSpeed = 14;
    /// <summary>
    /// Measured at the ball's middle. It lies behind the tips of lowered beaks, which reach about
    /// 4.08, and just before the nest at 4.47.
    /// </summary>
    private const float GoalLine = 4.35f;
    private const float GongRadius = 0.5f;

    private const string TouchLayer = "Touch";
    private const string TableLayer = "Table";

    /// <summary>Wider than any window.</summary>
    private const float AreaWidth = 20;
    private const float AreaHeight = 5;

    /// <summary>In the middle, where a finger lifts both beaks.</summary>
    private const float SharedWidth = 1.2f;

    /// <summary>
    /// Higher orders are drawn on top: cabinet, nest and trail at 1, gong, the ball's shadow at 3,
    /// ball, chicks, birds.
    /// </summary>
    private const int CabinetOrder = -10;
    private const int GongOrder = 2;
    private const int BallOrder = 10;

    private static readonly Material2D Wood = new(friction: 0.05f, bounce: 0.5f);
    private static readonly Material2D Horn = new(friction: 0.05f, bounce: 0.4f);

    /// <summary>
    /// The prefabName is the same as the name in Build's Template attribute; rename both together.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "28_PINBALL",
        prefabName = "Pinball",
        nome = new StringaTradotta("Toucan Pinball"),
        descrizione = new StringaTradotta("Keep the ball out of your toucans’ nest."),
        instructions = new StringaTradotta("Tap beside a beak to snap it, or the middle for both. A ball in your nest scores for your rival. Five points win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Pinball")]
    private static void Build(SceneObject root)
    {
        // The controller scales this by -2 in the upper half and 2 in the lower one, so the ball
        // is pulled at 4.6 towards the nearer end.
        Physics2D.Gravity = new Vector2(0, -2.3f);
        Physics2D.BounceThreshold = 0.3f;
        // At its top speed of 14 the ball moves 0.14 a step, less than the 0.26 that a beak's tip
        // is thick. The computer draws its chance to lift once a step, so a shorter step also
        // makes it quicker.
        Clock.PhysicsStep = 0.01f;
        root.AddCamera(Palette.Floors.Night).LiesDown = true;

        // The cabinet lies around a lowered field.
        root.AddFloor("pinball/floor").SortingOrder = CabinetOrder;
        root.AddItem(0, 0).AddPicture("pinball/field", CabinetOrder - 1).Hang = 0.12f;
        root.Add<ControllerPinball>(game =>
        {
            // The instructions in Entry promise five points and each nest holds five chicks, so
            // change all three together.
            game.scoreToWin = 5;
            game.difficultyInvervalEasy = new Vector2(0.01f, 0.025f);
            game.difficultyInvervalMedium = new Vector2(0.055f, 0.09f);
            game.difficultyInvervalHard = new Vector2(0.09f, 0.15f);
            game.sogliaTimerBumper = 4.5f;
            game.suonoPerso = Things.Pillow();
            game.limitePorta = root.AddPoint(0, GoalLine);
            // The computer may lift a beak above 2.95 and lowers both below 2.7; in between they
            // stay as they are.
            game.limiteCPU = root.AddPoint(0, 2.95f);
            AddTable(root);
            AddBall(root, game);
            game.bumper = AddGong(root, game);
            game.bracciPinball = [AddBeak(root, Side.Red, -1), AddBeak(root, Side.Red, 1), AddBeak(root, Side.Blue, -1), AddBeak(root, Side.Blue, 1)];
            game.Nests = new(side => AddNest(root, game, side));
            AddHand(root, game, Side.Red);
            game.playerControlsOpponent = AddHand(root, game, Side.Blue);
        });
    }

    private static void AddTable(SceneObject root)
    {
        // The layer lets the beaks pass through the rail while the ball still hits it.
        var table = new SceneObject("Table", root) { Layer = Layers.Get(TableLayer) };
        Vector2[] mirrors = [new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];
        table.Add<PolygonCollider2D>(rail =>
        {
            // Four closed outlines, one for each quarter. The quarter starts at height 0, so upper
            // and lower ones meet without a gap, and both ends stay open between -1.36 and 1.36
            // for the ball to leave.
            rail.Outlines = [.. mirrors.Select(mirror => Array.ConvertAll(PinballRail.Quarter, point => point * mirror))];
            rail.Material = Wood;
        });
    }

    private static void AddBall(SceneObject root, ControllerPinball game)
    {
        var ball = new SceneObject("Ball", root) { Tag = "Porta" };
        ball.Add<CircleCollider2D>(circle => circle.Radius = BallRadius);
        game.pallina = ball.Add<Body2D>(body =>
        {
            // Gravity can't move it until ControllerPinball.Initialize makes it dynamic and serves
            // it.
            body.Kind = BodyKind.Kinematic;
            body.Mass = 0.3f;
            // The touch areas cover the whole field, and the ball must not take them for
            // obstacles.
            body.ExcludedLayers = Layers.Mask(TouchLayer);
            body.Material = Horn;
        });
        ball.LimitSpeed(TopSpeed);
        // Only the 0.05 stays: each frame the controller sets the height, from -0.2 at red's end
        // to 0.2 at blue's.
        game.ombraPallina = ball.AddPoint(0.05f, 0);
        game.ombraPallina.Owner.AddPicture("pinball/ball-shadow", order: 3);
        game.Trail = ball.AddTrail(1.7f * BallRadius, Color.White, order: 1);
        var mesh = ball.AddRollingMesh(BallMesh(), BallRadius, BallOrder);
        ball.Add<PallaPinball>(b =>
        {
            b.controllerLivello = game;
            b.Trembling = mesh.Owner.Add<Shaker>(shaker => shaker.intensitaCostante = 0.05f);
            b.WallSound = Things.Marble();
            b.BeakSound = Things.Knock().Pitched(1.4f);
        });
        ball.AddMotor(Things.Roll(), TopSpeed, volume: 0.6f);
    }

    private static SceneObject AddGong(SceneObject root, ControllerPinball game)
    {
        var gong = root.AddItem(0, 0);
        // Hidden until the controller's AppariBumper shows it, 4.5 seconds after the first frame.
        gong.Active = false;
        var mesh = new SceneObject("Picture", gong);
        mesh.AddPicture("pinball/gong", GongOrder);
        mesh.Add<StaysUpright>();
        gong.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = GongRadius;
            // As a trigger it notices the ball but doesn't throw it back as a wall would.
            circle.IsTrigger = true;
        });
        var bumper = gong.Add<BumperPinball>(b =>
        {
            b.meshBumper = mesh;
            b.potenzaBumper = -10;
            b.pallina = game.pallina;
            b.sogliaTimerVita = 30;
            b.suonoBumper = Things.Gong();
            b.ServeRadius = GongRadius / 2;
        });
        // The bumper is activated only when its entrance has ended, not while it is still popping
        // up.
        gong.Add<Transizione>(pop => pop.entryEnded += bumper.AttivaBumper);
        return gong;
    }

    /// <summary>A side's half: fingers there lift the beak on their side of the screen, those in the middle both, and so do its keys.</summary>
    private static SceneObject AddHand(SceneObject root, ControllerPinball game, Side side)
    {
        var hand = new SceneObject($"{side} hand", root);
        var first = side == Side.Red ? 0 : 2;
        AddArea(hand, game, first);
        AddArea(hand, game, first + 1);
        var (one, other) = (AddKey(hand, side, HandKey.Left), AddKey(hand, side, HandKey.Right));
        (one.Target, other.Target) = (game.bracciPinball[first].Owner, game.bracciPinball[first + 1].Owner);
        AddKey(hand, side, HandKey.Action);
        // Called here so that both keys have their names from the start; LayOut gets the same
        // function for the window's layout.
        NameKeys(Display.IsWideForGames);
        hand.LayOut(NameKeys);
        return hand;

        // In a wide window one beak is above the other.
        void NameKeys(bool isWide) => (one.Key, other.Key) = isWide ? (HandKey.Up, HandKey.Down) : (HandKey.Left, HandKey.Right);
    }

    private static void AddArea(SceneObject hand, ControllerPinball game, int number)
    {
        var beak = game.bracciPinball[number];
        var place = beak.Transform.Position2D;

        // Whoever plays alone has the other end, too.
        var (middle, height) = Hands.OnePlayer ? (0, 2 * AreaHeight) : (MathF.Sign(place.Y) * AreaHeight / 2, AreaHeight);
        // The middle is at 10 - 0.6 = 9.4, so the right area starts at -0.6 and the left one ends
        // at 0.6. A finger in that shared strip touches both and lifts both beaks.
        var area = hand.AddItem(MathF.Sign(place.X) * (AreaWidth / 2 - SharedWidth / 2), middle);
        area.Layer = Layers.Get(TouchLayer);
        area.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(AreaWidth, height);
            box.IsTrigger = true;
        });
        beak.trigger = area.Add<Touchable>();
        beak.trigger.eventiTocco.onPress += _ => game.PremiBraccio(number);
        beak.trigger.eventiTocco.onRelease += _ => game.LasciaBraccio(number);
    }

    private static TapKey AddKey(SceneObject hand, Side side, HandKey key) => hand.Add<TapKey>(tap =>
    {
        tap.Side = side;
        tap.Key = key;
    });

    /// <summary>A striped egg to whoever wants to see one.</summary>
    private static Mesh BallMesh()
    {
        const int belts = 16;
        // Half a circle from the lower pole to the upper one, to be turned round the axis: 17
        // points bound 16 belts, and each belt has one colour.
        var profile = Enumerable.Range(0, belts + 1).Select(i => BallRadius * Rotations.Direction(-90 + 180f * i / belts)).ToArray();
        var colors = Enumerable.Range(0, belts).Select(i => i is 4 or 5 or 8 or 11 or 12 ? Palette.Tangerine.Base : Palette.Shell.Base).ToArray();
        return MeshShapes.Lathe(profile, colors);
    }
}
