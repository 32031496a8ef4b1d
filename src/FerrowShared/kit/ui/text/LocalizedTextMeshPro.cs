namespace Corvane.FerrowShared;

/// <summary>A text in the world that reads in the chosen language.</summary>
public sealed class LocalizedTextMeshPro : LocalizedText
{
    private TextRenderer Renderer => field ??= Get<TextRenderer>()!;

    protected override string Shown
    {
        get => Renderer.Text;
        set => Renderer.Text = value;
    }
}
