namespace Corvane.NPlayers.SnakeLadders;

/// <summary>What lies over what.</summary>
internal static class Layers
{
    public const int Cloud = -1;
    public const int Carpet = 0;
    public const int Numbers = 1;
    public const int Ways = 2;
    public const int Cup = 3;
    public const int Snakes = 5;
    public const int Travellers = 10;
    public const int Die = 30;
    public const int Winner = 40;
}
