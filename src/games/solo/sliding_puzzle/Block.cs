using SkiaSharp;

namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>What a piece looks like: a thick block with a part of the picture on it.</summary>
internal static class Block
{
    private const float Joint = 3;
    private const float Lip = 10;
    private const float Corner = 18;

    private static readonly Color LipTint = Color.Hex("#8A6F9C");

    /// <param name="size">With the joint around it, in the picture's pixels.</param>
    public static Sprite Painted(Sprite part, Vector2 size) => Sprite.FromDrawing(size.X, size.Y, canvas =>
    {
        var shape = SKRect.Create(Joint, Joint, size.X - 2 * Joint, size.Y - 2 * Joint - Lip);
        Paint(SKRect.Create(shape.Left, shape.Top + Lip, shape.Width, shape.Height), LipTint);
        Paint(shape, Color.White);

        void Paint(SKRect area, Color tint)
        {
            canvas.Save();
            canvas.ClipRoundRect(new SKRoundRect(area, Corner), antialias: true);
            canvas.Scale(1, -1);
            part.Draw(canvas, new Rect(0, -size.Y, size.X, size.Y), tint);
            canvas.Restore();
        }
    });
}
