/*
 * Keeps a mark at the place and size of the garment that the keys have chosen, and hides it when
 * there is none.
 */
namespace Corvane.NPlayers.Find;

/// <summary>Lies under the garment that a side's keys have chosen.</summary>
public sealed class ChoiceMark : Component
{
    public HopKeys Keys { get; set; } = null!;

    public SpriteRenderer Picture { get; set; } = null!;

    protected override void OnLateFrame()
    {
        // FindDisc.Render destroys the old garments, so a choice may outlive its garment and has
        // to be checked.
        var item = Keys is { IsInHand: true, Choice: { Destroyed: false } choice } ? choice.Transform : null;
        Picture.Enabled = item is not null;
        if (item is null) return;
        Transform.Position = item.Position;
        Transform.LocalScale = item.LocalScale;
    }
}
