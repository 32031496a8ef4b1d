namespace Engine;

/// <summary>What is seen of a hand that points.</summary>
public sealed class Glove
{
    /// <summary>Over a game, but under what surrounds it and what comes up over it.</summary>
    private const int CanvasOrder = 18;

    /// <summary>Share of its way that it makes in a frame.</summary>
    private const float Glide = 0.5f;

    /// <summary>In degrees, with the tip at the window's lower edge, and at its right one.</summary>
    private const float MostLean = 105;
    private const float LeanAside = 60;

    private static readonly Vector2 PictureSize = new(88, 121);

    /// <summary>How far the glove reaches below its finger tip, and to the right of it.</summary>
    private static readonly float Length = FingerTip.Y * PictureSize.Y;
    private static readonly float Width = (1 - FingerTip.X) * PictureSize.X;

    private readonly SceneObject picture;

    public Glove(SceneObject parent, Side side)
    {
        var canvas = UiObject.Create("Glove", parent);
        canvas.Add<Canvas>(c => c.Order = CanvasOrder);
        picture = UiObject.Create("Picture", canvas);
        picture.Active = false;
        var place = picture.Rect();
        place.AnchorMin = Vector2.Zero;
        place.AnchorMax = Vector2.Zero;
        place.Pivot = FingerTip;
        place.SizeDelta = PictureSize;
        picture.Add<Image>(image =>
        {
            image.Sprite = Sprite.Load(side == Side.Red ? "Input/glove-red" : "Input/glove-blue");
            image.IsTouchTarget = false;
        });
    }

    /// <summary>The tip of the pointing finger, in shares of a glove's picture from its lower left.</summary>
    public static Vector2 FingerTip => new(0.336f, 0.93f);

    /// <param name="tip">In the playfield's pixels.</param>
    public void Show(Vector2 tip, bool pressing)
    {
        picture.Active = true;
        var place = picture.Rect();
        place.AnchoredPosition = Vector2.Clamp(tip, Screen.Window.Min, Screen.Window.Max);
        place.LocalScale = Vector3.One * (pressing ? 0.85f : 1);
        place.LocalAngle = (Screen.IsLying ? 90 : 0) + LeanAt(tip);
    }

    /// <summary>Goes there, or appears there if it wasn't seen.</summary>
    public void GlideTo(Vector2 tip, bool pressing)
    {
        var from = picture.Rect().AnchoredPosition;
        Show(!picture.Active || Vector2.Distance(from, tip) < 1 ? tip : Vector2.Lerp(from, tip, Glide), pressing);
    }

    public void Hide() => picture.Active = false;

    /// <summary>At the window's lower edge it comes from the right, and at the right one from the left, or nobody would see it.</summary>
    private static float LeanAt(Vector2 tip)
    {
        var window = Screen.Window;
        var (below, right) = Screen.IsLying ? (window.Right - tip.X, window.Top - tip.Y) : (tip.Y - window.Y, window.Right - tip.X);
        var lean = MostLean * (1 - Math.Clamp(below / Length, 0, 1));
        return right < Width ? -MathF.Max(lean, LeanAside * (1 - MathF.Max(0, right / Width))) : lean;
    }
}
