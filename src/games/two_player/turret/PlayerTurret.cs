using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Turret;

/// <summary>One side's turret. Its barrel swings by itself until somebody stops it to fill the power.</summary>
public sealed partial class PlayerTurret : Component
{
    /// <summary>In world units.</summary>
    public const float BarLength = 6;

    private const float FlyingForce = 300;
    private const int MostTorque = 50;

    /// <summary>Share of the whole bar that a shot needs. One with less comes down on whoever fired it.</summary>
    private const float LeastPower = 0.15f;

    /// <summary>Below the bars; above the turret, points rise.</summary>
    private const float WordHeight = -6.6f;
    private const float WordSize = 1.6f;

    private Body2D rigid = null!;
    private TurretData turretData = null!;
    private float lastTimeShot;
    private bool shootBarFillingUpOrDown = true;

    public Player player { get; private set; }

    public ControllerTurret game { get; set; } = null!;

    public PlayerTurret enemy { get; set; } = null!;

    /// <summary>Its face and body.</summary>
    public Figure Figure { get; set; } = null!;

    /// <summary>How each side's looks.</summary>
    public Dictionary<Player, TurretLook> Looks { get; set; } = [];

    public Pendolo pipe { get; set; } = null!;

    public SpriteRenderer PipePicture { get; set; } = null!;

    /// <summary>Degrees from upright to the middle of the swing, towards the enemy.</summary>
    public float Lean { get; set; }

    /// <summary>The muzzle. It points up where shots go.</summary>
    public Transform bulletShootPosition { get; set; } = null!;

    public Template bulletPrefab { get; private set; } = null!;

    public Gauge reloadBar { get; set; } = null!;

    public Gauge shootBar { get; set; } = null!;

    /// <summary>Holds the bars.</summary>
    public SceneObject reloadAndShootCanvas { get; set; } = null!;

    public Particles shootParticle { get; set; } = null!;

    public Particles explosionEffect { get; set; } = null!;

    public Particles destructionEffect { get; set; } = null!;

    public SceneObject smoke1 { get; set; } = null!;

    public SceneObject smoke2 { get; set; } = null!;

    public bool isAiming { get; private set; }

    /// <summary>Its player's button is down.</summary>
    public bool IsHeld { get; set; }

    public bool IsReloading => Clock.Now <= lastTimeShot + turretData.reloadDuration;

    public void Init(TurretData data, Player passedPlayer)
    {
        rigid = Get<Body2D>()!;
        turretData = data;
        player = passedPlayer;
        lastTimeShot = Clock.Now - data.reloadDuration;
        Dress(Looks[player]);

        var facing = -player.Side.Forward;
        pipe.Transform.LocalAngle = facing * Lean;
        pipe.velocita = data.speed;
        pipe.angolo = data.towerMovementRange;
        pipe.curva = data.animationCurve;
        if (player == Player.BLUE) pipe.offsetAnimazione = 0.5f;
        hollowObject.Transform.LocalPosition *= new Vector3(-facing, 1, 1);
        if (player.Side.IsComputer) hollowObject.Active = false;

        var ground = game.gameGround;
        bulletPrefab = ground.bulletPrefabForEachGround[ground.chosenGround];
        game.bulletType = ground.bulletTypeForEachGround[ground.chosenGround];
        HideBars();
    }

    /// <summary>Stops the barrel and begins to fill the power, unless the turret cannot shoot now.</summary>
    public void StartShooting()
    {
        if (game.IsDecided || game.isPaused || isAiming || IsReloading) return;
        isAiming = true;
        pipe.Enabled = false;
        reloadBar.Owner.Active = false;
        shootBar.Owner.Active = true;
        Figure.Eyes.Lids = Looks[player].Lids;
    }

