/// <summary>Lies on the ground below its parent, which is seen from the side, and shrinks while that rises.</summary>
public sealed class GroundShadow : Component
{
    private const float Shrinking = 0.05f;

    internal float Ground { get; set; }

    internal float Size { get; set; }

    protected override void OnLateFrame()
    {
        var above = Transform.Parent!.Position;
        Transform.Position = above with { Y = Ground };
        Transform.Angle = 0;
        Transform.LocalScale = new Vector3(Size * (1 - Shrinking * (above.Y - Ground)));
    }
}
