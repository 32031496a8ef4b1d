namespace Engine;

/// <summary>A glove that the direction keys move over the playfield. The action key presses, holds and drags with it.</summary>
public sealed class PointerKeys : HandBinding
{
    private const float SlowestSpeed = 120;
    private const float TopSpeed = 1100;
    private const float Acceleration = 2400;

    /// <summary>Over a game and what surrounds it, but under the screens that come up over a match.</summary>
    private const int CanvasOrder = 24;

    private static readonly Vector2 PictureSize = new(88, 121);

    /// <summary>The tip of the pointing finger, in shares of the picture from its lower left.</summary>
    private static readonly Vector2 FingerTip = new(0.336f, 0.93f);

    private float speed;
    private SceneObject? glove;

    /// <summary>Where the glove may go, in the playfield's pixels.</summary>
    public Rect Area { get; set; } = new(0, 0, Screen.Width, Screen.Height);

    /// <summary>The glove's finger tip; none before its keys are first used.</summary>
    public Vector2? Tip { get; private set; }

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right, HandKey.Action];

    protected internal override void MoveFinger()
    {
        var direction = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        var pressing = IsDown(HandKey.Action);
        if (direction == Vector2.Zero) speed = SlowestSpeed;
        else speed = MathF.Min(speed + Acceleration * Clock.FrameLength, TopSpeed);

        // It appears when its keys are first used, so that whoever has a mouse never sees it.
        if (Tip is null && direction == Vector2.Zero && !pressing) return;
        var next = (Tip ?? Place) + direction * speed * Clock.FrameLength;
        next = Vector2.Clamp(next, new Vector2(Area.X, Area.Y), new Vector2(Area.Right, Area.Top));
        Tip = next;
        ShowGlove(next, pressing);
        if (pressing) Touch(next);
        else Lift();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        glove?.Destroy();
        (glove, Tip) = (null, null);
    }

    private void ShowGlove(Vector2 tip, bool pressing)
    {
        glove ??= CreateGlove();
        var place = glove.Rect();
        place.AnchoredPosition = tip;
        place.LocalScale = Vector3.One * (pressing ? 0.85f : 1);
        place.LocalAngle = Screen.Turned ? 90 : 0;
    }

    private SceneObject CreateGlove()
    {
        var canvas = UiObject.Create("Glove", Owner);
        canvas.Add<Canvas>(c => c.Order = CanvasOrder);
        var picture = UiObject.Create("Picture", canvas);
        var place = picture.Rect();
        (place.AnchorMin, place.AnchorMax) = (Vector2.Zero, Vector2.Zero);
        (place.Pivot, place.SizeDelta) = (FingerTip, PictureSize);
        picture.Add<Image>(image =>
        {
            image.Sprite = Sprite.Load(Side == Side.Red ? "Input/glove-red" : "Input/glove-blue");
            image.IsTouchTarget = false;
        });
        return picture;
    }
}
