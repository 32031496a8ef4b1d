namespace Corvane.FerrowShared.Cards;

public sealed partial class CardLayout<T>
{
    /// <summary>Width of a hand, unless even the narrowest one is wider.</summary>
    public float layoutWidth { get; set; } = 5;

    /// <summary>How far a card of a hand that stands out is raised.</summary>
    public float standoutOffset { get; set; } = 0.5f;

    /// <summary>The share of a card that the next one in the hand leaves free, at least.</summary>
    public float minCardVisibleRatio { get; set; } = 0.2f;

    /// <summary>The share of a card that the next one in the hand leaves free, at most.</summary>
    public float maxCardVisibleRatio { get; set; } = 0.5f;

    private void ArrangeHand(List<CardTransition<T>> transitions)
    {
        if (transitions.Count == 0) return;
        var width = transitions[0].sceneCard.CardWidth * cardScale;
        var (least, most) = (width * minCardVisibleRatio, width * maxCardVisibleRatio);
        var covered = transitions.Count - 1;
        var interactive = transitions.Take(covered).Count(static transition => transition.canInteract);
        var others = covered - interactive;

        // The cards that may be played take what they need; the others share the rest.
        var free = MathF.Max(0, layoutWidth - width - covered * least);
        var more = interactive == 0 ? 0 : MathF.Min(most - least, free / interactive);
        var less = others == 0 ? 0 : MathF.Min(most - least, (free - more * interactive) / others);

        var steps = transitions.ConvertAll(transition => least + (transition.canInteract ? more : less));
        var x = -steps.Take(covered).Sum() / 2;
        foreach (var (i, transition) in transitions.Index())
        {
            transition.position = Transform.ToWorld(new Vector3(x, transition.isStandout ? standoutOffset : 0, -i * zOffset));
            x += steps[i];
        }
    }
}
