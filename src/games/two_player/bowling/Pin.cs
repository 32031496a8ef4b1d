namespace Corvane.Lumira.Bowling;

/// <summary>A pin, which knows whether it stands.</summary>
public sealed class Pin : Component
{
    private const float Upright = 0.96f;
    private const float FarthestFromPlace = 1.5f;

    public Body3D Body { get; set; } = null!;

    public Goose Goose { get; set; } = null!;

    /// <summary>Where it stands when a frame begins.</summary>
    public Vector3 StartPlace { get; set; }

    public bool IsCaduto => Owner.Active && Transform.Up.Y < Upright;

    /// <summary>Upright and near its place.</summary>
    public bool IsInPiedi => Owner.Active && Transform.Up.Y > Upright && Vector3.Distance(Transform.Position, StartPlace) <= FarthestFromPlace;

    protected override void OnFrame() => Goose.IsAwake = !IsCaduto;
}
