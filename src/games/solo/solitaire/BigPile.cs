using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

/// <summary>
/// The stock, and beside it the cards that were drawn. They stay in one order: the drawn ones come first, and when all are
/// drawn, the stock begins anew.
/// </summary>
public sealed class BigPile : Pile
{
    private const int OpenCards = 3;

    /// <summary>Where the newest drawn card lies, the one before it, and all older ones.</summary>
    public Transform[] cardPositions { get; set; } = [];

    /// <summary>Shown below the stock while another press would begin it anew.</summary>
    public SceneObject restartSprite { get; set; } = null!;

    public int DrawnCount { get; private set; }

    /// <summary>How many cards a press draws.</summary>
    public int CardsPerDraw => (int)Game.difficultySetting + 1;

    private bool IsAllDrawn => DrawnCount == SceneCards.Count;

    /// <summary>Somebody pressed the stock.</summary>
    public void Draw()
    {
        if (SceneCards.Count == 0 || locked) return;
        if (IsAllDrawn)
        {
            Game.returnToBigPileSound.Play();
            Game.AddToScore(Math.Min(DrawnCount, OpenCards) * Game.revealCard + Game.resetBigPile[(int)Game.difficultySetting]);
            DrawnCount = 0;
        }
        else
        {
            Game.flipCardSound.Play(randomPitch: 0.04f);
            DrawnCount = Math.Min(DrawnCount + CardsPerDraw, SceneCards.Count);
            Game.Watch(SceneCards[DrawnCount - 1]);
        }

        UpdateAfterRemoval();
    }

    /// <summary>The next card to be dealt to a column.</summary>
    public SceneCard<CardInfo> Deal()
    {
        var card = SceneCards[0];
        SceneCards.RemoveAt(0);
        return card;
    }

    /// <summary>Only the newest drawn card can be taken. The older ones follow when it has found its place.</summary>
    public override List<SceneCard<CardInfo>> Grab(Card card)
    {
        SceneCards.RemoveAt(--DrawnCount);
        return [card];
    }

    public override void Return(List<SceneCard<CardInfo>> cards)
    {
        SceneCards.Insert(DrawnCount++, cards[0]);
        UpdateAfterRemoval();
    }

    public override void UpdateAfterRemoval()
    {
        Settle();
        restartSprite.Active = IsAllDrawn && SceneCards.Count > 0;
    }

    protected override List<CardTransition<CardInfo>> LayOut() => [.. SceneCards.Select((card, i) => new CardTransition<CardInfo>(card)
    {
        position = (i < DrawnCount ? cardPositions[Math.Min(DrawnCount - 1 - i, OpenCards - 1)] : Transform).Position,
        sortingOrder = Layout.baseSortingOrder + (i < DrawnCount ? i : SceneCards.Count - i),
        animatingSortingOrderBoost = Layout.animatingSortingOrderBoost,
        isRevealed = i < DrawnCount,
        canInteract = i == DrawnCount - 1,
    })];
}
