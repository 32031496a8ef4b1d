namespace Corvane.NPlayers.Throw;

/// <summary>Shows how far back a thrower pulls, and where the last ball was let go.</summary>
public sealed class ThrowPull : Component
{
    private Vector2? last;
    private Vector2 pull;

    /// <summary>Length of a full pull.</summary>
    public float Reach { get; set; }

    public LineRenderer Band { get; set; } = null!;

    public SceneObject Handle { get; set; } = null!;

    public SceneObject LastHandle { get; set; } = null!;

    /// <param name="share">From the thrower to the hand that pulls; length 1 is a full pull.</param>
    public void Show(Vector2 share)
    {
        pull = share * Reach;
        Owner.Active = true;
        Handle.Transform.LocalPosition = new Vector3(pull, 0);
        Band.SetPoints(Vector3.Zero, new Vector3(pull, 0));
        LastHandle.Active = last is not null;
        LastHandle.Transform.LocalPosition = new Vector3(last ?? default, 0);
    }

    public void Hide() => Owner.Active = false;

    public void Remember() => last = pull;
}
