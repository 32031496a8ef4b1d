using Corvane.Lumira.MathGame;
using static Match;

public class MathMatchTests
{
    [Theory]
    [InlineData(Giocatore.ROSSO, true, 1, 0)]
    [InlineData(Giocatore.ROSSO, false, 0, 1)]
    [InlineData(Giocatore.BLU, true, 0, 1)]
    [InlineData(Giocatore.BLU, false, 1, 0)]
    public void OnlyTheFirstAnswerCountsAndAWrongOneIsTheOthersPoint(Giocatore side, bool isRight, int red, int blue)
    {
        var game = Start(cpu: false);
        Tap(FindCard(game, side, isRight));
        foreach (var late in new[] { side.Inverso(), side }) Tap(FindCard(game, late, isRight: true));
        Assert.Equal((red, blue), (game.punteggioRosso, game.punteggioBlu));

        PlayUntil(() => game.animationController.canAnswer);
        Tap(FindCard(game, Giocatore.ROSSO, isRight: true));
        Assert.Equal((red + 1, blue), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void NeitherSideAlwaysWinsWhenBothPressTheRightAnswerAtOnce()
    {
        var game = Start(cpu: false);
        for (var sum = 0; sum < 8; sum++)
        {
            PlayUntil(() => game.animationController.canAnswer);
            Play(0.3f + sum * Clock.FrameLength);
            Key[] keys = [KeyOf(game, Side.Red), KeyOf(game, Side.Blue)];
            foreach (var key in keys) Keyboard.Press(key);
            Play(0.1f);
            foreach (var key in keys) Keyboard.Release(key);
            Play(0.1f);
        }

        Assert.Equal(8, game.punteggioRosso + game.punteggioBlu);
        Assert.InRange(game.punteggioRosso, 2, 6);
    }

    /// <summary>It is always about to answer when the person does.</summary>
    [Fact]
    public void ALateAnswerOfTheComputerNeverHitsTheNextSum()
    {
        var game = Start(cpu: true);
        game.delayBeforeAnimationStart = game.nextAnswerTime = 0;
        while (!game.vinto)
        {
            PlayUntil(() => game.animationController.canAnswer);
            Play(game.mediumBotReaction.X - 0.1f);
            Tap(FindCard(game, Giocatore.ROSSO, isRight: true));
        }

        Assert.Equal((game.punteggioPerVincere, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void TheComputerAnswersAndNobodyElsePressesItsCards()
    {
        var game = Start(cpu: true);
        Tap(FindCard(game, Giocatore.BLU, isRight: true));
        Assert.True(game.animationController.canAnswer);
        PlayUntil(() => !game.animationController.canAnswer, atMost: 4);
        Assert.Equal(1, game.punteggioRosso + game.punteggioBlu);
    }

    [Fact]
    public void TheFirstSumHasItsAnswersOnTheCards()
    {
        var answers = Start(cpu: false).animationController.redAnswersToAnimate;
        Assert.All(answers.buttonObjects, card => Assert.All(card.Owner.GetAllInChildren<Label>(), label => Assert.Equal($"{card.Answer}", label.Text)));
    }

    private static MathController Start(bool cpu, Difficolta difficulty = Difficolta.Medium)
    {
        var game = Open<MathController>("12_MATH", cpu, difficulty: difficulty);
        PlayUntil(() => game.animationController.canAnswer);
        return game;
    }

    private static Vector3 FindCard(MathController game, Giocatore side, bool isRight) =>
        CardsOf(game, side).First(card => card.Answer == game.mathGameLogic.correctAnswer == isRight).Transform.Position;

    private static Key KeyOf(MathController game, Side side)
    {
        HandKey[] keys = [HandKey.Left, HandKey.Down, HandKey.Right];
        var place = Array.FindIndex(CardsOf(game, side.Giocatore), card => card.Answer == game.mathGameLogic.correctAnswer);
        return Hands.KeyOf(side, keys[place]);
    }

    private static ButtonAnswerHandler[] CardsOf(MathController game, Giocatore side) =>
        (side.IsRosso() ? game.animationController.redAnswersToAnimate : game.animationController.blueAnswersToAnimate).buttonObjects;
}
