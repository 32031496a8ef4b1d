namespace Engine;

/// <summary>What the tags around a part of a text say.</summary>
internal readonly record struct TextStyle()
{
    public bool Bold { get; init; }

    public Color? Color { get; init; }

    /// <summary>How large the letters are: a share of the text's size, or a size of their own.</summary>
    public TextMeasure Size { get; init; } = new(1, true);

    /// <summary>How far it is raised above the line.</summary>
    public TextMeasure Rise { get; init; } = new(0, true);

    public TextMeasure LineHeight { get; init; } = new(1, true);

    public string? Link { get; init; }
}
