namespace Corvane.NPlayers.SoccerPhysics;

/// <content>The values and objects that the template sets.</content>
public sealed partial class SoccerPhysicsController
{
    /// <summary>How much of a kick goes where it should against the easy, medium and hard computer; 1 is all of it.</summary>
    public Vector3 aimAssistRatio { get; set; }

    /// <summary>How much of a kick goes where it should between two people; 1 is all of it.</summary>
    public float defaultAimAssistRatio { get; set; }

    public BotSetting[] botSettings { get; set; } = [];

    public float slowMotionTimeScale { get; set; }

    /// <summary>Real seconds from a goal to the next ball.</summary>
    public float resetDuration { get; set; }

    public Vector2 ballStartPosition { get; set; }

    /// <summary>How much nearer the next ball is to the side that let the last one in.</summary>
    public float ballXAxisSpawnOffset { get; set; }

    /// <summary>A ball farther from the middle is out.</summary>
    public float ballXLimit { get; set; }

    /// <summary>Speed at which the ball sets off, to whichever side.</summary>
    public float ballStartDirectionVelocity { get; set; }

    public GameMode[] gameModes { get; set; } = [];

    public SoccerPhysicsEntity[] Figures { get; set; } = [];

    public GoalArrow[] Arrows { get; set; } = [];

    public Caretaker Caretaker { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

    public AudioClip goalSound { get; set; } = null!;

    public AudioClip ballOutSound { get; set; } = null!;
}
