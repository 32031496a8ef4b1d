/*
 * Draws a brief burst from three sprites of one picture, nested by scale and stacked by sorting
 * order. OnCreated builds the slices once and must have run before Play, which styles them for one
 * impact and restarts the clock. OnFrame then grows the whole object and switches it off after
 * 0.12 s. Play doesn't switch it on again; that is left to the caller.
 */
namespace Corvane.Shared;

/// <summary>An impact: three bursts inside each other that shoot up and are gone.</summary>
public sealed class Impatto : Component
{
    private const float Duration = 0.12f;
    private const float StartScale = 0.4f;
    private const float EndScale = 1.2f;
    private const float SmallScale = 0.6f;

    // The burst's picture is three units wide at size 1.
    private const float PixelsPerUnit = 40;

    private static readonly float[] SliceScales = [1, 0.72f, 0.4f];

    private readonly SpriteRenderer[] slices = new SpriteRenderer[SliceScales.Length];
    private float size;
    private float elapsed;

    public static Template Template { get; } = new(nameof(Impatto), root => root.Add<Impatto>());

    public void Play(TipoImpatto tipo, Color colore, float dimensione, int orderLayer)
    {
        size = tipo == TipoImpatto.RadialePiccolo ? dimensione * SmallScale : dimensione;
        elapsed = 0;
        // Applies the starting scale at once, so that a reused object doesn't keep its last size
        // until the next frame.
        Grow();
        for (var i = 0; i < slices.Length; i++)
        {
            var slice = slices[i];
            slice.SortingOrder = orderLayer + i;
            slice.Color = ColorOf(i, colore);
            var isThrown = tipo == TipoImpatto.Direzione;
            slice.Transform.LocalScale = new Vector3(isThrown ? 0.7f : 1, isThrown ? 1.3f : 1, 1) * SliceScales[i];
            // A thrown burst is narrow, tall and moved along its own Y axis by 1.5, 1.08 and 0.6.
            // Shift and scale shrink by the same share, so the slices stay nested about the
            // parent's origin.
            slice.Transform.LocalPosition = isThrown ? new Vector3(0, 1.5f * SliceScales[i], 0) : Vector3.Zero;
        }
    }

    protected override void OnCreated()
    {
        var burst = Sprite.Load("effects/burst", PixelsPerUnit);
        for (var i = 0; i < slices.Length; i++)
        {
            slices[i] = new SceneObject("Slice", Owner).Add<SpriteRenderer>(slice => slice.Sprite = burst);
        }
    }

    protected override void OnFrame()
    {
        elapsed += Clock.Delta;
        if (elapsed < Duration) Grow();
        else Owner.Active = false;
    }

    private void Grow() =>
        Transform.LocalScale = Vector3.One * size * float.Lerp(StartScale, EndScale, elapsed / Duration);

    /// <summary>Greys have no colour to give: they burst in the collection's own.</summary>
    private static Color ColorOf(int slice, Color tint)
    {
        // Equal channels count as grey, so black and white do too; alpha plays no part.
        var isGrey = tint.R == tint.G && tint.G == tint.B;
        return slice switch
        {
            0 => isGrey ? Palette.Tangerine.Base : tint.WithAlpha(1),
            1 => isGrey ? Palette.Sun.Base : Color.Lerp(tint, Color.White, 0.55f).WithAlpha(1),
            _ => Color.White,
        };
    }
}
