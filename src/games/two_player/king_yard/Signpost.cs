namespace Corvane.Lumira.KingYard;

/// <summary>Shows at the rim of a view where the crown is, as long as the view doesn't show it itself.</summary>
public sealed class Signpost : Component
{
    /// <summary>From the rim to the middle of the sign, whose arrow sticks out.</summary>
    private const float Margin = 1.45f;

    public Camera Camera { get; set; } = null!;

    public Corona Crown { get; set; } = null!;

    /// <summary>All that is seen of it.</summary>
    public SceneObject Look { get; set; } = null!;

    public Transform Arrow { get; set; } = null!;

    protected override void OnLateFrame()
    {
        var place = (Crown.Wearer?.Transform ?? Crown.Transform).Position2D;
        Look.Active = !Camera.View.Contains(place) && !Camera.View.Contains(Crown.Transform.Position2D);
        if (!Look.Active) return;
        var rim = Camera.View.Grown(-Margin);
        Transform.Position2D = Vector2.Clamp(place, rim.Min, rim.Max);
        Arrow.Angle = Rotations.Of(place - rim.Center);
    }
}
