namespace Engine;

/// <summary>Something to be seen in the world. Drawn by order, then depth, then age.</summary>
public abstract class Renderer : Visible
{
    /// <summary>About a tenth of a pixel. Nobody sees less, such as the trembling of a body at rest.</summary>
    private const float LeastMove = 0.0007f;

    private Matrix4x4 seenPose;
    private int seenVersion = -1;
    private int poses;

    protected Renderer() => Sorting = new DrawPlace(this);

    /// <summary>Tints the picture.</summary>
    public Color Color { get; set => Set(ref field, value); } = Color.White;

    public int SortingOrder { get => Sorting.Order; set => Sorting.Order = value; }

    /// <summary>The world rectangle around the picture.</summary>
    public abstract Rect Bounds { get; }

    /// <summary>
    /// How far below its place it appears on the screen, in units of the world: a lip hangs there, whichever way the
    /// playfield lies.
    /// </summary>
    public float Hang { get; set => Set(ref field, value); }

    internal DrawPlace Sorting { get; }

    /// <summary>Differs whenever it looks different.</summary>
    internal int Appearance
    {
        get
        {
            if (seenVersion != Transform.Version)
            {
                seenVersion = Transform.Version;
                var pose = Transform.LocalToWorld;
                if (HasMoved(seenPose, pose)) (seenPose, poses) = (pose, poses + 1);
            }

            return HashCode.Combine(Changes, poses, PictureChanges);
        }
    }

    /// <summary>Grows when its picture changes without being set.</summary>
    private protected virtual int PictureChanges => 0;

    /// <summary>What it stands upright around, where the playfield lies on its side; none for what lies with it.</summary>
    internal Transform? UprightRoot { get; set; }

    /// <summary>The transform's version for which the place's group was looked up.</summary>
    internal int PlacedVersion { get; set; } = -1;

    protected internal abstract void Draw(in DrawContext context);

    /// <summary>Any point of the picture may have moved so far that it is seen.</summary>
    private bool HasMoved(in Matrix4x4 from, in Matrix4x4 to)
    {
        if (from == to) return false;
        if (Vector3.Distance(from.Translation, to.Translation) > LeastMove) return true;
        var reach = Bounds.Size.Length() / MathF.Max(to.X.Length(), to.Y.Length());
        var turn = from - to;
        return !(reach * (turn.X.Length() + turn.Y.Length() + turn.Z.Length()) < LeastMove);
    }

    internal override void OnRunningChanged()
    {
        base.OnRunningChanged();
        if (Running) DrawOrder.Add(this);
        else DrawOrder.Remove(this);
    }
}
