/*
 * Builds the football table, its pieces and the controller that joins them. Nearly all of it
 * happens inside the controller's callback, in an order that matters: the counter reads
 * MostThrows, the discs look at the ball, and the computer picks its own from the list of discs.
 * Only the keys come later, because they need the finished controller. Pieces, goals and computer
 * each get a reference to the controller, which holds them in turn.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Norvik.SoccerStars;

internal static class SoccerTemplate
{
    private const float DiscRadius = 0.55f;
    private const float BallRadius = 0.35f;
    /// <summary>
    /// In units. Discs, their aim and the keys all take their limit from here, so that a pull ends
    /// at the same length for each of them.
    /// </summary>
    private const float MaxPull = 2.7f;

    /// <summary>
    /// Without friction a contact gives a round body no spin, and a bounce keeps the speed along
    /// the wall. Slowing down is left to each body's drag.
    /// </summary>
    private static readonly Material2D Wood = new(friction: 0, bounce: 0.85f);
    private static readonly Material2D Leather = new(friction: 0, bounce: 0.85f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "16_SOCCERSTARS",
        prefabName = "Soccer",
        nome = new StringaTradotta("Disc Football"),
        descrizione = new StringaTradotta("Ten players, one ball, and not a leg between them."),
        instructions = new StringaTradotta("Take turns: pull a disc back like a sling and let go. Two goals win. When the shots run out, whoever leads wins."),
        immagineHeader = Sprite.Load("soccer/header"),
        instructionPicture = Sprite.Load("soccer/play"),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Soccer")]
    internal static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, height: 16);
        camera.LiesDown = true;
        root.AddFloor("soccer/floor");
        // Table and discs are on the layer that the computer's rays are masked to. The ball is not
        // put there, so it doesn't block its own path.
        var table = new SceneObject("Table", root) { Layer = Layers.Get("Solid") };
        table.AddThickPicture("soccer/table", order: -10, thickness: 0.15f);
        table.AddRail(new Vector2(Pitch.HalfWidth, Pitch.HalfLength), corner: 0.8f, Pitch.HalfGoal, goalDepth: 0.65f, Wood);

        var controller = root.Add<SoccerController>(soccer =>
        {
            soccer.scoreToWin = 2;
            soccer.MostThrows = 24;
            soccer.delayBetweenGoalAndReset = 1.6f;
            soccer.delayBetweenLastGoalAndVictoryScreen = 1.6f;
            soccer.slowSpeedLimit = 1.4f;
            soccer.slowSpeedReduction = 0.9f;
            soccer.LongestThrow = 6;
            soccer.movePlayerDuration = 0.5f;
            soccer.formations = Pitch.Formations;
            soccer.goalSound = Things.Whistle().And(Crowds.Cheer(), after: 0.5f);
            soccer.ownGoalSound = Things.Whistle(0.3f).And(Crowds.Laugh(), after: 0.4f);
            soccer.FewThrowsSound = Signals.TimeShort();
            soccer.LastWhistleSound = Things.Whistle(0.3f).With(Things.Whistle(1.2f), after: 0.45f);

            soccer.mainCamera = camera;
            soccer.Counter = AddCounter(root, soccer.MostThrows);
            soccer.ball = AddBall(root, soccer);
            // The first five are red and the other five blue, as many as a formation has places.
            for (var i = 0; i < 10; i++) soccer.players.Add(AddDisc(root, soccer, i < 5 ? Player.RED : Player.BLUE));
            soccer.goalTop = AddGoal(root, soccer, end: 1);
            soccer.goalBottom = AddGoal(root, soccer, end: -1);
            soccer.bot = AddBot(root, soccer);
        });

        foreach (var side in new[] { Side.Red, Side.Blue })
        {
            root.Add<PullKeys>(hand =>
            {
                hand.Side = side;
                // Asked anew through the controller at each call, as the choices may change during
                // play. A list taken here would stay as it was at the start.
                hand.Choices = () => controller.Choices;
                hand.Reach = MaxPull * root.PixelsPerUnit();
            });
        }
    }

    private static TextRenderer AddCounter(SceneObject root, int throws) => new SceneObject("Counter", root).Add<TextRenderer>(counter =>
    {
        counter.Text = $"{throws}";
        counter.Size = 1.6f;
        counter.Color = Color.White.WithAlpha(0.6f);
        counter.SortingOrder = -9;
    });

    private static SoccerBall AddBall(SceneObject root, SoccerController soccer)
    {
        var item = new SceneObject("Ball", root);
        // Half a disc's mass and less drag, so it leaves fast and rolls on. With a bounce of 0.85,
        // a head-on hit sends it off at 1.85 × 1 / 1.5, about 1.23 times the disc's speed.
        item.AddDisc(BallRadius, mass: 0.5f, drag: 0.5f, Leather);
        AddShadow(item, "soccer/ball-shadow");
        var mesh = item.AddRollingMesh(FootballMesh.Create(BallRadius), BallRadius, order: 45);
        return item.Add<SoccerBall>(ball =>
        {
            ball.radius = BallRadius;
            ball.soccerController = soccer;
            ball.ball3D = mesh;
            ball.HitPlayerSound = Things.Bounce().Pitched(1.1f);
            ball.HitWallSound = Things.Bounce();
            ball.trailRenderer = item.AddTrail(1.7f * BallRadius, Color.White, order: 1);
        });
    }

    private static SoccerPlayer AddDisc(SceneObject root, SoccerController soccer, Player side)
    {
        var item = new SceneObject("Disc", root) { Layer = Layers.Get("Solid") };
        item.AddDisc(DiscRadius, mass: 1, drag: 1.1f, Leather);
        var highlight = new SceneObject("Highlight", item);
        highlight.AddPicture("soccer/highlight", order: 3);
        highlight.Add<Rotazione>(turn => turn.rotazione = new Vector3(0, 0, 0.5f));
        highlight.Active = false;

        AddShadow(item, "soccer/disc-shadow");
        var figure = item.AddFigure("soccer/disc", order: 30, side.Side);
        figure.Owner.Add<StaysUpright>();
        figure.Eyes.Target = soccer.ball.Transform;
        return item.Add<SoccerPlayer>(disc =>
        {
            disc.player = side;
            disc.radius = DiscRadius;
            disc.soccerController = soccer;
            disc.distanceIgnore = 0.85f;
            disc.maxDragDistance = MaxPull;
            disc.maxThrowForce = 16;
            // 8 is half of the camera's height of 16, so the curve starts from the resting view
            // and widens to 8.6.
            disc.cameraSizeCurve = Curve.Smooth((0.55f, 8), (1, 8.6f));
            disc.HitPlayerSound = Things.Clack().Pitched(0.8f);
            disc.HitWallSound = Things.Knock();
            disc.ThrowSound = Things.BowString();
            disc.Figure = figure;
            disc.highlight = highlight;
            disc.Aim = item.AddPullAim(DiscRadius, MaxPull, order: 4, aim =>
            {
                // Read from the disc, so distanceIgnore must be set before the aim is added.
                aim.DeadZone = disc.distanceIgnore;
                aim.Figure = figure.Transform;
            });
        });
    }

    private static void AddShadow(SceneObject item, string picture)
    {
        // Stays upright while the body turns, so that the shadow keeps falling the same way.
        var shadow = new SceneObject("Shadow", item);
        shadow.Add<StaysUpright>();
        shadow.AddPicture(picture, order: 2);
    }

    /// <param name="end">1 for blue's, -1 for red's.</param>
    private static SoccerGoal AddGoal(SceneObject root, SoccerController soccer, int end)
    {
        var item = new SceneObject("Goal", root);
        // The centre is at 4.6 + 0.35 + 0.5 = 5.45 and the box is 1 deep, so it begins at 4.95. A
        // ball of radius 0.35 touches that just when its centre is on the goal line at 4.6.
        item.Transform.Position2D = new Vector2(0, end * (Pitch.HalfLength + BallRadius + 0.5f));
        item.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(2 * Pitch.HalfGoal, 1);
        });
        return item.Add<SoccerGoal>(goal =>
        {
            goal.soccerController = soccer;
            goal.isBottom = end < 0;
            // Signed, because SoccerBall.EnterGoal adds the radius outwards: 4.6 + 0.35 = 4.95,
            // where the whole ball is behind the line.
            goal.edge = end * Pitch.HalfLength;
            goal.Area = Rect.Around(new Vector2(0, end * 3.4f), new Vector2(4, 1.2f));
        });
    }

    private static SoccerBot AddBot(SceneObject root, SoccerController soccer) => new SceneObject("Computer", root).Add<SoccerBot>(bot =>
    {
        bot.soccerController = soccer;
        bot.ball = soccer.ball;
        // The computer plays blue. FindAll makes a new list, so a disc added to the controller
        // afterwards would not be in it.
        bot.players = soccer.players.FindAll(disc => disc.player == Player.BLUE);
        bot.easyAngleRange = 40;
        bot.mediumAngleRange = 14;
        bot.hardAngleRange = 3;
        // Searches with the same ball and discs as the bot. Its targets have a negative y, since
        // blue shoots at red's goal, and 0.9 to either side is well within the posts at 1.8.
        bot.Search = new KickSearch(soccer.ball, bot.players)
        {
            Goals = [new(-0.9f, -Pitch.HalfLength), new(0, -Pitch.HalfLength), new(0.9f, -Pitch.HalfLength)],
            leftWall = -Pitch.HalfWidth,
            rightWall = Pitch.HalfWidth,
            rayMask = Layers.Mask("Solid"),
            wallKickUpCorrection = 0.4f,
            minimumScore = 0.3f,
        };
    });
}
