namespace Corvane.Lumira.HappyBirds;

/// <summary>The face of an outer cactus. Where the window has no room for all of it, the cactus has none.</summary>
public sealed class CactusFace : Component
{
    private const float Width = 1;

    public Camera View { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    protected override void OnFrame()
    {
        var place = Transform.Position;
        Eyes.Owner.Active = Vector3.Distance(View.KeepInView(place, new Vector2(Width)), place) < 0.01f;
    }
}
