using Corvane.Lumira.Memory;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class MemoryTests
{
    private MemoryController game = null!;

    [Fact]
    public void WhoeverFindsAPairGoesOnAndAMissPassesTheTurn()
    {
        Begin(cpu: false);
        var (first, count) = (game.turn, game.cards.Count);
        Lift(game.cards[0], PartnerOf(game.cards[0]));
        PlayUntil(() => game.chosenCards.Count == 0 && game.canTap);
        Assert.Equal((first, count - 2, 1), (game.turn, game.cards.Count, game.GetPlayerScore(first)));

        var miss = game.cards[0];
        Lift(miss, game.cards.First(card => card != miss && !card.Matches(miss)));
        PlayUntil(() => game.turn != first && game.canTap);
        PlayUntil(() => game.cards.TrueForAll(card => card.IsFaceDown));
        Assert.Equal((PlayerMethods.Invert(first), count - 2, 0), (game.turn, game.cards.Count, game.GetPlayerScore(game.turn)));
    }

    [Fact]
    public void TwoNapkinsAreLiftedInATurnHoweverManyFingersTap()
    {
        game = Open<MemoryController>("36_MEMORY", cpu: false);
        while (!game.canTap)
        {
            foreach (var card in game.cards) card.OnPress();
            Play(0.1f);
        }

        Assert.Empty(game.chosenCards);
        game.cards[0].OnPress();
        foreach (var card in game.cards) card.OnPress();
        Assert.Equal(game.cards.Take(2), game.chosenCards);
    }

    [Fact]
    public void TheMatchEndsWithTheLastPairAndCannotBeATie()
    {
        Begin(cpu: false);
        while (game.cards.Count > 0)
        {
            PlayUntil(() => game.canTap);
            Lift(game.cards[0], PartnerOf(game.cards[0]));
            PlayUntil(() => game.chosenCards.Count == 0);
        }

        PlayUntil(() => game.gameWon, atMost: 2);
        Assert.Equal(1, (game.GetPlayerScore(Player.RED) + game.GetPlayerScore(Player.BLUE)) % 2);
    }

    [Fact]
    public void AComputerThatRemembersTakesThePairsThatItHasSeen()
    {
        Begin(cpu: true);
        var bot = new MemoryBot(new Vector2(0, 1));
        var (seen, partner) = (game.cards[3], PartnerOf(game.cards[3]));
        bot.AddAllCards([game.cards[0], seen, partner]);
        Assert.Equal([seen, partner], bot.GetBotCards());

        var halves = game.cards.Where(card => game.cards.IndexOf(card) < game.cards.IndexOf(PartnerOf(card))).ToList();
        bot.RemoveAll([seen, partner]);
        bot.AddAllCards(halves);
        for (var turn = 0; turn < 20; turn++)
        {
            var choice = bot.GetBotCards();
            Assert.NotEqual(choice[0], choice[1]);
            Assert.True(halves.Contains(choice[0]) || choice[0].Matches(choice[1]));
        }
    }

    [Fact]
    public void TheComputerTurnsUpTwoNapkinsAndGivesTheTurnBack()
    {
        Begin(cpu: true);
        Assert.Equal(Player.RED, game.turn);
        Lift(game.cards[0], game.cards.First(card => card != game.cards[0] && !card.Matches(game.cards[0])));
        PlayUntil(() => game.turn == Player.BLUE);
        game.cards[5].OnPress();
        Assert.Empty(game.chosenCards);
        PlayUntil(() => game.canTap);
        Assert.Equal(Player.RED, game.turn);
    }

    /// <summary>Until GO is gone, which keeps fingers from the table.</summary>
    private void Begin(bool cpu)
    {
        game = Open<MemoryController>("36_MEMORY", cpu);
        PlayUntil(() => game.canTap);
        Play(1);
    }

    private MemoryCard PartnerOf(MemoryCard card) => game.cards.First(card.Matches);

    /// <summary>With fingers.</summary>
    private static void Lift(params MemoryCard[] cards)
    {
        foreach (var card in cards) Tap(card.Transform.Position);
    }
}
