namespace Engine;

/// <summary>
/// Text that wraps in its rectangle. Tags: b, color=#RRGGBB, size=N or N%, link="id", line-height=N%, voffset=N.
/// </summary>
public sealed class Label : Graphic
{
    public string Text { get; set; } = "";

    public float Size { get; set; } = 24;

    /// <summary>Shrinks down to this size to fit its rectangle; 0 keeps the size.</summary>
    public float MinSize { get; set; }

    public FontWeight Weight { get; set; } = FontWeight.SemiBold;

    public TextAlignment Alignment { get; set; } = TextAlignment.Center;

    /// <summary>0 puts the text at the rectangle's bottom, 1 at its top.</summary>
    public float VerticalAlignment { get; set; } = 0.5f;

    public bool Wraps { get; set; } = true;

    public Color? LipColor { get; set; }

    /// <summary>Size that the text takes in the width it has.</summary>
    public Vector2 PreferredSize => throw new NotImplementedException();

    /// <summary>The id of the link under a screen point, or none.</summary>
    public string? LinkAt(Vector2 screenPoint) => throw new NotImplementedException();
}
