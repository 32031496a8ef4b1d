using System.Collections;
using Corvane.FerrowShared.Cards;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Solitaire;

/// <summary>
/// Klondike: columns descend in alternating colours, and each suit comes together from its ace to its king. The difficulty is
/// how many cards of the stock are drawn at once.
/// </summary>
public sealed partial class SolitaireController : LevelController
{
    public static SolitaireController instance { get; private set; } = null!;

    /// <summary>All 52, in any order.</summary>
    public IReadOnlyList<Card> cards { get; set; } = [];
    public BigPile bigPile { get; set; } = null!;

    /// <summary>From left to right.</summary>
    public GamePile[] gamePiles { get; set; } = [];

    /// <summary>In the order of the suits.</summary>
    public TargetPile[] targetPiles { get; set; } = [];

    public float moveDuration { get; set; }

    // Points for a card that comes from the stock to a column, for one that comes to its suit, for each open one that goes
    // back under the stock, and by difficulty for a stock that begins anew.
    public int reachGamePile { get; set; }
    public int reachTargetPile { get; set; }
    public int revealCard { get; set; }
    public int[] resetBigPile { get; set; } = [];

    public int score { get; private set; }

    public AudioClip moveCardSound { get; set; } = null!;
    public AudioClip flipCardSound { get; set; } = null!;
    public AudioClip moveToTargetSound { get; set; } = null!;
    public AudioClip returnToBigPileSound { get; set; } = null!;
    public AudioClip winGameSound { get; set; } = null!;

    /// <summary>Pitches of the sound of a card that comes to its suit, from the ace to the king.</summary>
    public float[] pitches { get; set; } = [];

    private IEnumerable<Eyes> Court => cards.Select(card => card.Eyes).OfType<Eyes>();

    public void AddToScore(int value)
    {
        if (value == 0) return;
        score = Math.Max(score + value, 0);
        gameView.UpdateScoreSingle(score);
    }

    /// <summary>All eyes follow it.</summary>
    public void Watch(SceneCard<CardInfo> card)
    {
        foreach (var eyes in Court) eyes.Target = card.Transform;
    }

    protected override void OnCreated() => instance = this;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.ShowUIScore(true);
        bigPile.TeleportSceneCards(cards.Shuffled());
    }

    protected override void OnFrame()
    {
        if (IsCarrying) Carry();
        else if (canTap) WatchFingers();
    }

    protected override void OnDestroyed() => instance = null!;

    /// <summary>Nothing can be moved before all cards are dealt.</summary>
    protected override void Initialize()
    {
        base.Initialize();
        canTap = false;
        Run(InitCardsRoutine());
    }

    private IEnumerator InitCardsRoutine()
    {
        foreach (var (column, pile) in gamePiles.Index())
        {
            pile.HiddenCount = column;
            for (var i = 0; i <= column; i++)
            {
                pile.PlaceSceneCard(bigPile.Deal());
                if (i == column) moveCardSound.Play(randomPitch: 0.06f, volume: 0.5f);
                yield return null;
            }
        }

        yield return Wait.Seconds(moveDuration);
        canTap = true;
    }
}
