using Corvane.FerrowShared;
using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

/// <content>What fingers do: they press the stock, carry cards, or tap one that then finds its place by itself.</content>
public sealed partial class SolitaireController
{
    private const int SELECTED = 1000;
    private const float CarriedSize = 1.06f;

    /// <summary>Of a tap, in seconds and in the playfield's pixels.</summary>
    private const float TapTime = 0.2f;
    private const float TapWay = 50;

    /// <summary>Seconds for which a card that is touched too early, while its pile is still moving, is taken later.</summary>
    private const float Patience = 0.3f;

    private List<SceneCard<CardInfo>> carried = [];
    private int finger;
    private Vector2 grip;
    private Pile? highlighted;
    private float clickTime;
    private Vector2 clickPosition;
    private (Touch Touch, float Until)? waiting;
    private bool hasGrumbled;

    public Camera myCamera { get; set; } = null!;

    /// <summary>How far below the one before it a carried card hangs.</summary>
    public float verticalDistance { get; set; }

    /// <summary>How near a carried card must be to any suit, to the side and upwards.</summary>
    public Vector2 targetPileDistance { get; set; }

    /// <summary>How far above a column's first card a carried one may be.</summary>
    public float verticalOffset { get; set; }

    /// <summary>How near to a column it must be.</summary>
    public float horizontalDistance { get; set; }

    /// <summary>Heard once, when a king finds no place.</summary>
    public AudioClip grumbleSound { get; set; } = null!;

    /// <summary>What the keys can choose now: cards, or the places for those that they carry.</summary>
    public IEnumerable<SceneObject> Choices => !canTap ? []
        : IsCarrying ? Piles.Where(IsPlace).Select(pile => pile.PointToTop(Carried))
        : [bigPile.Owner, .. cards.Where(card => card is { CanInteract: true, Owner.Active: true }).Select(card => card.Grip)];

    private bool IsCarrying => carried.Count > 0;

    /// <summary>The upper one of those in the hand.</summary>
    private Card Carried => (Card)carried[0];

    private IEnumerable<Pile> Piles => [.. targetPiles, .. gamePiles];

    private bool IsPlace(Pile pile) =>
        pile == Carried.currentPile || (pile.CanPlaceHere(Carried.Card) && (carried.Count == 1 || pile is GamePile));

    private void WatchFingers()
    {
        foreach (var touch in InputUtil.touches)
        {
            if (touch.Phase == TouchPhase.Began && !touch.IsOverUI()) waiting = (touch, Clock.Now + Patience);
        }

        if (waiting is { } press && (Clock.Now > press.Until || TryAnswer(press.Touch))) waiting = null;
    }

    /// <summary>False when it is too early.</summary>
    private bool TryAnswer(Touch touch)
    {
        var touched = Physics2D.OverlapPointAll(ToWorld(touch.Position)).ConvertAll(collider => collider.Owner);
        if (touched.Contains(bigPile.Owner))
        {
            bigPile.Draw();
            TryEndAnimation();
            return true;
        }

        if (touched.Select(item => item.Get<Card>()).Where(card => card is not null).MaxBy(card => card!.SortingOrder) is not { } card) return true;
        if (card.currentPile.locked) return false;
        PickUp(card, touch);
        return true;
    }

    private void PickUp(Card card, Touch touch)
    {
        carried = card.currentPile.Grab(card);
        (finger, clickTime, clickPosition) = (touch.FingerId, Clock.Now, touch.Position);
        Watch(card);
        grip = card.Transform.Position2D - ToWorld(touch.Position);
        foreach (var (i, taken) in carried.Index())
        {
            card.currentPile.animator.CancelAnimations(taken);
            taken.SortingOrder = SELECTED + i;
            taken.Scale = CarriedSize;
        }
    }

    private void Carry()
    {
        Touch? held = null;
        foreach (var touch in InputUtil.touches)
        {
            if (touch.FingerId == finger) held = touch;
        }

        if (held is not { Phase: not (TouchPhase.Ended or TouchPhase.Canceled), Position: var position })
        {
            EndDrag(held);
            return;
        }

        var place = ToWorld(position) + grip;
        foreach (var (i, card) in carried.Index()) card.Transform.Position = new Vector3(place.X, place.Y - i * verticalDistance, 0);
        var pile = GetAvailablePile();
        if (pile == highlighted) return;
        highlighted?.Highlight(false);
        highlighted = pile;
        highlighted?.Highlight(true);
    }

    /// <param name="touch">None when the finger was gone before its card could be taken.</param>
    private void EndDrag(Touch? touch)
    {
        var (cards, first, source) = (carried, Carried, Carried.currentPile);
        var isTap = Clock.Now - clickTime < TapTime && (touch is not { } last || Vector2.Distance(last.Position, clickPosition) < TapWay);
        var destination = touch is { Phase: TouchPhase.Canceled } ? null : isTap ? GetFirstAvailablePile() : highlighted;
        highlighted?.Highlight(false);
        highlighted = null;
        carried = [];
        if (destination is not null)
        {
            destination.Insert(cards);
            source.UpdateAfterRemoval();
            TryEndAnimation();
            return;
        }

        source.Return(cards);
        if (isTap) Refuse(first);
    }

    /// <summary>Where the carried cards would come if they were let go now; none for where they come from.</summary>
    private Pile? GetAvailablePile()
    {
        var place = Carried.Transform.Position2D;
        if (carried.Count == 1 && Array.Exists(targetPiles, IsNear) && Array.Find(targetPiles, pile => pile.CanPlaceHere(Carried.Card)) is { } target) return Other(target);
        return Other(gamePiles
            .Where(pile => pile.CanPlaceHere(Carried.Card) && place.Y <= pile.Transform.Position.Y + verticalOffset && DistanceTo(pile) <= horizontalDistance)
            .MinBy(DistanceTo));

        bool IsNear(TargetPile pile)
        {
            var way = Vector2.Abs(place - pile.Transform.Position2D);
            return way.X <= targetPileDistance.X && way.Y <= targetPileDistance.Y;
        }

        float DistanceTo(GamePile pile) => MathF.Abs(place.X - pile.Transform.Position.X);

        Pile? Other(Pile? pile) => pile == Carried.currentPile ? null : pile;
    }

    /// <summary>Where the carried cards go after a tap: to their suit, or else to the first column.</summary>
    private Pile? GetFirstAvailablePile()
    {
        var source = Carried.currentPile;
        IEnumerable<Pile> places = carried.Count == 1 && source is not TargetPile ? [.. targetPiles, .. gamePiles] : gamePiles;
        return places.FirstOrDefault(pile => pile != source && !pile.locked && pile.CanPlaceHere(Carried.Card));
    }

    /// <summary>It has nowhere to go.</summary>
    private void Refuse(Card card)
    {
        card.currentPile.animator.JiggleCard(card);
        if (card.Card.number != CardInfo.King || hasGrumbled) return;
        hasGrumbled = true;
        grumbleSound.Play();
    }

    private Vector2 ToWorld(Vector2 screenPoint) => myCamera.ScreenToWorld(screenPoint).ToVector2();
}
