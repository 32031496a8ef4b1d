using Corvane.Lumira.Solitaire;

/// <summary>Deals a match, and plays it with a finger.</summary>
internal static class SolitaireMatch
{
    private const float MoveTime = 0.3f;

    public static SolitaireController Game => SolitaireController.instance;

    public static string Score => Controller.Instance.scrittaPuntiSingle.Text;

    public static void Start(Difficolta difficulty, int seed = 1)
    {
        Match.Open<SolitaireController>("66_SOLITAIRE", cpu: true, seed, difficulty: difficulty);
        Match.PlayUntil(() => Game.canTap);
    }

    /// <summary>Lays out open columns, like "13S 12H". All other cards are in the stock.</summary>
    public static void SetUp(params string[] columns)
    {
        foreach (var pile in (Pile[])[.. Game.gamePiles, .. Game.targetPiles, Game.bigPile]) pile.TakeAllCards();
        var left = Game.cards.ToList();
        foreach (var (pile, text) in Game.gamePiles.Zip(columns))
        {
            pile.HiddenCount = 0;
            pile.TeleportSceneCards([.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Find)]);
            left.RemoveAll(pile.SceneCards.Contains);
        }

        Game.bigPile.TeleportSceneCards(left);
    }

    /// <summary>A card from a text like "12H".</summary>
    public static CardInfo Read(string text) => new(int.Parse(text[..^1]), Enum.GetValues<Suit>().First(suit => suit.ToString()[0] == text[^1]));

    public static Card Find(string text) => Game.cards.First(card => card.Card == Read(text));

    /// <summary>What lies on a pile, like "13S 12H".</summary>
    public static string CardsOn(Pile pile) => string.Join(' ', pile.SceneCards.Select(card => $"{card.Card.number}{card.Card.suit.ToString()[0]}"));

    /// <summary>Presses the stock as often as the move says, and drags the cards.</summary>
    public static void Play(Move move)
    {
        for (var draw = 0; draw < move.Draws; draw++) PressStock();
        Drag(CardOf(move), PileOf(move.To));
    }

    public static void PressStock()
    {
        Match.Tap(Game.bigPile.Transform.Position);
        Match.Play(MoveTime);
    }

    public static void Tap(Card card)
    {
        Match.Tap(card.Grip.Transform.Position);
        Match.Play(MoveTime);
    }

    public static void Drag(Card card, Pile pile) => Drag(card, pile.Transform.Position2D);

    /// <summary>Takes a card at its upper strip, and lets it go where its middle is at that place.</summary>
    public static void Drag(Card card, Vector2 place)
    {
        var grip = card.Grip.Transform;
        Fingers.Press(1, Pixel(grip.Position2D));
        Match.Play(0.05f);
        Fingers.Move(1, Pixel(place + grip.LocalPosition.ToVector2()));
        Match.Play(0.05f);
        Fingers.Release(1);
        Match.Play(MoveTime);
    }

    private static Pile PileOf(int number) => ((Pile[])[.. Game.gamePiles, .. Game.targetPiles, Game.bigPile])[number];

    /// <summary>The upper one of those that would be moved.</summary>
    private static Card CardOf(Move move) =>
        (Card)(PileOf(move.From) is BigPile stock ? stock.SceneCards[stock.DrawnCount - 1] : PileOf(move.From).SceneCards[^move.Count]);

    private static Vector2 Pixel(Vector2 place) => Camera.Main!.WorldToScreen(place.ToVector3());
}
