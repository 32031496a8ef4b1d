namespace Engine;

/// <summary>Root of a user interface; screen canvases measure 720 × 1280.</summary>
public sealed class Canvas : Component
{
    public CanvasSpace Space { get; set; }

    /// <summary>Higher canvases cover lower ones.</summary>
    public int Order { get; set; }

    /// <summary>Canvas units a playfield pixel.</summary>
    public float ScaleFactor => 1;
}
