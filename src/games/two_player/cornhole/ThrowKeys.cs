namespace Corvane.Lumira.Cornhole;

/// <summary>One key flicks the bag where an arrow points that swings from side to side.</summary>
public sealed class ThrowKeys : HandBinding
{
    private const float Widest = 14;
    private const float SwingTime = 3;
    private const float FlickTime = 0.3f;

    /// <summary>In the playfield's pixels.</summary>
    private const float FlickLength = 300;

    private bool wasDown;
    private float swing;
    private float? flick;

    public ControllerCornhole Game { get; set; } = null!;

    public Transform Arrow { get; set; } = null!;

    public override IEnumerable<HandKey> Keys => [HandKey.Action];

    public override IEnumerable<HandMove> MovesIn(FieldView view) => [new(HandGesture.Swipe, view.Upright(Vector2.UnitY), HandKey.Action)];

    /// <summary>It swings, and the key counts.</summary>
    public bool IsAiming => Arrow.Owner.Active && flick is null;

    protected override void MoveFinger()
    {
        var isDown = IsDown(HandKey.Action);
        var hit = isDown && !wasDown;
        wasDown = isDown;
        if (flick is not null)
        {
            Flick();
            return;
        }

        // After the mouse the key only shows the arrow, so that nobody throws blindly.
        var wasShown = Arrow.Owner.Active;
        Arrow.Owner.Active = !PlaysWithoutKeys && Game.ReadyBag is { IsReady: true, AI: false };
        if (!Arrow.Owner.Active) return;
        if (hit && wasShown) flick = 0;
        swing += Clock.FrameLength / SwingTime;
        Arrow.Angle = Widest * MathF.Cos(swing * MathF.Tau);
    }

    protected override void Rest()
    {
        base.Rest();
        Arrow.Owner.Active = false;
        flick = null;
    }

    private void Flick()
    {
        var share = flick!.Value / FlickTime;
        if (share > 1)
        {
            Lift();
            flick = null;
            return;
        }

        Touch(Place + FlickLength * share * share * Rotations.Direction(90 + Arrow.Angle));
        flick += Clock.FrameLength;
    }
}
