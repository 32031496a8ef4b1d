namespace Engine;

/// <summary>Something that lies over everything else and wants an answer first. While it is there, keys govern menus, even in a match.</summary>
public sealed class Question : Component
{
    private static readonly List<Question> Open = [];

    private float askedAt;

    /// <summary>The newest one.</summary>
    public static Question? Newest => Open.LastOrDefault();

    internal static bool TakesKeys => Newest is { } newest && Clock.RealNow - newest.askedAt > Hands.RestTime;

    protected internal override void OnEnabled()
    {
        Open.Add(this);
        askedAt = Clock.RealNow;
    }

    protected internal override void OnDisabled() => Open.Remove(this);
}
