/// <summary>
/// Keeps the glove of the keys in its side's half: beyond the middle it would throw for the other side. Only the hand that
/// swings something follows through, or it would have to brake before the middle.
/// </summary>
internal sealed class GloveRoom : Component
{
    private const float FollowThrough = 200;

    /// <summary>Speed of the way back, in the playfield's pixels a second.</summary>
    private const float WayBack = 1500;

    private float beyondMiddle;

    public PointerKeys Keys { get; set; } = null!;

    public Func<bool> IsHolding { get; set; } = null!;

    protected override void OnFrame()
    {
        beyondMiddle = IsHolding() ? FollowThrough : MathF.Max(0, beyondMiddle - WayBack * Clock.Delta);
        var length = Screen.Height / 2 + beyondMiddle;
        Keys.Area = new Rect(0, Keys.Side == Side.Red ? 0 : Screen.Height - length, Screen.Width, length);
    }
}
