namespace Corvane.Lumira.FlappyDunk;

/// <summary>A picture without end that passes by as slowly as it is far away. It belongs to a camera.</summary>
public sealed class FlappyDunkBackground : Component
{
    /// <summary>Units to either side, which the widest window does not show.</summary>
    private const float Reach = 40;

    /// <summary>Width after which the picture repeats itself.</summary>
    private float width;

    /// <summary>1 for what stands still in the world, 0 for what goes with the camera.</summary>
    public float ParallaxFactor { get; set; }

    protected override void OnCreated()
    {
        var picture = Get<SpriteRenderer>()!;
        width = picture.SpriteBounds.Width;
        picture.Tiled = true;
        picture.Size = picture.SpriteBounds.Size with { X = MathF.Ceiling(Reach / width) * 2 * width };
    }

    protected override void OnLateFrame() =>
        Transform.LocalPosition = Transform.LocalPosition.ModificaX(-ParallaxFactor * Transform.Parent!.Position.X % width);
}
