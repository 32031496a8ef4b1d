/*
 * Shows a word on a coloured burst, built once in OnCreated and used again for each announcement.
 * Show recolours and rewords the same three renderers before it lets them appear, and Hide makes
 * them disappear.
 */
namespace Corvane.Norvik.SoccerStars;

/// <summary>A burst with a big word on it.</summary>
public sealed class Announcement : Component
{
    private const float PixelsPerUnit = 23;
    private const float LipHeight = 0.2f;
    private const int Order = 90;

    private SpriteRenderer lip = null!;
    private SpriteRenderer burst = null!;
    private TextRenderer text = null!;

    public void Show(string words, ColorRamp colors)
    {
        Owner.Active = true;
        (burst.Color, lip.Color, text.LipColor, text.Text) = (colors.Base, colors.Lip, colors.Lip, words);
        Owner.Appari();
    }

    public void Hide() => Owner.Scompari();

    protected override void OnCreated()
    {
        // Drawn from back to front: the lip at 90, lowered by 0.2 to show under the burst, the
        // burst at 91, the words at 92.
        lip = AddBurst(-LipHeight, Order);
        burst = AddBurst(0, Order + 1);
        text = new SceneObject("Text", Owner).Add<TextRenderer>(t => (t.Size, t.SortingOrder) = (1.45f, Order + 2));
    }

    private SpriteRenderer AddBurst(float height, int order)
    {
        var item = new SceneObject("Burst", Owner);
        item.Transform.LocalPosition = new Vector3(0, height, 0);
        return item.AddSprite(Sprite.Load("effects/burst", PixelsPerUnit), order);
    }
}
