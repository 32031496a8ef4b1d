namespace Corvane.NPlayers.Throw;

/// <summary>What the template sets.</summary>
public sealed partial class ThrowController
{
    public ThrowInput gameInput { get; set; } = null!;

    public ThrowCamera gameCamera { get; set; } = null!;

    public ThrowCanvas gameCanvas { get; set; } = null!;

    public ThrowEffects gameEffects { get; set; } = null!;

    public ThrowBot gameBot { get; set; } = null!;

    public IReadOnlyList<Template> gameArenasAvailable { get; set; } = [];

    public ThrowPlayer redPlayer { get; set; } = null!;

    public ThrowSafeNet redSafeNet { get; set; } = null!;

    public ThrowPlayer bluePlayer { get; set; } = null!;

    public ThrowSafeNet blueSafeNet { get; set; } = null!;

    public int scoreOnHeadHit { get; set; } = 5;

    public int scoreOnUpperBody { get; set; } = 2;

    public int scoreOnLowerBody { get; set; } = 1;

    /// <summary>The speed that the weakest and the strongest ball give to all parts; so for the next two.</summary>
    public Vector2 knockBackForceOnHeadHit { get; set; }

    public Vector2 knockBackForceOnTorsoHit { get; set; }

    public Vector2 knockBackForceOnLegHit { get; set; }

    /// <summary>The share of that speed by which they fly up.</summary>
    public float forcePercentageAppliedUpwards { get; set; }

    /// <summary>How far the camera sees to each side, at rest and with a fully pulled throw.</summary>
    public Vector2 cameraFovRange { get; set; }

    public float moveCameraToPlayerDuration { get; set; } = 1;

    /// <summary>How fast things fall in this game.</summary>
    public float Fall { get; set; } = -Physics2D.DefaultGravity.Y;
}
