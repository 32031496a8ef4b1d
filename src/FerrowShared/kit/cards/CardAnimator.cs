namespace Corvane.FerrowShared.Cards;

/// <summary>
/// Moves, turns and flips cards to where they should be. Those that are there, or on their way, are left alone, so that a
/// pile may send all its cards whenever one changes.
/// </summary>
public sealed class CardAnimator<T> : Component where T : notnull
{
    private static readonly Quaternion FaceDown = Rotations.FromAngles(0, 180, 0);

    public float moveDuration { get; set; } = 0.25f;

    /// <summary>From 0 to 1 in one second.</summary>
    public Curve moveCurve { get; set; } = CurvaAnimazione.Smooth();

    /// <summary>A card takes its place among the others at the end of its way, not in the middle.</summary>
    public bool sortingLayerAfterAnimation { get; set; }

    public float jiggleDuration { get; set; } = 0.5f;

    public float jiggleStrength { get; set; } = 0.08f;

    /// <summary>How often it goes from side to side.</summary>
    public int jiggleVibrato { get; set; } = 10;

    /// <summary>Gives the seconds until the last one has arrived.</summary>
    public float MoveCards(IEnumerable<CardTransition<T>> transitions) => transitions.Select(MoveCard).DefaultIfEmpty().Max();

    /// <summary>Gives the seconds until it has arrived: none when it is there, or was on its way there already.</summary>
    public float MoveCard(CardTransition<T> transition)
    {
        var card = transition.sceneCard;
        card.CanInteract = transition.canInteract;
        card.IsDimmed = transition.isDimmed;
        var isThere = TarselTween.IsTweening(card.Owner) ? LeadsThere(card.LastTransition, transition) : IsThere(transition);
        card.LastTransition = transition;
        if (isThere) return 0;

        CancelAnimations(card);
        var (start, end) = (transition.animationDelay, transition.animationDelay + moveDuration);
        var halfWay = start + moveDuration * FindMoveDistanceOnCurve(0.5f);
        card.Way = Begin(TarselTween.Muovi(card.Owner, transition.position, moveDuration));
        Begin(TarselTween.Ruota(card.Owner, RotationOf(transition), moveDuration));
        Begin(TarselTween.Scala(card.Owner, card.BaseScale * transition.scale, moveDuration));
        if (card.IsRevealed != transition.isRevealed) card.SetRevealedIn(transition.isRevealed, halfWay);
        Sort();
        return end;

        Tween Begin(Tween tween) => tween.SetDelay(start).SetCurvaAnimazione(moveCurve);

        void At(float seconds, Action action) => TarselTween.DelayedCall(card.Owner, action, seconds);

        void Sort()
        {
            var (order, boost) = (transition.sortingOrder, transition.animatingSortingOrderBoost);
            card.SortingOrder += boost;
            if (!sortingLayerAfterAnimation) At(halfWay, () => card.SortingOrder = order + boost);
            At(end, () => card.SortingOrder = order);
        }
    }

    public void TeleportCards(IEnumerable<CardTransition<T>> transitions) => transitions.ForEach(TeleportCard);

    /// <summary>Puts it there at once, as deep in the scene as it is.</summary>
    public void TeleportCard(CardTransition<T> transition) => Put(transition, transition.sceneCard.Transform.Position.Z);

    /// <summary>Shakes its head: the card can't be played. One on its way arrives first, at once.</summary>
    public void JiggleCard(SceneCard<T> card)
    {
        if (TarselTween.IsTweening(card.Way) && card.LastTransition is { } transition) Put(transition, transition.position.Z);
        TarselTween.Shake(card.Owner, jiggleVibrato, jiggleDuration / jiggleVibrato, jiggleStrength, modificatoreAssi: Vector3.UnitX, isRandom: false);
    }

    /// <summary>Leaves it where it is.</summary>
    public void CancelAnimations(SceneCard<T> card) => TarselTween.Cancella(card.Owner);

    /// <summary>Leaves every card with that id where it is.</summary>
    public void CancelAnimations(int cardId) =>
        Scenes.FindAll<SceneCard<T>>(includeInactive: true).Where(card => card.CardId == cardId).ForEach(CancelAnimations);

    private void Put(CardTransition<T> transition, float depth)
    {
        var card = transition.sceneCard;
        CancelAnimations(card);
        card.Transform.Position = transition.position with { Z = depth };
        card.Transform.Rotation = RotationOf(transition);
        card.Scale = transition.scale;
        card.SortingOrder = transition.sortingOrder;
        card.IsRevealed = transition.isRevealed;
        card.CanInteract = transition.canInteract;
        card.IsDimmed = transition.isDimmed;
        card.LastTransition = transition;
    }

    private static Quaternion RotationOf(CardTransition<T> transition) =>
        transition.isRevealed ? transition.rotation : transition.rotation * FaceDown;

    private static bool LeadsThere(CardTransition<T>? last, CardTransition<T> transition) =>
        last is not null
        && AreEqual(last.position, transition.position)
        && AreEqual(last.rotation, transition.rotation)
        && (last.scale, last.sortingOrder, last.isRevealed) == (transition.scale, transition.sortingOrder, transition.isRevealed);

    private static bool IsThere(CardTransition<T> transition)
    {
        var card = transition.sceneCard;
        return AreEqual(card.Transform.Position, transition.position)
            && AreEqual(card.Transform.Rotation, RotationOf(transition))
            && TarselFramework.IsUgualeApprossivamente(card.Scale, transition.scale, 0.001f)
            && (card.SortingOrder, card.IsRevealed) == (transition.sortingOrder, transition.isRevealed);
    }

    private static bool AreEqual(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-8f;

    private static bool AreEqual(Quaternion a, Quaternion b) => MathF.Abs(Quaternion.Dot(a, b)) > 0.99999f;

    /// <summary>The share of the time after which a card has come so far.</summary>
    private float FindMoveDistanceOnCurve(float distance)
    {
        var time = 0.5f;
        for (var step = 0.25f; step > 0.0005f; step /= 2) time += moveCurve.Evaluate(time) < distance ? step : -step;
        return time;
    }
}
