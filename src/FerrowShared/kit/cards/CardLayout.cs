namespace Corvane.FerrowShared.Cards;

/// <summary>Decides where the cards of the pile on the same object belong. Its lengths are those of the object's own space.</summary>
public sealed partial class CardLayout<T> : Component where T : notnull
{
    public LayoutKind kind { get; set; }

    /// <summary>By <see cref="SceneCard{T}.CardId"/>; cards with the same one stay in order.</summary>
    public bool sort { get; set; } = true;

    public float cardScale { get; set; } = 1;

    /// <summary>The lowest card's.</summary>
    public int baseSortingOrder { get; set; }

    /// <summary>Lifts cards above all others on their way.</summary>
    public int animatingSortingOrderBoost { get; set; }

    /// <summary>Faces are up. In a column the pile decides.</summary>
    public bool revealed { get; set; }

    /// <summary>In a hand and in a column the pile decides, as it does which cards are dimmed there.</summary>
    public bool allCardsInteractive { get; set; }

    /// <summary>From card to card in a row, and in the upper part of a discard stack.</summary>
    public float cardOffset { get; set; } = 0.3f;

    /// <summary>How much nearer to the viewer each card of a hand or a column lies than the one below it.</summary>
    public float zOffset { get; set; } = 0.05f;

    public List<Transform> staggerPositions { get; } = [];

    /// <summary>The place of the lowest card.</summary>
    public int staggerFirstCard { get; set; }

    /// <summary>Completes the transitions, the lowest card's first, and gives them in the order of the layout.</summary>
    public List<CardTransition<T>> Arrange(List<CardTransition<T>> transitions)
    {
        if (sort) transitions = [.. transitions.OrderBy(static transition => transition.sceneCard.CardId)];
        foreach (var (i, transition) in transitions.Index())
        {
            transition.rotation = Transform.Rotation;
            transition.scale = cardScale;
            transition.sortingOrder = baseSortingOrder + i;
            transition.animatingSortingOrderBoost = animatingSortingOrderBoost;
            if (kind != LayoutKind.TableauColumn) transition.isRevealed = revealed;
            if (kind is LayoutKind.TableauColumn or LayoutKind.HorizontalInteractive) continue;
            transition.canInteract = allCardsInteractive;
            transition.isDimmed = false;
        }

        switch (kind)
        {
            case LayoutKind.Horizontal:
                Place(transitions, i => new Vector2((i - (transitions.Count - 1) / 2f) * cardOffset, 0));
                break;
            case LayoutKind.HorizontalInteractive:
                ArrangeHand(transitions);
                break;
            case LayoutKind.DiscardStack:
                Place(transitions, i => new Vector2(0, Math.Max(0, i - Math.Max(0, transitions.Count - 3)) * cardOffset));
                break;
            case LayoutKind.StaggerStack when staggerPositions.Count > 0:
                foreach (var (i, transition) in transitions.Index())
                {
                    var place = staggerPositions[(staggerFirstCard + i) % staggerPositions.Count];
                    transition.position = place.Position;
                    transition.rotation = place.Rotation;
                }

                break;
            case LayoutKind.TableauColumn:
                ArrangeColumn(transitions);
                break;
            default:
                Place(transitions, static _ => Vector2.Zero);
                break;
        }

        return transitions;
    }

    private void Place(List<CardTransition<T>> transitions, Func<int, Vector2> placeOf)
    {
        foreach (var (i, transition) in transitions.Index()) transition.position = Transform.ToWorld(new Vector3(placeOf(i), 0));
    }
}
