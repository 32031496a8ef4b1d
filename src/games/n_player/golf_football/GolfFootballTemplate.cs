using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GolfFootball;

/// <summary>One enormous bunker. The only grass is a rug with a hole, and a badger drags it about.</summary>
internal static class GolfFootballTemplate
{
    private const string Folder = "golf_football";
    private const string TargetLayer = "Hole target";
    private const string MissLayer = "Beside the hole";

    private const float HoleHeight = 2.5f;
    private const float KickerX = 1.35f;
    private const float BallHeight = -3;
    private const float SignHeight = -3.97f;
    private const float HoleRadius = 0.36f;
    private const float BellyHeight = 0.45f;
    private const float BallRadius = 0.3f;

    /// <summary>Degrees that bring its cloth from the badger's face to its side.</summary>
    private const float FlagLean = 30;

    /// <summary>From the kickers to the sand behind the green.</summary>
    private static readonly Vector2 WideView = new(5.56f, 10.8f);

    private const int GreenOrder = -5;
    private const int ShadowOrder = 0;
    private const int ArrowOrder = 1;
    private const int BallOrder = 5;
    private const int SignOrder = 7;
    private const int PeopleOrder = 8;
    private const int FlagOrder = 10;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "45_GOLFFOOTBALL",
        prefabName = "GolfFootball",
        nome = new StringaTradotta("Badger Golf"),
        descrizione = new StringaTradotta("Kick it into the hole, if the badger leaves it where it is."),
        instructions = new StringaTradotta("Your arrow swings. Hold to stop it and to fill the ring, let go to kick. Weak kicks stay in the sand. Nine goals win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("GolfFootball")]
    private static void Build(SceneObject root)
    {
        Physics2D.Gravity = Vector2.Zero;
        var camera = root.AddCamera(Palette.Floors.Butter);
        camera.LiesDown = camera.SplitsLengthwise = true;
        root.LayOut(isWide => camera.Needs(isWide ? Rect.Around(Vector2.Zero, WideView) : null));
        root.AddFloor($"{Folder}/floor");
        root.AddStanding(0, SignHeight).AddPicture($"{Folder}/sign", SignOrder);
        root.Add<ControllerGolfFootball>(game =>
        {
            game.scoreToWin = 9;
            game.difficultyInvervalEasy = new Vector2(0.1f, 0.3f);
            game.difficultyInvervalMedium = new Vector2(0.55f, 0.75f);
            game.difficultyInvervalHard = new Vector2(0.75f, 0.95f);
            game.kickPowerBarFillSpeed = 1.7f;
            game.shootPower = 11;
            game.shotDelayAfterTouchRelease = 0.07f;
            game.ballRespawnDelay = 0.5f;
            game.delayBetweenSpawnAndInputActivation = 0.1f;
            game.victoryScreenDelay = 1;
            game.holeXRange = 1.8f;
            game.holeSpeed = 4.3f;
            game.holeMoveAmountEachStep = new Vector2(0.7f, 1.7f);
            game.delayBetweenEachHoleMove = new Vector2(1.3f, 2.4f);
            game.botShootAttemptTimeInterval = new Vector2(0.8f, 1.7f);
            game.scoringSound = DropIntoTheHole();
            game.shootSound = Things.ThudNow();
            AddGreen(root, game);
            game.playerBlue = AddPlayer(root, game, Player.BLUE);
            game.playerRed = AddPlayer(root, game, Player.RED);
        });
    }

    private static void AddGreen(SceneObject root, ControllerGolfFootball game)
    {
        game.Green = root.AddItem(0, HoleHeight);
        var rug = game.Green.AddItem(0, 0).AddPicture($"{Folder}/green", GreenOrder);
        game.Green.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        game.Green.Add<CircleCollider2D>(hole =>
        {
            hole.Radius = HoleRadius;
            hole.IsTrigger = true;
        });
        game.Green.Add<ScoringColliderGolfFootball>(hole => hole.game = game);
        game.scoreEffect = game.Green.AddBurst(ParticleShape.Dot, 14, FlagOrder + 1, Palette.Floors.Mint.Base, Palette.Leaf.Light, Color.White);
        var flag = game.Green.AddStanding(0, 0.12f);
        flag.Transform.LocalAngle = -FlagLean;
        var pole = flag.AddItem(0, 0);
        pole.AddPicture($"{Folder}/flag", FlagOrder, new Vector2(0.2f, 0.04f));
        pole.Add<Pendolo>(swing => (swing.angolo, swing.velocita) = (7, 0.6f));
        game.Greenkeeper = game.Green.Add<Greenkeeper>(badger =>
        {
            badger.Belly = game.Green.AddStanding(1.1f, 0.05f);
            badger.Figure = badger.Belly.AddItem(0, -BellyHeight)
                .AddFigure($"{Folder}/badger", PeopleOrder, face: new Vector2(0, 0.62f), faceSize: 0.72f, feet: 24 / 176f);
            badger.Figure.Eyes.Head = Head.Big;
            badger.Rug = rug.Owner;
            badger.Flag = flag;
            badger.Steam = badger.Figure.Owner.AddBurst(ParticleShape.Dot, 0, FlagOrder + 1, Color.White);
            badger.Steam.Transform.LocalPosition = new Vector3(0, 1.1f, 0);
            badger.Grunts = [Voices.Hup(Head.Big), Animals.Pig().Pitched(0.8f), Animals.BigDog()];
            badger.Drag = Elements.Rustle();
        });
        MakeSolid(game.Greenkeeper.Belly);

        var target = root.AddItem(0, HoleHeight);
        target.Layer = Layers.Get(TargetLayer);
        target.Add<CircleCollider2D>(circle => circle.Radius = 0.22f).IsTrigger = true;
        game.goalholeTargetCollider = target.Transform;
        foreach (var side in new[] { -1, 1 })
        {
            var beside = new SceneObject("Beside", target) { Layer = Layers.Get(MissLayer) };
            beside.Transform.LocalPosition = new Vector3(1.7f * side, 0, 0);
            beside.Add<CircleCollider2D>(circle => circle.Radius = 0.2f).IsTrigger = true;
        }
    }

    /// <summary>Balls bounce off the badger.</summary>
    private static void MakeSolid(SceneObject belly)
    {
        belly.Tag = "Porta";
        belly.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        belly.Add<CircleCollider2D>(circle => circle.Radius = BellyHeight);
    }

    private static SceneObject AddStanding(this SceneObject parent, float x, float y)
    {
        var item = parent.AddItem(x, y);
        item.Add<StaysUpright>();
        return item;
    }

    /// <summary>Red stands on the left and blue on the right, like their keys.</summary>
    private static PlayerGolfFootball AddPlayer(SceneObject root, ControllerGolfFootball game, Player player)
    {
        var (side, tag, x) = player == Player.RED ? (Side.Red, "Rosso", -KickerX) : (Side.Blue, "Blu", KickerX);
        var look = SpottedBallMesh.Create(BallRadius, side.Colors.Base, side.Colors.Shade, hasManySpots: true);
        var place = root.AddItem(x, BallHeight);
        var kicker = place.Add<PlayerGolfFootball>(kicker =>
        {
            kicker.game = game;
            kicker.team = player;
            kicker.ballSpawnPos = place.Transform;
            kicker.ballPrefab = new Template("Ball", ball => BuildBall(ball, game, look, tag));
            kicker.powerBar = place.AddRing(1.15f, side.Colors, ArrowOrder + 1);
            kicker.Kicker = place.AddStanding(0, -1.5f).AddLeader(side, PeopleOrder);
            kicker.Kicker.Eyes.Target = game.Green.Transform;
            kicker.scoreLayer = Layers.Mask(TargetLayer);
            kicker.missScoreLayer = Layers.Mask(MissLayer);
            kicker.botShootPower = 9.5f;
            var arrow = new SceneObject("Arrow", place);
            arrow.AddPicture($"{Folder}/arrow", ArrowOrder, new Vector2(0.5f, 0)).Color = side.Colors.Base;
            kicker.arrow = arrow.Add<Pendolo>(pendulum =>
            {
                pendulum.angolo = MathF.Sign(x) * 38;
                pendulum.velocita = 0.55f;
            });
        });

        var half = root.AddHalf(side);
        half.eventiTocco.onPress += _ => game.AimPlayer(player, startAim: true);
        half.eventiTocco.onRelease += touch =>
        {
            if (touch.wasTakenAway) kicker.PutDown();
            game.AimPlayer(player, startAim: false);
        };
        if (player == Player.BLUE) game.blueInput = half;
        root.Add<TapKey>(hand =>
        {
            hand.Side = side;
            hand.Target = place;
            hand.Gesture = HandGesture.Hold;
        });
        return kicker;
    }

    /// <summary>A hollow pot, in which the ball hops once more.</summary>
    private static Recipe DropIntoTheHole() =>
        Elements.Cork().Pitched(0.7f)
            .With(Elements.Drop().Pitched(0.5f).WithVolume(0.6f), 0.14f)
            .InRoom(0.3f, 0.25f);

    private static void BuildBall(SceneObject ball, ControllerGolfFootball game, Mesh look, string tag)
    {
        ball.Tag = tag;
        ball.AddPicture($"{Folder}/ball-shadow", ShadowOrder).Hang = 0.07f;
        ball.AddRollingMesh(look, BallRadius, BallOrder);
        ball.Add<BallGolfFootball>(kicked =>
        {
            kicked.game = game;
            kicked.ballHitSound = Things.Bounce();
            kicked.hitRingSound = Things.Boing();
            kicked.Body = ball.Add<Body2D>(body =>
            {
                body.Simulated = false;
                body.GravityScale = 0;
                body.Drag = 0.7f;
                body.AngularDrag = 0.7f;
                body.Material = new Material2D(0.2f, bounce: 0.7f);
            });
        });
        ball.Add<CircleCollider2D>(circle => circle.Radius = BallRadius);
    }
}
