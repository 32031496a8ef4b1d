namespace Engine;

/// <summary>Draws what stands on the playfield the right way up where the playfield lies on its side.</summary>
internal static class Standing
{
    /// <summary>Where the renderer's picture is seen by the camera, in the world.</summary>
    public static Rect BoundsOf(Renderer renderer, Camera camera)
    {
        var bounds = renderer.Bounds.Grown(MathF.Abs(renderer.Hang));
        if (!IsTurned(renderer, camera)) return bounds;
        var pivot = renderer.UprightRoot!.Position2D;
        var center = bounds.Center - pivot;
        return Rect.Around(pivot + new Vector2(-center.Y, center.X), new Vector2(bounds.Height, bounds.Width));
    }

    /// <summary>Turns the canvas for what stands there, and lets it hang. Meshes, which are drawn together, stay as they are.</summary>
    public static void Enter(in DrawContext context, Renderer renderer)
    {
        var isTurned = IsTurned(renderer, context.Camera);
        if (isTurned) Turn(context, renderer.UprightRoot!);
        if (renderer.Hang == 0) return;
        var down = isTurned || Screen.UprightAngle == 0 || context.Camera.Roll != 0 ? -Vector2.UnitY : Vector2.UnitX;
        context.Canvas.Translate(down.X * renderer.Hang, down.Y * renderer.Hang);
    }

    private static void Turn(in DrawContext context, Transform root)
    {
        var pivot = root.Position;
        if (context.Camera.SeesPlane)
        {
            context.Canvas.RotateDegrees(90, pivot.X, pivot.Y);
        }
        else
        {
            var seen = context.Camera.WorldToScreen(pivot);
            context.Canvas.RotateDegrees(-90, seen.X, context.Camera.SurfaceSize.Y - seen.Y);
        }
    }

    private static bool IsTurned(Renderer renderer, Camera camera) =>
        renderer.UprightRoot is not null && Screen.UprightAngle != 0 && camera.Roll == 0 && renderer is not MeshRenderer;
}
