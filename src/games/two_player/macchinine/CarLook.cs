namespace Corvane.Lumira.Macchinina;

/// <summary>What is seen of a car. It stands on the hat, and hops with it.</summary>
public sealed class CarLook : Component
{
    private const int BehindCrown = -1;
    private const int BeforeCrown = 1;

    private SortingGroup group = null!;

    public Transform Car { get; set; } = null!;

    /// <summary>What turns with the car, each part about its own place.</summary>
    public Transform[] Parts { get; set; } = [];

    public Eyes Eyes { get; set; } = null!;

    public int CrownOrder { get; set; }

    protected override void OnCreated() => group = Get<SortingGroup>()!;

    protected override void OnLateFrame()
    {
        Transform.LocalPosition = Car.Position;
        group.SortingOrder = CrownOrder + (Car.Position.Y > 0 ? BehindCrown : BeforeCrown);
        foreach (var part in Parts) part.LocalAngle = Car.Angle;
    }
}
