using Corvane.Shared.NPlayers;

namespace Corvane.Norvik.SoccerStars;

internal static class SoccerTemplate
{
    private const float DiscRadius = 0.62f;
    private const float BallRadius = 0.45f;
    private const float MaxPull = 2.7f;

    private static readonly Material2D Smooth = new(friction: 0, bounce: 0.85f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "10_SOCCERSTARS",
        prefabName = "Soccer",
        nome = new StringaTradotta("Disc Football"),
        descrizione = new StringaTradotta("Ten players, one ball, and not a leg between them."),
        instructions = new StringaTradotta("Take turns: pull a disc back like a sling and let go. Two goals win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("Soccer")]
    internal static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lagoon, height: 20);
        camera.LiesDown = true;
        root.LayOut(isWide => camera.Needs(isWide ? Rect.Around(Vector2.Zero, Quilt.Size) : null));
        root.AddFloor("soccer_stars/floor");
        AddThing(root, "pincushion", -3.65f, 8.75f);
        AddThing(root, "spool", 3.65f, -8.75f);
        AddThing(root, "thimble", 3.65f, 8.75f);
        var table = new SceneObject("Table", root) { Layer = Layers.Get("Solid") };
        table.AddThickPicture("soccer_stars/table", order: -10, thickness: 0.18f);
        table.AddRail(new Vector2(Quilt.HalfWidth, Quilt.HalfLength), corner: 0.8f, Quilt.HalfGoal, Quilt.GoalDepth, Smooth);

        var controller = root.Add<SoccerController>(soccer =>
        {
            soccer.scoreToWin = 2;
            soccer.delayBetweenGoalAndReset = 1.4f;
            soccer.delayBetweenLastGoalAndVictoryScreen = 2.2f;
            soccer.slowSpeedLimit = 1.8f;
            soccer.slowSpeedReduction = 0.9f;
            soccer.movePlayerDuration = 0.5f;
            soccer.formations = Quilt.Formations;
            soccer.goalSound = Crowds.Cheer();
            soccer.ownGoalSound = Crowds.Oooh();

            soccer.mainCamera = camera;
            soccer.ball = AddBall(root, soccer);
            for (var i = 0; i < 10; i++) soccer.players.Add(AddDisc(root, soccer, i < 5 ? Player.RED : Player.BLUE));
            soccer.goalTop = AddGoal(root, soccer, end: 1);
            soccer.goalBottom = AddGoal(root, soccer, end: -1);
            soccer.bot = AddBot(root, soccer);
        });

        root.AddWholeScreen().ExpectsPull(touch => controller.DiscAt(touch.posizioneWorld.ToVector2()) is not null);
        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<PullKeys>(hand =>
            {
                hand.Side = side;
                hand.Choices = () => controller.Choices;

                // They go from disc to disc.
                hand.DirectionsTake = false;
                hand.Reach = MaxPull * root.PixelsPerUnit();
            });
        }
    }

    /// <summary>It stands about on the sewing table.</summary>
    private static void AddThing(SceneObject root, string picture, float x, float y)
    {
        var item = root.AddItem(x, y);
        item.Add<StaysUpright>();
        item.AddPicture($"soccer_stars/{picture}", order: -13);
    }

    private static SoccerBall AddBall(SceneObject root, SoccerController soccer)
    {
        var item = new SceneObject("Ball", root);
        item.AddDisc(BallRadius, mass: 0.5f, drag: 0.8f, Smooth);
        var look = item.AddItem(0, 0);
        AddShadow(look, "soccer_stars/ball-shadow");
        look.AddRollingMesh(CreateSweet(), BallRadius, order: 46);
        return item.Add<SoccerBall>(ball =>
        {
            ball.radius = BallRadius;
            ball.soccerController = soccer;
            ball.Look = look;
            ball.HitPlayerSound = Things.Marble();
            ball.HitWallSound = Things.Marble().Pitched(0.8f);
            ball.trailRenderer = item.AddTrail(1.7f * BallRadius, Palette.Leaf.Light, order: 1);
        });
    }

    /// <summary>A sweet, whose stripes wind from pole to pole.</summary>
    private static Mesh CreateSweet() =>
        MeshShapes.Ball(BallRadius, belts: 12, slices: 24, (_, slice) => slice / 3 % 2 == 0 ? Palette.Leaf.Shade : Color.White, twist: 150);

    private static SoccerPlayer AddDisc(SceneObject root, SoccerController soccer, Player side)
    {
        var item = new SceneObject("Disc", root) { Layer = Layers.Get("Solid") };
        item.AddDisc(DiscRadius, mass: 1, drag: 1.1f, Smooth);
        var highlight = new SceneObject("Highlight", item);
        highlight.AddPicture("soccer_stars/highlight", order: 3);
        highlight.Add<Rotazione>(turn => turn.rotazione = new Vector3(0, 0, 0.5f));
        highlight.Active = false;

        AddShadow(item, "soccer_stars/disc-shadow");
        var figure = item.AddFigure("soccer_stars/disc", order: 30, side.Side, face: new Vector2(0, 0.2f), faceSize: 0.92f);
        figure.Owner.Add<StaysUpright>();
        figure.Eyes.Target = soccer.ball.Transform;
        return item.Add<SoccerPlayer>(disc =>
        {
            disc.player = side;
            disc.radius = DiscRadius;
            disc.soccerController = soccer;
            disc.distanceIgnore = 1;
            disc.maxDragDistance = MaxPull;
            disc.maxThrowForce = 20;
            disc.cameraSizeCurve = Curve.Smooth((0.2f, 10), (0.4f, 10.6f));
            disc.HitPlayerSound = Things.Clack().Pitched(0.8f);
            disc.HitWallSound = Things.Knock();
            disc.ThrowSound = Things.BowString();
            disc.Figure = figure;
            disc.highlight = highlight;
            disc.Aim = item.AddPullAim(DiscRadius, MaxPull, order: 4, aim =>
            {
                aim.DeadZone = disc.distanceIgnore;
                aim.Figure = figure.Transform;
                aim.Sight = 5;
                aim.WeakColor = Palette.Grape.Base;
                aim.Line.Obstacles = Layers.All;
            });
        });
    }

    private static void AddShadow(SceneObject item, string picture)
    {
        var shadow = new SceneObject("Shadow", item);
        shadow.Add<StaysUpright>();
        shadow.AddPicture(picture, order: 2);
    }

    /// <param name="end">1 for blue's, -1 for red's.</param>
    private static SoccerGoal AddGoal(SceneObject root, SoccerController soccer, int end)
    {
        var item = new SceneObject("Goal", root);
        item.Transform.Position2D = new Vector2(0, end * (Quilt.HalfLength + BallRadius + 0.5f));
        item.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(2 * Quilt.HalfGoal, 1);
        });
        return item.Add<SoccerGoal>(goal =>
        {
            goal.soccerController = soccer;
            goal.isBottom = end < 0;
            goal.edge = end * Quilt.HalfLength;
            goal.Area = Rect.Around(new Vector2(0, end * 5.8f), new Vector2(5, 1.6f));
            goal.Fluff = AddFluff(root, soccer.ball, goal, end);
        });
    }

    private static PocketFluff AddFluff(SceneObject root, SoccerBall ball, SoccerGoal goal, int end)
    {
        var item = root.AddItem(0, end * (Quilt.HalfLength + Quilt.GoalDepth / 2));
        item.Add<StaysUpright>();
        var figure = item.AddFigure("soccer_stars/fluff", order: 44, face: new Vector2(0, 0.15f), faceSize: 0.9f);
        figure.Eyes.Target = ball.Transform;
        figure.Eyes.Head = null;
        return item.Add<PocketFluff>(fluff =>
        {
            fluff.Pocket = goal;
            fluff.Figure = figure;
            fluff.Mouth = figure.Eyes.AddMouth();
            fluff.Maw = Sprite.Load("soccer_stars/maw");
            fluff.Sweet = ball.Transform;
            fluff.Reach = Quilt.HalfGoal - 0.7f;
            fluff.Crumbs = item.AddBurst(ParticleShape.Dot, 6, order: 50, Palette.Leaf.Shade, Color.White);
            fluff.MunchSound = Voices.Munch();
            fluff.BurpSound = Voices.Burp(Head.Big).And(Crowds.Laugh(), after: 0.25f);
        });
    }

    private static SoccerBot AddBot(SceneObject root, SoccerController soccer) => new SceneObject("Computer", root).Add<SoccerBot>(bot =>
    {
        bot.soccerController = soccer;
        bot.ball = soccer.ball;
        bot.players = soccer.players.FindAll(disc => disc.player == Player.BLUE);
        bot.easyAngleRange = 40;
        bot.mediumAngleRange = 4;
        bot.hardAngleRange = 0.2f;
        bot.Search = new KickSearch(soccer.ball, bot.players)
        {
            Goals = [new(-1.6f, -Quilt.HalfLength), new(0, -Quilt.HalfLength), new(1.6f, -Quilt.HalfLength)],
            leftWall = -Quilt.HalfWidth,
            rightWall = Quilt.HalfWidth,
            rayMask = Layers.Mask("Solid"),
            wallKickUpCorrection = 0.4f,
            minimumScore = 0.6f,
        };
    });
}
