namespace Engine;

/// <summary>The two who share a screen: red below, blue above.</summary>
public enum Side
{
    Red = 0,
    Blue = 1,
}
