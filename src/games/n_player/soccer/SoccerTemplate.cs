using Corvane.Shared.NPlayers;

namespace Corvane.Norvik.SoccerStars;

internal static class SoccerTemplate
{
    /// <summary>The pictures' own pixels a unit: the camera's sixteen units are the playfield's 1280 pixels.</summary>
    private const float PixelsPerUnit = 80;

    private const float DiscRadius = 0.475f;
    private const float BallRadius = 0.3f;
    private const float MaxPull = 2.7f;

    private static readonly Material2D Wood = new(friction: 0, bounce: 0.85f);
    private static readonly Material2D Leather = new(friction: 0, bounce: 0.85f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "16_SOCCERSTARS",
        prefabName = "Soccer",
        nome = new StringaTradotta("Soccer_Nome", ("en", "Disc Football")),
        descrizione = new StringaTradotta("Soccer_Descrizione", ("en", "Pull back a disc, let go and shoot the ball into the other goal.")),
        istruzioni = new StringaTradotta("Soccer_Istruzioni", ("en", "Take turns: pull one of your discs back like a sling and let go. Three goals win, or the lead after forty shots.")),
        immagineHeader = Sprite.Load("soccer/header"),
        immagineInGioco = Sprite.Load("soccer/play"),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
        useSameSideTurnAnimation = true,
    };

    [Template("Soccer")]
    internal static void Build(SceneObject root)
    {
        var camera = new SceneObject("Camera", root).Add<Camera>(c => (c.Size, c.Background) = (8, Palette.Floors.Shell.Base));
        AddPicture(new SceneObject("Floor", root), "floor", order: -20);
        var table = new SceneObject("Table", root) { Layer = Layers.Get("Solid") };
        AddPicture(table, "table", order: -10);
        table.Add<PolygonCollider2D>(rail => (rail.Outlines, rail.Material) = ([.. Pitch.Rail()], Wood));

        var controller = root.Add<SoccerController>(soccer =>
        {
            (soccer.scoreToWin, soccer.mostThrows) = (3, 40);
            soccer.delayBetweenGoalAndReset = 1.6f;
            soccer.delayBetweenLastGoalAndVictoryScreen = 1.6f;
            (soccer.slowSpeedLimit, soccer.slowSpeedReduction, soccer.longestThrow) = (1.4f, 0.9f, 6);
            (soccer.movePlayerDuration, soccer.changeColorSpeed) = (0.5f, 5);
            soccer.formations = Pitch.Formations;
            soccer.goalSound = Jingles.Referee().With(Sounds.Cheer(), after: 0.1f).With(Jingles.ShortFanfare().WithVolume(0.7f), after: 0.3f);
            soccer.ownGoalSound = Jingles.Referee().With(Jingles.ChimeDown(), after: 0.4f);
            soccer.lastWhistleSound = Jingles.Referee().With(Jingles.Referee(0.9f), after: 0.6f);

            (soccer.mainCamera, soccer.cameraShaker) = (camera, camera.Owner.Add<Shaker>());
            soccer.announcement = AddAnnouncement(root);
            soccer.ball = AddBall(root, soccer);
            for (var i = 0; i < 10; i++) soccer.players.Add(AddDisc(root, soccer, i < 5 ? Player.RED : Player.BLUE));
            soccer.goalTop = AddGoal(root, soccer, end: 1);
            soccer.goalBottom = AddGoal(root, soccer, end: -1);
            soccer.bot = AddBot(root, soccer);
        });

        foreach (var side in new[] { Side.Red, Side.Blue })
        {
            root.Add<PullKeys>(hand => (hand.Side, hand.Choices, hand.Reach) = (side, () => controller.choices, MaxPull * PixelsPerUnit));
        }
    }

    private static Announcement AddAnnouncement(SceneObject root)
    {
        var item = new SceneObject("Announcement", root);
        item.Add<Transizione>();
        item.Active = false;
        return item.Add<Announcement>();
    }

