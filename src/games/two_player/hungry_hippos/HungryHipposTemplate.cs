namespace Corvane.Lumira.HungryHippos;

/// <summary>An old harbour in the ice, with a perch for a pelican at either end.</summary>
internal static partial class HungryHipposTemplate
{
    private const string Folder = "hungry_hippos";

    private const int WaterOrder = -15;
    private const int LaneOrder = -12;
    private const int PerchOrder = -5;
    private const int FishOrder = 0;
    private const int BodyOrder = 20;
    private const int NeckOrder = 30;
    private const int HeadOrder = 40;
    private const int SplashOrder = 60;
    private const int QuayOrder = 70;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "88_HUNGRYHIPPOS",
        prefabName = "HungryHippos",
        nome = new StringaTradotta("Gulp"),
        descrizione = new StringaTradotta("Two pelicans without manners: beak first, look later."),
        instructions = new StringaTradotta("Tap when fish of your colour swim before your beak, and it shoots out. A wrong one costs a point. Twelve points win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("HungryHippos")]
    private static void Build(SceneObject root)
    {
        Physics2D.BounceThreshold = 0.1f;
        var camera = root.AddCamera(Palette.Floors.Ice);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(4.9f, 9.95f)));
        root.Add<ControllerHungryHippos>(game =>
        {
            game.maxScore = 12;
            game.scoreForEatingRightBall = 1;
            game.punishmentForEatingWrongBall = -1;
            game.Harbour = AddHarbour(root);
            game._hippos = new(side => AddPelican(root, game, side));

            game._ballPrefab = new(FishTemplate);
            game._ballsSpawnLocations = [.. SpawnPlaces.Select(place => root.AddPoint(place.X, place.Y))];
            game._spawnABallEverySeconds = 0.35f;
            game.maxBallCount = 10;
            game.maxBallDifference = 1;
            game._initializeSpeed = new Vector2(1.2f, 2.2f);
            game._randomSpeedAddToBalls = 1;
            game._randomSpeedAddTempo = 1.4f;
            game._speedLimit = 1.2f;
            game.minimumBallCountNeededForRandomSpeedsToStart = 2;

            // How seldom the computer errs: at 1 never.
            game.intervalloDifficoltaEasy = new Vector2(0.65f, 0.82f);
            game.intervalloDifficoltaMedium = new Vector2(0.92f, 0.98f);
            game.intervalloDifficoltaHard = new Vector2(1);
            game.cpuMinimumDelayBetweenEachAttemptEasy = 2;
            game.cpuMinimumDelayBetweenEachAttemptMedium = 0.25f;
            game.cpuMinimumDelayBetweenEachAttemptHard = 0;
            game.overlapPostion = new Vector2(0, PerchPlace - 2.5f);
            game.overlapSpace = new Vector2(0.45f, 2);
        });
    }
}
