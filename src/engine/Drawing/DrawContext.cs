using SkiaSharp;

namespace Engine;

/// <summary>
/// What a renderer draws with. For an orthographic camera the canvas is in world units, y up; for a
/// perspective one it is in the playfield's pixels, y down, and the camera says where a point appears.
/// </summary>
public readonly record struct DrawContext(SKCanvas Canvas, Camera Camera);
