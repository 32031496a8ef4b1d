namespace Engine;

/// <summary>Text in the world, centred on its object. Understands the same tags as <see cref="Label"/>.</summary>
public sealed class TextRenderer : Renderer
{
    public string Text { get; set; } = "";

    /// <summary>Height of the letters' box, in local units.</summary>
    public float Size { get; set; } = 1;

    public FontWeight Weight { get; set; } = FontWeight.Bold;

    public TextAlignment Alignment { get; set; } = TextAlignment.Center;

    /// <summary>Colour of a copy below the text, as white digits on a side's colour have; none when absent.</summary>
    public Color? LipColor { get; set; }

    public override Rect Bounds => throw new NotImplementedException();

    protected internal override void Draw(in DrawContext context) => throw new NotImplementedException();
}
