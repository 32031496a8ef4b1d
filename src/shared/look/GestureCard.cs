using SkiaSharp;

/// <summary>Shows what a side's hand does and with which keys: the finger moves, and the keys sink with it.</summary>
public sealed class GestureCard : Graphic
{
    private const float FingerWidth = 140;
    private const float Margin = 28;
    private const float KeyScale = 1.35f;
    private const float Round = 1.4f;
    private const float FingerScale = 0.62f;
    private const float DragWay = 34;
    private const float SteerAngle = 16;

    private static readonly Sprite Tap = Load("sign-tap");
    private static readonly Sprite Hold = Load("sign-hold");
    private static readonly Sprite Drag = Load("sign-drag");
    private static readonly Sprite Steer = Load("sign-steer");

    /// <summary>Down at the middle of each round, longer for what has to be held.</summary>
    private static readonly Curve Short = Curve.Through((0, 0), (0.35f, 0), (0.45f, 1), (0.6f, 1), (0.7f, 0), (1, 0));
    private static readonly Curve Long = Curve.Through((0, 0), (0.1f, 0), (0.2f, 1), (0.9f, 1), (1, 0));

    private Sprite finger = null!;
    private KeyCaps caps = null!;
    private HandGesture shown;
    private float time;

    public Side Side { get; set; }

    /// <summary>Without one, what the side's hand does now.</summary>
    public HandGesture? Gesture { get; set; }

    /// <summary>Shows these instead of those in use.</summary>
    public IReadOnlyList<HandKey>? Keys { get; set; }

    /// <summary>Shows the other hand's keys, for one person who may use either.</summary>
    public bool OtherHand { get; set; }

    private float Down => (shown == HandGesture.Tap ? Short : Long).Evaluate(time);

    /// <summary>From -1 to 1 and back while the finger is down.</summary>
    private float Way => MathF.Sin(Math.Clamp((time - 0.2f) / 0.7f, 0, 1) * MathF.Tau);

    protected override void OnCreated()
    {
        IsTouchTarget = false;
        finger = Sprite.Load(Side == Side.Red ? "gestures/finger-red" : "gestures/finger-blue", 1, new Vector2(0.5f, 10 / 182f));
        var colors = Side == Side.Red ? Palette.Red : Palette.Blue;
        var (width, height) = (this.Rect().Size.X - FingerWidth, this.Rect().Size.Y - Margin);
        var place = Owner.AddPart("Keys", FingerWidth / 2 - Margin / 2, 0, width / KeyScale, height / KeyScale);
        place.Transform.LocalScale = new Vector3(KeyScale);
        caps = place.Add<KeyCaps>(keys =>
        {
            keys.Side = Side;
            keys.Keys = Keys;
            keys.OtherHand = OtherHand;
            keys.IsTouchTarget = false;
            (keys.Color, keys.LipColor, keys.FaceColor) = (colors.Base, colors.Lip, colors.Light);
        });
    }

    protected override void OnEnabled()
    {
        shown = Gesture ?? Hands.GestureInUse(Side);
        time = 0;
    }

    protected override void OnFrame()
    {
        time = (time + Clock.RealDelta / Round) % 1;
        var isMoving = shown is HandGesture.Drag or HandGesture.Steer || caps.Pressed != Down;
        caps.Pressed = Down;
        if (isMoving) Redraw();
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        var tip = new Vector2(rect.X + 70, rect.Center.Y - 34);
        var sign = shown switch { HandGesture.Hold => Hold, HandGesture.Drag => Drag, HandGesture.Steer => Steer, _ => Tap };
        if (shown != HandGesture.Tap || Down > 0.5f) canvas.DrawPicture(sign, tip, 0.78f);
        if (shown == HandGesture.Drag) tip.X -= DragWay * (Math.Clamp((time - 0.25f) / 0.5f, 0, 1) - 0.7f);
        if (shown == HandGesture.Steer) tip.X += 26 * Way;
        var lean = shown == HandGesture.Steer ? SteerAngle * Way : 0;
        canvas.DrawPicture(finger, tip + new Vector2(4, 14) * (1 - Down), FingerScale, -10 - lean);
    }

    private static Sprite Load(string name) => Sprite.Load($"gestures/{name}", 1);
}
