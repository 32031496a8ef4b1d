/*
 * Plays the dice game in a running scene, by direct calls, taps and keys, and checks who may roll,
 * hold and enter a hand. Each test gets its own match from Start, which waits until three rolls
 * are left and a tap is allowed. Rolling and entering take time, so a test plays frames until
 * canTap is true again before it goes on.
 */
using Corvane.NPlayers.Yazy;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class YazyMatchTests
{
    private readonly YazyController game = Start();

    [Fact]
    public void HeldDiceKeepTheirFacesAndTheThirdRollHoldsAll()
    {
        Roll();
        int[] held = [0, 3];
        foreach (var die in held) game.ToggleDice(game.dicePlaces[die]);
        var faces = Faces();
        Roll();
        // Uses up the last of three rolls, after which all dice count as selected though the test
        // held only two.
        Roll();
        Assert.All(held, die => Assert.Equal(faces[die], Faces()[die]));
        // Three dice were free to change. They could show the same faces by chance, but the tests
        // draw from a fixed seed.
        Assert.NotEqual(faces, Faces());
        Assert.True(game.AllDicesSelected());
        Assert.Equal(0, game.turns);
    }

    [Fact]
    public void BothColumnsAreFilledAndNothingRollsOnceAHandIsEntered()
    {
        // Two players fill eleven rows each, so the match lasts 22 turns.
        for (var turn = 0; turn < 22; turn++)
        {
            Assert.False(game.gameWon);
            Roll();
            game.ChooseRow(game.rows.First(row => row.Button.interactable));
            // The roll left turns at 2, and calls in the frames after the entry must leave it
            // there.
            for (var frame = 0; frame < 30; frame++)
            {
                game.RollDices();
                EngineLoop.PlayFrame();
                Assert.Equal(2, game.turns);
            }

            // No turn follows the last entry, so the end of the match ends the wait too.
            PlayUntil(() => game.canTap || game.gameWon);
        }

        Assert.True(game.gameWon);
        foreach (var player in new[] { Player.RED, Player.BLUE })
        {
            Assert.Equal(LevelController.scores.Get(player), game.rows.Sum(row => int.Parse(row.ElementOf(player).numberText.Text)));
        }
    }

    [Fact]
    public void ASecondTapOnAPictureClosesItsHelp()
    {
        foreach (var isOpen in new[] { true, false })
        {
            Tap(Screen.PlaceOf(game.rows[7].Picture)!.Value);
            Play(0.5f);
            Assert.Equal(isOpen, game.tutorial.IsOpen);
        }
    }

    /// <summary>Nobody enters a hand by going too far to the right.</summary>
    [Fact]
    public void KeysLeadAlongTheDiceAndDownToTheButton()
    {
        Display.WindowSize = new Vector2(1920, 1080);
        Roll();
        var hand = Scenes.FindAll<HopKeys>()[0];
        var dice = game.dicePlaces.Select(place => place.Grip).ToList();
        // The last die has null to its right, so the key stays on the dice and doesn't reach a
        // row.
        Assert.Equal([.. dice.Skip(1), null], dice.Select(die => hand.NextTo(die, HandKey.Right.Way)));
        Assert.All(dice, die => Assert.Equal(game.RollGrip, hand.NextTo(die, HandKey.Down.Way)));
    }

    /// <summary>Whoever hits the button once more than there are rolls doesn't enter whatever is near.</summary>
    [Fact]
    public void AfterTheLastRollTheKeysWaitForADirection()
    {
        var action = Hands.KeyOf(game.Turn, HandKey.Action);
        while (game.turns > 0) Press(action);
        // Eight more hits with no rolls left must enter nothing; only Up and then the action key
        // choose a row.
        for (var hits = 0; hits < 8; hits++) Press(action, rest: 0.15f);
        Assert.True(game.canTap);
        Press(Hands.KeyOf(game.Turn, HandKey.Up));
        Press(action);
        var player = game.Turn;
        Assert.Single(game.rows, row => row.ElementOf(player.Player).isUsed);

        // Whoever comes next rolls at once.
        PlayUntil(() => game.Turn == player.Other && game.canTap);
        Press(Hands.KeyOf(game.Turn, HandKey.Action));
        Assert.Equal(2, game.turns);
    }

    [Fact]
    public void OnlyPeopleHaveAButtonToRoll()
    {
        var match = Open<YazyController>("4_YAZY", cpu: true);
        PlayUntil(() => match is { canTap: true, turns: 3 });
        match.RollDices();
        PlayUntil(() => match.canTap);
        match.ChooseRow(match.rows[0]);
        // Blue is the computer here. The button is gone half a second into its turn and back once
        // a person may tap.
        PlayUntil(() => match.Turn == Side.Blue);
        Play(0.5f);
        Assert.False(match.RollButton.Owner.Active);
        PlayUntil(() => match.canTap);
        Assert.True(match.RollButton.Owner.Active);
    }

    private static YazyController Start()
    {
        var game = Open<YazyController>("4_YAZY", cpu: false);
        PlayUntil(() => game is { canTap: true, turns: 3 });
        return game;
    }

    private int[] Faces() => [.. game.dicePlaces.Select(place => place.currentDiceValue)];

    private void Roll()
    {
        game.RollDices();
        PlayUntil(() => game.canTap);
    }
}
