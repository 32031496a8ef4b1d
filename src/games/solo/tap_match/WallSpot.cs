/*
 * Notes the object's local position once on creation. Each frame it then moves the object to
 * Place, or back to the noted position when the window is no longer wide, so a resized window
 * takes effect at once.
 */
namespace Corvane.Lumira.TapMatch;

/// <summary>Gives a part of the interface another place and size while the window is wide.</summary>
internal sealed class WallSpot : Component
{
    private Vector3 usual;

    public Vector2 Place { get; set; }

    public float Size { get; set; } = 1;

    public int Edge { get; set; }

    protected override void OnCreated()
    {
        usual = Transform.LocalPosition;
        Arrange();
    }

    protected override void OnFrame() => Arrange();

    private void Arrange()
    {
        // Edge 1 takes the world x of the window's right edge, −1 mirrors it, and 0 leaves Place
        // counted from x = 0.
        var edge = Edge * Camera.Main!.ScreenToWorld(new Vector2(Screen.Window.Right, 0)).X;
        var place = Display.IsWideForGames ? new Vector3((Place + edge * Vector2.UnitX) * Owner.PixelsPerUnit(), usual.Z) : usual;
        if (place == Transform.LocalPosition) return;
        Transform.LocalPosition = place;
        Transform.LocalScale = new Vector3(Display.IsWideForGames ? Size : 1);
    }
}
