/// <summary>Shows people without a word what their hand does.</summary>
public static class GloveHints
{
    /// <summary>A pale glove that makes the side's move whenever a person may, until they have made it.</summary>
    /// <param name="aim">Is shown, too, when the move is a pull.</param>
    /// <param name="when">Moments in which the move is of use; all, when none are named.</param>
    public static GloveHint AddGloveHint(
        this SceneObject root, Side side, Transform from, Transform to, Func<bool> until, int order = 90, PullAim? aim = null, Func<bool>? when = null) =>
        new SceneObject($"{side} hint", root).Add<GloveHint>(hint =>
        {
            hint.Side = side;
            hint.From = from;
            hint.To = to;
            hint.Until = until;
            hint.Aim = aim;
            hint.When = when;
            hint.Owner.Add<StaysUpright>();
            hint.Glove = hint.Owner.AddPicture($"Input/glove-{side.Name}", order, Glove.FingerTip);
        });
}
