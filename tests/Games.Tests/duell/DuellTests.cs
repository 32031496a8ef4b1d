using Corvane.Lumira.Duell;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class DuellTests
{
    private DuellController game = null!;

    private ItemsController Items => game._itemsController;

    [Fact]
    public void TheFirstSwingOwnsTheFruit()
    {
        Begin(cpu: false);
        WaitFor(fruit: true);
        game.Tap(Player.BLUE);
        Play(0.04f);
        game.Tap(Player.RED);
        Play(0.4f);
        Assert.Equal((0, 1), Scores);

        var cut = Items._currentItem;
        PlayUntil(() => Items._currentItem != cut);
        WaitFor(fruit: true);
        game.Tap(Player.RED);
        Play(0.4f);
        Assert.Equal((1, 1), Scores);
    }

    [Fact]
    public void ChancePicksBetweenTwoSwingsInTheSameFrame()
    {
        var winners = new HashSet<(long, long)>();
        for (var seed = 1; seed <= 8; seed++)
        {
            Begin(cpu: false, seed);
            WaitFor(fruit: true);
            game.Tap(Player.RED);
            game.Tap(Player.BLUE);
            Play(0.4f);
            winners.Add(Scores);
        }

        Assert.Equal([(0, 1), (1, 0)], winners.Order());
    }

    [Fact]
    public void WhoeverHitsATeapotIsDizzyAndScoresNothing()
    {
        Begin(cpu: false);
        WaitFor(fruit: false);
        game.Tap(Player.RED);
        Play(1);
        Assert.False(game._redSaber.IsReady);
        Assert.Equal((Mood.Ouch, Mood.Hooray), (game._redSaber.Figure.Eyes.Shown, game._blueSaber.Figure.Eyes.Shown));
        Assert.Equal((0, 0), Scores);
        PlayUntil(() => game._redSaber.IsReady, atMost: 1.5f);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void TheComputerCutsFruitThatItKnowsOrAnythingThatItDoesNot(float known, bool cutsAnything)
    {
        Begin(cpu: true);
        game._blueSaberCPU._recognitionPercentageOnMedium = new Vector2(known);
        game._blueSaberCPU._cutAnythingWhenIncorrect = cutsAnything;
        PlayUntil(() => Scores.Blue == 3);
        Assert.Equal(0, Scores.Red);
    }

    private static (long Red, long Blue) Scores => (LevelController.scores.Get(Player.RED), LevelController.scores.Get(Player.BLUE));

    private void Begin(bool cpu, int seed = 1)
    {
        game = Open<DuellController>("10_DUELL", cpu, seed);
        PlayUntil(() => game.canTap);
    }

    private void WaitFor(bool fruit) => PlayUntil(() => Items.CurrentItemIsCuttable() == fruit);
}
