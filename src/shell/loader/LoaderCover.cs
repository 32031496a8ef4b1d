using SkiaSharp;

namespace Corvane.Shared.Loader;

/// <summary>
/// Hides the whole window. It grows from the middle in the shapes of the two heroes, red and round, then blue and
/// square, until its floor covers everything and the two stand on it.
/// </summary>
public sealed class LoaderCover : Graphic
{
    private const float MoveTime = 0.25f;

    /// <summary>How much later each shape begins to grow than the one before.</summary>
    private const float Lag = 0.3f;

    private const float SpotRadius = 238;
    private const float HeroSize = 250;

    private static readonly Vector2 DotPivot = new(0.94f, 0.45f);
    private static readonly Vector2 BoxPivot = new(0.06f, 0.45f);

    /// <summary>0 shows everything behind it, 1 nothing.</summary>
    public float Closed
    {
        get;
        set
        {
            if (!Set(ref field, value)) return;
            Owner.Active = value > 0;
            foreach (var child in Transform.Children) child.LocalScale = new Vector3(ContentScale);
        }
    } = 1;

    /// <summary>Whoever waits naps.</summary>
    public bool HeroesSleep
    {
        get;
        set => Set(ref field, value);
    }

    private float ContentScale => CurvaAnimazione.BackOut().Evaluate(ShareOf(2));

    /// <summary>Goes on by one frame; false when it has arrived.</summary>
    public bool MoveTowards(float closed)
    {
        var step = Clock.RealDelta / MoveTime;
        Closed = closed > Closed ? MathF.Min(Closed + step, closed) : MathF.Max(Closed - step, closed);
        return Closed != closed;
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        // Beside the playfield, there may be more of the window.
        var window = canvas.LocalClipBounds;
        var reach = new Vector2(window.Width, window.Height).Length() / 2;
        if (ShareOf(2) < 1)
        {
            var square = reach * ShareOf(1);
            DrawCircle(canvas, reach, ShareOf(0), Palette.Red.Base);
            canvas.DrawRoundRect(-square, -square, 2 * square, 2 * square, square * 0.6f, square * 0.6f, Fill(Palette.Blue.Base));
        }

        DrawCircle(canvas, reach, ShareOf(2), Palette.Floors.Shell.Base);
        if (ShareOf(2) > 0) DrawHeroes(canvas);
    }

    protected override Rect GetExtent(Rect rect) => Everywhere;

    private void DrawHeroes(SKCanvas canvas)
    {
        canvas.Scale(ContentScale);
        canvas.DrawCircle(0, 0, SpotRadius, Fill(Palette.Floors.Shell.Pattern));
        DrawHero(canvas, HeroesSleep ? "hero-dot-asleep" : "hero-dot", DotPivot);
        DrawHero(canvas, HeroesSleep ? "hero-box-asleep" : "hero-box", BoxPivot);
    }

    /// <summary>Full-grown, it leaves out no corner of the window, as a drawn circle does with some drivers.</summary>
    private static void DrawCircle(SKCanvas canvas, float reach, float share, Color color)
    {
        if (share < 1) canvas.DrawCircle(0, 0, reach * share, Fill(color));
        else canvas.DrawPaint(Fill(color));
    }

    private static void DrawHero(SKCanvas canvas, string picture, Vector2 pivot)
    {
        var size = new Vector2(HeroSize);
        var corner = -pivot * size;
        Sprite.Load($"pictures/{picture}").Draw(canvas, new Rect(corner.X, corner.Y, size.X, size.Y), Color.White);
    }

    /// <summary>How far the shape of that number has grown.</summary>
    private float ShareOf(int shape) =>
        CurvaAnimazione.Smooth().Evaluate(Math.Clamp(Closed * (1 + 2 * Lag) - shape * Lag, 0, 1));
}
