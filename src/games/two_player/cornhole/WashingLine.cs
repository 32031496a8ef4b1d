namespace Corvane.Lumira.Cornhole;

/// <summary>The bags that are still to be thrown hang on a line which stays at the lower edge of the view, however near that comes.</summary>
public sealed class WashingLine : Component
{
    private float fullSize;

    public Camera Camera { get; set; } = null!;

    /// <summary>Below the middle of the whole view.</summary>
    public float Depth { get; set; }

    protected override void OnFirstFrame() => fullSize = Camera.Size;

    protected override void OnLateFrame()
    {
        var scale = Camera.Size / fullSize;
        Transform.LocalScale = new Vector3(scale);
        Transform.Position2D = Camera.Transform.Position2D - new Vector2(0, Depth * scale);
    }
}
