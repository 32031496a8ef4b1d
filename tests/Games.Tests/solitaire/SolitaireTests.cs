/*
 * Plays deals through taps, drags and keys, and reads the result from the piles and the score. The
 * first test follows a way that Solver found and compares the scene with a Deal that is moved
 * along beside it. Most tests of single rules replace the dealt cards through SetUp, which puts
 * all cards that are not named into the stock, so a test can count on the open ones.
 */
using Corvane.Lumira.Solitaire;
using Corvane.Shared.NPlayers;
using static SolitaireMatch;

/// <summary>Whole matches, played by a finger. Cards are written like "12H", the queen of hearts.</summary>
public class SolitaireTests
{
    [Theory]
    [InlineData(Difficolta.Easy)]
    [InlineData(Difficolta.Medium)]
    [InlineData(Difficolta.Hard)]
    public void ADealIsPlayedToItsEndWhileTheWindowChanges(Difficolta difficulty)
    {
        // Solver may find no way for a seed, or run out of patience, so seeds are tried in turn.
        // The match opened last is the one the moves belong to.
        List<Move>? moves = null;
        for (var seed = 1; moves is null; seed++)
        {
            Start(difficulty, seed);
            moves = Solver.Solve(Deal.Of(Game));
        }

        GameFinishedState? finished = null;
        Controller.Instance.MatchFinished += state => finished = state;
        var deal = Deal.Of(Game);
        foreach (var (i, move) in moves.Index())
        {
            // The window changes every ten moves: back to the screen's size at 0, 20, 40 and to
            // 1920 by 1080 at 10, 30, 50.
            if (i % 20 == 10) Resize(new Vector2(1920, 1080));
            if (i % 20 == 0) Resize(Screen.Size);
            Play(move);
            deal = deal.After(move);
            // Compared after each move, so a difference shows at the move that caused it and not
            // at the end.
            Assert.True(deal.Key == Deal.Of(Game).Key, $"{move} led to {Deal.Of(Game).Key}.");
        }

        Resize(Screen.Size);
        // Solver stops as soon as no card is hidden and the stock is empty. The remaining cards
        // have to go home without a finger.
        Match.PlayUntil(() => finished is not null);
        Assert.Equal(GameFinishedState.SINGLE_WIN, finished);
        Assert.All(Game.targetPiles, pile => Assert.Equal(13, pile.SceneCards.Count));

        static void Resize(Vector2 window)
        {
            Display.WindowSize = window;
            Match.Play(0.5f);
        }
    }

    [Theory]
    [InlineData(Difficolta.Easy, 1)]
    [InlineData(Difficolta.Medium, 2)]
    [InlineData(Difficolta.Hard, 3)]
    public void TheStockIsDrawnAgainAndAgainInTheSameOrder(Difficolta difficulty, int cardsPerDraw)
    {
        Start(difficulty);
        var stock = Game.bigPile;
        var order = CardsOn(stock);
        // Gives the score something to lose: turning the stock over must cost points, but not lead
        // below zero.
        Game.AddToScore(100);
        // The stock has 52 - 28 = 24 cards, which 1, 2 and 3 all divide, so the last draw ends
        // exactly on the last card.
        for (var drawn = cardsPerDraw; drawn <= 24; drawn += cardsPerDraw)
        {
            PressStock();
            Assert.Equal(drawn, stock.SceneCards.Count(card => card.IsRevealed));
            Assert.Same(stock.SceneCards[drawn - 1], Assert.Single(stock.SceneCards, card => card.CanInteract));
        }

        Assert.True(stock.restartSprite.Active);
        // With everything drawn, a press turns the stock back instead of drawing.
        PressStock();
        Assert.DoesNotContain(stock.SceneCards, card => card.IsRevealed);
        Assert.Equal(order, CardsOn(stock));
        Assert.InRange(int.Parse(Score), 0, 99);
    }

    [Fact]
    public void ATappedCardFindsItsPlace()
    {
        Start(Difficolta.Easy);
        SetUp("13S 12H 11C", "1H", "12D", "9D", "13H");

        // An ace goes home, a sequence moves as a whole, and only to the first place.
        Tap(Find("1H"));
        Tap(Find("11C"));
        Tap(Find("12D"));
        // 12D stays where it is: 13S is covered by 12H, and an empty column takes only kings.
        Assert.Equal(("1H", "13S 12H", "12D 11C"), (CardsOn(Game.targetPiles[0]), CardsOn(Game.gamePiles[0]), CardsOn(Game.gamePiles[2])));
        // The king takes 12H along. Columns 1, 5 and 6 are empty, and the leftmost gets them.
        Tap(Find("13S"));
        Assert.Equal("13S 12H", CardsOn(Game.gamePiles[1]));
        Assert.Equal("10", Score);

        // What has nowhere to go stays, and can be taken again.
        Tap(Find("9D"));
        Assert.Equal("9D", CardsOn(Game.gamePiles[3]));
        Assert.False(Game.gamePiles[3].locked);
    }

