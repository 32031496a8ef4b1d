using SkiaSharp;

/// <summary>Plays what a side's hand does, and the keys sink with it.</summary>
public sealed class GestureCard : Graphic
{
    private const float FingerWidth = 156;
    private const float Margin = 28;
    private const float KeyScale = 1.35f;
    private const float FingerScale = 0.5f;
    private const float FingerAngle = -50;
    private const float FingerLift = 16;

    /// <summary>How far the finger goes from where it rests, and how fast it is there.</summary>
    private const float Reach = 20;
    private const float Agility = 0.09f;

    /// <summary>All is seen before GO, and nothing begins anew in a hurry.</summary>
    private const float LongestRound = 1.6f;
    private const float ShortestRound = 1.1f;

    private static readonly Vector2 Rest = new(54, -20);

    private static readonly Sprite Tap = Load("sign-tap");
    private static readonly Sprite Hold = Load("sign-hold");
    private static readonly Sprite Arrow = Load("sign-way");

    private Sprite finger = null!;
    private KeyCaps caps = null!;
    private HandLesson shown = null!;
    private FieldView view;
    private float length;
    private float time;
    private Vector2 tip;
    private Vector2 tipSpeed;
    private float depth;
    private float depthSpeed;

    public Side Side { get; set; }

    /// <summary>Without one, what the side's hand does now.</summary>
    public HandLesson? Lesson { get; set; }

    /// <summary>Shows the other hand's keys, for one person who may use either.</summary>
    public bool OtherHand { get; set; }

    protected override void OnCreated()
    {
        IsTouchTarget = false;
        finger = Sprite.Load($"gestures/finger-{Side.Name}", 1, new Vector2(0.5f, 10 / 182f));
        var colors = Side.Colors;
        var (width, height) = (this.Rect().Size.X - FingerWidth, this.Rect().Size.Y - Margin);
        var place = Owner.AddPart("Keys", FingerWidth / 2 - Margin / 2, 0, width / KeyScale, height / KeyScale);
        place.Transform.LocalScale = new Vector3(KeyScale);
        caps = place.Add<KeyCaps>(keys =>
        {
            keys.Side = Side;
            keys.OtherHand = OtherHand;
            keys.IsTouchTarget = false;
            (keys.Color, keys.LipColor, keys.FaceColor) = (colors.Base, colors.Lip, colors.Light);
        });
    }

    protected override void OnEnabled() => Begin();

    protected override void OnFrame()
    {
        if (Intermission.IsOn) return;

        // A match may turn the window while its countdown runs.
        if (view != FieldView.Now) Begin();
        time += Clock.RealDelta * MathF.Max(1, length / LongestRound);
        if (time > MathF.Max(ShortestRound, length)) time = 0;
        var (move, share) = FindMove();
        var goal = move.Gesture == HandGesture.Swipe && share < 0.4f ? -0.8f * move.Way : move.Way;
        tip = Approach.Step(tip, goal * Reach, ref tipSpeed, Agility, Clock.RealDelta);
        depth = Approach.Step(depth, IsDown(move.Gesture, share) ? 1 : 0, ref depthSpeed, Agility / 2, Clock.RealDelta);
        caps.Press(IsPressing(move.Gesture, share) ? move.Keys : [], Clock.RealDelta);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        var (move, _) = FindMove();
        var rest = new Vector2(rect.X, rect.Center.Y) + Rest;
        if (move.Gesture == HandGesture.Hold) canvas.DrawPicture(Hold, rest + tip, 0.7f);
        else if (move.Gesture is HandGesture.Tap or HandGesture.Tug or HandGesture.Release) canvas.DrawPicture(Tap, rest + tip, 0.7f * depth);
        else if (move.Way != Vector2.Zero) canvas.DrawPicture(Arrow, rest, 0.8f, Rotations.Of(move.Way));
        canvas.DrawPicture(finger, rest + tip + FingerLift * (1 - depth) * Vector2.One, FingerScale, FingerAngle);
    }

    private void Begin()
    {
        view = FieldView.Now;
        shown = Lesson ?? Hands.LessonFor(Side);
        caps.Keys = shown.Keys;
        length = shown.Moves.Sum(LengthOf);
        time = 0;
    }

    /// <summary>The running move, and how much of it is over. After the last one, the finger rests.</summary>
    private (HandMove Move, float Share) FindMove()
    {
        var end = 0f;
        foreach (var move in shown.Moves)
        {
            var length = LengthOf(move);
            end += length;
            if (time < end) return (move, 1 - (end - time) / length);
        }

        return (new HandMove(HandGesture.Point, Vector2.Zero), 0);
    }

    private static float LengthOf(HandMove move) => move.Gesture switch
    {
        HandGesture.Hold => 0.7f,
        HandGesture.Tug => 0.9f,
        HandGesture.Swipe or HandGesture.Drag => 0.5f,
        _ => 0.35f,
    };

    private static bool IsDown(HandGesture gesture, float share) => gesture switch
    {
        HandGesture.Point => false,
        HandGesture.Release => share < 0.3f,
        HandGesture.Tap or HandGesture.Swipe => share is > 0.3f and < 0.8f,
        HandGesture.Tug => share * 3 % 1 < 0.6f,
        _ => true,
    };

    private static bool IsPressing(HandGesture gesture, float share) =>
        gesture is HandGesture.Point or HandGesture.Release ? share < 0.8f : IsDown(gesture, share);

    private static Sprite Load(string name) => Sprite.Load($"gestures/{name}", 1);
}
