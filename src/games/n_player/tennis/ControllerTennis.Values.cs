namespace Corvane.NPlayers.Tennis;

/// <content>The values and objects that the template sets.</content>
public sealed partial class ControllerTennis
{
    /// <summary>Speed of a serve.</summary>
    public float startingServPower { get; set; }

    public float serveDelay { get; set; }

    /// <summary>The least speed of the ball along the court.</summary>
    public float minmumBallSpeedx { get; set; }

    /// <summary>The first server has that many serves, each later one has one more.</summary>
    public int servesPerTurn { get; set; }

    /// <summary>Size of both rackets against the easy, medium and hard computer.</summary>
    public Vector3 rackeSizePerDifficulty { get; set; } = Vector3.One;

    /// <summary>How steeply a ball leaves a racket for each unit from its middle.</summary>
    public float hitAngleMultiplier { get; set; }

    /// <summary>One flap a press; without it, a player rises for as long as the button is held.</summary>
    public bool tapJumpInput { get; set; }

    public Camera gameCamera { get; set; } = null!;

    /// <summary>Hangs at the upper edge of the view.</summary>
    public SceneObject topCollider { get; set; } = null!;

    public BallTennis ball { get; set; } = null!;

    public PerSide<PlayerTennis> players { get; set; } = null!;

    public PlayerTennis redPlayer => players[Side.Red];

    public PlayerTennis bluePlayer => players[Side.Blue];

    /// <summary>Where each side serves from.</summary>
    public PerSide<Transform> ballServPos { get; set; } = null!;

    public Meerkat[] visitors { get; set; } = [];

    public SmashSign SmashSign { get; set; } = null!;

    /// <summary>The sound of many heads that turn at once.</summary>
    public AudioClip HeadSound { get; set; } = null!;

    public AudioClip scoringSound { get; set; } = null!;
}
