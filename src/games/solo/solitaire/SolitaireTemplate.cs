/*
 * Builds the Solitaire scene and its catalogue entry. Build first creates the controller with its
 * tuning values, then hangs the piles and all cards on it, and last connects the layout and the
 * keys, which both read what was assigned before. Piles share one construction path in AddPile;
 * AddSuit and AddStock add what only those need. Nothing is dealt here: the controller gives the
 * cards to the stock on its first frame.
 */
using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

/// <summary>A card table whose court sleeps until it is turned.</summary>
internal static class SolitaireTemplate
{
    private const string Folder = "solitaire";

    /// <summary>The pictures' own pixels a unit.</summary>
    private const float PixelsPerUnit = 128;

    /// <summary>
    /// Strips are the visible part of a covered card, in units: 48 / 128 = 0.375 for a hidden one
    /// with room to spare.
    /// </summary>
    private const float HiddenStrip = 48 / PixelsPerUnit;
    private const float TightHiddenStrip = 22 / PixelsPerUnit;
    private const float OpenStrip = 56 / PixelsPerUnit;
    private const float TightStrip = 38 / PixelsPerUnit;

    /// <summary>
    /// Empty places are drawn lowest, with signs one above them; the cards of columns start at 10,
    /// those of stock and suits at 100.
    /// </summary>
    private const int PlaceOrder = 0;
    private const int GAMEPILE = 10;
    private const int BIGPILE = 100;
    private const int TARGETPILE = 100;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "66_SOLITAIRE",
        prefabName = "Solitaire",
        nome = new StringaTradotta("Solitaire"),
        descrizione = new StringaTradotta("The royal family went for a walk and got mixed up. Bring everybody home."),
        instructions = new StringaTradotta("Build columns down in alternating colours, each suit up from the ace. Drag cards or tap them. Only kings take empty columns."),
        difficultyNote = new StringaTradotta("The stock turns one, two or three cards at once."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
        isSingle = true,
    };

    [Template("Solitaire")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint);
        root.AddFloor($"{Folder}/floor");
        var game = root.Add<SolitaireController>(game =>
        {
            game.myCamera = camera;
            game.moveDuration = 0.15f;
            game.winAnimationDelay = 1;
            // The same step as between open cards in a column, so a carried run keeps its spacing.
            game.verticalDistance = OpenStrip;
            game.targetPileDistance = new Vector2(0.5f, 0.9f);
            game.verticalOffset = 0.6f;
            game.horizontalDistance = 0.55f;
            game.reachGamePile = 5;
            game.reachTargetPile = 10;
            game.revealCard = 1;
            // One entry for each difficulty, so its length has to match the one, two or three
            // cards drawn at once.
            game.resetBigPile = [-10, -8, -6];
            AddSounds(game);
        });

        // Reads moveDuration, so it must come after the values above. The controller also waits
        // that long after dealing, and a suit before it sounds, which keeps both in step with the
        // animation.
        var animator = AddAnimator(root, game.moveDuration);
        // The index matters: it is the number of hidden cards dealt to a column, and its place
        // from the left.
        game.gamePiles = [.. Enumerable.Range(0, 7).Select(_ => AddPile<GamePile>(root, animator, LayoutKind.TableauColumn, GAMEPILE))];
        // X is the least step and Y the greatest. GamePile passes them to Math.Clamp, which throws
        // if X exceeds Y.
        foreach (var pile in game.gamePiles) pile.HiddenSteps = new Vector2(TightHiddenStrip, HiddenStrip);
        // Enum.GetValues goes by value, so a pile's index equals its suit's number, and Table
        // places them in that order.
        game.targetPiles = [.. Enum.GetValues<Suit>().Select(suit => AddSuit(root, animator, suit))];
        game.bigPile = AddStock(root, AddAnimator(root, game.moveDuration));
        // Four suits times the numbers 1 to 13 make the 52 cards; their order is free because they
        // are shuffled before the deal.
        game.cards = [.. Enum.GetValues<Suit>().SelectMany(suit => Enumerable.Range(1, CardInfo.King).Select(number => CardTemplate.Add(root, new CardInfo(number, suit))))];

        root.LayOut(new Table(game).Arrange);
        root.Add<HopKeys>(hand =>
        {
            hand.Side = Side.Red;
            hand.Choices = () => game.GetChoices(hand.Choice);
        });
    }

    private static void AddSounds(SolitaireController game)
    {
        game.moveCardSound = CardSounds.Laid();
        game.flipCardSound = CardSounds.Turned();
        game.returnToBigPileSound = Things.Shuffle();
        game.moveToTargetSound = CardSounds.Home();
        // Semitones above the clip's own pitch, turned into factors: 0 gives 1, 12 gives 2.
        // TargetPile looks them up by card number minus 1, so there must be 13.
        game.pitches = [.. new[] { 0, 2, 4, 5, 7, 9, 11, 12, 14, 16, 17, 19, 21 }.Select(step => MathF.Pow(2, step / 12f))];
        game.winGameSound = Signals.RoundWon();
        game.grumbleSound = CardSounds.Grumble();
    }

    private static CardAnimator<CardInfo> AddAnimator(SceneObject root, float duration) => root.Add<CardAnimator<CardInfo>>(animator =>
    {
        animator.moveDuration = duration;
        animator.moveCurve = CurvaAnimazione.Logaritmica();
    });

    private static TargetPile AddSuit(SceneObject root, CardAnimator<CardInfo> animator, Suit suit)
    {
        var pile = AddPile<TargetPile>(root, animator, LayoutKind.Stack, TARGETPILE);
        pile.suit = suit;
        var sign = pile.Owner.AddItem(0, 0).AddPicture(CardTemplate.PictureOf(suit), PlaceOrder + 1);
        sign.Color = Color.White.WithAlpha(0.55f);
        return pile;
    }

    private static BigPile AddStock(SceneObject root, CardAnimator<CardInfo> animator)
    {
        var pile = AddPile<BigPile>(root, animator, LayoutKind.Stack, BIGPILE);
        // Answer looks for this collider under the finger before it looks for cards, so a press on
        // the stock draws even where a card lies on it.
        pile.Owner.Add<BoxCollider2D>(box => box.Size = CardTemplate.Size);
        // One point for each card that can be drawn at once; Table sets where they are.
        pile.cardPositions = [.. Enumerable.Range(0, 3).Select(_ => pile.Owner.AddPoint(0, 0))];
        pile.restartSprite = new SceneObject("Again", pile.Owner) { Active = false };
        pile.restartSprite.AddPicture($"{Folder}/again", PlaceOrder + 1);
        return pile;
    }

    private static T AddPile<T>(SceneObject root, CardAnimator<CardInfo> animator, LayoutKind kind, int order)
        where T : Pile, new()
    {
        var item = root.AddItem(0, 0);
        item.Add<CardLayout<CardInfo>>(layout =>
        {
            layout.kind = kind;
            layout.sort = false;
            layout.revealed = true;
            layout.allCardsInteractive = true;
            layout.minFaceUpCardOffset = TightStrip;
            layout.maxTopSequenceCardOffset = OpenStrip;
            layout.baseSortingOrder = order;
            // The same order that PickUp gives to carried cards, so those on their way pass above
            // resting piles.
            layout.animatingSortingOrderBoost = Pile.SELECTED;
        });
        return item.Add<T>(pile =>
        {
            pile.Initialize(animator);
            pile.dealStaggerSeconds = 0.015f;
            pile.background = item.AddPicture($"{Folder}/place", PlaceOrder);
            pile.highlightColor = Palette.Sun.Light;
        });
    }
}
