namespace Corvane.NPlayers.SoccerPhysics;

internal static partial class SoccerPhysicsTemplate
{
    public const float Ground = -2.4f;
    public const int DustOrder = 45;

    /// <summary>Behind the ball, and before who kicks it.</summary>
    public const int BurstOrder = 26;

    private const string Folder = "soccer_physics";

    /// <summary>From the playfield's lower end to its upper one: the field lies on its side, so it is that wide.</summary>
    private const float Width = 12.8f;

    // What touches what: goals and balls, fences and figures, legs and balls only.
    private const string GymLayer = "Gym";
    private const string GoalLayer = "Goal";
    private const string FenceLayer = "Fence";
    private const string FigureLayer = "Figure";
    private const string LegLayer = "Leg";
    private const string BallLayer = "Ball";

    private const int LinesOrder = -15;
    private const int ArrowOrder = -12;
    private const int CaretakerOrder = -10;
    private const int ShadowOrder = -5;
    private const int GoalBackOrder = 0;
    private const int FigureOrder = 10;
    private const int BallOrder = 30;
    private const int GoalFrontOrder = 40;
    private const int EndsOrder = 50;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "73_SOCCER_PHYSICS",
        prefabName = "SoccerPhysics",
        nome = new StringaTradotta("Wobble Football"),
        descrizione = new StringaTradotta("Always falling, never down. Five sports, and good at none."),
        instructions = new StringaTradotta("Tap as the ball comes: you leap and kick. Get it into the goal in your colour. Three goals win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("SoccerPhysics")]
    internal static void Build(SceneObject root)
    {
        Physics2D.Gravity = new Vector2(0, -18);
        SeparateLayers();
        var camera = root.AddCamera(Palette.Floors.Butter, Width);
        camera.Transform.Angle = -90;
        var game = root.Add<SoccerPhysicsController>(game =>
        {
            game.scoreToWin = 3;
            game.aimAssistRatio = new Vector3(0.6f, 0.5f, 0.1f);
            game.defaultAimAssistRatio = 1;
            game.slowMotionTimeScale = 0.25f;
            game.resetDuration = 1.2f;
            game.ballStartPosition = new Vector2(0, 2.6f);
            game.ballXAxisSpawnOffset = 1;
            game.ballXLimit = 7;
            game.ballStartDirectionVelocity = 1.5f;
            game.botSettings = BotSettings();
            game.goalSound = Crowds.Laugh();
            game.ballOutSound = Things.Whistle();
            game.Camera = camera;
        });
        AddGym(root);
        game.Caretaker = AddCaretaker(root);
        game.Arrows = [root.AddGoalArrow(Side.Red, new(-2.6f, 2.7f), angle: -90, ArrowOrder), root.AddGoalArrow(Side.Blue, new(2.6f, 2.2f), angle: 90, ArrowOrder)];
        game.gameModes = AddModes(root, game);

        // Which of them comes first in every hook, and in the solver, must favour neither.
        var first = Randomness.Value < 0.5f ? Side.Red : Side.Blue;
        game.Figures =
        [
            AddFigure(root, game, first, KeeperX, 0), AddFigure(root, game, first.Other, KeeperX, 1),
            AddFigure(root, game, first, KickerX, 2), AddFigure(root, game, first.Other, KickerX, 3),
        ];
        root.AddSingleButton(Side.Red, _ => game.Press(Side.Red), _ => game.Release(Side.Red), HandGesture.Tap);
        root.AddSingleButton(Side.Blue, _ => game.Press(Side.Blue), _ => game.Release(Side.Blue), HandGesture.Tap);
        root.AddJumpKey(Side.Red);
        root.AddJumpKey(Side.Blue);
    }

    private static void SeparateLayers()
    {
        foreach (var (a, b) in new[]
        {
            (GoalLayer, FigureLayer), (GoalLayer, LegLayer), (FenceLayer, BallLayer), (FenceLayer, LegLayer),
            (LegLayer, GymLayer), (LegLayer, FigureLayer), (LegLayer, LegLayer),
        })
        {
            Physics2D.IgnoreLayers(Layers.Get(a), Layers.Get(b));
        }
    }
}
