/// <summary>Who plays a match.</summary>
public enum PlayMode
{
    /// <summary>One person against the computer.</summary>
    Cpu,
    Two,
    Solo,

    /// <summary>Against a rival "around the world".</summary>
    World,
}
