using SkiaSharp;

namespace Engine;

/// <summary>Draws what all cameras see, and the user interface over it.</summary>
internal static class SceneRenderer
{
    private static readonly Rect Everywhere = new(float.MinValue / 2, float.MinValue / 2, float.MaxValue, float.MaxValue);

    public static void Draw(SKCanvas canvas, Vector2 size)
    {
        var fit = new WindowFit(size);
        canvas.Clear((Camera.Main?.Background ?? Color.White).ToSkia());
        canvas.Save();
        canvas.Concat(fit.ToWindow.ToSkia());
        canvas.Save();
        canvas.Concat(Screen.ToFrame.ToSkia());
        var cameras = Camera.All;
        for (var i = 0; i < cameras.Count; i++)
        {
            if (cameras[i].Target is null) Draw(canvas, cameras[i], cameras[i].AreaIn(fit.Window));
        }

        DrawnParts.BeginPass(canvas, 0);
        UserInterface.Draw(canvas, ofWindow: false);
        canvas.Restore();
        UserInterface.Draw(canvas, ofWindow: true);
        canvas.Restore();
    }

    /// <summary>Draws the cameras that have a texture of their own.</summary>
    public static void DrawTargets()
    {
        var cameras = Camera.All;
        for (var i = 0; i < cameras.Count; i++)
        {
            if (cameras[i].Target is not { } target) continue;
            var canvas = target.BeginDrawing();
            Draw(canvas, cameras[i], cameras[i].Area);
            target.EndDrawing();
        }
    }

    /// <summary>The canvas is in the pixels of the playfield or of the camera's texture, y up.</summary>
    private static void Draw(SKCanvas canvas, Camera camera, Rect area)
    {
        canvas.Save();
        canvas.ClipRect(area.ToSkia());
        if (camera.ClearsBackground)
        {
            camera.Target?.MarkPainted(area);
            canvas.DrawColor(camera.Background.ToSkia(), camera.Target is null ? SKBlendMode.SrcOver : SKBlendMode.Src);
        }

        var (sway, reach) = (Vector2.TransformNormal(camera.Sway, camera.PlaneToScreen), camera.Sway.Length());
        DrawnParts.BeginPass(canvas, HashCode.Combine(area, camera.WorldToScreenMatrix, sway, camera.Background, camera.ClearsBackground));
        canvas.Translate(-sway.X, -sway.Y);
        var context = new DrawContext(canvas, camera);
        canvas.Concat(camera.SeesPlane ? camera.PlaneToScreen.ToSkia() : context.YDown.PlaneToSkia());
        var view = camera.SeesPlane ? camera.WorldAround(area).Grown(reach) : Everywhere;
        foreach (var renderer in DrawOrder.SeenAlong(camera.Transform.Forward))
        {
            if (!Layers.Contains(camera.LayerMask, renderer.Owner.Layer) || !IsIn(view, renderer, camera)) continue;
            if (renderer is not MeshRenderer) MeshPainter.Finish(context);
            camera.Target?.MarkPainted(camera.SeesPlane ? camera.WorldToScreenMatrix.Around(Standing.BoundsOf(renderer, camera).Grown(reach)) : area);
            Draw(context, renderer);
        }

        MeshPainter.Finish(context);
        canvas.Restore();
    }

    /// <summary>Culling: whether the view shows the renderer. One that can't tell where it is gets logged and left out.</summary>
    private static bool IsIn(in Rect view, Renderer renderer, Camera camera)
    {
        try
        {
            return Standing.BoundsOf(renderer, camera).Overlaps(view);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
            return false;
        }
    }

    private static void Draw(in DrawContext context, Renderer renderer)
    {
        var saved = context.Canvas.Save();
        Standing.Enter(context, renderer);
        if (renderer is MeshRenderer or CanvasRenderer)
        {
            // Meshes are drawn together, and elements each as a part of its own.
            TryDraw(context, renderer);
        }
        else if (DrawnParts.Enter(context.Canvas, renderer, renderer.IsStill ? renderer.Appearance : null) is { } canvas)
        {
            TryDraw(context with { Canvas = canvas }, renderer);
            DrawnParts.Leave(canvas);
        }

        context.Canvas.RestoreToCount(saved);
    }

    /// <summary>A renderer that throws is logged and spoils no other.</summary>
    private static void TryDraw(in DrawContext context, Renderer renderer)
    {
        var saved = context.Canvas.SaveCount;
        try
        {
            renderer.Draw(context);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
            context.Canvas.RestoreToCount(saved);
        }
    }
}
