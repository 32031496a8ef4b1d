using System.Reflection;
using Corvane.NPlayers.Yazy;
using Corvane.Shared.NPlayers;

public class YazyMatchTests
{
    private YazyController game = Start();

    [Fact]
    public void HeldDiceKeepTheirFacesAndTheThirdRollHoldsAll()
    {
        Roll();
        int[] held = [0, 3];
        foreach (var die in held) game.ToggleDice(game.dicePlaces[die]);
        var faces = Faces();
        Roll();
        Roll();
        Assert.All(held, die => Assert.Equal(faces[die], Faces()[die]));
        Assert.NotEqual(faces, Faces());
        Assert.True(game.AllDicesSelected());
        Assert.Equal(0, game.turns);
    }

    [Fact]
    public void BothColumnsAreFilledAndNothingRollsOnceAHandIsEntered()
    {
        for (var turn = 0; turn < 22; turn++)
        {
            Assert.False(game.gameWon);
            Roll();
            game.ChooseRow(game.rows.First(row => row.Button.interactable));
            for (var frame = 0; frame < 30; frame++)
            {
                game.RollDices();
                EngineLoop.PlayFrame();
                Assert.Equal(2, game.turns);
            }

            PlayUntil(() => game.canTap || game.gameWon);
        }

        Assert.True(game.gameWon);
        foreach (var player in new[] { Player.RED, Player.BLUE })
        {
            Assert.Equal(LevelController.scores.Get(player), game.rows.Sum(row => int.Parse(row.ElementOf(player).numberText.Text)));
        }
    }

    [Fact]
    public void ATapHurriesTheComputer()
    {
        var patient = MeasureComputersTurn(taps: false);
        Assert.InRange(MeasureComputersTurn(taps: true), 1, 0.8f * patient);
    }

    [Fact]
    public void TheActionKeyAloneRollsAndThenTakesTheBestRow()
    {
        for (var roll = 0; roll < 3; roll++)
        {
            PressAction();
            PlayUntil(() => game.canTap);
            Assert.Equal(2 - roll, game.turns);
        }

        var player = Hands.InTurn!.Value.Player;
        var best = game.rows.MaxBy(row => Scoring.GetGain(row.score, row.previewScore))!;
        PressAction();
        Assert.Equal([best], game.rows.Where(row => row.ElementOf(player).isUsed));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverWaitsBangsOnTheTableWithTheirKeyOrAFinger(bool hasKeys)
    {
        var side = Hands.InTurn!.Value.Other;
        var leader = game.Party.Leaders[(int)side];
        Assert.Equal(Mood.Asleep, leader.Eyes.Shown);
        if (hasKeys) Keyboard.Press(Hands.KeyOf(side, HandKey.Action));
        else Fingers.Press(Fingers.Mouse, Screen.PlaceOf(leader.Owner)!.Value);
        EngineLoop.PlayFrame();
        if (!hasKeys) Fingers.Release(Fingers.Mouse);
        EngineLoop.PlayFrame();
        Assert.Equal(Mood.Hooray, leader.Eyes.Shown);
        Assert.Equal((3, true), (game.turns, game.canTap));
    }

    /// <summary>Seconds from the end of red's first turn to the next one.</summary>
    private float MeasureComputersTurn(bool taps)
    {
        game = Start(againstComputer: true);
        Roll();
        game.ChooseRow(game.rows.First(row => row.Button.interactable));
        PlayUntil(() => game.turns == 3);
        var start = Clock.Now;
        PlayUntil(() => game.turns == 2);
        if (taps)
        {
            Fingers.Press(Fingers.Mouse, Vector2.One);
            EngineLoop.PlayFrame();
            Fingers.Release(Fingers.Mouse);
        }

        PlayUntil(() => game.canTap);
        return Clock.Now - start;
    }

    private static void PressAction()
    {
        for (var frame = 0; frame < 5; frame++) EngineLoop.PlayFrame();
        var key = Hands.KeyOf(Hands.InTurn!.Value, HandKey.Action);
        Keyboard.Press(key);
        for (var frame = 0; frame < 3; frame++) EngineLoop.PlayFrame();
        Keyboard.Release(key);
        for (var frame = 0; frame < 3; frame++) EngineLoop.PlayFrame();
    }

    private static YazyController Start(bool againstComputer = false)
    {
        Assembly.Load("Games");
        EngineLoop.Reset();
        Randomness.Seed(1);
        Scenes.Load("Gioco");
        Controller.Instance.LaunchAtOnce(Catalogue.All.First(entry => entry.id == "13_YAZY"), Difficolta.Medium, cpu: againstComputer, solo: false);
        PlayUntil(() => Scenes.FindAll<YazyController>() is [{ canTap: true, turns: 3 }]);
        return Scenes.FindAll<YazyController>()[0];
    }

    private static void PlayUntil(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 1200, "It does not happen.");
            EngineLoop.PlayFrame();
        }
    }

    private int[] Faces() => [.. game.dicePlaces.Select(place => place.currentDiceValue)];

    private void Roll()
    {
        game.RollDices();
        PlayUntil(() => game.canTap);
    }
}
