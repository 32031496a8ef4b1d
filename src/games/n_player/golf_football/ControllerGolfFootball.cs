using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GolfFootball;

/// <summary>Two footballers kick at one hole, as fast as they can, and the green moves.</summary>
public sealed class ControllerGolfFootball : LevelController
{
    private const float SlowestHoleMove = 5;

    private readonly PerSide<int> touchCount = new(0, 0);
    private float currentHoleX;
    private int flow = Randomness.Value < 0.5f ? 1 : -1;

    /// <summary>Fillings of the ring in a second.</summary>
    public float kickPowerBarFillSpeed { get; set; }

    /// <summary>Speed of the strongest kick.</summary>
    public float shootPower { get; set; }

    /// <summary>What the kicker needs to reach the ball.</summary>
    public float shotDelayAfterTouchRelease { get; set; }

    public float ballRespawnDelay { get; set; }

    public float delayBetweenSpawnAndInputActivation { get; set; }

    public float victoryScreenDelay { get; set; }

    /// <summary>How wide the hole travels.</summary>
    public float holeXRange { get; set; }

    /// <summary>A move lasts five seconds less this.</summary>
    public float holeSpeed { get; set; }

    public Vector2 holeMoveAmountEachStep { get; set; }

    public Vector2 delayBetweenEachHoleMove { get; set; }

    public Vector2 botShootAttemptTimeInterval { get; set; }

    public PlayerGolfFootball playerRed { get; set; } = null!;

    public PlayerGolfFootball playerBlue { get; set; } = null!;

    public Touchable blueInput { get; set; } = null!;

    /// <summary>The green with its hole.</summary>
    public SceneObject Green { get; set; } = null!;

    /// <summary>Stands where the hole is going.</summary>
    public Transform goalholeTargetCollider { get; set; } = null!;

    public Greenkeeper Greenkeeper { get; set; } = null!;

    public Particles scoreEffect { get; set; } = null!;

    public AudioClip scoringSound { get; set; } = null!;

    public AudioClip shootSound { get; set; } = null!;

    /// <summary>Only the first finger of a side aims, and only the last one kicks.</summary>
    public void AimPlayer(Player player, bool startAim)
    {
        ref var touches = ref touchCount[player.Side];
        if (canTap && touches == (startAim ? 0 : 1)) (player == Player.RED ? playerRed : playerBlue).StartAiming(startAim);
        touches += startAim ? 1 : -1;
    }

    /// <summary>Each ball scores once.</summary>
    public void Sink(BallGolfFootball ball)
    {
        if (ball.Owner.Tag == "Finish") return;
        var player = ball.Owner.Tag == "Rosso" ? Player.RED : Player.BLUE;
        ball.Owner.Tag = "Finish";
        ball.Body.Simulated = false;
        TarselTween.Muovi(ball.Owner, Green.Transform.Position, 0.12f);
        TarselTween.Scala(ball.Owner, 0, 0.2f).SetOnComplete(ball.Owner.Destroy);
        if (gameWon) return;
        scoringSound.Play(randomPitch: 0.05f);
        scoreEffect.Play();
        Effects.FloatingText(Green.Transform.Position + new Vector3(0, 0.9f, 0), "+1", player.Side.Colors);
        Greenkeeper.Rage();
        var (scorer, rival) = player == Player.RED ? (playerRed, playerBlue) : (playerBlue, playerRed);
        scorer.Kicker.Eyes.Show(Mood.Hooray, 0.6f);
        rival.Kicker.Eyes.Show(Mood.Ouch, 0.6f);
        if (AddPoints(player.Side)) EndMatchAfterFrame(victoryScreenDelay);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (Side.Blue.IsComputer) blueInput.Owner.Active = false;
        playerBlue.Init();
        playerRed.Init();
        ScheduleHoleMove();
    }

    protected override void OnMatchEnded(Side? winner) => Celebrate(winner);

    private void ScheduleHoleMove() => TarselTween.DelayedCall(Owner, MoveHole, Randomness.Range(delayBetweenEachHoleMove));

    /// <summary>A step to one side, and back again at the end of the way.</summary>
    private void MoveHole()
    {
        currentHoleX += Randomness.Range(holeMoveAmountEachStep) * flow;
        var seconds = SlowestHoleMove - holeSpeed;
        Greenkeeper.Tug(flow, seconds);
        if (MathF.Abs(currentHoleX) > holeXRange / 2)
        {
            currentHoleX = flow * holeXRange / 2;
            flow = -flow;
        }

        goalholeTargetCollider.Position = goalholeTargetCollider.Position with { X = currentHoleX };
        TarselTween.MuoviX(Green, currentHoleX, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        ScheduleHoleMove();
    }
}
