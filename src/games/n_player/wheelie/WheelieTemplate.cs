using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wheelie;

/// <summary>Two promenades along the sea, one above the other, so that both see far ahead.</summary>
internal static partial class WheelieTemplate
{
    private const string Folder = "wheelie";

    /// <summary>Height of the playfield.</summary>
    private const float Height = 12.8f;

    /// <summary>From one promenade to the other.</summary>
    private const float TrackDistance = 5.36f;

    /// <summary>Where the wheels of the red moped stand, and those of somebody who plays alone.</summary>
    private const float RedGround = -4.6f;
    private const float SoloGround = -2;

    /// <summary>What is needed above and below the wheels.</summary>
    private const float Headroom = 4;
    private const float Kerb = 0.68f;

    /// <summary>What somebody who plays alone sees above the wheels in an upright window.</summary>
    private const float SoloSky = 8;

    /// <summary>Half of it, at least.</summary>
    private const float WideWidth = 8.2f;
    private const float SoloWidth = 4.6f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "78_WHEELIE",
        prefabName = "Wheelie",
        nome = new StringaTradotta("Wheelie"),
        descrizione = new StringaTradotta("A wedding cake, a moped, and a gull that believes in you."),
        instructions = new StringaTradotta("Hold gas to lift your front wheel, brake to sink. The yellow arc counts triple; beyond it, the cake falls. 60 points win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        hasSoloMode = true,
    };

    [Template("Wheelie")]
    private static void Build(SceneObject root)
    {
        var isSolo = GameView.instance.playingSoloMode;
        var camera = root.AddCamera(Palette.Floors.Of(Sky), Height);

        // In a wide window it sees farther to both sides, and not another way up.
        camera.LiesDown = camera.StaysUpright = true;
        root.LayOut(isWide => camera.Needs(isSolo
            ? new Rect(-SoloWidth, SoloGround - Kerb, 2 * SoloWidth, Kerb + (isWide ? Headroom : SoloSky))
            : new Rect(-WideWidth, RedGround - Kerb, 2 * WideWidth, Kerb + TrackDistance + Headroom)));
        root.Add<WheelieController>(game =>
        {
            game.settings = CreateSettings();
            game.scoreToWin = 60;
            game.differenceOfScoreForExtremeDifficulty = 20;
            game.difficultyInvervalEasy = new Vector2(0.7f, 0.74f);
            game.difficultyInvervalMedium = game.difficultyInvervalHard = new Vector2(0.85f, 1);
            game.versusTrack = new SceneObject("Both tracks", root);
            game.soloTrackPrefab = new Template("Track", track => AddSoloTrack(game, track, camera));
            AddWater(root, isSolo ? SoloGround : RedGround);
            if (isSolo) return;
            AddTrack(game, game.versusTrack, Side.Red, RedGround);
            game.playerControlsOpponent = AddTrack(game, game.versusTrack, Side.Blue, RedGround + TrackDistance).Buttons;
        });
    }

    private static void AddSoloTrack(WheelieController game, SceneObject track, Camera camera)
    {
        var (bike, buttons) = AddTrack(game, track, Side.Red, SoloGround);
        bike.cameraTransform = camera.Transform;
        var cloud = track.AddItem(0, 0);
        cloud.AddPicture($"{Folder}/cloud", LampOrder + 1);
        var clock = cloud.AddItem(0.07f, -0.09f).Add<TextRenderer>(text =>
        {
            text.Size = 0.8f;
            text.Color = Palette.Plum.Base;
            text.SortingOrder = LampOrder + 2;
        });

        // Where neither the baker nor his moped gets, however far they lean back.
        track.LayOut(isWide => cloud.Transform.LocalPosition = isWide ? new Vector3(3.42f, SoloGround + 3.05f, 0) : new Vector3(0, SoloGround + 5.8f, 0));
        track.Add<WheelieSoloModeController>(time =>
        {
            time.game = game;
            time.bike = bike;
            time.countdownText = clock;
            time.buttons = buttons;
        });
    }

    private static WheelieSettings CreateSettings() => new()
    {
        angleIntervalToWheelie = (22, 47),
        groundedThreshold = 1,
        minimumSpeedToWheelie = 2,
        secondsInWheelieAndScore = Curve.Through((0.6f, 1), (0.65f, 1), (0.75f, 1), (1.2f, 1), (1.7f, 1)),
        superWheelieMultiplier = 3,
        delayToSetScaleZero = 0.58f,
        respawnMovementDuration = 0.3f,
        respawnMovementCurve = Curve.Smooth((0, 0), (1, 1)),
        respawnStartXPosition = -9,
        cameraStartYPosition = 0,
        cameraPosResetCurve = Curve.Smooth((0, 0), (1, 1)),
        acceleration = 3.5f,
        accelerationTimeToWheelie = 0.06f,
        drag = 0.5f,
        brake = 2,
        maxSpeed = 9,
        startSpeed = 5,
        accelerationTorqueAtAngle = Curve.Through((0, 67), (22, 43), (44, 74)),
        dragTorqueAtAngle = Curve.Through((0, 69), (44, 8)),
        brakeTorqueAtAngle = Curve.Through((0, 164), (44, 85)),
        angleAndCameraYPosition = Curve.Through((0, 0), (47, 0.1f)),
        floppyObjectAngleAtBikeAngle = Curve.Through((0, 0), (22, 5), (44, 16)),
        headAngleAtBikeAngle = Curve.Through((0, 0), (22, -10), (34, -10), (44, 10)),
        maxSuspensionCompression = 5,
        maxSuspensionCompressSpeed = 20,
        minSuspensionCompressSpeed = 11,
        suspensionReturnSpeed = 7,
        suspensionBounceCompressionMultiplier = 0.35f,
        weightTransferSpeed = 12,
        catchUpFactor = 0.3f,
        angularDragInAir = 500,
        landingSoundVolumeAtForce = Curve.Through((0, 0.15f), (1, 0.7f)),
        botDecisionInterval = new Vector3(0.162f, 0.163f, 0.1541f),
        botTargetSpeed = new Vector3(3.6f, 5, 5),
        botTargetAngleBias = new Vector3(0.0125f, 0.53f, 0.3775f),
        botComfortAngleDeadZone = new Vector3(0.265f, 0.58f, 1.785f),
        botEdgeGuardSize = new Vector3(0.157f, 1.42f, 0.888f),
        botAngularVelocityThreshold = new Vector3(16.55f, 37, 39.4f),
        botAnglePredictionTime = new Vector3(0.1012f, 0.142f, 0.1307f),
    };
}
