namespace Corvane.NPlayers.BallHit;

/// <summary>A paddling pool on the beach, seen from above.</summary>
internal static partial class BallHitTemplate
{
    private const string Folder = "ball_hit";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 25.6f;

    private const int DuneOrder = -20;
    private const int PoolOrder = -10;
    private const int AimOrder = -4;
    private const int GoalOrder = 0;
    private const int TongueOrder = 2;
    private const int BallOrder = 10;
    private const int DuckOrder = 20;
    private const int BulletOrder = 30;
    private const int SplashOrder = 35;
    private const int DizzyOrder = 40;
    private const int BeachOrder = 50;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "71_BALLHIT",
        prefabName = "BallHit",
        nome = new StringaTradotta("Beach Blast"),
        descrizione = new StringaTradotta("Rubber ducks get dizzy, too. And dizzy ducks spit."),
        instructions = new StringaTradotta("Tap while its cheeks are full: your duck spits where it looks. Get the ball past the other duck and into the mouth behind it. Three goals win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("BallHit")]
    internal static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Butter, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(11.9f, 23.6f)));
        AddBeach(root);
        var goals = new[] { AddGoal(root, Side.Blue), AddGoal(root, Side.Red) };
        root.Add<BallHitController>(game =>
        {
            game.scoreToWin = 3;
            game.timeToRestartMatch = 0.6f;
            game.timeToReArmCannon = 0.6f;
            game.winScreenCallbackTime = 2;
            game.gameCamera = camera;
            game.beachBallHandler = AddBall(root, game, goals);
            game.Lifeguard = AddLifeguard(root, game);
            var splashes = AddSplashes(root);
            game.redCannon = AddDuck(root, game, Side.Red, splashes);
            game.blueCannon = AddDuck(root, game, Side.Blue, splashes);
            game.cannonMovementHandler = root.Add<CannonMovementHandler>(turning =>
            {
                turning.spinSpeed = 0.6f;
                turning.cannons = [game.redCannon, game.blueCannon];
            });
            AddComputer(game, goals[0]);
        });
    }
}
