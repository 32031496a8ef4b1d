namespace Corvane.Lumira.Chess2.Engine;

/// <summary>A side is a number whose negative is the other side.</summary>
public static class Side
{
    public const int White = 1;
    public const int Black = -1;
}
