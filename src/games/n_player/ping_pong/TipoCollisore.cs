namespace Corvane.NPlayers.PingPong;

/// <summary>What the ball bounces off.</summary>
public enum TipoCollisore
{
    /// <summary>Blue's bat.</summary>
    RacchettaNord = 0,

    /// <summary>Red's bat.</summary>
    RacchettaSud = 1,

    Tavolo = 2,
}
