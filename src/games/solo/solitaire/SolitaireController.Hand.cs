using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

/// <content>What fingers do: they press the stock, carry cards, or tap one that then finds its place by itself.</content>
public sealed partial class SolitaireController
{
    private const float CarriedSize = 1.06f;

    /// <summary>How long a tap may take, in seconds.</summary>
    private const float TapTime = 0.2f;

    /// <summary>How far a finger may go in a tap, in the playfield's pixels.</summary>
    private const float TapWay = 50;

    /// <summary>Seconds within which another press belongs to the one that moved a card from there, for those who click twice.</summary>
    private const float DoubleClickTime = 0.25f;

    private List<SceneCard<CardInfo>> carried = [];
    private int finger;
    private Vector2 grip;
    private Pile? highlighted;
    private float clickTime = float.NegativeInfinity;
    private Vector2 clickPosition;
    private bool hasGrumbled;

    public Camera myCamera { get; set; } = null!;

    /// <summary>How far below the one before it a carried card hangs.</summary>
    public float verticalDistance { get; set; }

    /// <summary>Heard once, when a king finds no place.</summary>
    public AudioClip grumbleSound { get; set; } = null!;

    private bool IsCarrying => carried.Count > 0;

    /// <summary>The upper one of those in the hand.</summary>
    private Card Carried => (Card)carried[0];

    private void WatchFingers()
    {
        foreach (var touch in InputUtil.touches)
        {
            if (touch.Phase != TouchPhase.Began || touch.IsOverUI() || IsDoubleClick(touch)) continue;
            Answer(touch);
            return;
        }
    }

    private bool IsDoubleClick(Touch touch) =>
        Clock.Now - clickTime < DoubleClickTime && Vector2.Distance(touch.Position, clickPosition) < TapWay;

    private void Answer(Touch touch)
    {
        var touched = Physics2D.OverlapPointAll(ToWorld(touch.Position)).ConvertAll(collider => collider.Owner);
        if (touched.Contains(bigPile.Owner))
        {
            bigPile.Draw();
            return;
        }

        var card = touched.Select(item => item.Get<Card>()).Where(card => card is not null).MaxBy(card => card!.SortingOrder);
        if (card is { currentPile.locked: false }) PickUp(card, touch);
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
            taken.SortingOrder = Pile.SELECTED + i;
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

        if (held is { } last) MoveTo(ToWorld(last.Position) + grip);
        if (held is not { Phase: not (TouchPhase.Ended or TouchPhase.Canceled) }) EndDrag(held);
    }

    private void MoveTo(Vector2 place)
    {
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

        clickTime = float.NegativeInfinity;
        source.Return(cards);
        if (isTap) Refuse(first);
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
