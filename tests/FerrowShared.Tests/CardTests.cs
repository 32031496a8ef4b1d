/*
 * Tests card piles, their layouts and the animator that moves the cards. The constructor makes one
 * animator and a card template; AddPile joins a pile to a layout and the animator, and NewCards
 * makes cards with given values. TeleportSceneCards puts cards in place at once, while
 * PlaceSceneCards starts moves and returns the seconds they take, so a test plays that long before
 * it looks at final places. The expected times rest on a moveDuration of 0.5 s.
 */
using Corvane.FerrowShared.Cards;

public sealed class CardTests
{
    /// <summary>
    /// Field initialisers run in the order they stand, so the engine is reset before table is made.
    /// </summary>
    private readonly TestWorld world = new();
    private readonly SceneObject table = new("table");
    private readonly Template template;
    private readonly CardAnimator<int> animator;

    public CardTests()
    {
        animator = table.Add<CardAnimator<int>>(cards => cards.moveDuration = 0.5f);
        template = new Template("card", item => item.Add<SceneCard<int>>(card =>
        {
            (card.front, card.back) = (new SceneObject("front", item), new SceneObject("back", item));
            card.BaseScale = 1;
            card.cardCollider = item.Add<BoxCollider2D>(area => area.Size = Vector2.One);
        }));
    }

    [Fact]
    public void ADeckIsDealtToColumnsAndItsCardsTurnOnTheWay()
    {
        var deck = AddPile<CardPile<int>>(LayoutKind.Stack);
        deck.TeleportSceneCards(NewCards(1, 2, 3, 4, 5, 6));
        var dealt = deck.TakeSceneCards([1, 2, 3], numDecks: 1);
        // The deck is dealt from its top, so 3, 2 and 1 come last and close one column each.
        Assert.Equal(["3", "6, 2", "5, 4, 1"], dealt.Select(cards => cards.Join()));

        var row = AddPile<CardPile<int>>(LayoutKind.Horizontal, layout => layout.revealed = true);
        // This is 0.5 s for one move, and 0.2 s more because the three cards set out one after
        // another.
        Assert.Equal(0.7f, row.PlaceSceneCards(dealt[2]), 0.001f);
        world.Play(0.2f);
        // The first card turns over halfway, at 0.25 s of its 0.5 s, so it is still hidden at 0.2
        // s and open at 0.3 s.
        Assert.False(row.SceneCards[0].IsRevealed);
        world.Play(0.1f);
        Assert.True(row.SceneCards[0].IsRevealed);
        // The cards are already on their way to the right places, so no move starts anew.
        Assert.Equal(0, row.Rearrange());
        world.Play(0.5f);
        Assert.Equal([-0.3f, 0, 0.3f], row.SceneCards.Select(card => MathF.Round(card.Transform.Position.X, 3)));
        Assert.Equal(0, row.Rearrange());
    }

    [Fact]
    public void ACardPassesOverTheOthersAndSaysNoInItsPlace()
    {
        var pile = AddPile<CardPile<int>>(LayoutKind.Stack, layout => (layout.baseSortingOrder, layout.animatingSortingOrderBoost) = (5, 20));
        pile.Transform.Position = new Vector3(4, 0, 0);
        var card = NewCards(1)[0];
        card.SortingOrder = 3;
        pile.PlaceSceneCard(card);
        var orders = new List<int>();
        for (var time = 0; time < 3; time++)
        {
            orders.Add(card.SortingOrder);
            world.Play(0.27f);
        }

        // On its way the card has 20 added: 3 + 20 at the start, the pile's 5 + 20 once past the
        // middle, and plain 5 after arriving. The looks fall at 0, 16 and 32 frames of a 30-frame
        // move.
        Assert.Equal([23, 25, 5], orders);
        pile.Transform.Position = Vector3.Zero;
        pile.Rearrange();
        world.Play(0.1f);
        animator.JiggleCard(card);
        // The jiggle cuts the running move short and puts the card at its goal before it shakes.
        Assert.Equal(Vector3.Zero, card.Transform.Position);
        world.Play(0.1f);
        Assert.NotEqual(0, card.Transform.Position.X);
        world.Play(0.6f);
        Assert.Equal(Vector3.Zero, card.Transform.Position);

        // Somebody took it elsewhere.
        card.Transform.Position = Vector3.UnitY;
        animator.JiggleCard(card);
        world.Play(0.2f);
        // This jiggle starts while the first has the card off its place; the card must return to
        // (0, 1, 0) and not to where it was caught.
        animator.JiggleCard(card);
        world.Play(0.7f);
        Assert.Equal(Vector3.UnitY, card.Transform.Position);
    }

