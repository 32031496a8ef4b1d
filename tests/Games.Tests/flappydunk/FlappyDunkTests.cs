using Corvane.Lumira.FlappyDunk;
using Corvane.Shared.NPlayers;
using static Match;

/// <summary>Bats that are put over and under hoops, or left to the computer.</summary>
public sealed class FlappyDunkTests
{
    private ControllerFlappyDunk game = null!;

    private (long Red, long Blue) Points => (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE));

    [Theory]
    [InlineData(0, 1.5f, 0, 0, 1)] // Falls through.
    [InlineData(0, -1.2f, 0, 12, 0)] // Flies up through it.
    [InlineData(-0.75f, -1, 2.2f, 5, 0)] // Looks in from below and falls back, its own width farther.
    [InlineData(2, 1.5f, 0, 0, 0)] // Falls past it.
    public void OnlyABatThatFallsThroughItsHoopHasAPoint(float right, float above, float speedRight, float speedUp, int points)
    {
        Begin(cpu: false);
        Put(game.Player1, right, above);
        game.Player1.Body.Velocity = new Vector2(speedRight, speedUp);
        Play(0.6f);
        Assert.Equal((points, 0), Points);
    }

    /// <summary>As after a rim, which may throw it so fast.</summary>
    [Theory]
    [InlineData(-4, false)]
    [InlineData(4, true)]
    public void OnTheGroundABatSlidesOnlyForwards(float speed, bool slides)
    {
        Begin(cpu: false);
        Put(game.Player1, -2, -1.5f);
        game.Player1.Body.Velocity = new Vector2(speed, 0);
        Play(3);
        var place = game.Player1.Transform.Position.X;
        Play(1);
        Assert.Equal(slides ? speed : 0, game.Player1.Transform.Position.X - place, 0.1f);
    }

    /// <summary>As after half an hour without a hoop.</summary>
    [Fact]
    public void TheGroundGoesOnHoweverLongAMatchTakes()
    {
        Begin(cpu: false);
        Put(game.Player1, 6000, 0);
        Play(3);
        Assert.InRange(game.Player1.Transform.Position.Y, -4, 0);
    }

    [Fact]
    public void BothSeeEquallyFarAheadInAWideWindow()
    {
        Display.WindowSize = new Vector2(1920, 1080);
        Begin(cpu: false);
        var ahead = new[] { (Side.Red, game.Player1, Screen.Height / 2f), (Side.Blue, game.Player2, Screen.Window.Top) }
            .Select(view => view.Item3 - game.Views[view.Item1].WorldToScreen(view.Item2.Transform.Position).Y).ToArray();
        Assert.Equal(ahead[0], ahead[1], 1f);
    }

    [Fact]
    public void WhoeverOnlyHammersSailsOverEveryHoop()
    {
        Begin(cpu: false);
        for (var taps = 0; taps < 150; taps++) Tap(new Vector2(360, 320));
        Assert.Equal((0, 0), Points);
        Assert.True(game.Player1.Transform.Position.X > 20);
    }

    [Fact]
    public void TheComputerGetsThroughTheHoopsAloneAndNobodyElseFlapsForIt()
    {
        Begin(cpu: true);
        var missed = 0;
        var gone = new List<Hoop>();
        game.HoopsManager.OnHoopMissed += hoop => missed += hoop.Target == game.Player2 ? 1 : 0;
        game.HoopsManager.OnHoopDespawned += gone.Add;
        PlayUntil(() => game.gameWon, 90);
        Assert.Equal((0, game.scoreToWin), Points);

        // Each hoop goes once, though it takes a moment to fade away.
        Assert.InRange(gone.Count, game.scoreToWin, game.scoreToWin + missed);
    }

    /// <summary>From there it can't drop into the hoop, so there is nothing to wait for.</summary>
    [Fact]
    public void TheComputerDoesNotSleepOnBelowAHoop()
    {
        Begin(cpu: true);
        game.AiConfigs.ChanceToJumpOut = [0, 0, 0];
        var bat = game.Player2;
        Put(bat, 0, -1.5f);
        var place = bat.Transform.Position.X;
        PlayUntil(() => bat.Transform.Position.X > place + 2, 5);
    }

    /// <summary>Puts a bat beside its next hoop, to drop from there.</summary>
    private static void Put(BallController bat, float right, float above)
    {
        bat.Body.Position = bat.NextHoop!.Transform.Position2D + new Vector2(right, above);
        bat.Body.Velocity = Vector2.Zero;
    }

    private void Begin(bool cpu)
    {
        game = Open<ControllerFlappyDunk>("24_FLAPPYDUNK", cpu);
        PlayUntil(() => game.canTap);
    }
}
