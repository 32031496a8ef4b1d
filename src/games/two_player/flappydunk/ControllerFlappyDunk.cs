using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.FlappyDunk;

/// <summary>Two sleepy bats race through the same hoops, each in a view of its own. Falling through one is a point.</summary>
public sealed class ControllerFlappyDunk : LevelController
{
    private const float PaperSize = 1.9f;

    public Template BallPrefab { get; set; } = null!;

    public BallController Player1 { get; private set; } = null!;

    public BallController Player2 { get; private set; } = null!;

    public BallData BallConfigs { get; set; } = new();

    public AIData AiConfigs { get; set; } = new();

    /// <summary>For each difficulty.</summary>
    public float[] HoopSizes { get; set; } = [];

    public HoopsManager HoopsManager { get; set; } = null!;

    public CamerasManager CamerasManager { get; set; } = null!;

    public FlappyDunkParticlesManager ParticlesManager { get; set; } = null!;

    public GameAudio Audio { get; set; } = null!;

    public PerSide<Color> PlayerColors { get; set; } = null!;

    public PerSide<Color> RingColors { get; set; } = null!;

    public SplitScreen Views { get; set; } = null!;

    public EarlyBirds Birds { get; set; } = null!;

    public Action? OnGameStart { get; set; }

    public Action? OnGameEnd { get; set; }

    public float HoopsSize => HoopSizes[GetCurrentDifficulty()];

    /// <summary>An online rival flies on the course of the hardest difficulty.</summary>
    public int DifficultyIndex => Math.Min((int)difficultySetting, HoopSizes.Length - 1);

    public float JumpOutChance => AiConfigs.ChanceToJumpOut[DifficultyIndex];

    public Vector2 GetBallSpeed() => BallConfigs.Speed[GetCurrentDifficulty()];

    public float GetRandomDelay() => Randomness.Range(AiConfigs.DelayBetweenJumps[GetCurrentDifficulty()]);

    public float GetHeightOffset() => Randomness.Range(AiConfigs.HeightOffset[GetCurrentDifficulty()]);

    public float GetDistanceToStopJumping() => AiConfigs.DistanceToStopJumping[GetCurrentDifficulty()];

    /// <summary>0, 1 or 2, which follows the computer's strength.</summary>
    public int GetCurrentDifficulty()
    {
        if (difficultyCalculated < difficultyInvervalEasy.Y) return 0;
        return difficultyCalculated > difficultyInvervalHard.X ? 2 : 1;
    }

    public void SetupGame()
    {
        if (!Side.Blue.IsComputer)
        {
            SetDifficulty(0.5f);
            difficultySetting = Difficulty.Medium;
        }

        Player1 = BallPrefab.Instantiate(Owner).Get<BallController>()!;
        Player2 = BallPrefab.Instantiate(Owner).Get<BallController>()!;
        Player1.Init(this, 0);
        Player2.Init(this, 1);
        HoopsManager.Init(this);
        CamerasManager.Init(this);
        if (Side.Blue.IsComputer) Player2.Owner.Add<AIController>().Init(this);
        HoopsManager.SpawnHoopBatch();
    }

    /// <summary>A person touches a half of the screen.</summary>
    public void InputJump(int playerId) => (playerId == 0 ? Player1 : Player2).Jump();

    public void Score(BallController ball, Hoop hoop)
    {
        HoopsManager.DespawnHoop(hoop);
        ParticlesManager.SpawnParticle("ScoreParticle", hoop.Transform.Position2D, ball.Owner.Layer, hoop.Transform.Angle);
        AddPoint(ball.Id, 1);
        PlayAudio(ball.Side.PointSound, channel: 2, volume: 0.6f);
        Birds.Favourite = ball;
        if (hoop.IsTouched) return;
        ParticlesManager.SpawnParticle("SnoreParticle", hoop.Transform.Position2D, ball.Owner.Layer, 0);
        Audio.Snore[ball.Side].Play();
        Birds.ShakeHeads();
    }

    public void AddPoint(int playerId, int points)
    {
        if (AddPoints(playerId == 0 ? Side.Red : Side.Blue, points)) EndMatch();
    }

    public void PlayAudio(AudioClip clip, int channel, float volume = 1) =>
        clip.Play(volume: volume, channel: channel, playOnEmptyChannel: false);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetupGame();
    }

    protected override void OnMatchEnded(Side? winner)
    {
        var (first, last) = winner == Side.Red ? (Player1, Player2) : (Player2, Player1);
        first.Look.End(hasWon: true);
        last.Look.End(hasWon: false);
        Effects.Confetti(Views.InFront(first.Side, first.Transform.Position), PaperSize);
        OnGameEnd?.Invoke();
    }

    protected override void Initialize()
    {
        base.Initialize();
        OnGameStart?.Invoke();
    }
}
