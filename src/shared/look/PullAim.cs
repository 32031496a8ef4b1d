using System.Collections;

/// <summary>
/// Somebody pulls its object back like a sling: a band leads to the finger, a ring grows with the strength, and an arrow
/// shows where letting go sends it.
/// </summary>
public sealed class PullAim : Component
{
    private const float FarAway = 100;

    /// <summary>How far back the figure leans, as a share of the pull.</summary>
    private const float Lean = 0.05f;

    // In radii of what is shot.
    private const float BandWidth = 0.26f;
    private const float WayWidth = 0.36f;
    private const float TipSize = 1.35f;
    private const float Itself = 2;
    private const float SmallRing = 2.6f;
    private const float LargeRing = 4;

    private static readonly Curve Growth = CurvaAnimazione.Smooth();

    private LineRenderer band = null!;
    private LineRenderer way = null!;
    private LineRenderer onward = null!;
    private SpriteRenderer tip = null!;
    private SpriteRenderer ghost = null!;
    private SpriteRenderer ring = null!;

    /// <summary>Of what is shot.</summary>
    public float Radius { get; set; }

    /// <summary>A longer pull is no stronger.</summary>
    public float Reach { get; set; }

    /// <summary>Nothing happens after a pull that is no longer.</summary>
    public float DeadZone { get; set; }

    /// <summary>How much of the way a full pull shows.</summary>
    public float Sight { get; set; }

    /// <summary>Layers at which the way ends, without that of what is shot.</summary>
    public ulong Obstacles { get; set; }

    /// <summary>How much is shown of the way of a body that it will hit in the middle; less the more it only grazes it.</summary>
    public float Foresight { get; set; }

    /// <summary>Leans back with the pull.</summary>
    public Transform? Figure { get; set; }

    public Color WeakColor { get; set; } = Palette.Sun.Glint;

    public Color StrongColor { get; set; } = Palette.Tangerine.Base;

    public int SortingOrder { get; set; }

    /// <summary>From 0, when letting go does nothing, to 1.</summary>
    public float Strength { get; private set; }

    /// <summary>Where it will go.</summary>
    public Vector2 Direction { get; private set; }

    /// <summary>What it will hit first, as far as the way is shown.</summary>
    public SceneObject? Target { get; private set; }

    /// <param name="pull">From the object to the finger.</param>
    public void Show(Vector2 pull)
    {
        Strength = Math.Clamp((pull.Length() - DeadZone) / (Reach - DeadZone), 0, 1);
        if (Strength == 0)
        {
            Hide();
            return;
        }

        Owner.Active = true;
        Direction = -Vector2.Normalize(pull);
        var start = Transform.Position;
        var end = FindEnd();
        band.SetPoints(start, start + pull.ToVector3());
        way.SetPoints(start, end);
        tip.Transform.Position = ghost.Transform.Position = end;
        ghost.Owner.Active = Target is not null;
        tip.Owner.Active = Target is null;
        tip.Transform.Angle = Rotations.Of(Direction);
        Resize(ring, float.Lerp(SmallRing, LargeRing, Strength));
        way.Color = onward.Color = tip.Color = ring.Color = Color.Lerp(WeakColor, StrongColor, Strength);
        Figure?.LocalPosition = (pull * Lean).ToVector3();
    }

    public void Hide()
    {
        Strength = 0;
        Owner.Active = false;
        Figure?.LocalPosition = Vector3.Zero;
    }

    /// <summary>Pulls as a person would, for the computer.</summary>
    public IEnumerator Pull(Vector2 pull, float seconds)
    {
        for (var time = 0f; time < seconds; time += Clock.Delta)
        {
            Show(pull * Growth.Evaluate(time / seconds));
            yield return null;
        }
    }

    protected override void OnCreated()
    {
        ring = AddPicture("ring", 0);
        band = AddLine(BandWidth, 1);
        band.Color = Color.White.WithAlpha(0.6f);
        way = AddLine(WayWidth, 2);
        onward = AddLine(WayWidth, 2);
        tip = AddPicture("tip", 2);
        Resize(tip, TipSize);
        ghost = AddPicture("ring", 2);
        Resize(ghost, Itself);
    }

    /// <summary>Where the way ends that is shown. What lies there is seen to go on.</summary>
    private Vector3 FindEnd()
    {
        var (start, length) = (Transform.Position2D, Strength * Sight);
        onward.Owner.Active = false;
        Target = null;
        if (Obstacles != 0 && Physics2D.CircleCast(start, Radius, Direction, FarAway, Obstacles, triggers: false) is { } hit && hit.Distance < length)
        {
            length = hit.Distance;
            Target = hit.Object;
            if (Foresight > 0 && hit.Collider.Body is { } other) ShowOnward(other.Position, start + Direction * length);
        }

        return (start + Direction * length).ToVector3();
    }

    private void ShowOnward(Vector2 other, Vector2 meeting)
    {
        var push = Vector2.Normalize(other - meeting);
        onward.Owner.Active = true;
        onward.SetPoints(other.ToVector3(), (other + push * Foresight * Vector2.Dot(push, Direction)).ToVector3());
    }

    private void Resize(SpriteRenderer picture, float radii) =>
        picture.Transform.LocalScale = new Vector3(radii * Radius / picture.SpriteBounds.Width);

    private SpriteRenderer AddPicture(string name, int order) =>
        new SceneObject(name, Owner).AddPicture($"pull/{name}", SortingOrder + order);

    private LineRenderer AddLine(float width, int order) => new SceneObject("Line", Owner).Add<LineRenderer>(line =>
    {
        line.StartWidth = line.EndWidth = width * Radius;
        line.SortingOrder = SortingOrder + order;
    });
}