    [Fact]
    public void AHandShowsWhatMayBePlayed()
    {
        var hand = AddPile<UserHand<int>>(LayoutKind.HorizontalInteractive);
        hand.ShouldCardBeInteractiveFunc = card => card.Card > 2;
        hand.DimNonInteractiveCardsWhenHandInteractive = true;
        hand.TeleportSceneCards(NewCards(1, 2, 3));
        // The hand as a whole is switched off, which outweighs the function that would let card 3
        // through.
        Assert.DoesNotContain(hand.SceneCards, card => card.CanInteract);
        hand.IsHandInteractive = true;
        hand.Rearrange();
        world.Play(1);
        Assert.Equal([(false, 0), (false, 0), (true, 0.5f)], hand.SceneCards.Select(card => (card.CanInteract, card.Transform.Position.Y)));
    }

    [Fact]
    public void CardsComeToAHandAsTheyWereDealtAndLieOneOnTheOther()
    {
        var hand = AddPile<UserHand<int>>(LayoutKind.HorizontalInteractive);
        var dealt = NewCards(3, 1, 2);
        foreach (var card in dealt) card.Transform.Position = new Vector3(0, 9, 0);
        hand.PlaceSceneCards(dealt);
        world.Play(0.15f);
        // Card 3 set out first and has come furthest down from y = 9, so the order is that of
        // dealing, not of value.
        Assert.Equal([2, 1, 3], dealt.OrderByDescending(card => card.Transform.Position.Y).Select(card => card.Card));
        world.Play(1);
        Assert.Equal([0, -0.05f, -0.1f], dealt.OrderBy(card => card.SortingOrder).Select(card => MathF.Round(card.Transform.Position.Z, 3) + 0f));
    }

    [Fact]
    public void AnEndlessPileKeepsFewCardsButGivesAny()
    {
        var pile = AddPile<PooledCardPile<int>>(LayoutKind.DiscardStack);
        pile.Initialize(new Pool<SceneCard<int>>(pile, template), null, animator);
        pile.TeleportSceneCards([.. Enumerable.Range(1, 3).Select(value => pile.TakeSceneCard(value)!)]);
        var seconds = pile.PlaceSceneCard(pile.TakeSceneCard(4)!);
        world.Play(seconds - 0.1f);
        // The pile settles at three cards, but the lowest stays until the fourth has landed.
        Assert.Equal(4, pile.SceneCards.Count);
        world.Play(0.2f);
        Assert.Equal("2, 3, 4", pile.SceneCards.Join());

        var (upper, lowest) = (pile.SceneCards[1], pile.SceneCards[0]);
        Assert.Same(upper, pile.TakeSceneCard(3));
        // The lowest card stays in the pile and 2 comes as another object; 1, which has left the
        // pile, can still be taken.
        Assert.NotSame(lowest, pile.TakeSceneCard(2));
        Assert.Equal(1, pile.TakeSceneCard(1)!.Card);
        Assert.Equal("2, 4", pile.SceneCards.Join());
    }

    /// <summary>
    /// The discard stack lifts its last two cards by 0.3 each. In the column a hidden card leaves
    /// 0.12 after it and an open one 0.27: cards 0 to 2 are hidden, so card 3 lies at -0.36 and
    /// card 4 at -0.63.
    /// </summary>
    [Theory]
    [InlineData(LayoutKind.DiscardStack, 5, "0 0 0 0.3 0.6")]
    [InlineData(LayoutKind.TableauColumn, 7, "0 -0.12 -0.24 -0.36 -0.63 -0.9 -1.17")]
    public void EachKindOfPileSpreadsItsCardsUpOrDown(LayoutKind kind, int count, string places)
    {
        var pile = AddPile<SolitaireColumn>(kind);
        pile.TeleportSceneCards(NewCards(Enumerable.Range(0, count)));
        // Rounding can give negative zero, which would print as -0; adding 0f makes it plain zero.
        Assert.Equal(places, pile.SceneCards.Join(card => FormattableString.Invariant($"{MathF.Round(card.Transform.Position.Y, 2) + 0f:0.##}"), " "));
    }

