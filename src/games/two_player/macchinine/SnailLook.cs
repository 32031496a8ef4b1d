namespace Corvane.Lumira.Macchinina;

/// <summary>What is seen of a snail. It stands on the hat, and hops with it.</summary>
public sealed class SnailLook : Component
{
    private SortingGroup group = null!;

    public Transform Snail { get; set; } = null!;

    /// <summary>What turns with the snail, each part about its own place.</summary>
    public Transform[] Parts { get; set; } = [];

    public Eyes Eyes { get; set; } = null!;

    /// <summary>Its order while the crown hides a part of it.</summary>
    public int BehindCrown { get; set; }

    /// <summary>Its order while it hides a part of the crown.</summary>
    public int BeforeCrown { get; set; }

    protected override void OnCreated() => group = Get<SortingGroup>()!;

    protected override void OnLateFrame()
    {
        Transform.LocalPosition = Snail.Position;
        group.SortingOrder = Snail.Position.Y > 0 ? BehindCrown : BeforeCrown;
        foreach (var part in Parts) part.LocalAngle = Snail.Angle;
    }
}
