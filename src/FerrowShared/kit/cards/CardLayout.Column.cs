namespace Corvane.FerrowShared.Cards;

public sealed partial class CardLayout<T>
{
    /// <summary>From one hidden card of a column to the next.</summary>
    public float faceDownCardOffset { get; set; } = 0.12f;

    /// <summary>From one open card of a column to the next, at least.</summary>
    public float minFaceUpCardOffset { get; set; } = 0.2f;

    /// <summary>From one open card of a column to the next, at most.</summary>
    public float maxTopSequenceCardOffset { get; set; } = 0.27f;

    public float maxColumnHeight { get; set; } = 5;

    /// <summary>Open cards are spread as far as the column's height allows. When it doesn't, those that can't be moved give way first.</summary>
    private void ArrangeColumn(List<CardTransition<T>> transitions)
    {
        if (transitions.Count == 0) return;
        var hidden = transitions.TakeWhile(static transition => !transition.isRevealed).Count();
        var steps = transitions.Count - hidden - 1;
        var free = maxColumnHeight - transitions[0].sceneCard.CardHeight * cardScale - hidden * faceDownCardOffset;
        var offset = Math.Clamp(free / Math.Max(1, steps), minFaceUpCardOffset, maxTopSequenceCardOffset);
        var buried = transitions.Skip(hidden).SkipLast(1).Count(static transition => !transition.canInteract);
        var overflow = MathF.Max(0, offset * steps - free);
        var buriedOffset = buried == 0 ? offset : offset - MathF.Min(minFaceUpCardOffset / 2, overflow / buried);

        var y = 0f;
        foreach (var (i, transition) in transitions.Index())
        {
            transition.position = Transform.ToWorld(new Vector3(0, y, -i * zOffset));
            y -= i < hidden ? faceDownCardOffset : transition.canInteract ? offset : buriedOffset;
        }
    }
}
