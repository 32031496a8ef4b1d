using Corvane.Lumira.HappyBirds;
using static Match;

/// <summary>Whole rounds, played by fingers on both halves.</summary>
public sealed class HappyBirdsTests
{
    private HappyBirdsController game = null!;

    [Fact]
    public void OneBirdFallsDownAndTheOtherUpAndWhoeverIsPrickedTogetherScoresNothing()
    {
        Begin(cpu: false);
        var (red, blue) = (game.redBird.Transform, game.blueBird.Transform);
        var (redStart, blueStart) = (red.Position.Y, blue.Position.Y);
        Play(0.9f);
        Assert.True(red.Position.Y < redStart - 0.5f && blue.Position.Y > blueStart + 0.5f);
        PlayUntil(() => game.redBird.isDead);
        Assert.True(game.blueBird.isDead);

        PlayUntil(() => game.canTap);
        Assert.False(game.redBird.isDead || game.blueBird.isDead);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Theory]
    [InlineData(Giocatore.ROSSO)]
    [InlineData(Giocatore.BLU)]
    public void TheSideThatKeepsItsBirdInTheAirWinsThreeRounds(Giocatore side)
    {
        Begin(cpu: false);
        PlayUntil(() =>
        {
            var bird = side.IsRosso() ? game.redBird : game.blueBird;
            if (game.canTap && MathF.Abs(bird.Transform.Position.Y) > 1.2f) Tap(side);
            return game.vinto;
        });
        Assert.Equal(side.IsRosso() ? (3, 0) : (0, 3), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void NobodyFlapsForTheComputer()
    {
        Assert.Equal(FlyFor(() => Play(0.1f)), FlyFor(() => Tap(Giocatore.BLU)));

        float FlyFor(Action moment)
        {
            Begin(cpu: true);
            Play(0.6f);
            moment();
            return game.blueBird.Transform.Position.Y;
        }
    }

    /// <summary>The first place is the lowest; "x" is a spike.</summary>
    [Theory]
    [InlineData(".x...x", 0, 3)]
    [InlineData(".xx..x", -2.2f, 0)]
    [InlineData("x..xx.", 2.2f, 5)]
    [InlineData("..xxxx", 2.2f, 0.5f)]
    public void TheComputerTakesTheLargestGapThatIsNearOrElseTheLargest(string spikes, float height, float place)
    {
        Begin(cpu: true);
        var controller = game.spikeController;
        var target = controller.GetTargetPosition([.. spikes.Select(spike => spike == 'x')], new Vector2(-1, height));
        var (lowest, highest) = (controller.rightSpikes[0].Position.Y, controller.rightSpikes[^1].Position.Y);
        Assert.Equal(controller.right.Position.X, target.X);
        Assert.Equal(float.Lerp(lowest, highest, place / 5), target.Y, 0.001f);
    }

    [Fact]
    public void EachWallBringsNewSpikesOnBothSidesAndEachRoundBeginsWithoutAny()
    {
        Begin(cpu: false);
        game.PVPSpikeInterval = (3, 3);
        (game.gravity, game.jumpForce) = (0, 0);
        game.redBird.Init();
        game.blueBird.Init();
        PlayUntil(() => game.spikeController.appearing.Contains(true));
        Play(0.3f);
        Assert.Equal((3, 3), (CountOut(game.spikeController.leftSpikes), CountOut(game.spikeController.rightSpikes)));

        PlayUntil(() => !game.canTap);
        PlayUntil(() => game.canTap);
        Assert.Equal((0, 0), (CountOut(game.spikeController.leftSpikes), CountOut(game.spikeController.rightSpikes)));
    }

    private static int CountOut(Transform[] spikes) => spikes.Count(spike => MathF.Abs(spike.Position.X) < 2);

    private static void Tap(Giocatore side) => Match.Tap(new Vector2(360, side.IsRosso() ? 300 : 1000));

    private void Begin(bool cpu)
    {
        game = Open<HappyBirdsController>("19_HAPPYBIRDS", cpu);
        PlayUntil(() => game.inizializzato);
    }
}
