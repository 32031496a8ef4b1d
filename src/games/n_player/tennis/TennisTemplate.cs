/*
 * Enters the game in the catalogue and builds its scene. Build sets the physics and the camera,
 * then fills in the controller, and the order there matters: the ball comes first, because the
 * eyes of pigs and meerkats take it as their target, and both players must exist before they are
 * made each other's opponent. The buttons come last, since they write their input into the
 * finished controller.
 */
namespace Corvane.NPlayers.Tennis;

internal static partial class TennisTemplate
{
    public const float BallRadius = 0.3f;
    public const int DustOrder = 5;
    public const int HitOrder = 25;

    private const string Folder = "tennis";

    /// <summary>From the playfield's lower end to its upper one: the field lies on its side, so it is that wide.</summary>
    private const float Width = 12.8f;

    private const float LawnHeight = -2.78f;
    private const float ShadowHeight = LawnHeight - 0.03f;

    // What bounces off what.
    private const string CourtLayer = "Court";
    private const string BallLayer = "Ball";
    private const string PigLayer = "Pig";

    /// <summary>
    /// From back to front. Meerkats are partly hidden by the garden, the smash sign lies under pigs
    /// and ball, and the trees cover the ball, so that it sinks into the leaves.
    /// </summary>
    private const int MeerkatOrder = -15;
    private const int GardenOrder = -10;
    private const int ShadowOrder = 0;
    private const int SignOrder = 10;
    private const int PigOrder = 20;
    private const int BallOrder = 30;
    private const int TreeOrder = 40;
    private const int LeafOrder = 50;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "61_TENNIS",
        prefabName = "Tennis",
        nome = new StringaTradotta("Jump Tennis"),
        descrizione = new StringaTradotta("Pigs might fly. These two have a match to win."),
        instructions = new StringaTradotta("Tap to flap, also in the air. Meet the ball with the orange middle of your racket for a smash. Five points win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("Tennis")]
    internal static void Build(SceneObject root)
    {
        Physics2D.Gravity = new Vector2(0, -5);
        // Keeps the pig's solid box from bouncing the ball away; a player meets the ball through
        // the triggers of AddRacket alone.
        Physics2D.IgnoreLayers(Layers.Get(PigLayer), Layers.Get(BallLayer));
        var camera = root.AddCamera(Palette.Floors.Sky, Width);
        camera.Transform.Angle = -90;
        var game = root.Add<ControllerTennis>(game =>
        {
            // The instructions in Entry name this number too, so change both together.
            game.scoreToWin = 5;
            // PlayBot picks its strength between the two ends of an interval and makes 0.4 + 0.6 ×
            // strength its accuracy: 0.4 to 0.58 for this one, 0.79 to 0.91 for the hard one.
            game.difficultyInvervalEasy = new Vector2(0, 0.3f);
            game.difficultyInvervalMedium = new Vector2(0.4f, 0.65f);
            game.difficultyInvervalHard = new Vector2(0.65f, 0.85f);
            game.startingServPower = 7.5f;
            game.serveDelay = 0.3f;
            game.servesPerTurn = 1;
            game.minmumBallSpeedx = 4.5f;
            game.rackeSizePerDifficulty = new Vector3(1.2f, 1.1f, 1.1f);
            // HitBall flattens shots with this. A ball met 0.15 ahead of the strings and 0.5 above
            // their middle goes 0.5 × 0.18 = 0.09 up for 0.15 forward, about 31 degrees.
            game.hitAngleMultiplier = 0.18f;
            game.tapJumpInput = true;
            game.scoringSound = Crowds.Cheer();
            game.HeadSound = Elements.Swish().Pitched(0.7f);

            game.gameCamera = camera;
            game.ball = AddBall(root, game);
            game.players = new(side => AddPlayer(root, game, side));
            game.redPlayer.opponent = game.bluePlayer;
            game.bluePlayer.opponent = game.redPlayer;
            game.ballServPos = new(side => root.AddPoint(-side.Forward * ServeX, ServeHeight));
            game.SmashSign = AddSmashSign(root);
            AddGarden(root, game);
        });

        AddButton(root, Side.Red, game, isPressed => game.redInput = isPressed);
        AddButton(root, Side.Blue, game, isPressed => game.blueInput = isPressed);
    }

    /// <summary>A tap counts even when it ends before the next frame.</summary>
    private static void AddButton(SceneObject root, Side side, ControllerTennis game, Action<bool> press)
    {
        root.AddSingleButton(side, _ => press(true)).eventiTocco.onRelease += _ =>
        {
            // With tapJumpInput on, as Build sets it, letting go leaves the input true for the
            // code that reads it.
            if (!game.tapJumpInput) press(false);
        };
        root.AddJumpKey(side);
    }
}
