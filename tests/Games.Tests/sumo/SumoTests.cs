using Corvane.Lumira.Sumo;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class SumoTests
{
    private ControllerSumo game = null!;

    [Fact]
    public void TwoBoutsWinAndEachBeginsLikeTheFirst()
    {
        Begin(cpu: false);
        var start = game.sumokaBlu.Transform.Position2D;
        PushOut();
        Assert.Equal((1, 0), Scores);

        game.sumokaRosso.Avanza();
        PlayUntil(() => game.canTap);
        Assert.Equal(start.Y, game.sumokaBlu.Transform.Position2D.Y, 0.1f);
        Assert.Equal(0, game.sumokaBlu.myRigidbody.Velocity.Y, 0.1f);

        PushOut();
        Assert.Equal((2, 0), Scores);
        Play(5);
        Assert.False(game.canTap);
    }

    [Fact]
    public void TheComputerPushesWhoeverSleepsIntoTheBath()
    {
        Begin(cpu: true);
        PlayUntil(() => !game.canTap, atMost: 8);
        Assert.Equal((0, 1), Scores);
    }

    [Fact]
    public void TheComputerLosesToQuickHands()
    {
        Begin(cpu: true);
        for (var push = 0; game.canTap && push < 200; push++)
        {
            game.sumokaRosso.Avanza();
            Play(0.1f);
        }

        Assert.Equal((1, 0), Scores);
    }

    private static (long Red, long Blue) Scores => (LevelController.scores.Get(Player.RED), LevelController.scores.Get(Player.BLUE));

    private void Begin(bool cpu)
    {
        game = Open<ControllerSumo>("27_SUMO", cpu);
        PlayUntil(() => game.canTap);
    }

    private void PushOut()
    {
        game.sumokaRosso.myRigidbody.Velocity = new Vector2(0, 20);
        PlayUntil(() => !game.canTap);
    }
}
