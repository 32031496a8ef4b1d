namespace Corvane.NPlayers.Throw;

/// <summary>Shows how far back a thrower pulls.</summary>
public sealed class ThrowPull : Component
{
    /// <summary>Length of a full pull.</summary>
    public float Reach { get; set; }

    public LineRenderer Band { get; set; } = null!;

    public SceneObject Handle { get; set; } = null!;

    /// <param name="share">From the thrower to the hand that pulls; length 1 is a full pull.</param>
    public void Show(Vector2 share)
    {
        var pull = share * Reach;
        Owner.Active = true;
        Handle.Transform.LocalPosition = new Vector3(pull, 0);
        Band.SetPoints(Vector3.Zero, new Vector3(pull, 0));
    }

    public void Hide() => Owner.Active = false;
}
