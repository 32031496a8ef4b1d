using SkiaSharp;

namespace Engine;

/// <summary>
/// What a renderer draws with. For an orthographic camera that looks straight ahead the canvas is in world units,
/// y up; for any other it is in the playfield's pixels, y down, and the camera says where a point appears.
/// </summary>
public readonly record struct DrawContext(SKCanvas Canvas, Camera Camera)
{
    /// <summary>Puts the canvas into an object's own units, y up, with whichever camera, until it is restored.</summary>
    public void Enter(in Matrix4x4 localToWorld)
    {
        Canvas.Save();
        Canvas.Concat((Camera.SeesPlane ? localToWorld : localToWorld * Camera.WorldToScreenMatrix * YDown).PlaneToSkia());
    }

    internal Matrix4x4 YDown => new(1, 0, 0, 0, 0, -1, 0, 0, 0, 0, 1, 0, 0, Camera.SurfaceSize.Y, 0, 1);
}
