namespace Engine;

public enum TextAlignment
{
    Left,
    Center,
    Right,
}
