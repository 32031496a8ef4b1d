using SkiaSharp;

/// <summary>
/// Turns the match into a framed picture while a victory is celebrated around it: how it was decided goes on, and nothing
/// covers it. Its element fills the window.
/// </summary>
public sealed class FieldPicture : Graphic
{
    private const float ShrinkTime = 0.4f;
    private const float CornerRadius = 40;
    private const float FrameWidth = 12;
    private const float LipHeight = 12;

    /// <summary>What the title needs above the picture.</summary>
    private const float TitleHeight = 224;

    /// <summary>
    /// What the figures need beside it, as a share of the window's width, or below it in an upright window. Below two thirds of
    /// their size, all drawings of the game would have to be made anew.
    /// </summary>
    private const float ColumnWidth = 0.165f;
    private const float FiguresHeight = 400;

    private const float Margin = 60;

    /// <summary>Width and height of a winner with trophy and podium, and how high the head is.</summary>
    private static readonly Vector2 Figures = new(480, 740);
    private const float HeadHeight = 400;

    private float shrunk;

    /// <summary>What surrounds the field, and goes along with it.</summary>
    public SceneObject Hud { get; set; } = null!;

    /// <summary>All that celebrates the same victory.</summary>
    internal SceneObject Panel => Transform.Parent!.Owner;

    private Vector2 Window => this.Rect().Size;

    /// <summary>Where the match is seen now, from the window's middle.</summary>
    private Rect Seen
    {
        get
        {
            var (last, share) = (FinalPlace, 1 - MathF.Pow(1 - shrunk, 3));
            return Rect.Around(last.Center * share, Vector2.Lerp(Window, last.Size, share));
        }
    }

    private Rect FinalPlace
    {
        get
        {
            var corner = Window / 2;
            var (side, below) = Display.IsWideForGames ? (Window.X * ColumnWidth, Margin) : (Margin, FiguresHeight);
            var room = Rect.Between(new Vector2(side, below) - corner, corner - new Vector2(side, TitleHeight));
            return Rect.Around(room.Center, Window * MathF.Min(room.Width / Window.X, room.Height / Window.Y));
        }
    }

    /// <summary>Where the figures of a side stand on the ground.</summary>
    internal Stand StandOf(Side side)
    {
        var (corner, picture) = (-Window / 2, FinalPlace);
        var stand = Display.IsWideForGames
            ? new Stand(new Vector2((corner.X + picture.X) / 2, picture.Y), (picture.X - corner.X) / Figures.X)
            : new Stand(new Vector2(corner.X / 2, corner.Y + Margin), (FiguresHeight - 1.5f * Margin) / Figures.Y);
        return side == Side.Red ? stand : stand.Across(0);
    }

    internal Vector2 HeadOf(Side side)
    {
        var stand = StandOf(side);
        return stand.Place + new Vector2(0, HeadHeight * stand.Scale);
    }

    /// <summary>Lets what is drawn from now on, until the canvas is restored, leave the picture free.</summary>
    internal void Spare(SKCanvas canvas) => canvas.ClipRoundRect(Rounded(Seen, CornerRadius), SKClipOperation.Difference, antialias: true);

    protected override void OnEnabled()
    {
        shrunk = 0;
        Show(Seen);
    }

    protected override void OnFrame()
    {
        shrunk = MathF.Min(1, shrunk + Clock.RealDelta / ShrinkTime);
        Show(Seen);
    }

    protected override void OnDisabled()
    {
        Show(Rect.Around(Vector2.Zero, Window));
        Screen.Frame = null;
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        var frame = Seen.Grown(FrameWidth);
        Spare(canvas);
        canvas.DrawRoundRect(Rounded(frame with { Y = frame.Y - LipHeight }, CornerRadius + FrameWidth), Fill(Palette.Plum.Lip));
        canvas.DrawRoundRect(Rounded(frame, CornerRadius + FrameWidth), Fill(Palette.Shell.Base));
    }

    protected override Rect GetExtent(Rect rect) => Everywhere;

    private void Show(Rect place)
    {
        Screen.Frame = place;
        Hud.Rect().AnchoredPosition = place.Center;
        Hud.Transform.LocalScale = new Vector3(place.Width / Window.X);
    }

    private static SKRoundRect Rounded(Rect area, float radius) => new(new SKRect(area.X, area.Y, area.Right, area.Top), radius);
}
