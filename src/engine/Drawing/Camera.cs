namespace Engine;

/// <summary>
/// Draws the scene into a part of the playfield. Screen points are in the playfield's pixels, or in those of
/// its <see cref="Target"/>. Where its part touches the playfield's edge, it also fills the window beyond.
/// </summary>
public sealed class Camera : Component
{
    private static readonly Rect WholeScreen = new(0, 0, 1, 1);
    private static readonly List<Camera> Cameras = [];

    /// <summary>How it stands when nobody pulls it: as it did when <see cref="Needs"/> was first called.</summary>
    private (Vector3 Place, float Size)? rest;

    /// <summary>The first running camera that fills the whole playfield, else the first.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? first = null;
            foreach (var camera in Cameras)
            {
                if (camera.Target is not null) continue;
                if (camera.Viewport == WholeScreen) return camera;
                first ??= camera;
            }

            return first;
        }
    }

    /// <summary>Off: a perspective view of 3D meshes.</summary>
    public bool Orthographic { get; set => Display.Set(ref field, value); } = true;

    /// <summary>Half the height that an orthographic camera sees.</summary>
    public float Size { get; set => Display.Set(ref field, value); } = 5;

    /// <summary>Opening angle of a perspective camera from top to bottom, in degrees.</summary>
    public float FieldOfView { get; set => Display.Set(ref field, value); } = 60;

    public Color Background { get; set => Display.Set(ref field, value); } = Color.White;

    /// <summary>Off: draws over what the cameras before it drew, or over what its target holds.</summary>
    public bool ClearsBackground { get; set => Display.Set(ref field, value); } = true;

    /// <summary>The part of the playfield that it draws into, in shares of its size.</summary>
    public Rect Viewport { get; set => Display.Set(ref field, value); } = WholeScreen;

    public ulong LayerMask { get; set => Display.Set(ref field, value); } = Layers.All;

    /// <summary>Cameras draw from the lowest to the highest.</summary>
    public int Order
    {
        get;
        set
        {
            if (Display.Set(ref field, value) && Cameras.Remove(this)) Register();
        }
    }

    /// <summary>Draws into a texture, in every frame that is played, instead of the playfield.</summary>
    public Texture? Target { get; set => Display.Set(ref field, value); }

    /// <summary>
    /// For the main camera of a game that is seen from above: in a wide window the playfield lies on its side, its lower
    /// end to the left. Texts stay upright, and so does what <see cref="Engine.StaysUpright"/>.
    /// </summary>
    public bool LiesDown { get; set => Display.Set(ref field, value); }

    /// <summary>For the main camera of a game whose sides stand beside each other on the playfield: its left half is red's.</summary>
    public bool SplitsLengthwise { get; set; }

    /// <summary>All that it shows is turned back together where the playfield <see cref="LiesDown"/>, as in a view for one side.</summary>
    public bool StaysUpright { get; set => Display.Set(ref field, value); }

    /// <summary>
    /// For a view that <see cref="StaysUpright"/> and fills its end of a wide window: it stands in the middle of all that it
    /// fills, so that the views at both ends see equally far.
    /// </summary>
    public bool IsCentred { get; set => Display.Set(ref field, value); }

    /// <summary>Width ÷ height of what it draws into.</summary>
    public float Aspect => Extent.X / Extent.Y;

    /// <summary>The world rectangle that it sees of the plane z = 0; the smallest around it for a turned camera.</summary>
    public Rect View => WorldAround(Area);

    /// <summary>How far a shake has taken it, in units of the world. It's only seen: fingers point to where they did.</summary>
    public Vector2 Sway { get; set => Display.Set(ref field, value); }

    /// <summary>The part of the playfield that has to be seen, in its pixels; none for all of it. <see cref="Needs"/> finds it.</summary>
    public Rect? Needed { get; set => Display.Set(ref field, value); }

    /// <summary>What the camera sees in every window, for what counts in a match.</summary>
    internal Rect UsualView =>
        Roll == 0 ? View : Rect.Around(Transform.Position2D, new Vector2(Area.Width / Area.Height, 1) * (2 * Size));

    /// <summary>All running cameras, from the lowest order to the highest.</summary>
    internal static IReadOnlyList<Camera> All => Cameras;

    /// <summary>Views reach from one end of a wide window to the other, so that nothing has room beside them.</summary>
    internal static bool ViewsFillWindow => Cameras.Exists(static camera => camera.IsCentred);

    /// <summary>Size of what <see cref="Viewport"/> is a part of.</summary>
    internal Vector2 SurfaceSize => Target is { } target ? new Vector2(target.Width, target.Height) : Screen.Size;

    /// <summary>The viewport in pixels.</summary>
    internal Rect Area
    {
        get
        {
            var size = SurfaceSize;
            return new Rect(Viewport.X * size.X, Viewport.Y * size.Y, Viewport.Width * size.X, Viewport.Height * size.Y);
        }
    }

    /// <summary>Where its own place is seen.</summary>
    private Vector2 Middle
    {
        get
        {
            var middle = Area.Center;
            return IsCentred && Roll != 0 ? middle with { Y = AreaIn(Screen.Window).Center.Y } : middle;
        }
    }

    /// <summary>
    /// Looks straight onto the plane of the pictures, so that it can be drawn in world units. Others see it at a
    /// slant or in perspective.
    /// </summary>
    internal bool SeesPlane => Orthographic && Transform.Forward.Z > 0.9999f;

    /// <summary>Length of a unit of the world on the screen; for a perspective camera at distance 1.</summary>
    internal float PixelsPerUnit => Extent.Y / (2 * Reach.Y);

    /// <summary>From the world to screen points, still to be divided by w for a perspective camera.</summary>
    internal Matrix4x4 WorldToScreenMatrix
    {
        get
        {
            var (center, extent, reach) = (Middle, Extent, Reach);
            var right = Right * (extent.X / (2 * reach.X));
            var up = Up * (extent.Y / (2 * reach.Y));
            var projection = Orthographic
                ? new Matrix4x4(right.X, right.Y, 0, 0, up.X, up.Y, 0, 0, 0, 0, 1, 0, center.X, center.Y, 0, 1)
                : new Matrix4x4(right.X, right.Y, 0, 0, up.X, up.Y, 0, 0, center.X, center.Y, 0, 1, 0, 0, 1, 0);
            return Matrix4x4.CreateTranslation(-Transform.Position)
                * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Transform.Rotation))
                * projection;
        }
    }

    /// <summary>From the plane of the pictures to screen points, for a camera that looks straight onto it.</summary>
    internal Matrix3x2 PlaneToScreen =>
        Matrix3x2.CreateTranslation(-Transform.Position2D)
        * Matrix3x2.CreateRotation(float.DegreesToRadians(Roll - Transform.Angle))
        * Matrix3x2.CreateScale(Extent.Y / (2 * Size))
        * Matrix3x2.CreateTranslation(Middle);

    /// <summary>How far its picture is turned on the playfield, in degrees.</summary>
    internal float Roll => StaysUpright ? Screen.UprightAngleFor(LiesDown ? this : Main) : 0;

    /// <summary>The way to the right in its picture, on the playfield.</summary>
    private Vector2 Right => Roll == 0 ? Vector2.UnitX : Vector2.UnitY;

    private Vector2 Up => Roll == 0 ? Vector2.UnitY : -Vector2.UnitX;

    /// <summary>Width and height of its picture, in pixels.</summary>
    private Vector2 Extent => Roll == 0 ? Area.Size : new Vector2(Area.Height, Area.Width);

    /// <summary>How far it sees to the right and up: in units, or for a perspective camera at distance 1.</summary>
    private Vector2 Reach
    {
        get
        {
            var up = Orthographic ? Size : MathF.Tan(FieldOfView * MathF.PI / 360);
            return new Vector2(up * Aspect, up);
        }
    }

    /// <summary>The camera that shows a layer under a screen point, the topmost if there are several; else the main one.</summary>
    public static Camera? Under(Vector2 screenPoint, int layer)
    {
        for (var i = Cameras.Count - 1; i >= 0; i--)
        {
            if (Cameras[i].Covers(screenPoint) && Layers.Contains(Cameras[i].LayerMask, layer)) return Cameras[i];
        }

        return Main;
    }

    /// <summary>The camera that shows an object of that layer at a point of the world, chosen in the same way.</summary>
    public static Camera? Showing(Vector3 place, int layer)
    {
        for (var i = Cameras.Count - 1; i >= 0; i--)
        {
            if (Cameras[i].Covers(Cameras[i].WorldToScreen(place)) && Layers.Contains(Cameras[i].LayerMask, layer)) return Cameras[i];
        }

        return Main;
    }

    /// <summary>
    /// Names the part of the world that has to be seen, room for fingers included; none for all of the playfield. A wide window
    /// comes closer until it is filled by that; an upright one always shows the playfield's whole width. Called once the camera
    /// has its place, and whenever a changed window needs another part, wherever a pull has taken the camera by then.
    /// </summary>
    public void Needs(Rect? part)
    {
        rest ??= (Transform.Position, Size);
        var (place, size) = rest.Value;
        Needed = part is { } seen ? Rect.Between(AtRest(seen.Min), AtRest(seen.Max)) : null;

        Vector2 AtRest(Vector2 point) => WorldToScreen(Transform.Position + (new Vector3(point, 0) - place) * (Size / size));
    }

    public Vector2 WorldToScreen(Vector3 point)
    {
        var seen = Vector4.Transform(point, WorldToScreenMatrix);
        return seen.AsVector2() / seen.W;
    }

    /// <summary>The point of the plane z = 0 under a screen point, or at the given depth.</summary>
    public Vector3 ScreenToWorld(Vector2 point, float z = 0)
    {
        var ray = ScreenRay(point);
        return ray.Direction.Z == 0 ? ray.Origin : ray.At((z - ray.Origin.Z) / ray.Direction.Z);
    }

    public Vector2 WorldToViewport(Vector3 point)
    {
        var area = Area;
        return (WorldToScreen(point) - area.Min) / area.Size;
    }

    public Vector3 ViewportToWorld(Vector2 point)
    {
        var area = Area;
        return ScreenToWorld(area.Min + point * area.Size);
    }

    public Ray ScreenRay(Vector2 point)
    {
        var way = point - Middle;
        var aim = new Vector2(Vector2.Dot(way, Right), Vector2.Dot(way, Up)) / Extent * 2 * Reach;
        var (position, rotation) = (Transform.Position, Transform.Rotation);
        return Orthographic
            ? new Ray(position + Vector3.Transform(new Vector3(aim, 0), rotation), Transform.Forward)
            : new Ray(position, Vector3.Normalize(Vector3.Transform(new Vector3(aim, 1), rotation)));
    }

    /// <summary>The nearest place where words of that width and height, in units of the world, are seen whole.</summary>
    /// <param name="view">The camera in whose part of the playfield they stay, if not in all that this one shows.</param>
    public Vector3 KeepInView(Vector3 place, Vector2 words, Camera? view = null)
    {
        var area = (view ?? this).AreaIn(Screen.Window);
        var reach = PixelsPerUnit / 2 * (Screen.IsLying ? new Vector2(words.Y, words.X) : words);
        return ScreenToWorld(Vector2.Clamp(WorldToScreen(place), area.Min + reach, area.Max - reach), place.Z);
    }

    /// <summary>Its part of the playfield, in pixels. Edges that lie on the playfield's reach to the window's.</summary>
    public Rect AreaIn(Rect window)
    {
        var area = Area;
        return Rect.Between(
            new Vector2(area.X <= 0 ? window.X : area.X, area.Y <= 0 ? window.Y : area.Y),
            new Vector2(area.Right >= Screen.Width ? window.Right : area.Right, area.Top >= Screen.Height ? window.Top : area.Top));
    }

    /// <summary>The rectangle of the plane z = 0 around what lies under a rectangle of the screen.</summary>
    internal Rect WorldAround(Rect area)
    {
        var a = ScreenToWorld(area.Min);
        var b = ScreenToWorld(new Vector2(area.Right, area.Y));
        var c = ScreenToWorld(new Vector2(area.X, area.Top));
        var d = ScreenToWorld(area.Max);
        var min = Vector3.Min(Vector3.Min(a, b), Vector3.Min(c, d));
        var max = Vector3.Max(Vector3.Max(a, b), Vector3.Max(c, d));
        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    /// <summary>It draws there. What lies beside the playfield belongs to whoever touches that edge.</summary>
    internal bool Covers(Vector2 screenPoint) => Target is null && Area.Contains(Vector2.Clamp(screenPoint, Vector2.Zero, Screen.Size));

    internal override void OnRunningChanged()
    {
        if (Running) Register();
        else Cameras.Remove(this);
    }

    private void Register()
    {
        var place = Cameras.Count;
        while (place > 0 && Cameras[place - 1].Order > Order) place--;
        Cameras.Insert(place, this);
    }
}
