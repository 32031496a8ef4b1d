using SkiaSharp;

namespace Engine;

/// <summary>
/// Keeps a picture of everything on and below its object, and moves that instead of drawing each part in every frame. It is
/// for elements that look the same for long, except that parts of them are switched on and off, and that they sink.
/// </summary>
public sealed class KeptPicture : Component
{
    /// <summary>How far parts may reach beyond the element.</summary>
    private const float Margin = 24;

    /// <summary>New pictures a frame, so that many elements that come into view together hold up none.</summary>
    private const int MostAtOnce = 2;

    private static (long Frame, int Taken) taken;

    private SKImage? image;
    private (float Scale, uint Parts) keptFor;

    /// <summary>False when it has to be drawn part by part: while it is pressed, stands askew, or waits for its picture.</summary>
    internal bool TryDraw(SKCanvas canvas)
    {
        if (FilmCamera.Runs) return false;
        var element = this.Rect();
        var toPixels = canvas.TotalMatrix;
        var place = toPixels.PreConcat(element.LocalToPlane.ToSkia());
        if (place.SkewX != 0 || place.SkewY != 0 || Get<Graphic>() is { Sunk: not 0 }) return false;

        var area = place.MapRect(element.Rect.Grown(Margin).ToSkia());
        canvas.Save();
        canvas.SetMatrix(SKMatrix.Identity);
        var isSeen = !canvas.QuickReject(area);
        var isKept = !isSeen || IsKept((place.ScaleX, FindParts()), toPixels, area);
        var (left, top) = (MathF.Round(area.Left), MathF.Round(area.Top));
        if (isSeen && isKept && DrawnParts.Enter(canvas, this, HashCode.Combine(image, left, top)) is { } own)
        {
            own.DrawImage(image, left, top, SKSamplingOptions.Default);
            DrawnParts.Leave(own);
        }

        canvas.Restore();
        return isKept;
    }

    protected internal override void OnDestroyed() => image?.Dispose();

    private bool IsKept((float, uint) look, SKMatrix toPixels, SKRect area)
    {
        if (image is not null && keptFor == look) return true;
        if (taken.Frame != Clock.Frame) taken = (Clock.Frame, 0);
        if (taken.Taken++ >= MostAtOnce) return false;

        var info = new SKImageInfo((int)MathF.Ceiling(area.Width), (int)MathF.Ceiling(area.Height));
        using var surface = SKSurface.Create(info);
        surface.Canvas.SetMatrix(toPixels.PostConcat(SKMatrix.CreateTranslation(-area.Left, -area.Top)));
        VectorPicture.HasMissed = false;
        Painter.DrawParts(surface.Canvas, Transform);
        if (VectorPicture.HasMissed) return false;
        image?.Dispose();
        image = surface.Snapshot();
        keptFor = look;
        return true;
    }

    /// <summary>Which of the children are to be seen.</summary>
    private uint FindParts()
    {
        var parts = 0u;
        for (var i = 0; i < Transform.Children.Count; i++) parts = (parts << 1) | (Transform.Children[i].Owner.Active ? 1u : 0);
        return parts;
    }
}
