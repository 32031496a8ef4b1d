namespace Corvane.NPlayers.Wrestle;

/// <summary>Shows how hard the round's wind blows, and where to.</summary>
public sealed class WrestleWindUIController : Component
{
    public WrestleSettings settings { get; set; } = null!;

    public void SetWindUI(int windDirection, float windForce)
    {
    }
}
