namespace Corvane.NPlayers.Wrestle;

/// <summary>Limbs that motors drive.</summary>
public enum WrestleBodyType
{
    BODY = 0,
    THIGH = 1,
    SHIN = 2,
    ARM = 3,
}
