namespace Corvane.FerrowShared.Cards;

/// <summary>The cards in a player's hand. Those that may be played stand out while it is their turn.</summary>
public class UserHand<T> : CardPile<T> where T : notnull
{
    /// <summary>Says which may be played; without it all may.</summary>
    public Func<SceneCard<T>, bool>? ShouldCardBeInteractiveFunc { get; set; }

    public bool IsHandInteractive { get; set; }

    public bool DimNonInteractiveCardsWhenHandInteractive { get; set; }

    protected override void Prepare(CardTransition<T> transition)
    {
        var isInteractive = IsHandInteractive && ShouldCardBeInteractiveFunc?.Invoke(transition.sceneCard) != false;
        transition.canInteract = transition.isStandout = isInteractive;
        transition.isDimmed = !isInteractive && DimNonInteractiveCardsWhenHandInteractive;
    }

    /// <summary>The cards in the pile's order, however the hand sorts them.</summary>
    protected override IEnumerable<CardTransition<T>> InOrderOfLeaving(List<CardTransition<T>> transitions) =>
        transitions.OrderBy(transition => SceneCards.IndexOf(transition.sceneCard));
}
