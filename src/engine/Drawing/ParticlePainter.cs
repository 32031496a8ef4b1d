using SkiaSharp;

namespace Engine;

/// <summary>Draws the shapes of <see cref="Particles"/>.</summary>
internal static class ParticlePainter
{
    private static readonly SKPaint Paint = new() { IsAntialias = true };
    private static readonly SKPath Star = CreateStar();

    /// <param name="size">Width on the canvas.</param>
    /// <param name="downward">The canvas has y down.</param>
    public static void Draw(SKCanvas canvas, in Particle particle, Vector2 place, float size, bool downward, Color color, Sprite? sprite)
    {
        if (size <= 0 || color.A <= 0) return;
        Paint.ColorF = new SKColorF(color.R, color.G, color.B, color.A);
        if (particle.Shape == ParticleShape.Dot)
        {
            canvas.DrawCircle(place.X, place.Y, size / 2, Paint);
            return;
        }

        canvas.Save();
        canvas.Translate(place.X, place.Y);
        if (downward) canvas.Scale(1, -1);
        canvas.RotateDegrees(particle.Angle);
        // Edge on, paper would be too thin to see.
        canvas.Scale(size, size * MathF.Max(0.3f, MathF.Abs(MathF.Cos(float.DegreesToRadians(particle.Fold)))));
        switch (particle.Shape)
        {
            case ParticleShape.RoundedSquare:
                canvas.DrawRoundRect(-0.5f, -0.5f, 1, 1, 0.28f, 0.28f, Paint);
                break;
            case ParticleShape.Sprinkle:
                canvas.DrawRoundRect(-0.75f, -0.22f, 1.5f, 0.44f, 0.22f, 0.22f, Paint);
                break;
            case ParticleShape.Star:
                canvas.DrawPath(Star, Paint);
                break;
            case ParticleShape.Sprite when sprite is not null:
                sprite.Draw(canvas, Rect.Around(Vector2.Zero, sprite.Size / sprite.Size.X), color);
                break;
        }

        canvas.Restore();
    }

    /// <summary>Five round points, one unit wide.</summary>
    private static SKPath CreateStar()
    {
        var corners = new SKPoint[11];
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = Rotations.Direction(90 + i * 36) * (i % 2 == 0 ? 0.62f : 0.34f);
            corners[i] = new SKPoint(corner.X, corner.Y);
        }

        using var outline = new SKPathBuilder();
        outline.MoveTo((corners[9].X + corners[0].X) / 2, (corners[9].Y + corners[0].Y) / 2);
        for (var i = 0; i < 10; i++) outline.ArcTo(corners[i], corners[i + 1], i % 2 == 0 ? 0.08f : 0.05f);
        outline.Close();
        return outline.Detach();
    }
}
