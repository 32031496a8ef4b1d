using SkiaSharp;

/// <summary>For graphics that are put together from pictures.</summary>
public static class PictureDrawing
{
    /// <summary>Draws a picture with its pivot at a place of a canvas with y up. Its own pixels are the canvas's units.</summary>
    public static void DrawPicture(this SKCanvas canvas, Sprite picture, Vector2 place, float scale = 1, float angle = 0, Color? tint = null)
    {
        if (scale <= 0) return;
        var size = picture.Size * scale;
        var area = new Rect(-picture.Pivot.X * size.X, -picture.Pivot.Y * size.Y, size.X, size.Y);
        if (angle == 0)
        {
            picture.Draw(canvas, area with { X = area.X + place.X, Y = area.Y + place.Y }, tint ?? Color.White);
            return;
        }

        canvas.Save();
        canvas.Translate(place.X, place.Y);
        canvas.RotateDegrees(angle);
        picture.Draw(canvas, area, tint ?? Color.White);
        canvas.Restore();
    }
}
