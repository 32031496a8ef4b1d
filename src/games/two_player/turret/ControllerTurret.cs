using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Turret;

/// <summary>
/// An artillery duel over a hill that bursts eat away: hold to stop the barrel and fill the power, let go to fire. Wind
/// bends every shot. Whoever is hit often enough first loses the turret, and the match when the last ball has burst.
/// </summary>
public sealed partial class ControllerTurret : LevelController
{
    private const float VictoryDelay = 1;

    /// <summary>From GO, which still stands for half a second where the card comes.</summary>
    private const float TimeToSeeStartInfo = 1.5f;

    /// <summary>Seconds for which the press that closes the card has to go on to begin a shot.</summary>
    private const float LongestTap = 0.2f;

    private float startInfoSeenAt;

    public PerSide<Transform> turretSpawnPoses { get; set; } = null!;
    public Template turretPrefab { get; set; } = null!;
    public TurretData turretSettingsEasy { get; set; } = new();
    public TurretData turretSettingsMedium { get; set; } = new();
    public TurretData turretSettingsHard { get; set; } = new();
    public Vector2 windEasyMinMax { get; set; }
    public Vector2 windMediumMinMax { get; set; }

    /// <summary>The other ranges lie between the negative and the positive of its upper end.</summary>
    public Vector2 windHardMinMax { get; set; }

    public Camera gameCamera { get; set; } = null!;
    public GroundScript gameGround { get; set; } = null!;
    public SceneObject blueInput { get; set; } = null!;

    /// <summary>Stand at the two ends of the playfield's upper edge.</summary>
    public Transform[] walls { get; set; } = [];

    public Template outOfScreenIndicator { get; set; } = null!;
    public Color blueExplosionBaseColor { get; set; }
    public Color redExplosionBaseColor { get; set; }

    public TurretData currentTurretData { get; private set; } = new();
    public PlayerTurret redTurret { get; private set; } = null!;
    public PlayerTurret blueTurret { get; private set; } = null!;
    public BulletTurret.BulletTypes bulletType { get; set; }

    /// <summary>How many bullets may still hit: they fly, or their burst acts.</summary>
    public int activeBullets { get; set; }

    public bool isPaused { get; private set; }

    /// <summary>A turret was destroyed.</summary>
    public bool checkForWinner { get; private set; }

    /// <summary>The height up to which balls are seen, below the score.</summary>
    public float TopOfView => gameCamera.ScreenToWorld(Screen.Room.Min).Y;

    /// <summary>Nobody shoots any more.</summary>
    public bool IsDecided => gameWon || checkForWinner;

    private static float Wind => Physics2D.Gravity.X;

    public void ShootRed(bool isPointerDown) => Shoot(redTurret, isPointerDown);

    public void ShootBlue(bool isPointerDown) => Shoot(blueTurret, isPointerDown);

    /// <summary>Closes the card of today's ball; for whoever presses too early to have seen it, a moment later.</summary>
    public void CloseStartInfo() =>
        TarselTween.DelayedCall(startInfo, DisableStartInfo, MathF.Max(0, startInfoSeenAt - Clock.Now));

    /// <summary>Somebody has seen what today's ball does: play begins.</summary>
    public void DisableStartInfo()
    {
        isPaused = false;
        startInfo.Active = false;
        TarselTween.DelayedCall(Owner, () =>
        {
            if (redTurret.IsHeld) redTurret.StartShooting();
            if (blueTurret.IsHeld) blueTurret.StartShooting();
        }, LongestTap);
    }

    /// <summary>A burst has reached a turret. Whoever fired, it counts for the turret's opponent.</summary>
    public void Hit(PlayerTurret turret)
    {
        var opponent = turret.enemy.player;
        SetPoints(opponent.Side, GetPoints(opponent.Side) + 1);
        if (GetPlayerScore(opponent) >= scoreToWin)
        {
            turret.Explode();
            checkForWinner = true;
        }

        turret.GetHit();
        Celebrate(turret);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        foreach (var info in StartInfos.Values) info.Active = false;
        isPaused = true;
        gameGround.Init();
        Alpaca.Wool.Grow();
        redTurret = AddTurret(turretSpawnPoses[Side.Red], "Rosso");
        blueTurret = AddTurret(turretSpawnPoses[Side.Blue], "Blu");
        redTurret.enemy = blueTurret;
        blueTurret.enemy = redTurret;
        walls[0].Position = gameCamera.ScreenToWorld(Vector2.Zero);
        walls[1].Position = gameCamera.ScreenToWorld(new Vector2(0, Screen.Height));

        var (settings, wind) = difficultySetting.Pick(
            (turretSettingsEasy, windEasyMinMax), (turretSettingsMedium, windMediumMinMax), (turretSettingsHard, windHardMinMax));
        Physics2D.Gravity = Physics2D.Gravity with { X = Randomness.Range(wind) };
        currentTurretData = settings;
        redTurret.Init(settings, Player.RED);
        blueTurret.Init(settings, Player.BLUE);
        if (!StartInfos.TryGetValue(bulletType, out var today))
        {
            throw new ArgumentOutOfRangeException(nameof(bulletType), bulletType, "there is no such bullet");
        }

        today.Active = true;
        if (Side.Blue.IsComputer) blueInput.Active = false;
        SetWindUi();
    }

    protected override void Initialize()
    {
        base.Initialize();
        PlayWind();
        startInfo.Active = true;
        startInfoSeenAt = Clock.Now + TimeToSeeStartInfo;
    }

    protected override void OnFrame()
    {
        if (isPaused) return;
        if (checkForWinner) CheckForWinner();
        MoveBackgroundItems();
    }

    /// <summary>Each ball that is still in flight may bring the other side a point.</summary>
    private void CheckForWinner()
    {
        if (gameWon || (activeBullets > 0 && activeBullets >= Math.Abs(GetDifferenceInScores()))) return;
        EndMatch(Leader, LastMoment());
    }

    private IEnumerator LastMoment()
    {
        yield return Wait.While(() => activeBullets > 0);
        ShowEnd();
        yield return Wait.Seconds(VictoryDelay);
    }

    private PlayerTurret AddTurret(Transform place, string tag)
    {
        var turret = turretPrefab.Instantiate(place.Position, Owner);
        turret.Tag = tag;
        var player = turret.Get<PlayerTurret>()!;
        player.game = this;
        return player;
    }

    private static void Shoot(PlayerTurret turret, bool isPointerDown)
    {
        turret.IsHeld = isPointerDown;
        if (isPointerDown) turret.StartShooting();
        else turret.Shoot();
    }
}
