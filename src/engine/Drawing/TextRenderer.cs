namespace Engine;

/// <summary>Text in the world, centred on its object. Understands the same tags as <see cref="Label"/>.</summary>
public sealed class TextRenderer : Renderer
{
    private readonly RichText layout = new();

    public string Text { get; set => Set(ref field, value); } = "";

    /// <summary>Height of the letters' box, in local units.</summary>
    public float Size { get; set => Set(ref field, value); } = 1;

    public FontWeight Weight { get; set => Set(ref field, value); } = FontWeight.Bold;

    public TextAlignment Alignment { get; set => Set(ref field, value); } = TextAlignment.Center;

    /// <summary>Width in which the text wraps, in local units; infinite for none.</summary>
    public float Width { get; set => Set(ref field, value); } = float.PositiveInfinity;

    /// <summary>Colour of a copy below the text, as white digits on a side's colour have; none when absent.</summary>
    public Color? LipColor { get; set => Set(ref field, value); }

    /// <summary>The lip surrounds the letters.</summary>
    public bool HasRim { get; set => Set(ref field, value); }

    public override Rect Bounds => Transform.LocalToWorld.Around(Rect.Around(Vector2.Zero, LayOut().Measured));

    protected internal override void Draw(in DrawContext context)
    {
        var text = LayOut();
        var width = float.IsFinite(Width) ? Width : text.Measured.X;
        context.Enter(Transform.LocalToWorld);
        text.Draw(context.Canvas, new Vector2(-width, text.Measured.Y) / 2, Color, LipColor, HasRim);
        context.Canvas.Restore();
    }

    private RichText LayOut()
    {
        layout.Text = Text;
        layout.Size = Size;
        layout.Weight = Weight;
        layout.Alignment = Alignment;
        layout.Width = Width;
        return layout;
    }
}
