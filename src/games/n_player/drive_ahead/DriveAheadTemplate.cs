/*
 * Lists the game in the catalogue and builds its scene. Entry holds what the menu shows, while
 * Build puts camera, controller, water, fences and panel under one root. Build also gives the
 * controller its settings and one template for each plan in Arenas.All. Wheels and engine sounds
 * later read those settings through DriveAheadController.Instance, so the numbers in
 * CreateSettings are where driving, flood, bots and sounds are tuned.
 */
namespace Corvane.NPlayers.DriveAhead;

/// <summary>A half-built house, in which a dumper and a forklift fight.</summary>
internal static partial class DriveAheadTemplate
{
    private const string Folder = "drive_ahead";
    private const string GroundLayer = "Ground";

    /// <summary>Width of the view, which lies on its side.</summary>
    private const float Width = 18;

    /// <summary>
    /// Drawing orders from back to front, where a larger number covers a smaller one: water at 40
    /// hides a car at 10, but pedals at 60 stay in view above the water.
    /// </summary>
    private const int PlaceOrder = -20;
    private const int ArenaOrder = 0;
    private const int FenceOrder = 5;
    private const int CarOrder = 10;
    private const int WaterOrder = 40;
    private const int PedalOrder = 60;
    private const int EffectOrder = 90;
    private const int PanelOrder = 150;

    /// <summary>
    /// The text promises that three hits win. Nothing ties it to scoreToWin in Build, so the two
    /// have to be changed together.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "49_DRIVEAHEAD",
        prefabName = "DriveAhead",
        nome = new StringaTradotta("Hard Hats"),
        descrizione = new StringaTradotta("The hats are far too small, and help nobody."),
        instructions = new StringaTradotta("Hold left or right to drive. Full speed lifts your front: land it on the other driver’s head. Mind your own. Three hits win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("DriveAhead")]
    private static void Build(SceneObject root)
    {
        // Gravity belongs to the physics world and not to the root, so torques and hats are tuned
        // against it. A hat popped at speed 9 rises about 81 / 28 = 2.9 units.
        Physics2D.Gravity = new Vector2(0, -14);
        var camera = root.AddCamera(Palette.Floors.Sky, Width);
        camera.Transform.Angle = -90;
        root.Add<DriveAheadController>(game =>
        {
            game.scoreToWin = 3;
            game.driveAheadSettings = CreateSettings();
            // The cameraman sits on the camera's own object, but the pedals are added to the root
            // and it only holds a reference to them.
            game.Cameraman = camera.Owner.Add<Cameraman>(cameraman => cameraman.Pedals = AddPedals(root));
            game.parentObject = new SceneObject("Arena", root);
            // Each lambda keeps its own plan and passes it to BuildArena with the object to fill,
            // so a plan added to Arenas.All joins the list without a change here.
            game.arenaPrefabs = [.. Arenas.All.Select(plan => new Template(plan.Name, arena => BuildArena(arena, plan)))];
            game.waterObject = AddWater(root);
            game.FloodSound = Signals.TimeShort();
            AddFence(root, -1);
            AddFence(root, 1);
            game.blackPanel = AddPanel(root);
        });
    }

    /// <summary>A hard hat that was hit.</summary>
    private static Recipe SmallPan() => Things.Pan().Pitched(1.7f);

    /// <summary>
    /// The three difficulties don't rise evenly, so don't sort or interpolate them. From easy to
    /// hard the tolerance in the air falls from 25 to 15 to 8, while the one on the ground grows
    /// from 20 to 24 to 30, and medium has more vehicleTorque (1450) than hard (940). EngineSound
    /// also reads engineVolumeTransitionSpeed, which isn't set here and keeps its default.
    /// </summary>
    private static DriveAheadSettings CreateSettings() => new()
    {
        slowMotionScale = 0.25f,
        floodStartTimer = 12,
        floodSpeed = 0.8f,
        waterInitialLevel = -4.7f,
        roundFadeOutDuration = 0.25f,
        wheelTorque = 110,
        vehicleTorque = 1300,
        vehicleMaxAngularVelocity = 130,
        wheelsMaxAngularVelocity = 1000,
        winnerParticleDelay = 0.35f,
        hitEffectSizeMultiplier = 0.5f,
        buttonPressedColorMultiplier = 0.85f,
        easy = new BotDifficultyDefinition
        {
            rotationToleranceToStabilizeOnAir = 25,
            rotationToleranceToStabilizeOnGround = 20,
            holeDetectionRadius = 1,
            brakingAreaDetectionRadius = 1,
            wheelSpeed = 85,
            vehicleTorque = 800,
            vehicleMaxAngularVelocity = 110,
            wheelsMaxAngularVelocity = 700,
        },
        medium = new BotDifficultyDefinition
        {
            rotationToleranceToStabilizeOnAir = 15,
            rotationToleranceToStabilizeOnGround = 24,
            holeDetectionRadius = 1.2f,
            brakingAreaDetectionRadius = 1.2f,
            wheelSpeed = 95,
            vehicleTorque = 1450,
            vehicleMaxAngularVelocity = 120,
            wheelsMaxAngularVelocity = 1000,
        },
        hard = new BotDifficultyDefinition
        {
            rotationToleranceToStabilizeOnAir = 8,
            rotationToleranceToStabilizeOnGround = 30,
            holeDetectionRadius = 1.4f,
            brakingAreaDetectionRadius = 1.4f,
            wheelSpeed = 92,
            vehicleTorque = 940,
            vehicleMaxAngularVelocity = 130,
            wheelsMaxAngularVelocity = 1000,
        },
        minimumImpactForceToPlayWheelSound = 3,
        maxIdleVolume = 0.1f,
        maxAccelerationVolume = 0.35f,
        idleSound = Things.Motor().Pitched(0.55f).LowPass(900),
        accelerationSound = Things.Motor(),
        headCrashSound = Things.WhackNow(),
        offscreenExplosionSound = Elements.Explosion(),
        pointAwardedSound = Things.CarHorn(),
        splashSound = Elements.Splash().Pitched(0.8f).And(Elements.Plunge().Pitched(0.6f), volume: 0.7f),
        carLandSound = Things.ThudNow(),
    };
}
