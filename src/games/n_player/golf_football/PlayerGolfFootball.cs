using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GolfFootball;

/// <summary>A kicker: an arrow that swings, and a kick that is as strong as the ring around the ball is full.</summary>
public sealed class PlayerGolfFootball : Component
{
    private const float FirstBotShot = 2.45f;
    private const float WidestBotAngle = 30;
    private const float ForecastLength = 12;
    private const int HighestSpin = 30;
    private const float BallLife = 10;
    private const float BallRadius = 0.3f;
    private const float PushAside = 3;

    /// <summary>A faster ball is on its way past.</summary>
    private const float Lazy = 1;

    private const float Crouch = 0.25f;

    /// <summary>Such a kick doesn't reach the green.</summary>
    private const float TooWeak = 0.4f;
    private const float WordHeight = 0.65f;
    private const float WordLead = 0.9f;

    private readonly List<Collider2D> inTheWay = [];

    private BallGolfFootball? readyBall;
    private bool canShoot = true;
    private bool powerBarFillingUpOrDown;
    private bool shouldScore;
    private float nextShootTime;

    public ControllerGolfFootball game { get; set; } = null!;

    public Player team { get; set; }

    public Pendolo arrow { get; set; } = null!;

    public Gauge powerBar { get; set; } = null!;

    public Figure Kicker { get; set; } = null!;

    public Transform ballSpawnPos { get; set; } = null!;

    public Template ballPrefab { get; set; } = null!;

    /// <summary>What the computer wants to hit when it means to score, and when it means to miss.</summary>
    public ulong scoreLayer { get; set; }

    public ulong missScoreLayer { get; set; }

    /// <summary>The speed at which the computer lets go.</summary>
    public float botShootPower { get; set; }

    public bool isAiming { get; private set; }

    public float powerBarAmount { get; private set; }

    public bool IsReady => readyBall is not null && canShoot;

    public void Init()
    {
        powerBar.Owner.Active = false;
        shouldScore = ShouldScore();
        nextShootTime = Clock.Now + FirstBotShot;
        SpawnBall();
    }

    public void StartAiming(bool start)
    {
        if (game.gameWon || !IsReady) return;
        if (isAiming && !start) Shoot();
        isAiming = start;
        if (!start) return;
        powerBarAmount = 0;
        powerBar.Owner.Active = true;
        arrow.isPlaying = false;
    }

    /// <summary>Aims no more, and kicks nothing.</summary>
    public void PutDown()
    {
        isAiming = false;
        powerBar.Owner.Active = false;
        arrow.isPlaying = true;
    }

    protected override void OnPhysicsStep()
    {
        if (game.gameWon) return;
        if (readyBall is not null) RollOthersAside();
        if (isAiming) FillPowerBarUpAndDown();
        if (team.Side.IsComputer && IsReady && Clock.Now >= nextShootTime) RunBot();
    }

    private void FillPowerBarUpAndDown()
    {
        var step = game.kickPowerBarFillSpeed * Clock.PhysicsStep;
        powerBarAmount += powerBarFillingUpOrDown ? step : -step;
        if (powerBarAmount >= 1) powerBarFillingUpOrDown = false;
        if (powerBarAmount <= 0) powerBarFillingUpOrDown = true;
        powerBar.Value = powerBarAmount;
        Kicker.Stretch = -Crouch * powerBar.Value;
    }

    private void SpawnBall()
    {
        readyBall = ballPrefab.Instantiate(ballSpawnPos.Position, game.Owner).Get<BallGolfFootball>()!;
        TarselTween.Scala(readyBall.Owner, 1, 0.2f).SetFrom(0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        arrow.Owner.Active = true;
        arrow.isPlaying = true;
        arrow.percentualeProgresso = 0.1f;
    }

    /// <summary>Balls that lie where the next one waits.</summary>
    private void RollOthersAside()
    {
        foreach (var collider in Physics2D.OverlapCircleAll(ballSpawnPos.Position2D, BallRadius, into: inTheWay))
        {
            if (collider.Owner.Get<BallGolfFootball>() is not { } ball || ball == readyBall || ball.Body.Velocity.Length() > Lazy) continue;
            var isLeft = ball.Transform.Position.X < ballSpawnPos.Position.X;
            ball.Body.Velocity = new Vector2(isLeft ? -PushAside : PushAside, 0);
        }
    }

    private void Shoot()
    {
        var ball = readyBall!;
        readyBall = null;
        canShoot = false;
        arrow.Owner.Active = false;
        powerBar.Owner.Active = false;
        Kicker.Stretch = 0;
        TarselTween.Salta(Kicker.Owner, new Vector3(0, 0.3f + 0.5f * powerBar.Value, 0), 3 * game.shotDelayAfterTouchRelease)
            .SetLocalCoordinate()
            .SetOnComplete(Kicker.Squash);
        TarselTween.DelayedCall(Owner, () => Kick(ball, powerBarAmount, arrow.Transform.Angle), game.shotDelayAfterTouchRelease);
    }

    /// <summary>A hard kick is louder and deeper than a tap, and throws up more sand.</summary>
    private void Kick(BallGolfFootball ball, float power, float angle)
    {
        game.shootSound.Play(pitch: 1.4f - 0.5f * power, randomPitch: 0.05f, volume: 0.25f + 0.75f * powerBar.Value);
        ball.Body.Simulated = true;
        ball.Body.Velocity = Rotations.Direction(angle + 90) * (game.shootPower * power);
        ball.Body.AddTorque(Randomness.Range(-HighestSpin, HighestSpin) * 0.01f, ForceKind.Impulse);
        if (power < TooWeak) AskForMore();
        Effects.Dust(ballSpawnPos.Position, Palette.Floors.Butter.Lip, 0.4f + powerBar.Value);
        ball.SinkAfter(BallLife);
        TarselTween.DelayedCall(Owner, SpawnBall, game.ballRespawnDelay);
        TarselTween.DelayedCall(Owner, () => canShoot = true, game.ballRespawnDelay + game.delayBetweenSpawnAndInputActivation);
    }

    /// <summary>Above the ball as it is seen, whichever way the field lies, and before the kicker's face.</summary>
    private void AskForMore()
    {
        var up = Rotations.Direction(90 + StaysUpright.AngleOf(Kicker.Transform));
        team.Side.AskToHold(ballSpawnPos.Position2D + WordHeight * up + WordLead * Vector2.UnitY);
    }

    /// <summary>Waits until the arrow points at what it wants to hit, and lets go when the kick is strong enough.</summary>
    private void RunBot()
    {
        if (isAiming)
        {
            if (powerBarAmount * game.shootPower < botShootPower) return;
            StartAiming(false);
            nextShootTime = Clock.Now + Randomness.Range(game.botShootAttemptTimeInterval);
            shouldScore = ShouldScore();
            return;
        }

        var angle = arrow.Transform.Angle;
        if (Rotations.Difference(0, angle) >= WidestBotAngle) return;
        var target = Physics2D.Raycast(ballSpawnPos.Position2D, Rotations.Direction(angle + 90), ForecastLength, shouldScore ? scoreLayer : missScoreLayer);
        if (target is not null) StartAiming(true);
    }

    private bool ShouldScore()
    {
        var interval = game.GetDifficultyInterval();
        return Randomness.Value <= float.Lerp(interval.X, interval.Y, Math.Clamp(game.difficultyCalculated, 0, 1));
    }
}
