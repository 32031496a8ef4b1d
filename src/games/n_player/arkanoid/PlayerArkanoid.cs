using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Arkanoid;

/// <summary>A paddle. It re-aims balls that enter it, by where they meet it, and catches power-ups.</summary>
public sealed class PlayerArkanoid : Component
{
    private const float HitEffectTime = 1;
    private const float Hop = 0.45f;

    private readonly List<PowerUpAction> powerUpActions = [];
    private Body2D rb = null!;
    private int botCounterInterval;

    public Player team { get; set; }

    public PlayerArkanoid opponent { get; set; } = null!;

    public ControllerArkanoid game { get; set; } = null!;

    /// <summary>Where it is heading; only the height counts.</summary>
    public Vector2 targetLocation { get; set; }

    /// <summary>Its upper end.</summary>
    public Transform topEdge { get; set; } = null!;

    public Transform bottomEdge { get; set; } = null!;

    /// <summary>What balls and power-ups meet; its y scale is the paddle's length.</summary>
    public Transform middlePart { get; set; } = null!;

    /// <summary>The blocks that guard this side's goal.</summary>
    public IReadOnlyList<BlockArkanoid> hpBlocks { get; set; } = [];

    public AudioClip hitSound { get; set; } = null!;

    public PaddleFigure Figure { get; set; } = null!;

    /// <summary>How far ahead the computer sends the paddle.</summary>
    public float moveSpeedBot { get; private set; }

    /// <summary>Physics steps that the computer lets pass between two decisions.</summary>
    public int botFrameDelay { get; set; }

    private float Facing => Transform.LocalScale.X;

    public void InitPlayer()
    {
        rb = Get<Body2D>()!;
        if (!Side.Blue.IsComputer) return;
        SetYSize(ForDifficulty(game.panelSizePerDifficulty));
        moveSpeedBot = ForDifficulty(game.panelMaxSpeedPerDifficultyForBot);
    }

    public void SetYSize(float size) => middlePart.LocalScale = new Vector3(middlePart.LocalScale.X, size, 0);

    /// <summary>The paddle and its life blocks show how they feel.</summary>
    public void Show(Mood mood)
    {
        Figure.Eyes.Mood = mood;
        foreach (var block in hpBlocks) block.Eyes.Mood = mood;
    }

    /// <summary>A wave runs through the guards, towards the field and back.</summary>
    public void Rejoice()
    {
        Show(Mood.Hooray);
        for (var i = 0; i < hpBlocks.Count; i++)
        {
            TarselTween.Salta(hpBlocks[i].Look, new Vector3(Facing * Hop, 0, 0), 0.35f).SetLocalCoordinate().SetDelay(i * 0.08f);
        }
    }

    public int GetLivesLeft()
    {
        var lives = 0;
        foreach (var block in hpBlocks) lives += block.Owner.Active ? 1 : 0;
        return lives;
    }

    /// <summary>Sends a ball to the other side, faster than before.</summary>
    public void HitBall(BallArkanoid ball)
    {
        ball.currentVelocity += game.powerIncreasePerShot;
        game.soundBallHitPaddle.Play();
        ball.SetLastPlayerHit(this);
        var effect = game.paddleHitEffect.Instantiate(ball.Transform.Position, game.Owner);
        effect.Transform.Angle = Math.Clamp(Facing, 0, 1) * 180;
        TarselTween.DelayedCall(effect, effect.Destroy, HitEffectTime);

        var offset = (ball.Position.Y - rb.Position.Y) * game.hitAngleMultiplier + Randomness.Range(game.hitAngleRandomize);
        AudioManager.Instance?.PlayWithRandomPitch(hitSound);
        ball.Fly(ArkanoidRules.Aim(Facing, offset) * ball.currentVelocity);
        Figure.Recoil();
        CountDownPowerUps();
    }

    /// <summary>A ball has come to the paddle, unless it was here just now.</summary>
    public void Meet(BallArkanoid ball)
    {
        if (Clock.Now < ball.lastTimeGotHitbyPaddle + game.ballHitTimeSpace) return;
        HitBall(ball);
        ball.GetHitByPaddle();
    }

    /// <summary>Whoever goes from one point to the other passes the paddle.</summary>
    public bool IsBetween(Vector2 from, Vector2 to)
    {
        var x = rb.Position.X;
        if ((from.X - x) * (to.X - x) >= 0) return false;
        var y = float.Lerp(from.Y, to.Y, (x - from.X) / (to.X - from.X));
        return y > bottomEdge.Position.Y && y < topEdge.Position.Y;
    }

    public void PowerUp(PowerUpsArkanoid.powerUpType power, float duration, float strength, bool playSound)
    {
        if (playSound) game.soundPowerUpGot.Play();
        switch (power)
        {
            case PowerUpsArkanoid.powerUpType.BigPanel:
                Stretch(strength, (int)duration);
                break;
            case PowerUpsArkanoid.powerUpType.EnemySmall:
                opponent.Stretch(strength, (int)duration);
                break;
            case PowerUpsArkanoid.powerUpType.ResetHpBlock:
                foreach (var block in hpBlocks.Where(block => !block.Owner.Active)) block.ComeBack(lives: 1);
                break;
            case PowerUpsArkanoid.powerUpType.AttackEnemyHpBlock:
                var standing = opponent.hpBlocks.Where(block => block.Owner.Active).ToList();
                TarselFramework.RandomElemento(standing)?.HitBlock(game, this);
                break;
        }
    }

    /// <summary>The computer decides anew once in a while.</summary>
    public void PlayBot(BallArkanoid ball)
    {
        if (botCounterInterval < botFrameDelay)
        {
            botCounterInterval++;
            return;
        }

        botCounterInterval = 0;
        MoveBot(new Vector2(rb.Position.X, ball.Position.Y));
    }

    protected override void OnPhysicsStep()
    {
        if (!game.gameWon && game.inited) Move();
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.TryGet(out BallArkanoid? ball)) Meet(ball);
    }

    /// <param name="values">For easy, medium and hard.</param>
    private float ForDifficulty(Vector3 values) => game.difficultySetting.PickOnly(values.X, values.Y, values.Z);

    private void MoveBot(Vector2 ballLocation)
    {
        if (game.gameWon || !game.inited) return;
        var way = ballLocation - rb.Position;
        if (way.Length() > 1) way = Vector2.Normalize(way);
        targetLocation = rb.Position + way * moveSpeedBot;
    }

    private void Move()
    {
        var (x, y) = (rb.Position.X, rb.Position.Y);
        var (above, below) = (topEdge.Position.Y - y, y - bottomEdge.Position.Y);
        y += Math.Clamp(game.paddleMovementRatio, 0, 1) * (targetLocation.Y - y);
        y = MathF.Min(y, game.dynamicObjectsTopEdge.Position.Y - above);
        y = MathF.Max(y, game.dynamicObjectsBotEdge.Position.Y + below);
        rb.MovePosition(new Vector2(x, y));
    }

    private void Stretch(float factor, int hits)
    {
        SetYSize(middlePart.LocalScale.Y * factor);
        Figure.Blink();
        powerUpActions.Add(new PowerUpAction(hits, () =>
        {
            Figure.Blink();
            SetYSize(middlePart.LocalScale.Y / factor);
        }));
    }

    private void CountDownPowerUps()
    {
        for (var i = powerUpActions.Count - 1; i >= 0; i--)
        {
            var pending = powerUpActions[i];
            if (--pending.countDown > 0) continue;
            pending.action();
            powerUpActions.RemoveAt(i);
        }
    }
}
