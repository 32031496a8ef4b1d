using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Tennis;

/// <summary>
/// Tennis without a net, seen from the side: red stands at the left end, blue at the right one, and all they can do is flap.
/// Where the racket meets the ball decides where that goes.
/// </summary>
public sealed partial class ControllerTennis : LevelController
{
    private const float FirstServeDelay = 2.5f;

    /// <summary>Until the glove of the countdown taps.</summary>
    private const float WarmUpDelay = 0.6f;

    /// <summary>How steeply a serve goes down, in the terms of <see cref="PlayerTennis.HitBall"/>.</summary>
    private const float ServeSlope = -0.25f;

    /// <summary>The share of their way that heads turn in a physics step.</summary>
    private const float HeadTurn = 0.1f;

    private bool isBallAtRed;

    /// <summary>The server.</summary>
    public Player currentTurn { get; private set; }

    /// <summary>Serves that the server has left.</summary>
    public int serveCount { get; private set; }

    public bool redInput { get; set; }

    public bool blueInput { get; set; }

    /// <summary>The ball waits before the server, who strikes it after the delay.</summary>
    public void Serve(float delay)
    {
        if (--serveCount < 0)
        {
            serveCount = servesPerTurn;
            currentTurn = gameView.GetNextPlayerInTurnCycle(currentTurn);
        }

        ball.WaitAt(ballServPos[currentTurn.Side].Position2D);
        var server = players[currentTurn.Side];
        TarselTween.DelayedCall(ball.Owner, () => server.HitBall(ball, startingServPower, ServeSlope), delay);
    }

    /// <summary>The ball hangs in the air, and everybody sees where it will go.</summary>
    public void AnnounceSmash(Vector2 way, float seconds)
    {
        SmashSign.Show(ball.Position, way, seconds);
        foreach (var visitor in visitors) visitor.Gasp(seconds);
    }

    /// <summary>A ball has come to an end of the court.</summary>
    public void Score(Player scorer)
    {
        if (AddPoints(scorer.Side)) EndMatch();
        PlayScoringSound();
        var winner = players[scorer.Side];
        gameCamera.Push(new Vector2(scorer.Side.Forward, 0));
        foreach (var visitor in visitors) visitor.Cheer();
        if (gameWon)
        {
            Celebrate(scorer.Side);
            return;
        }

        winner.Look.Show(Mood.Hooray);
        winner.opponent.Look.Show(Mood.Ouch);
    }

    public void PlayScoringSound() => scoringSound.Play();

    /// <summary>Everybody turns towards the ball.</summary>
    public void UpdateVisitors()
    {
        var (red, blue) = (ballServPos[Side.Red].Position.X, ballServPos[Side.Blue].Position.X);
        var time = 1 - (ball.Position.X - red) / (blue - red);
        foreach (var visitor in visitors) visitor.Time = float.Lerp(visitor.Time, time, HeadTurn);
        if (time > 0.5f == isBallAtRed) return;
        isBallAtRed = !isBallAtRed;
        HeadSound.Play(volume: 0.3f);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        topCollider.Transform.Position = gameCamera.ViewportToWorld(new Vector2(0, 0.5f));
        foreach (var player in players) player.PrepareFor(difficultySetting);
        currentTurn = ChooseWhoBegins(computerToo: true).Player;
        ball.minimumSpeedx = minmumBallSpeedx;
        serveCount = servesPerTurn;
        Serve(serveDelay + FirstServeDelay);
        foreach (var player in players) TarselTween.DelayedCall(Owner, player.WarmUp, WarmUpDelay);
    }

    protected override void Initialize()
    {
        base.Initialize();
        foreach (var player in players) player.Look.Flap();
    }

    protected override void OnFrame()
    {
        if (blueInput)
        {
            if (Side.Blue.IsComputer) return;
            bluePlayer.Jump();
            blueInput = !tapJumpInput;
        }

        if (!redInput) return;
        redPlayer.Jump();
        redInput = !tapJumpInput;
    }

    protected override void OnPhysicsStep() => UpdateVisitors();
}
