namespace Engine;

/// <summary>Shape of a tone. The edges of all of them are rounded, so that none is shrill.</summary>
public enum Wave
{
    Sine,
    Triangle,
    Square,
    Saw,
}
