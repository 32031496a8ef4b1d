namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>A car of the traffic. Both taxis meet it, each for itself.</summary>
/// <param name="initialPosition">Where it is when the race begins.</param>
/// <param name="waveID">All cars of a row have the same.</param>
public sealed class CrazyTaxiObstacleInformation(float initialPosition, int lane, int waveID, TrafficLook look)
{
    private readonly PerSide<float?> overtakePosition = new(null, null);

    public float initialPosition { get; } = initialPosition;

    public int lane { get; } = lane;

    public int waveID { get; } = waveID;

    public TrafficLook Look { get; } = look;

    public float GetRealPosition(float time, float velocity, Side side) => overtakePosition[side] ?? time * velocity + initialPosition;

    /// <summary>Left behind by a side's taxi, it stays behind, even when that taxi stops.</summary>
    public void SetCarPassed(Side side, float position) => overtakePosition[side] ??= position;
}