    /// <summary>Fires with the power that the bar shows.</summary>
    public void Shoot()
    {
        if (!isAiming) return;
        shootParticle.Play();
        game.shootSound.Play(channel: 2);
        lastTimeShot = Clock.Now;
        var bullet = bulletPrefab.Instantiate(game.Owner, item =>
        {
            item.Transform.Position = bulletShootPosition.Position;
            var shot = item.Get<BulletTurret>()!;
            shot.game = game;
            shot.ownerPlayer = player;
        });
        var force = bulletShootPosition.Up.ToVector2() * (turretData.maxGunPower * shootBar.Value);
        bullet.Get<Body2D>()!.AddForce(force * Clock.PhysicsStep, ForceKind.Impulse);
        game.Watch(bullet.Get<BulletTurret>()!);
        Kick();
        if (shootBar.Value < LeastPower) player.Side.AskToHold(Transform.Position2D + new Vector2(0, WordHeight), WordSize);

        StopAiming();
        pipe.Enabled = true;
        nextShootTimeBot = Clock.Now + Randomness.Range(turretData.delayBetweenShotsBot);
    }

    /// <summary>Lets the barrel swing on, and fires nothing.</summary>
    public void PutDown()
    {
        if (!isAiming) return;
        StopAiming();
        pipe.Enabled = true;
    }

    /// <summary>The power rises to the full, falls to nothing, and so on.</summary>
    public void FillShootBarUpAndDown()
    {
        if (reloadBar.Owner.Active) return;
        var step = turretData.gunPowerBarFillSpeed * Clock.PhysicsStep;
        shootBar.Value += shootBarFillingUpOrDown ? step : -step;
        if (shootBar.Value >= 1) shootBarFillingUpOrDown = false;
        else if (shootBar.Value <= 0) shootBarFillingUpOrDown = true;
        Figure.Stretch = -0.2f * shootBar.Value;
    }

    /// <summary>Damage that shows: smoke, and more smoke the second time.</summary>
    public void GetHit()
    {
        explosionEffect.Play();
        game.turretHit.Play(randomPitch: 0.1f, channel: 4);
        Figure.Eyes.Show(Mood.Ouch, 1);
        if (!smoke1.Active) smoke1.Active = true;
        else smoke2.Active = true;
    }

    /// <summary>Destroyed: it flies up and tumbles.</summary>
    public void Explode()
    {
        rigid.FreezeX = rigid.FreezeY = rigid.FreezeRotation = false;
        rigid.AddForce(new Vector2(0, FlyingForce) * Clock.PhysicsStep, ForceKind.Impulse);
        rigid.AddTorque(Randomness.Range(-MostTorque, MostTorque) * Clock.PhysicsStep, ForceKind.Impulse);
        game.turretDistroyed.Play(channel: 3);
        StopAiming();
        reloadAndShootCanvas.Active = false;
        destructionEffect.Play();
        pipe.Enabled = false;
        Figure.Eyes.Mood = Mood.Ouch;
    }

    protected override void OnPhysicsStep()
    {
        if (game.isPaused || !game.inited) return;
        if (game.IsDecided)
        {
            if (isAiming) StopAiming();
            HideBars();
            return;
        }

        var left = lastTimeShot + turretData.reloadDuration - Clock.Now;
        reloadBar.Owner.Active = left > 0;
        if (left > 0) reloadBar.Value = left / turretData.reloadDuration;
        if (isAiming) FillShootBarUpAndDown();
        if (player.Side.IsComputer && Clock.Now > nextShootTimeBot) PlayBot();
    }

    private void Dress(TurretLook look)
    {
        Figure.Body.Sprite = look.Body;
        Figure.Eyes.Head = look.Head;
        PipePicture.Sprite = look.Pipe;
    }

    private void StopAiming()
    {
        isAiming = false;
        shootBar.Value = 0;
        shootBar.Owner.Active = false;
        shootBarFillingUpOrDown = true;
        Figure.Stretch = 0;
        Figure.Eyes.Lids = null;
    }

    private void HideBars()
    {
        reloadBar.Owner.Active = false;
        shootBar.Owner.Active = false;
    }

    /// <summary>The barrel jumps back.</summary>
    private void Kick()
    {
        Figure.Squash();
        TarselTween.Punch(PipePicture.Owner, new Vector3(1.15f, 0.75f, 1), 0.25f);
    }
}
