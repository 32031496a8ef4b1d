namespace Corvane.Lumira.Basket;

/// <summary>
/// Keeps the glove of the keys in its half of the court: beyond the middle it would throw for the other side. Only the
/// hand that swings the ball follows through, or it would have to brake before the middle.
/// </summary>
public sealed class GloveRoom : Component
{
    private const float FollowThrough = 200;

    /// <summary>Of the way back, in the playfield's pixels a second.</summary>
    private const float WayBack = 1500;

    private float beyondMiddle;

    public ControllerBasket Game { get; set; } = null!;

    public PointerKeys Keys { get; set; } = null!;

    protected override void OnFrame()
    {
        beyondMiddle = Game.pallaInMano && Game.PallaInCampoNord() == (Keys.Side == Side.Blue)
            ? FollowThrough
            : MathF.Max(0, beyondMiddle - WayBack * Clock.Delta);
        var length = Screen.Height / 2 + beyondMiddle;
        Keys.Area = new Rect(0, Keys.Side == Side.Red ? 0 : Screen.Height - length, Screen.Width, length);
    }
}
