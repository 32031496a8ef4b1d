namespace Engine;

/// <summary>A picture or, without one, a rounded rectangle of plain colour.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool KeepsAspect { get; set; } = true;

    /// <summary>Of a plain rectangle's corners; at most half the shorter side counts.</summary>
    public float CornerRadius { get; set; }

    /// <summary>Height and colour of the thick lip below a plain rectangle.</summary>
    public float LipHeight { get; set; }

    public Color LipColor { get; set; }

    public FillMethod FillMethod { get; set; }

    /// <summary>How much of it is drawn, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Where the filling starts: 0 left, bottom or top (radial); 1 the opposite side.</summary>
    public int FillOrigin { get; set; }

    public bool FillClockwise { get; set; } = true;
}
