/// <summary>
/// A view of the same world for each side, as large and upright: red's left of blue's, in an upright window below it. What
/// is on the usual layer, such as effects, lies over both: <see cref="InFront"/> says where.
/// </summary>
public sealed class SplitScreen : Component
{
    /// <summary>Sees the whole playfield in front of both views.</summary>
    public Camera Front { get; internal set; } = null!;

    public Camera Red { get; internal set; } = null!;

    public Camera Blue { get; internal set; } = null!;

    public Camera this[Side side] => side == Side.Red ? Red : Blue;

    /// <summary>Where something that a side's view shows appears in front of it.</summary>
    public Vector3 InFront(Side side, Vector3 place) => Front.ScreenToWorld(this[side].WorldToScreen(place));
}
