using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

/// <summary>Cards on the table. None of them can be taken before all lie still.</summary>
public abstract class Pile : CardPile<CardInfo>
{
    /// <summary>The drawing order of cards in the hand or on their way.</summary>
    public const int SELECTED = 1000;

    /// <summary>How far cards have to go until they are heard.</summary>
    private const float AudibleWay = 0.5f;

    private Transform top = null!;
    private float stillAt;

    /// <summary>Shown where no card lies.</summary>
    public SpriteRenderer background { get; set; } = null!;
    public Color defaultColor { get; set; } = Color.White;
    public Color highlightColor { get; set; }

    /// <summary>Cards on it are on their way.</summary>
    public bool locked => Clock.Now < stillAt;

    protected static SolitaireController Game => SolitaireController.instance;

    /// <summary>Where the next card will lie, as seen from the pile.</summary>
    protected virtual Vector2 NextPlace => Vector2.Zero;

    public Card? GetPileEnd() => SceneCards.LastOrDefault() as Card;

    public virtual bool CanPlaceHere(CardInfo info) => false;

    /// <summary>Shows that the carried card would come here.</summary>
    public void Highlight(bool state)
    {
        if (GetPileEnd() is { } card) card.IsHighlighted = state;
        background.Color = state ? highlightColor : defaultColor;
    }

    /// <summary>Where a finger has to be that brings a card.</summary>
    public SceneObject PointToTop(Card carried)
    {
        top.LocalPosition = new Vector3(NextPlace, 0) + carried.Grip.Transform.LocalPosition;
        return top.Owner;
    }

    /// <summary>Takes the card away, with all that lie on it.</summary>
    public virtual List<SceneCard<CardInfo>> Grab(Card card) => PopCards(SceneCards.Count - SceneCards.IndexOf(card));

    /// <summary>Lays cards of another pile on top, which may change the score.</summary>
    public virtual void Insert(List<SceneCard<CardInfo>> cards)
    {
        Game.AddToScore(PointsFor(((Card)cards[0]).currentPile));
        Return(cards);
    }

    /// <summary>Lays cards back that were taken from here.</summary>
    public virtual void Return(List<SceneCard<CardInfo>> cards)
    {
        var way = Vector2.Distance(cards[0].Transform.Position2D, Transform.Position2D + NextPlace);
        if (way > AudibleWay) Game.moveCardSound.Play(randomPitch: 0.04f, volume: 0.6f);
        KeepStill(PlaceSceneCards(cards));
        Game.Watch(cards[0]);
    }

    /// <summary>Sends its cards where they belong.</summary>
    public void Settle() => KeepStill(Rearrange());

    /// <summary>Some of its cards are in another pile now.</summary>
    public virtual void UpdateAfterRemoval()
    {
    }

    protected override void OnCreated() => top = Owner.AddPoint(0, 0);

    protected virtual int PointsFor(Pile source) => 0;

    protected void KeepStill(float seconds) => stillAt = MathF.Max(stillAt, Clock.Now + seconds);
}
