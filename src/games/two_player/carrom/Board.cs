namespace Corvane.Lumira.Carrom;

/// <summary>The board's measures, around its centre.</summary>
internal static class Board
{
    /// <summary>From the middle to each rail.</summary>
    public const float Half = 10.6f;

    public const float Frame = 0.7f;

    /// <summary>Height of the strikers' lines.</summary>
    public const float Bar = 9.5f;

    /// <summary>The strikers go no farther from the middle of their line.</summary>
    public const float BarLimit = 7;

    /// <summary>Height of the sliders beside the board.</summary>
    public const float Slider = 13.3f;

    public const float Pocket = 9.3f;
    public const float PocketRadius = 1.3f;
    public const float PuckRadius = 0.9f;
    public const float StrikerRadius = 1.05f;
}
