using System.Collections.ObjectModel;
using SkiaSharp;

namespace Engine;

/// <summary>A line through points, with round ends.</summary>
public sealed class LineRenderer : Renderer
{
    private static readonly SKPaint Paint = new()
    {
        IsAntialias = true,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    private SKPath? outline;
    private SKShader? gradient;

    public LineRenderer() => Points = new WatchedPoints(this);

    public IList<Vector3> Points { get; }

    /// <summary>The points are in world space, else in the object's.</summary>
    public bool UsesWorldSpace { get; set => Set(ref field, value); } = true;

    public float StartWidth { get; set => Reshape(ref field, value); } = 0.1f;

    public float EndWidth { get; set => Reshape(ref field, value); } = 0.1f;

    public Color StartColor { get; set => Reshape(ref field, value); } = Color.White;

    public Color EndColor { get; set => Reshape(ref field, value); } = Color.White;

    public bool Closed { get; set => Reshape(ref field, value); }

    public override Rect Bounds
    {
        get
        {
            if (Points.Count == 0) return default;
            var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            for (var i = 0; i < Points.Count; i++)
            {
                min = Vector2.Min(min, At(i));
                max = Vector2.Max(max, At(i));
            }

            var reach = new Vector2(MathF.Max(StartWidth, EndWidth) / 2);
            var bounds = Rect.Between(min - reach, max + reach);
            return UsesWorldSpace ? bounds : Transform.LocalToWorld.Around(bounds);
        }
    }

    private bool IsTapered => StartWidth != EndWidth;

    /// <summary>Replaces all points.</summary>
    public void SetPoints(params ReadOnlySpan<Vector3> points)
    {
        while (Points.Count > points.Length) Points.RemoveAt(Points.Count - 1);
        for (var i = 0; i < points.Length; i++)
        {
            if (i == Points.Count) Points.Add(points[i]);
            else Points[i] = points[i];
        }
    }

    protected internal override void Draw(in DrawContext context)
    {
        if (Points.Count < 2) return;
        context.Enter(UsesWorldSpace ? Matrix4x4.Identity : Transform.LocalToWorld);
        Paint.IsStroke = !IsTapered;
        Paint.StrokeWidth = StartWidth;
        Paint.ColorF = (StartColor == EndColor ? StartColor * Color : Color.White.WithAlpha(Color.A)).ToSkia();
        if (StartColor != EndColor) Paint.Shader = gradient ??= CreateGradient();
        if (Points.Count == 2 && !IsTapered) context.Canvas.DrawLine(At(0).X, At(0).Y, At(1).X, At(1).Y, Paint);
        else context.Canvas.DrawPath(outline ??= IsTapered ? CreateTapered() : CreatePlain(), Paint);
        Paint.Shader = null;
        context.Canvas.Restore();
    }

    private Vector2 At(int index) => Points[index % Points.Count].AsVector2();

    private SKShader CreateGradient()
    {
        var (start, end) = (At(0), At(Points.Count - 1));
        return SKShader.CreateLinearGradient(
            new SKPoint(start.X, start.Y), new SKPoint(end.X, end.Y), [(SKColor)StartColor.ToSkia(), (SKColor)EndColor.ToSkia()], SKShaderTileMode.Clamp);
    }

    private SKPath CreatePlain()
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(At(0).X, At(0).Y);
        for (var i = 1; i < Points.Count; i++) builder.LineTo(At(i).X, At(i).Y);
        if (Closed) builder.Close();
        return builder.Detach();
    }

    /// <summary>A disc at each point, and what lies between each two of them.</summary>
    private SKPath CreateTapered()
    {
        using var builder = new SKPathBuilder();
        var parts = Closed ? Points.Count : Points.Count - 1;
        var length = 0f;
        for (var i = 0; i < parts; i++) length += Vector2.Distance(At(i), At(i + 1));
        var (done, radius) = (0f, StartWidth / 2);
        builder.AddCircle(At(0).X, At(0).Y, radius, SKPathDirection.CounterClockwise);
        for (var i = 0; i < parts; i++)
        {
            var (from, to) = (At(i), At(i + 1));
            var distance = Vector2.Distance(from, to);
            if (distance == 0) continue;
            done += distance;
            var next = float.Lerp(StartWidth, EndWidth, done / length) / 2;
            var along = (to - from) / distance;
            var lean = Math.Clamp((radius - next) / distance, -1, 1);
            var across = new Vector2(-along.Y, along.X) * MathF.Sqrt(1 - lean * lean);
            var (left, right) = (along * lean + across, along * lean - across);
            builder.AddPoly([Corner(from, left, radius), Corner(to, left, next), Corner(to, right, next), Corner(from, right, radius)], close: true);
            builder.AddCircle(to.X, to.Y, next, SKPathDirection.CounterClockwise);
            radius = next;
        }

        return builder.Detach();
    }

    private static SKPoint Corner(Vector2 center, Vector2 direction, float radius)
    {
        var corner = center + direction * radius;
        return new SKPoint(corner.X, corner.Y);
    }

    private void Reshape<T>(ref T field, T value)
    {
        if (Set(ref field, value)) Reshape();
    }

    private void Reshape()
    {
        Redraw();
        outline?.Dispose();
        gradient?.Dispose();
        outline = null;
        gradient = null;
    }

    private sealed class WatchedPoints(LineRenderer line) : Collection<Vector3>
    {
        protected override void InsertItem(int index, Vector3 item)
        {
            base.InsertItem(index, item);
            line.Reshape();
        }

        protected override void SetItem(int index, Vector3 item)
        {
            if (this[index] == item) return;
            base.SetItem(index, item);
            line.Reshape();
        }

        protected override void RemoveItem(int index)
        {
            base.RemoveItem(index);
            line.Reshape();
        }

        protected override void ClearItems()
        {
            base.ClearItems();
            line.Reshape();
        }
    }
}
