using Corvane.NPlayers.GravityRun;
using Corvane.Shared.NPlayers;
using static Match;

/// <summary>Runs between the hotels, in which the geckos are put where the test wants them.</summary>
public class GravityRunTests
{
    private GravityRunController game = Start(cpu: false);

    private GravityRunEntity Red => game.playersEntity[Side.Red];

    private GravityRunEntity Blue => game.playersEntity[Side.Blue];

    [Fact]
    public void TwoPeopleRunOnceBothHaveTapped()
    {
        game = Open<GravityRunController>("77_GRAVITYRUN", cpu: false);
        PlayUntil(() => game.IsWaiting);
        Tap(Screen.MiddleOf(Side.Red));
        Tap(Screen.MiddleOf(Side.Red));
        Play(1);
        Assert.Equal((true, false, 0), (game.HasTapped(Side.Red), game.HasTapped(Side.Blue), Red.currentXVelocity));
        Tap(Screen.MiddleOf(Side.Blue));
        PlayUntil(() => Red.hasRoundStarted, 1);
        Play(0.1f);
        Assert.True(Red.currentXVelocity > 0 && Blue.currentXVelocity == Red.currentXVelocity);
    }

    [Fact]
    public void ATapLeapsToTheOtherWallAndOneInTheAirWaitsForTheLanding()
    {
        Tap(Screen.MiddleOf(Side.Red));
        Assert.Equal((true, true), (Red.isGoingUp, Red.isJumping));

        // Too early to be remembered.
        Tap(Screen.MiddleOf(Side.Red));
        PlayUntil(() => Red.isGrounded && !Red.isJumping, 1);
        Play(0.1f);
        Assert.True(Red.isGoingUp && Red.isGrounded);

        Tap(Screen.MiddleOf(Side.Red));
        Play(0.15f);
        Tap(Screen.MiddleOf(Side.Red));
        PlayUntil(() => Red.isGoingUp, 0.5f);
    }

    [Theory]
    [InlineData(Side.Red)]
    [InlineData(Side.Blue)]
    public void WhoeverIsLeftBehindLosesTheRoundAndTheStartIsSwapped(Side loser)
    {
        var before = game.GetPlayerXOffset(Player.RED);
        LeaveBehind(loser);
        PlayUntil(() => game.GetPoints(loser.Other) == 1, 1);
        Assert.Equal(0, game.GetPoints(loser));
        PlayUntil(() => Red.hasRoundStarted, 8);
        Assert.NotEqual(before, game.GetPlayerXOffset(Player.RED));
        Assert.False(Red.isDead || Blue.isDead);
    }

    [Fact]
    public void NobodyWinsARoundThatEndsForBothAtOnce()
    {
        LeaveBehind(Side.Red);
        Play(game.drawInterval / 2);
        LeaveBehind(Side.Blue);
        PlayUntil(() => !game.canTap, 1);
        PlayUntil(() => Red.hasRoundStarted, 8);
        Assert.Equal((0, 0), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
    }

    [Fact]
    public void ATrackCanBeLookedAtWithoutLosing()
    {
        var forced = new GravityRunTrack { tracksInfo = game.settings.tracks[0].tracksInfo, forceThisTrack = true };
        game.settings.tracks[^1] = forced;
        game.ignorePlayerDeath = true;
        game.Track.GenerateTrack();
        LeaveBehind(Side.Red);
        Play(1);
        Assert.Equal((forced, true, 0), (game.Track.currentTrack, game.canTap, game.GetPoints(Side.Blue)));
    }

    [Fact]
    public void ThreeRoundsWinTheMatch()
    {
        for (var round = 1; round <= game.scoreToWin; round++)
        {
            PlayUntil(() => Red.hasRoundStarted, 8);
            Play(0.1f);
            LeaveBehind(Side.Red);
            PlayUntil(() => game.GetPoints(Side.Blue) == round, 1);
        }

        PlayUntil(() => game.gameWon, 3);
        Assert.Equal(Giocatore.BLU, Controller.Instance.Winner);
    }

    [Fact]
    public void WhoeverHasWonARoundStaysWhereTheyAre()
    {
        LeaveBehind(Side.Blue);
        PlayUntil(() => !game.canTap, 1);
        var place = Red.Transform.Position2D;
        Play(1);
        Assert.Equal(place, Red.Transform.Position2D);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void WhoeverNeverLeapsDoesNotLast(int seed)
    {
        game = Start(cpu: false, seed);
        PlayUntil(() => Red.isDead || Blue.isDead, 15);
    }

    [Fact]
    public void ARunEndsAtTheSameMomentInAWideWindowAndInAnUprightOne()
    {
        var upright = RunIn(Screen.Size);
        var wide = RunIn(new Vector2(1920, 1080));
        Assert.Equal(upright, wide);

        (float Seconds, bool IsRed) RunIn(Vector2 window)
        {
            Display.WindowSize = window;
            game = Start(cpu: true, seed: 5);
            var start = Clock.RealNow;
            while (!Red.isDead && !Blue.isDead)
            {
                Assert.True(Clock.RealNow < start + 40, "Nobody falls behind.");
                game.Press(Side.Red);
                Play(0.7f);
            }

            return (Clock.RealNow - start, Red.isDead);
        }
    }

    [Fact]
    public void TheStreetHasNoEndAndNoSeam()
    {
        for (var second = 0; second < 20; second++)
        {
            Play(1);
            foreach (var runner in game.playersEntity) runner.Transform.Position2D = game.Camera.Transform.Position2D;
            var pieces = game.Track.segmentsParent.GetAllInChildren<GravityRunObstacle>().OrderBy(piece => piece.Transform.LocalPosition.X).ToList();
            for (var i = 1; i < pieces.Count; i++) Assert.Equal(pieces[i - 1].FrontEnd, pieces[i].Transform.LocalPosition.X, 0.01f);
            Assert.True(pieces[0].Transform.LocalPosition.X < game.Camera.RearEdge && pieces[^1].FrontEnd > game.Camera.RearEdge + 60);
        }
    }

    [Fact]
    public void AComputerThatMissesNothingPassesWhateverComes()
    {
        game = Start(cpu: true);
        game.settings.chanceOfHittingObstacleEMH = Vector3.Zero;
        for (var second = 0; second < 10; second++)
        {
            Play(1);
            Red.Transform.Position2D = game.Camera.Transform.Position2D;
            Assert.False(Blue.isDead);
        }
    }

    private static GravityRunController Start(bool cpu, int seed = 1)
    {
        var game = Open<GravityRunController>("77_GRAVITYRUN", cpu, seed);
        PlayUntil(() => game.inited);
        foreach (var side in Enum.GetValues<Side>()) game.Press(side);
        PlayUntil(() => game.playersEntity[Side.Red].hasRoundStarted, 1);
        Play(0.1f);
        return game;
    }

    private void LeaveBehind(Side side)
    {
        var runner = game.playersEntity[side];
        runner.Transform.Position2D -= new Vector2(0, 30);
        PlayUntil(() => runner.isDead, 0.2f);
    }
}