    private static SoccerBall AddBall(SceneObject root, SoccerController soccer)
    {
        var item = AddBody(root, "Ball", BallRadius, mass: 0.5f, drag: 0.65f, Leather);
        AddPicture(new SceneObject("Shadow", item), "ball-shadow", order: 2);
        var mesh = new SceneObject("Mesh", item);
        mesh.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.SortingOrder) = (FootballMesh.Create(BallRadius), 45));
        return item.Add<SoccerBall>(ball =>
        {
            (ball.radius, ball.soccerController, ball.ball3D) = (BallRadius, soccer, mesh.Transform);
            (ball.hitPlayerSound, ball.hitWallSound) = (Sounds.Bounce(1.4f).With(Sounds.Tap()), Sounds.Bounce());
            ball.trailRenderer = new SceneObject("Trail", item).Add<TrailRenderer>(trail =>
            {
                (trail.StartWidth, trail.EndWidth, trail.Lifetime, trail.SortingOrder) = (1.7f * BallRadius, 0.1f, 0.25f, 1);
                (trail.StartColor, trail.EndColor) = (Color.White.WithAlpha(0.5f), Color.Clear);
            });
        });
    }

    private static SoccerPlayer AddDisc(SceneObject root, SoccerController soccer, Player side)
    {
        var item = AddBody(root, "Disc", DiscRadius, mass: 1, drag: 1.1f, Leather);
        item.Layer = Layers.Get("Solid");
        var highlight = new SceneObject("Highlight", item);
        AddPicture(highlight, "highlight", order: 3);
        highlight.Add<Rotazione>(turn => turn.rotazione = new Vector3(0, 0, 0.5f));
        highlight.Active = false;

        AddPicture(new SceneObject("Shadow", item), "disc-shadow", order: 2);
        var figure = new SceneObject("Figure", item);
        var group = figure.Add<SortingGroup>();
        AddPicture(figure, side == Player.RED ? "disc-red" : "disc-blue", order: 0);
        var face = new SceneObject("Face", figure);
        (face.Transform.LocalPosition, face.Transform.LocalScale) = (new Vector3(0, 0.08f, 0), new Vector3(0.75f));
        var aim = AddAim(item, figure);
        return item.Add<SoccerPlayer>(disc =>
        {
            (disc.player, disc.radius, disc.soccerController) = (side, DiscRadius, soccer);
            (disc.distanceIgnore, disc.maxDragDistance, disc.maxThrowForce) = (0.85f, MaxPull, 16);
            disc.cameraSizeCurve = Curve.Smooth((0.55f, 8), (1, 8.6f));
            (disc.hitPlayerSound, disc.hitWallSound, disc.throwSound) = (Sounds.Clack(0.8f), Sounds.Knock(), Sounds.Twang());
            (disc.figure, disc.highlight, disc.aim) = (group, highlight, aim);
            disc.eyes = face.Add<Eyes>(eyes => (eyes.Target, eyes.SortingOrder) = (soccer.ball.Transform, 1));
        });
    }

    private static SoccerAim AddAim(SceneObject disc, SceneObject figure)
    {
        var item = new SceneObject("Aim", disc);
        item.Active = false;
        return item.Add<SoccerAim>(aim =>
        {
            (aim.figure, aim.tipPicture, aim.circlePicture) = (figure.Transform, Load("arrow"), Load("ring"));
            (aim.weakColor, aim.strongColor) = (Palette.Sun.Glint, Palette.Tangerine.Base);
            (aim.maxFrontLength, aim.maxCircleScale) = (MaxPull, 1.5f);
        });
    }

    /// <param name="end">1 for blue's, -1 for red's.</param>
    private static SoccerGoal AddGoal(SceneObject root, SoccerController soccer, int end)
    {
        var item = new SceneObject("Goal", root);
        item.Transform.Position2D = new Vector2(0, end * (Pitch.HalfLength + BallRadius + 0.5f));
        item.Add<BoxCollider2D>(box => (box.IsTrigger, box.Size) = (true, new Vector2(2 * Pitch.HalfGoal, 1)));
        return item.Add<SoccerGoal>(goal =>
        {
            (goal.soccerController, goal.isBottom, goal.edge) = (soccer, end < 0, end * Pitch.HalfLength);
            goal.area = Rect.Around(new Vector2(0, end * 3.4f), new Vector2(4, 1.2f));
        });
    }

    private static SoccerBot AddBot(SceneObject root, SoccerController soccer) => new SceneObject("Computer", root).Add<SoccerBot>(bot =>
    {
        (bot.soccerController, bot.ball) = (soccer, soccer.ball);
        bot.players = soccer.players.FindAll(disc => disc.player == Player.BLUE);
        (bot.easyAngleRange, bot.mediumAngleRange, bot.hardAngleRange) = (28, 10, 3);
        bot.search = new KickSearch(soccer.ball, bot.players)
        {
            goals = [new(-0.8f, -Pitch.HalfLength), new(0, -Pitch.HalfLength), new(0.8f, -Pitch.HalfLength)],
            leftWall = -Pitch.HalfWidth,
            rightWall = Pitch.HalfWidth,
            rayMask = Layers.Mask("Solid"),
            wallKickUpCorrection = 0.4f,
            minimumScore = 0.3f,
        };
    });

    private static SceneObject AddBody(SceneObject root, string name, float radius, float mass, float drag, Material2D surface)
    {
        var item = new SceneObject(name, root);
        item.Add<Body2D>(body => (body.Mass, body.Drag, body.GravityScale, body.Material) = (mass, drag, 0, surface));
        item.Add<CircleCollider2D>(circle => circle.Radius = radius);
        return item;
    }

    private static void AddPicture(SceneObject item, string name, int order) =>
        item.AddSprite(Load(name), order);

    private static Sprite Load(string name) => Sprite.Load($"soccer/{name}", PixelsPerUnit);
}
