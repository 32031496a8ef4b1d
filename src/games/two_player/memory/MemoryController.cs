using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Memory;

/// <summary>
/// Napkins lie face down on a blanket, and each snack is under two of them. Whoever turns up a pair eats it and goes on;
/// whoever doesn't lets the other one look. Most pairs win.
/// </summary>
public sealed partial class MemoryController : LevelController
{
    private MemoryBot? bot;

    public static MemoryController instance { get; private set; } = null!;

    /// <summary>The cards on the table, in the order in which they were dealt. Before the deal, all there are.</summary>
    public List<MemoryCard> cards { get; set; } = [];

    /// <summary>Turned up in this turn.</summary>
    public List<MemoryCard> chosenCards { get; private set; } = [];

    public Player turn => Turn.Player;

    public Sprite[] pictures { get; set; } = [];
    public Camera cam { get; set; } = null!;

    /// <summary>Where the cards of a pair meet, and where each player keeps them.</summary>
    public Transform leftPoint { get; set; } = null!;
    public Transform rightPoint { get; set; } = null!;
    public Transform redLeavePoint { get; set; } = null!;
    public Transform blueLeavePoint { get; set; } = null!;

    /// <summary>By the cards' numbers. Those of the hard match are where the cards stand at first.</summary>
    public Vector2[] easyPositions { get; set; } = [];
    public Vector2[] mediumPositions { get; set; } = [];

    // Of each difficulty; all are even.
    public int numCardsEasy { get; set; }
    public int numCardsMedium { get; set; }
    public int numCardsHard { get; set; }

    /// <summary>They wait for the deal on the table.</summary>
    public bool cardsStartInMiddle { get; set; }

    public float cardTripTime { get; set; }
    public Curve cardEnterCurve { get; set; } = CurvaAnimazione.Logaritmica();
    public float timeBetweenCards { get; set; }

    /// <summary>In degrees.</summary>
    public float maxCardAngle { get; set; }

    /// <summary>To turn a card, and how large it is in the middle of that.</summary>
    public float cardFlipTime { get; set; }
    public float cardFlipScale { get; set; }

    /// <summary>How long two different cards lie open.</summary>
    public float timeLookingFlippedCards { get; set; }
    public float timeToAllowTapAfterYourTurn { get; set; }
    public float delayForBotToFlipCards { get; set; }
    public float backgroundChangeColorTime { get; set; }

    /// <summary>How long a pair lies open before it flies.</summary>
    public float timeBetweenFlipAndFly { get; set; }
    public float scaleAfterMatch { get; set; }
    public float timeToGoMiddle { get; set; }
    public Curve curveToGoMiddle { get; set; } = CurvaAnimazione.BackOut();
    public float timeToLeaveScreen { get; set; }
    public Curve curveToLeaveScreen { get; set; } = CurvaAnimazione.Esponenziale();

    /// <summary>From a card to its shadow, when it lies and when it is lifted highest.</summary>
    public Vector2 shadowOffset { get; set; }
    public Vector2 shadowOffsetAtFlipLimit { get; set; }

    public AudioClip cardFlyAudio { get; set; } = null!;
    public AudioClip cardFlyAfterScoreAudio { get; set; } = null!;
    public AudioClip cardFlipAudio { get; set; } = null!;

    public PerSide<Elephant> Elephants { get; set; } = null!;

    /// <summary>What a person can turn up now.</summary>
    public IEnumerable<MemoryCard> FreeCards => canTap && chosenCards.Count < 2 ? cards.Where(card => card.IsFaceDown) : [];

    private Elephant InTurn => Elephants[Turn];

    public void AddCard(MemoryCard card) => chosenCards.Add(card);

    public void PlayCardFlipAudio() => cardFlipAudio.Play(randomPitch: 0.05f);

    /// <summary>A card is being turned up, and everybody looks.</summary>
    public void Watch(MemoryCard card)
    {
        foreach (var elephant in Elephants) elephant.Figure.Eyes.Target = card.Transform;
        InTurn.Poke(card.Transform);
    }

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null!;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Run(StartGameRoutine());
        if (Side.Blue.IsComputer) bot = new MemoryBot(GetDifficultyInterval());
    }

    /// <summary>Nothing can be turned up before the first turn begins.</summary>
    protected override void Initialize()
    {
        base.Initialize();
        canTap = false;
    }

    private IEnumerator StartGameRoutine()
    {
        yield return Wait.Until(() => cards.TrueForAll(card => card.movedOut));
        yield return Deal();
        yield return Wait.Until(() => inited);
        StartTurn(ChooseWhoBegins(), colorTime: 1);
        Run(Invite());
        while (cards.Count > 0) yield return PlayTurn();
    }

    private IEnumerator Deal()
    {
        var count = difficultySetting.Pick(numCardsEasy, numCardsMedium, numCardsHard);
        foreach (var spare in cards.Skip(count)) spare.Owner.Active = false;
        cards = [.. cards.Take(count)];
        var chosen = pictures.Shuffled().Take(count / 2).ToList();
        foreach (var (card, picture) in cards.Zip(chosen.Concat(chosen).Shuffled())) card.SetPicture(picture);
        Sequence? flight = null;
        foreach (var card in cards)
        {
            flight = card.Run(card.JoinTableRoutine(cardEnterCurve, cardTripTime, Randomness.Range(-maxCardAngle, maxCardAngle)));
            cardFlyAudio.Play(randomPitch: 0.1f, volume: 0.4f);
            yield return Wait.Seconds(timeBetweenCards);
        }

        yield return flight;
    }
}
