using Corvane.NPlayers.BadBison;
using static Match;

/// <summary>A line on which one hazard after the other comes when a test wants it.</summary>
public class BadBisonTests
{
    private ControllerBadBison game = null!;

    private PlayerBadBison Red => game.playerRed;

    /// <summary>Three hazards, three answers: whoever only stands or always jumps is hit by something.</summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, 1, false)]
    [InlineData(1, 0, false)]
    [InlineData(1, 1, true)]
    [InlineData(2, 1, true)]
    [InlineData(2, 2, false)]
    public void EachHazardHasItsAnswer(int hazard, int jumps, bool isHit)
    {
        Start(cpu: false);
        game.Enabled = false;
        Send(hazard);
        for (var i = 0; i < jumps; i++)
        {
            PlayUntil(() => Distance(hazard) is > 0 and < 2.5f, 5);
            Press();
            PlayUntil(() => Distance(hazard) < 0 || !Red.isAlive, 5);
        }

        PlayUntil(() => !Red.isAlive || !game.enemies[hazard].isAttacking, 6);
        Assert.Equal((!isHit, isHit ? 1 : 0), (Red.isAlive, game.GetPoints(Side.Blue)));
    }

    [Fact]
    public void WhoeverWasHitComesBackAndJumpsAgain()
    {
        Start(cpu: false);
        game.Enabled = false;
        Send(0);
        PlayUntil(() => !Red.isAlive, 5);
        Press();
        Assert.False(Red.isInAir);
        PlayUntil(() => Red.isAlive, 2);
        Press();
        Assert.True(Red.isInAir);
    }

    [Fact]
    public void TheBoomerangIsHeardAsLongAsItFlies()
    {
        Start(cpu: false);
        game.Enabled = false;
        var boomerang = game.enemies.OfType<BoomerangBadBison>().Single();
        Send(Array.IndexOf([.. game.enemies], boomerang));
        Assert.True(boomerang.audioSource.IsPlaying);
        PlayUntil(() => !boomerang.isAttacking, 6);
        Assert.False(boomerang.audioSource.IsPlaying);
    }

    [Fact]
    public void NoHazardComesThreeTimesInARow()
    {
        Start(cpu: false);
        game.scoreToWin = int.MaxValue;
        var coming = new List<BaseEnemyBadBison>();
        for (BaseEnemyBadBison? last = null; coming.Count < 15; last = game.currentEnemy is { isAttacking: true } enemy ? enemy : null)
        {
            Play(0.05f);
            if (last is null && game.currentEnemy is { isAttacking: true } next) coming.Add(next);
        }

        Assert.DoesNotContain(Enumerable.Range(0, 13), i => coming[i] == coming[i + 1] && coming[i] == coming[i + 2]);
        Assert.Equal(3, coming.Distinct().Count());
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void TheComputerIsHitWhenItIsMeantToBe(bool succeeds, bool fromRight)
    {
        for (var hazard = 0; hazard < 3; hazard++)
        {
            Start(cpu: true);
            game.Enabled = false;
            game.botBadBison.SetDodge(succeeds);
            Send(hazard, fromRight);
            PlayUntil(() => !game.enemies[hazard].isAttacking, 6);
            Assert.True(succeeds == (game.GetPoints(Side.Red) == 0), $"Hazard {hazard}");
        }
    }

    /// <summary>Without its warning.</summary>
    private void Send(int hazard, bool fromRight = false)
    {
        typeof(ControllerBadBison).GetProperty(nameof(game.currentEnemy))!.SetValue(game, game.enemies[hazard]);
        game.enemies[hazard].PlayStartVisuals(fromRight, delay: 0.4f);
        Play(0.4f);
        game.enemies[hazard].Attack(fromRight);
    }

    /// <summary>To red, while it comes nearer; negative when it goes away.</summary>
    private float Distance(int hazard)
    {
        var enemy = game.enemies[hazard].Transform;
        var before = enemy.Position2D.X;
        Play(Clock.FrameLength);
        var way = Red.Transform.Position2D.X - enemy.Position2D.X;
        return MathF.CopySign(MathF.Abs(way), way * (enemy.Position2D.X - before));
    }

    private static void Press()
    {
        Keyboard.Press(Key.Space);
        Play(0.03f);
        Keyboard.Release(Key.Space);
    }

    private void Start(bool cpu)
    {
        game = Open<ControllerBadBison>("92_BADBISON", cpu);
        PlayUntil(() => game.inited);
    }
}
