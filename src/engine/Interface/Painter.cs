using SkiaSharp;

namespace Engine;

/// <summary>Draws elements: parents before children, siblings in their order.</summary>
internal static class Painter
{
    private static readonly SKRect Everywhere = new(-1e6f, -1e6f, 1e6f, 1e6f);
    private static readonly SKPaint LayerPaint = new();

    /// <summary>The canvas is in the units of the plane in which the elements lie, y up.</summary>
    public static void Draw(SKCanvas canvas, Transform element)
    {
        var item = element.Owner;
        if (!item.ActiveInHierarchy) return;
        if (item.Get<KeptPicture>() is not { Running: true } kept || !kept.TryDraw(canvas)) DrawParts(canvas, element);
        if (Focus.Ringed?.Owner != item || DrawnParts.Enter(canvas, Focus.Ringed, null) is not { } own) return;
        FocusRing.Draw(own, Focus.Ringed);
        DrawnParts.Leave(own);
    }

    /// <summary>Draws an element without the sign of the focus, and anew even if there is a picture of it.</summary>
    internal static void DrawParts(SKCanvas canvas, Transform element)
    {
        var item = element.Owner;
        var saved = canvas.SaveCount;
        var surroundings = DrawnParts.Surroundings;
        if (item.Get<CanvasGroup>() is { Running: true, Alpha: < 1 } group)
        {
            if (group.Alpha <= 0) return;
            BeginLayer(canvas, group.Alpha, FindExtent(element));
            DrawnParts.Surroundings = HashCode.Combine(surroundings, group.Alpha);
        }

        if (element is RectTransform rect) DrawGraphics(canvas, rect);
        if (item.Get<ScrollView>() is { Running: true } view)
        {
            Clip(canvas, view.Rect());
            DrawnParts.Surroundings = HashCode.Combine(DrawnParts.Surroundings, canvas.DeviceClipBounds);
        }

        var children = element.Children;
        for (var i = 0; i < children.Count; i++) Draw(canvas, children[i]);
        canvas.RestoreToCount(saved);
        DrawnParts.Surroundings = surroundings;
    }

    /// <summary>What is drawn until the canvas is restored appears with this opacity, as one picture.</summary>
    /// <param name="extent">Nothing is drawn beyond. The smaller it is, the less the layer costs.</param>
    public static void BeginLayer(SKCanvas canvas, float alpha, SKRect extent)
    {
        LayerPaint.ColorF = new SKColorF(1, 1, 1, alpha);
        canvas.SaveLayer(extent, LayerPaint);
    }

    /// <summary>
    /// What is drawn until the canvas is restored appears with round corners, as one picture. Were each of its parts cut by
    /// itself, the lowest of them would show through along the soft edge.
    /// </summary>
    public static void BeginRounded(SKCanvas canvas, Rect rect, float cornerRadius)
    {
        using var shape = new SKRoundRect(rect.ToSkia(), cornerRadius);
        canvas.ClipRoundRect(shape, antialias: true);
        canvas.SaveLayer(rect.ToSkia(), null);
    }

    /// <summary>What an element and all below it may cover, in the plane in which they lie.</summary>
    private static SKRect FindExtent(Transform element)
    {
        var extent = SKRect.Empty;
        if (!element.Owner.ActiveInHierarchy) return extent;
        for (var i = 0; element is RectTransform rect && i < element.Owner.Components.Count; i++)
        {
            if (element.Owner.Components[i] is Particles) return Everywhere;
            if (element.Owner.Components[i] is not Graphic { Running: true } graphic) continue;
            extent = Join(extent, rect.LocalToPlane.ToSkia().MapRect(graphic.GetExtent(rect.Rect).Grown(graphic.Depth).ToSkia()));
        }

        for (var i = 0; i < element.Children.Count; i++) extent = Join(extent, FindExtent(element.Children[i]));
        return extent;
    }

    private static SKRect Join(SKRect a, SKRect b) => a.IsEmpty ? b : b.IsEmpty ? a : SKRect.Union(a, b);

    private static void DrawGraphics(SKCanvas canvas, RectTransform element)
    {
        var components = element.Owner.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Particles { Running: true, IsStill: false } particles && DrawnParts.Enter(canvas, particles, null) is { } own)
            {
                particles.Draw(own);
                DrawnParts.Leave(own);
            }

            if (components[i] is not Graphic { Running: true } graphic) continue;
            var place = element.LocalToPlane;
            if (graphic.Sunk != 0)
            {
                var down = Vector2.TransformNormal(new Vector2(0, -graphic.Sunk), place);
                canvas.Save();
                canvas.Translate(down.X, down.Y);
            }

            DrawGraphic(canvas, graphic, place, element.Rect);
        }
    }

    /// <summary>A graphic that throws is logged and spoils no other.</summary>
    private static void DrawGraphic(SKCanvas canvas, Graphic graphic, in Matrix3x2 place, Rect rect)
    {
        var saved = canvas.Save();
        canvas.Concat(place.ToSkia());
        try
        {
            if (!canvas.QuickReject(graphic.GetExtent(rect).ToSkia())
                && DrawnParts.Enter(canvas, graphic, graphic.IsStill ? HashCode.Combine(graphic.Changes, rect) : null) is { } own)
            {
                try
                {
                    graphic.Draw(own, rect);
                }
                finally
                {
                    DrawnParts.Leave(own);
                }
            }
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
        }

        canvas.RestoreToCount(saved);
    }

    private static void Clip(SKCanvas canvas, RectTransform window)
    {
        var place = window.LocalToPlane;
        if (!Matrix3x2.Invert(place, out var back)) return;
        canvas.Save();
        canvas.Concat(place.ToSkia());
        canvas.ClipRect(window.Rect.ToSkia(), antialias: true);
        canvas.Concat(back.ToSkia());
    }
}
