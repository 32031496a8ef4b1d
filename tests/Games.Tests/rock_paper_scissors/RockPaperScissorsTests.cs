using Corvane.Lumira.RockPaperScissors;
using static Corvane.Lumira.RockPaperScissors.RockPaperScissorsController;
using static Match;

/// <summary>Whole rounds, played by fingers on the cards.</summary>
public class RockPaperScissorsTests
{
    private static RockPaperScissorsController game = null!;

    [Theory]
    [InlineData(RPSType.ROCK, RPSType.SCISSOR, RPSResult.RED)]
    [InlineData(RPSType.ROCK, RPSType.PAPER, RPSResult.BLUE)]
    [InlineData(RPSType.PAPER, RPSType.ROCK, RPSResult.RED)]
    [InlineData(RPSType.SCISSOR, RPSType.PAPER, RPSResult.RED)]
    [InlineData(RPSType.PAPER, RPSType.PAPER, RPSResult.DRAW)]
    [InlineData(RPSType.NONE, RPSType.NONE, RPSResult.DRAW)]
    [InlineData(RPSType.NONE, RPSType.ROCK, RPSResult.BLUE)]
    [InlineData(RPSType.ROCK, RPSType.NONE, RPSResult.RED)]
    public void ARoundIsWonByWhatBeatsTheOther(RPSType red, RPSType blue, RPSResult result)
    {
        Start(cpu: false);
        PlayUntil(() => game.choosingAllowed);
        Press(game.red, red);
        Press(game.blue, blue);
        PlayUntil(() => !game.choosingAllowed);
        Assert.Equal(result, game.Fight());
        PlayUntil(() => game.choosingAllowed);
        Assert.Equal((result == RPSResult.RED ? 1 : 0, result == RPSResult.BLUE ? 1 : 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void OnlyTheLastPressDuringTheSwingsCounts()
    {
        Start(cpu: false);
        Press(game.red, RPSType.PAPER);
        Assert.Equal(RPSType.NONE, game.red.choice);

        PlayUntil(() => game.choosingAllowed);
        Press(game.red, RPSType.PAPER);
        Press(game.red, RPSType.SCISSOR);
        Assert.Equal([false, false, true], game.red.highlights.Select(highlight => highlight.Active));

        PlayUntil(() => !game.choosingAllowed);
        Press(game.red, RPSType.ROCK);
        Assert.Equal(RPSType.SCISSOR, game.red.choice);
    }

    [Fact]
    public void ThreeWinsEndTheMatchHoweverManyDrawsThereAre()
    {
        Start(cpu: false);
        for (var round = 0; round < 6; round++)
        {
            PlayUntil(() => game.choosingAllowed);
            Press(game.red, RPSType.ROCK);
            Press(game.blue, round % 2 == 0 ? RPSType.ROCK : RPSType.SCISSOR);
            PlayUntil(() => !game.choosingAllowed);
        }

        PlayUntil(() => game.vinto);
        Assert.Equal((Giocatore.ROSSO, 2), (Controller.Instance.Winner, game.punteggioRosso));
        Play(3);
        Assert.Equal((3, 0, false), (game.punteggioRosso, game.punteggioBlu, game.choosingAllowed));
    }

    /// <summary>The share of rounds that it wins is the width of its interval, whichever end is the larger.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0, 1)]
    public void TheComputerWinsAsOftenAsItsIntervalIsWide(float one, float other, int share)
    {
        Start(cpu: true);
        game.intervalloDifficoltaMedium = new Vector2(one, other);
        game.punteggioPerVincere = int.MaxValue;
        Assert.False(game.blueButtonsPanel.Active);
        for (var round = 0; round < 3; round++)
        {
            PlayUntil(() => game.choosingAllowed);
            Press(game.red, (RPSType)round);
            PlayUntil(() => !game.choosingAllowed);
            Play(0.1f);
            Assert.Equal(share == 1, game.Fight() == RPSResult.BLUE);
        }
    }

    private static void Start(bool cpu)
    {
        game = Open<RockPaperScissorsController>("13_ROCKPAPER", cpu);
        PlayUntil(() => game.inizializzato);
    }

    private static void Press(RockPaperScissorsSide side, RPSType figure)
    {
        if (figure != RPSType.NONE) Tap(Screen.PlaceOf(side.buttons[(int)figure])!.Value);
    }
}
