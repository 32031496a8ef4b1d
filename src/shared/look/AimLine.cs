/// <summary>Shows from its object's place where a round thing will go, and what it will meet there.</summary>
public sealed class AimLine : Component
{
    private const float FarAway = 100;

    // In radii of the thing.
    private const float Width = 0.36f;
    private const float TipSize = 1.35f;
    private const float OwnSize = 2;

    private readonly List<Hit2D> ahead = [];
    private LineRenderer way = null!;
    private SpriteRenderer tip = null!;
    private SpriteRenderer meeting = null!;

    /// <summary>Radius of what will go there.</summary>
    public float Radius { get; set; }

    /// <summary>Layers of what it can meet.</summary>
    public ulong Obstacles { get; set; }

    public int SortingOrder { get; set; }

    /// <summary>What it will meet first, as far as it is shown.</summary>
    public SceneObject? Target { get; private set; }

    /// <param name="length">0 shows nothing.</param>
    public void Show(Vector2 direction, float length, Color color)
    {
        var start = Transform.Position2D;
        var isSeen = length > 0;
        Target = null;
        length = MathF.Min(length, FarAway);
        if (isSeen && Obstacles != 0 && FindObstacle(start, direction, length) is { } hit)
        {
            length = hit.Distance;
            Target = hit.Object;
        }

        var end = (start + direction * length).ToVector3();
        way.SetPoints(Transform.Position, end);
        way.Color = tip.Color = color;
        tip.Transform.Position = meeting.Transform.Position = end;
        tip.Transform.Angle = Rotations.Of(direction);
        way.Owner.Active = isSeen;
        tip.Owner.Active = isSeen && Target is null;
        meeting.Owner.Active = Target is not null;
    }

    protected override void OnCreated()
    {
        way = new SceneObject("Way", Owner).Add<LineRenderer>(line =>
        {
            line.StartWidth = line.EndWidth = Width * Radius;
            line.SortingOrder = SortingOrder;
        });
        tip = AddPicture("tip", TipSize);
        meeting = AddPicture("ring", OwnSize);
    }

    /// <summary>The nearest, apart from the thing itself.</summary>
    private Hit2D? FindObstacle(Vector2 start, Vector2 direction, float length)
    {
        var thing = Transform.Parent!.Owner;
        foreach (var hit in Physics2D.CircleCastAll(start, Radius, direction, length, Obstacles, triggers: false, into: ahead))
        {
            if (hit.Object != thing) return hit;
        }

        return null;
    }

    private SpriteRenderer AddPicture(string name, float radii)
    {
        var picture = new SceneObject(name, Owner).AddPicture($"pull/{name}", SortingOrder);
        picture.Transform.LocalScale = new Vector3(radii * Radius / picture.SpriteBounds.Width);
        return picture;
    }
}
