namespace Engine;

/// <summary>Shows a part of a longer content, which follows the finger and glides on.</summary>
public sealed class ScrollView : Component
{
    /// <summary>Share of the speed that is left after a second.</summary>
    private const float SpeedLeft = 0.135f;
    private const float SlowestGlide = 8;
    private const float Softness = 0.5f;
    private const float SpringRate = 14;

    /// <summary>How much of what lies around an element comes into view with it.</summary>
    private const float Margin = 100;

    private static readonly List<ScrollView> All = [];

    private Vector2? newPosition = Vector2.UnitY;
    private RectTransform? sought;
    private Vector2? target;
    private Vector2 pulledTo;
    private Vector2 pulledBy;
    private bool held;

    /// <summary>A child of this object.</summary>
    public RectTransform Content { get; set; } = null!;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Speed of the content, in units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>0 shows the left or lower end, 1 the right or upper one.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var (room, highest) = (Room, Highest);
            return new Vector2(
                room.X > 0 ? (highest.X - Place.X) / room.X : 0,
                room.Y > 0 ? (highest.Y - Place.Y) / room.Y : 1);
        }
        set
        {
            StopMoving();
            Place = Highest - value * Room;

            // The layout before the next drawing may still change the content's size.
            newPosition = value;
            Display.Invalidate();
        }
    }

    /// <summary>How much of the content is in view, 0 to 1.</summary>
    internal Vector2 VisibleShare => Vector2.Min(this.Rect().Size / Vector2.Max(Content.Size, Vector2.One), Vector2.One);

    /// <summary>How far the content still has to go to where it was sent, on the screen.</summary>
    internal Vector2 LeftToGlide => target is { } end
        ? (this.Rect().ToWorld(new Vector3(end, 0)) - this.Rect().ToWorld(new Vector3(Place, 0))).AsVector2()
        : Vector2.Zero;

    /// <summary>The content's lower left corner, seen from this object.</summary>
    private Vector2 Place
    {
        get => Content.LocalPosition.AsVector2() - Content.Pivot * Content.Size;
        set
        {
            var way = value - Place;
            Content.AnchoredPosition += new Vector2(Horizontal ? way.X : 0, Vertical ? way.Y : 0);
        }
    }

    /// <summary>How much longer the content is than the view.</summary>
    private Vector2 Room => Vector2.Max(Content.Size - this.Rect().Size, Vector2.Zero);

    /// <summary>The rightmost and uppermost place of the content. One that is too short hangs at the upper left.</summary>
    private Vector2 Highest
    {
        get
        {
            var view = this.Rect().Rect;
            return new Vector2(view.X, view.Y + MathF.Max(0, view.Height - Content.Size.Y));
        }
    }

    public void StopMoving()
    {
        Velocity = Vector2.Zero;
        target = null;
    }

    /// <summary>Glides until an element of the content is in view, which the next layout may still place.</summary>
    public void ScrollTo(RectTransform element)
    {
        sought = element;
        Display.Invalidate();
    }

    internal static void SettleAll()
    {
        foreach (var view in All)
        {
            if (view.newPosition is { } position) view.NormalizedPosition = position;
            if (view.sought is { } element) view.GlideTo(element);
            (view.newPosition, view.sought) = (null, null);
        }
    }

    /// <summary>It's about to go there.</summary>
    internal bool Seeks(RectTransform element) => element == sought;

    /// <summary>There is more to see that way, or the other.</summary>
    internal bool CanMove(Vector2 way)
    {
        way = Vector2.Abs(ToLocal(way));
        return way.X > way.Y ? Horizontal && Room.X > 0 : Vertical && Room.Y > 0;
    }

    internal void Glide(Vector2 distance) => target = Limit((target ?? Place) + ToLocal(distance));

    internal void Take()
    {
        StopMoving();
        held = true;
        var limited = Limit(Place);
        pulledTo = limited + Harden(Place - limited);
    }

    internal void Drag(Vector2 distance)
    {
        distance = ToLocal(distance);
        pulledBy += distance;
        pulledTo += distance;
        var limited = Limit(pulledTo);
        Place = limited + Soften(pulledTo - limited);
    }

    internal void LetGo() => held = false;

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled()
    {
        All.Remove(this);
        held = false;
        StopMoving();
    }

    protected internal override void OnFrame()
    {
        if (held)
        {
            Velocity = Vector2.Lerp(Velocity, pulledBy / Clock.RealDelta, 0.35f);
            pulledBy = Vector2.Zero;
        }
        else if (target is { } end)
        {
            Place = Vector2.Lerp(Place, end, 1 - MathF.Exp(-SpringRate * Clock.RealDelta));
            if (Vector2.Distance(Place, end) > 0.5f) return;
            Place = end;
            target = null;
        }
        else
        {
            GlideOn();
        }
    }

    private void GlideOn()
    {
        var beyond = Place - Limit(Place);
        if (Velocity == Vector2.Zero && beyond == Vector2.Zero) return;
        var pull = SpringRate * (SpringRate * beyond + 2 * Velocity);
        var free = Velocity * MathF.Pow(SpeedLeft, Clock.RealDelta);
        Velocity = new Vector2(
            beyond.X == 0 ? free.X : Velocity.X - pull.X * Clock.RealDelta,
            beyond.Y == 0 ? free.Y : Velocity.Y - pull.Y * Clock.RealDelta);
        Place += Velocity * Clock.RealDelta;
        if (Velocity.Length() > SlowestGlide || (Place - Limit(Place)).Length() > 0.5f) return;
        Velocity = Vector2.Zero;
        Place = Limit(Place);
    }

    private void GlideTo(RectTransform element)
    {
        if (!Matrix3x2.Invert(this.Rect().LocalToPlane, out var toView)) return;
        var place = element.LocalToPlane * toView;
        var rect = element.Rect;
        var shown = Rect.Between(Vector2.Transform(rect.Min, place), Vector2.Transform(rect.Max, place)).Grown(Margin);
        var view = this.Rect().Rect;
        var missing = Vector2.Max(new Vector2(view.X - shown.X, view.Y - shown.Y), Vector2.Zero)
            + Vector2.Min(new Vector2(view.Right - shown.Right, view.Top - shown.Top), Vector2.Zero);
        if (missing != Vector2.Zero) target = Limit(Place + missing);
    }

    private Vector2 Limit(Vector2 place) => Vector2.Clamp(place, Highest - Room, Highest);

    /// <summary>Beyond its ends the content follows the finger less and less.</summary>
    private Vector2 Soften(Vector2 beyond) => beyond * Softness / (Vector2.One + Vector2.Abs(beyond) * Softness / this.Rect().Size);

    private Vector2 Harden(Vector2 beyond) =>
        beyond / Softness / Vector2.Max(Vector2.One - Vector2.Abs(beyond) / this.Rect().Size, new Vector2(0.05f));

    private Vector2 ToLocal(Vector2 way) =>
        Matrix3x2.Invert(this.Rect().LocalToPlane, out var toLocal) ? Vector2.TransformNormal(way, toLocal) : Vector2.Zero;
}
