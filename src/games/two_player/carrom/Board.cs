namespace Corvane.Lumira.Carrom;

/// <summary>The board's measures, around its centre.</summary>
internal static class Board
{
    /// <summary>From the middle to each rail.</summary>
    public const float Half = 10.6f;

    public const float Frame = 0.7f;

    /// <summary>What is seen of its thickness below the frame.</summary>
    public const float Lip = 0.65f;

    /// <summary>Height of the strikers' lines.</summary>
    public const float Bar = 9.5f;

    /// <summary>The strikers go no farther from the middle of their line.</summary>
    public const float BarLimit = 7;

    /// <summary>Heights of the sliders, between the board and the banner of the turn.</summary>
    public const float RedSlider = -13.1f;

    public const float BlueSlider = 12.7f;

    /// <summary>Height of the middle of the free floor beside the board.</summary>
    public const float Margin = 15.4f;

    public const float Pocket = 9.3f;
    public const float PocketRadius = 1;
    public const float PuckRadius = 0.9f;
    public const float StrikerRadius = 1.05f;
}
