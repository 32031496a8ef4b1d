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
        game.Tap(game._blueSaber);
        Play(0.04f);
        game.Tap(game._redSaber);
        Play(0.4f);
        Assert.Equal((0, 1), Scores);

        var cut = Items._currentItem;
        PlayUntil(() => Items._currentItem != cut);
        WaitFor(fruit: true);
        game.Tap(game._redSaber);
        Play(0.4f);
        Assert.Equal((1, 1), Scores);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ChancePicksBetweenTwoSwingsInTheSameFrame(bool cpu)
    {
        Chance.PicksBetween((1L, 0L), (0L, 1L), seed =>
        {
            Begin(cpu, seed);
            PlayUntil(() => Items.CurrentItemIsCuttable() && game._blueSaber.IsReady);
            game.Tap(game._redSaber);
            if (cpu) LetComputerTap();
            else game.Tap(game._blueSaber);
            Play(0.4f);
            return Scores;
        });
    }

    [Fact]
    public void ALateSwingLeavesTheNextFruitAlone()
    {
        Begin(cpu: false);
        do
        {
            WaitFor(fruit: true);
            var last = Items._currentItem;
            game.Tap(game._redSaber);
            Play(0.6f);
            game.Tap(game._blueSaber);
            PlayUntil(() => Items._currentItem != last);
        }
        while (!Items.CurrentItemIsCuttable());

        Play(0.3f);
        var score = Scores.Red;
        game.Tap(game._redSaber);
        Play(0.4f);
        Assert.Equal(score + 1, Scores.Red);
    }

    [Fact]
    public void WhoeverHitsATeapotIsDizzyAndScoresNothing()
    {
        Begin(cpu: false);
        WaitFor(fruit: false);
        game.Tap(game._redSaber);
        Play(1);
        Assert.False(game._redSaber.IsReady);
        Assert.Equal((Mood.Ouch, Mood.Hooray), (game._redSaber.Figure.Eyes.Shown, game._blueSaber.Figure.Eyes.Shown));
        Assert.Equal((0, 0), Scores);

        // A press that comes too early is seen.
        var size = game._redSaber.Figure.Transform.Scale;
        game.Tap(game._redSaber);
        Play(0.1f);
        Assert.NotEqual(size, game._redSaber.Figure.Transform.Scale);
        PlayUntil(() => game._redSaber.IsReady, atMost: 3.5f);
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
        game = Open<DuellController>("35_DUELL", cpu, seed);
        PlayUntil(() => game.canTap);
    }

    private void LetComputerTap()
    {
        var computer = game._blueSaberCPU;
        computer._recognitionPercentageOnMedium = Vector2.One;
        computer._slowestReactionTime = computer._fastestReactionTime = computer._randomReactionTimeInterval = 0;
        computer.SetItemRecognition(itemIsCuttable: true);
    }

    private void WaitFor(bool fruit) => PlayUntil(() => Items.CurrentItemIsCuttable() == fruit);
}
