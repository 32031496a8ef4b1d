namespace Corvane.Lumira.Rigori;

/// <summary>An ice pitch, one huge goal, and stands full of eyes. Whoever looks at it stands behind the ball.</summary>
internal static partial class RigoriTemplate
{
    private const string Folder = "rigori";

    private const float GoalGround = -0.62f;
    private const float KeeperGround = GoalGround - 0.05f;

    /// <summary>From the middle to where a keeper saves what comes to a corner.</summary>
    private const float KeeperWay = 1.4f;

    private const float SpotGround = -2.12f;
    private const float BallRadius = 0.2f;
    private const float ShortestFlick = 0.05f;

    /// <summary>A finger that begins as near to the ball kicks it, whosever half that is.</summary>
    private const float BallReach = 0.6f;
    private const float KickerHeight = -2.1f;

    /// <summary>To the side where the kicker doesn't stand.</summary>
    private const float KeysFromBall = 0.85f;

    private const int ShadowOrder = -6;
    private const int BehindGoal = -4;
    private const int KeeperOrder = 10;
    private const int KickerOrder = 20;
    private const int BallOrder = 30;
    private const int KeyOrder = 40;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "63_RIGORI",
        prefabName = "Rigori",
        nome = new StringaTradotta("Penalties"),
        descrizione = new StringaTradotta("A beautiful leap. Into the wrong corner."),
        instructions = new StringaTradotta("Kicker: flick up to the left, right or middle; flat shots go wide. Keeper: flick left or right to leap there. Three goals win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Rigori")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Ice);
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(7.6f, 4.8f)));
        var game = root.Add<ControllerRigori>(game =>
        {
            game.punteggioPerVincere = 3;
            game.intervalloDifficoltaEasy = new Vector2(0.32f, 0.48f);
            game.intervalloDifficoltaMedium = new Vector2(0.54f, 0.66f);
            game.intervalloDifficoltaHard = new Vector2(0.62f, 0.76f);
            game.velocitaTiro = 0.6f;
            game.velocitaTuffo = 0.3f;

            game.posizionePallaIniziale = root.AddPoint(0, SpotGround + BallRadius);
            game.traiettoriaTiroCentro = root.AddPoint(0, 0.15f);
            (game.traiettoriaTiroSinistra, game.traiettoriaTiroDestra) = (root.AddPoint(-1.66f, 0.68f), root.AddPoint(1.66f, 0.68f));
            (game.traiettoriaTiroSinistraFuori, game.traiettoriaTiroDestraFuori) = (root.AddPoint(-2.65f, 0.7f), root.AddPoint(2.65f, 0.7f));
            game.posizioniPortiere = [root.AddPoint(0, KeeperGround), root.AddPoint(KeeperWay, KeeperGround), root.AddPoint(-KeeperWay, KeeperGround)];

            game.palla = AddBall(root, game);
            game.stadio = AddStadium(root, camera, game.palla.Transform);
            game.calciatori = new(side => AddFootballer(root, side, game));
            game.MyAudioSource = root.AddLoop(Crowds.Murmur().WithVolume(0.5f), volume: 0);
            game.keyHints = AddKeyHints(root, game);
        });

        foreach (var side in Enum.GetValues<Side>()) AddHand(root, side, game);
    }

    private static PallaCalcio AddBall(SceneObject root, ControllerRigori game)
    {
        var item = new SceneObject("Ball", root);
        item.Transform.Position = game.posizionePallaIniziale.Position;
        var shadow = new SceneObject("Ball shadow", root).WithPictures(450);
        shadow.AddPicture($"{Folder}/shadow", ShadowOrder);
        item.AddRollingMesh(FootballMesh.Create(BallRadius), BallRadius, order: 1);
        item.Add<SortingGroup>();
        return item.Add<PallaCalcio>(ball =>
        {
            ball.controllerLivello = game;
            ball.Radius = BallRadius;
            ball.Ground = (SpotGround, GoalGround);
            ball.Orders = (BallOrder, KeeperOrder + 2, BehindGoal);
            ball.potenzaRimbalzo = 0.55f;
            ball.velocitaRimbalzo = 0.5f;
            ball.curvaAnimazioneRimbalzo = Curve.Smooth((0, 0), (0.6f, 0.9f), (1, 1));
            ball.offsetOmbra = 0.25f;
            ball.ombra = shadow.Transform;
            ball.effetto = 0.9f;
            ball.curvaIngrandimentoPalla = Curve.Through((0, 0), (0.25f, 0.08f), (1, -0.25f), (2.2f, -1));
            ball.curvaAnimazionePalla = Curve.Through((0, 0), (0.4f, 0.5f), (1, 1));
            ball.trailRenderer = item.AddTrail(1.5f * BallRadius, Palette.Floors.Ice.Pattern, order: 0);
            ball.trailRenderer.Emitting = false;
        });
    }

    /// <summary>A finger may flick anywhere in its side's half.</summary>
    private static void AddHand(SceneObject root, Side side, ControllerRigori game)
    {
        var half = root.AddHalf(side);
        half.eventiTocco.onDrag += touch =>
        {
            // A flick counts as soon as it has a direction, however slow the hand is.
            if (touch.direzioneSwipeScreen.Length() < ShortestFlick) return;
            half.CancellaTocco(touch);
            var isAtBall = Vector3.Distance(touch.posizioneInizialeWorld, game.posizionePallaIniziale.Position) < BallReach;
            game.OnSwipe(isAtBall && !game.pallaLanciata && !game.turno.Side.IsComputer ? game.turno.Side : side, touch);
        };
        half.ExpectsFlick();
        if (side == Side.Blue) game.controlliGiocatoreCPU = half.Owner;
        foreach (var (key, angle) in new[] { (HandKey.Left, -30), (HandKey.Up, 0), (HandKey.Right, 30) })
        {
            root.Add<FlickKey>(hand => (hand.Side, hand.Key, hand.Angle) = (side, key, angle));
        }
    }

    private static KeyHints AddKeyHints(SceneObject root, ControllerRigori game)
    {
        var (ball, keeper) = (game.posizionePallaIniziale.Position2D, game.posizioniPortiere[0].Position2D);
        return root.Add<KeyHints>(hints =>
        {
            hints.OfKicker = new(side => AddKeys(
                root, side, ball + new Vector2(side.Forward * KeysFromBall, 0),
                (HandKey.Left, -0.34f, 0), (HandKey.Up, 0, 0.4f), (HandKey.Right, 0.34f, 0)));
            hints.OfKeeper = new(side => AddKeys(root, side, keeper, (HandKey.Left, -1.05f, 0.5f), (HandKey.Right, 1.05f, 0.5f)));
        });
    }

    private static SceneObject AddKeys(SceneObject root, Side side, Vector2 middle, params (HandKey Key, float X, float Y)[] keys)
    {
        var group = root.AddItem(middle.X, middle.Y);
        group.Active = false;
        var canvas = group.AddInterface("Keys", KeyOrder);
        foreach (var (key, x, y) in keys)
        {
            var scale = group.PixelsPerUnit();
            canvas.AddPart("Key", x * scale, y * scale, 46, 54).Add<KeyCaps>(caps =>
            {
                (caps.Side, caps.Keys) = (side, [key]);

                // The rim keeps them apart from the footballers, who wear the same colour.
                (caps.Color, caps.FaceColor, caps.LipColor) = (Color.White, side.Colors.Base, side.Colors.Lip);
                caps.IsTouchTarget = false;
            });
        }

        return group;
    }
}
