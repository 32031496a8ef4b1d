namespace Corvane.Lumira.Bowling;

/// <summary>A pin, which knows whether it stands.</summary>
public sealed class Pin : Component
{
    private const float Upright = 0.96f;
    private const float FarthestFromPlace = 1.5f;

    /// <summary>How fast one topples that was pushed farther.</summary>
    private const float ToppleSpeed = 3;

    public Body3D Body { get; set; } = null!;

    public Goose Goose { get; set; } = null!;

    /// <summary>Where it stands when a frame begins.</summary>
    public Vector3 StartPlace { get; set; }

    public bool IsCaduto => Owner.Active && Transform.Up.Y < Upright;

    /// <summary>Upright and near its place.</summary>
    public bool IsInPiedi => Owner.Active && Transform.Up.Y > Upright && !IsAway;

    private bool IsAway => Vector3.Distance(Transform.Position, StartPlace) > FarthestFromPlace;

    protected override void OnFrame() => Goose.IsAwake = !IsCaduto;

    /// <summary>Whoever was pushed away counts as down, and so it falls, towards where it came from.</summary>
    protected override void OnPhysicsStep()
    {
        if (Body.IsKinematic || IsCaduto || !IsAway) return;
        var home = StartPlace - Transform.Position;
        Body.AngularVelocity = ToppleSpeed * Vector3.Normalize(Vector3.Cross(Vector3.UnitY, home));
    }
}