    [Fact]
    public void ALongColumnSqueezesTheCardsThatCannotBeMoved()
    {
        var pile = AddPile<SolitaireColumn>(LayoutKind.TableauColumn);
        pile.TeleportSceneCards(NewCards(Enumerable.Range(0, 25)));
        var places = pile.SceneCards.ConvertAll(card => card.Transform.Position.Y);
        // Unsqueezed, the 25 cards would reach 3 * 0.12 + 21 * 0.27 = 6.03 down; the column stops
        // at 4.
        Assert.Equal(-4, places[^1], 0.001f);
        Assert.Equal(0.2f, places[^2] - places[^1], 0.001f);
    }

    /// <summary>
    /// Cards lie 0.5 apart until the hand would be wider than 4: 17 cards would need 8, so the gap
    /// shrinks to 4 / 16 = 0.25.
    /// </summary>
    [Theory]
    [InlineData(5, "-1 -0.5 0 0.5 1")]
    [InlineData(17, "-2 -1.75 -1.5 -1.25 -1 -0.75 -0.5 -0.25 0 0.25 0.5 0.75 1 1.25 1.5 1.75 2")]
    public void AHandKeepsItsWidth(int count, string places)
    {
        var hand = AddPile<UserHand<int>>(LayoutKind.HorizontalInteractive);
        hand.IsHandInteractive = true;
        hand.TeleportSceneCards(NewCards(Enumerable.Range(0, count)));
        Assert.Equal(places, hand.SceneCards.Join(card => FormattableString.Invariant($"{MathF.Round(card.Transform.Position.X, 2) + 0f:0.##}"), " "));
    }

    [Fact]
    public void ACardWithoutAFaceMoves()
    {
        var pile = AddPile<CardPile<int>>(LayoutKind.Horizontal, layout => layout.revealed = true);
        var blank = new SceneObject("blank").Add<SceneCard<int>>();
        world.Play(pile.PlaceSceneCard(blank) + 0.1f);
        // The card has neither front nor back, so it is moved but not turned, although the layout
        // is revealed.
        Assert.False(blank.IsRevealed);
    }

    [Fact]
    public void ManyCardsSoundLikeAFew()
    {
        var played = new SceneObject("sounds").Add<AudioManager>();
        var sounds = table.Add<CardSoundFx>(fx => fx.cardMoveSfx = new JTransition.SoundParameters { sound = [Things.Whistle(1)] });
        sounds.PlayCardMoveSfx(20);
        Assert.Equal(1, Heard());
        sounds.PlayCardMoveSfx(20);
        world.Play(0.7f);
        // Two calls for 20 cards each give 12 sounds in all and not 40.
        Assert.Equal(12, Heard());

        int Heard() => played.Owner.Components.OfType<AudioSource>().Count(source => source.Clip is not null);
    }

    private T AddPile<T>(LayoutKind kind, Action<CardLayout<int>>? configure = null) where T : CardPile<int>, new()
    {
        var item = new SceneObject("pile", table);
        item.Add<CardLayout<int>>(layout =>
        {
            layout.kind = kind;
            configure?.Invoke(layout);
        });
        return item.Add<T>(pile => pile.Initialize(animator));
    }

    private List<SceneCard<int>> NewCards(params IEnumerable<int> values) => [.. values.Select(value =>
    {
        var card = template.Instantiate(table).Get<SceneCard<int>>()!;
        card.Initialize(value);
        return card;
    })];

    /// <summary>Its first three cards are hidden, and the last three can be moved.</summary>
    private sealed class SolitaireColumn : CardPile<int>
    {
        protected override void Prepare(CardTransition<int> transition)
        {
            transition.isRevealed = transition.sceneCard.Card >= 3;
            // Values serve as positions here, since the tests fill this column with 0, 1, 2 and so
            // on. Of 7 cards, 4, 5 and 6 can be moved.
            transition.canInteract = transition.sceneCard.Card >= SceneCards.Count - 3;
        }
    }
}
