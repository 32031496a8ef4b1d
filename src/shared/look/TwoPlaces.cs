/// <summary>
/// A scenery with a place for each side, red's left of blue's. A wide window shows all of it in one picture; in an upright one,
/// each place is seen alone, red's below blue's. Effects belong in front of the <see cref="Views"/>.
/// </summary>
public sealed class TwoPlaces : Component
{
    public SplitScreen Views { get; internal set; } = null!;

    /// <summary>What both have in common. Its middle lies between the two places.</summary>
    public SceneObject Scenery { get; internal set; } = null!;

    public SceneObject Red { get; internal set; } = null!;

    public SceneObject Blue { get; internal set; } = null!;

    /// <summary>From the middle of red's place to that of blue's.</summary>
    public float Distance { get; internal set; }

    internal LineRenderer Band { get; set; } = null!;

    /// <summary>The middle of what the side sees.</summary>
    public SceneObject this[Side side] => side == Side.Red ? Red : Blue;

    protected override void OnCreated() => Arrange();

    protected override void OnLateFrame() => Arrange();

    private void Arrange()
    {
        var areJoined = Screen.IsLying;
        Band.Enabled = !areJoined;
        foreach (var side in Enum.GetValues<Side>())
        {
            var neighbour = 1ul << this[side.Other].Layer;
            var view = Views[side];
            view.LayerMask = areJoined ? view.LayerMask | neighbour : view.LayerMask & ~neighbour;
        }
    }
}
