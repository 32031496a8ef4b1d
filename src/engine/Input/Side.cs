namespace Engine;

/// <summary>The two who share a screen: red left and blue right, in an upright window red below and blue above.</summary>
public enum Side
{
    Red = 0,
    Blue = 1,
}
