/// <summary>A tap that a second one may follow.</summary>
/// <param name="positionScreen">In shares of the playfield.</param>
public sealed record TapInstance(Vector2 positionScreen)
{
    private readonly float start = Clock.RealNow;

    /// <summary>Seconds since it happened.</summary>
    public float tempoVita => Clock.RealNow - start;
}
