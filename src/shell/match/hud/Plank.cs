using Corvane.Shared.NPlayers;
using SkiaSharp;

/// <summary>
/// The plank between a side's figure and the cup. Its lamps say how far the side has come, a tube does when they would be
/// too many, and small faces are what it has left.
/// </summary>
public sealed class Plank : Graphic
{
    public const int MostLamps = 7;

    private const float LipHeight = 8;

    private static readonly Color Board = Palette.Plum.Shade;
    private static readonly Color Groove = Color.Hex("#55459A");
    private static readonly Color Filling = Color.Hex("#FFD23F");

    private Sprite lamp = null!;
    private Sprite next = null!;
    private Sprite dark = null!;
    private Sprite life = null!;
    private Sprite lost = null!;
    private float filled;

    public Side Side { get; set; }

    public Goal Goal { get; set => Set(ref field, value); }

    public long Score { get; set => Set(ref field, value); }

    /// <summary>Shows the point that is missing.</summary>
    public bool IsNear { get; set => Set(ref field, value); }

    /// <summary>The missing point is lit for the moment.</summary>
    public bool Blinks { get; set => Set(ref field, value); }

    internal PlankMeasures Measures { get; set => Set(ref field, value); }

    /// <summary>The cup is to the right of red's figure and to the left of blue's.</summary>
    private int ToCup => Side == Side.Red ? 1 : -1;

    protected override void OnCreated()
    {
        IsTouchTarget = false;
        var look = FigureLook.Of(Side);
        (lamp, next, dark) = (look.Get("lamp"), look.Get("lamp-next"), look.Get("lamp-out"));
        (life, lost) = (look.Get("life"), look.Get("life-gone"));
    }

    protected override void OnFrame()
    {
        if (Goal.Number <= MostLamps) return;
        var wanted = Math.Clamp(Goal.Reached(Score) / (float)Goal.Number, 0, 1);
        if (filled == wanted) return;
        filled = MathF.Abs(wanted - filled) < 0.003f ? wanted : float.Lerp(filled, wanted, 0.2f);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        var (from, to, height) = (Measures.From, Measures.To, Measures.Height);
        DrawBar(canvas, from, to, height, -LipHeight, Palette.Plum.Lip);
        DrawBar(canvas, from, to, height, 0, Board);
        if (Goal.Number == 0) return;
        if (Goal.Number > MostLamps) DrawTube(canvas);
        else DrawLamps(canvas);
    }

    protected override Rect GetExtent(Rect rect) => Rect.Around(Vector2.Zero, new Vector2(3000, 200));

    private void DrawLamps(SKCanvas canvas)
    {
        var isLeft = Goal.Kind == GoalKind.Keep;
        var scale = isLeft ? Measures.Gap / life.Size.X : Measures.LampScale;
        for (var i = 0; i < Goal.Number; i++)
        {
            var place = new Vector2(ToCup * (Measures.First + i * Measures.Gap), 0);
            canvas.DrawPicture(isLeft ? i < Score ? life : lost : LampAt(i), place, scale);
        }
    }

    private Sprite LampAt(int i)
    {
        var reached = Goal.Reached(Score);
        if (i < reached) return lamp;
        if (i > reached || !IsNear) return dark;
        return Blinks ? lamp : next;
    }

    private void DrawTube(SKCanvas canvas)
    {
        var height = Measures.Height / 2;
        var (from, to) = (Measures.First - height / 2, Measures.First + (MostLamps - 1) * Measures.Gap + height / 2);
        DrawBar(canvas, from, to, height, 0, Groove);
        if (filled == 0) return;
        var end = from + MathF.Max(height, (to - from) * filled);
        DrawBar(canvas, from, end, height, -3, Palette.Sun.Lip);
        DrawBar(canvas, from, end, height, 0, Filling);
        if (end - from > 1.5f * height) DrawBar(canvas, from + 0.4f * height, end - 0.4f * height, 0.18f * height, 0.2f * height, Palette.Sun.Glint);
    }

    private void DrawBar(SKCanvas canvas, float from, float to, float height, float y, Color color)
    {
        var (left, right) = ToCup > 0 ? (from, to) : (-to, -from);
        canvas.DrawRoundRect(new SKRect(left, y - height / 2, right, y + height / 2), height / 2, height / 2, Fill(color));
    }
}