    [Fact]
    public void WhoClicksTwiceMovesOneCard()
    {
        Start(Difficolta.Easy);
        SetUp("1S 1H");
        // Read before 1H leaves, so that both clicks hit the same spot. The second must not send
        // 1S after it, but a later tap still can.
        var place = Find("1H").Grip.Transform.Position;
        Match.Tap(place);
        Match.Tap(place);
        Match.Play(0.5f);
        Assert.Equal("1S", CardsOn(Game.gamePiles[0]));
        Tap(Find("1S"));
        Assert.Equal("", CardsOn(Game.gamePiles[0]));
    }

    [Fact]
    public void ADraggedCardGoesWhereItFitsOrBack()
    {
        Start(Difficolta.Easy);
        SetUp("1H", "2S", "3H 2C", "3D", "13C", "", "12S");

        // Any suit's place will do, and a card may come back from there.
        Drag(Find("1H"), Game.targetPiles[3]);
        Assert.Equal(("1H", "10"), (CardsOn(Game.targetPiles[0]), Score));
        // Taking the ace back from its suit also takes back the 10 points.
        Drag(Find("1H"), Game.gamePiles[1]);
        Assert.Equal(("2S 1H", "0"), (CardsOn(Game.gamePiles[1]), Score));
        Drag(Find("2S"), Game.gamePiles[3]);
        Assert.Equal("3D 2S 1H", CardsOn(Game.gamePiles[3]));

        // Only kings take an empty column, and colours alternate.
        var place = Find("12S").Transform.Position2D;
        // Three places that must refuse the queen: an empty column, a king of her own colour, and
        // no pile at all.
        Drag(Find("12S"), Game.gamePiles[5]);
        Drag(Find("12S"), Game.gamePiles[4]);
        Drag(Find("12S"), new Vector2(0, -3));
        Assert.Equal(("12S", place), (CardsOn(Game.gamePiles[6]), Find("12S").Transform.Position2D));
        Drag(Find("13C"), Game.gamePiles[5]);
        Assert.Equal("13C", CardsOn(Game.gamePiles[5]));
    }

    [Fact]
    public void OnlyTheLastCardOfASuitCanBeTakenEvenWhileItShakesItsHead()
    {
        Start(Difficolta.Easy);
        SetUp("1H", "2H", "2S");
        Tap(Find("1H"));
        Tap(Find("2H"));
        var (upper, lower) = (Find("2H"), Find("1H"));
        // 2H has nowhere to go, so the tap makes it shake and bare a strip of 1H beneath it.
        Match.Tap(upper.Grip.Transform.Position);
        // Just inside the left edge of 1H, which is free once 2H has swung to the right.
        var edge = lower.Transform.Position - new Vector3(lower.CardWidth / 2 - 0.01f, 0, 0);
        Match.PlayUntil(() => upper.Transform.Position.X > lower.Transform.Position.X + 0.02f);
        Fingers.Press(1, Camera.Main!.WorldToScreen(edge));
        Match.Play(0.05f);
        Fingers.Move(1, Camera.Main.WorldToScreen(edge + Game.gamePiles[2].Transform.Position - lower.Transform.Position));
        Match.Play(0.05f);
        Fingers.Release(1);
        Match.Play(0.3f);
        // 1H would fit on 2S, so it stays only because another card lies on it.
        Assert.Equal(("1H 2H", "2S"), (CardsOn(Game.targetPiles[0]), CardsOn(Game.gamePiles[2])));
    }

    [Fact]
    public void NothingMovesBeforeAllCardsAreDealt()
    {
        var game = Match.Open<SolitaireController>("66_SOLITAIRE", cpu: true);
        // Start would wait until the deal is over, so the match is opened directly and tapped
        // while cards are still coming.
        Match.PlayUntil(() => game.gamePiles[3].SceneCards.Count > 0);
        Match.Tap(game.gamePiles[0].Transform.Position);
        Match.Tap(game.bigPile.Transform.Position);
        Match.PlayUntil(() => game.canTap);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7], game.gamePiles.Select(pile => pile.SceneCards.Count));
        Assert.Equal(0, game.bigPile.DrawnCount);
    }

    [Fact]
    public void TheKeysDrawTapAndCarry()
    {
        Start(Difficolta.Easy);
        SetUp("2S", "3H", "3D", "13S");
        Press(Key.W);
        // More steps than there are columns, so the selection ends at the right edge wherever it
        // began.
        for (var i = 0; i < 8; i++) Press(Key.D);
        Press(Key.W);
        for (var i = 0; i < 8; i++) Press(Key.D);
        Press(Key.Space);
        Assert.Equal(1, Game.bigPile.DrawnCount);

        Press(Key.S);
        for (var i = 0; i < 8; i++) Press(Key.A);
        // Held down while the selection moves, since letting go is what drops the card.
        Keyboard.Press(Key.Space);
        Match.Play(0.3f);
        Press(Key.D);
        Press(Key.D);
        Keyboard.Release(Key.Space);
        Match.Play(0.3f);
        // 2S would have fitted on 3H as well, so the card went where the key was released and not
        // to the first place.
        Assert.Equal("3D 2S", CardsOn(Game.gamePiles[2]));
    }

    private static void Press(Key key) => Match.Press(key, rest: 0.3f);
}
