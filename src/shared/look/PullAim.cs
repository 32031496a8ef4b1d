using System.Collections;

/// <summary>
/// Somebody pulls its object back like a sling: a band leads to the finger, a ring grows with the strength, and a line
/// shows where letting go sends it.
/// </summary>
public sealed class PullAim : Component
{
    /// <summary>How far back the figure leans, as a share of the pull.</summary>
    private const float Lean = 0.05f;

    // In radii of what is shot.
    private const float BandWidth = 0.26f;
    private const float SmallRing = 2.6f;
    private const float LargeRing = 4;

    private static readonly Curve Growth = CurvaAnimazione.Smooth();

    private LineRenderer band = null!;
    private SpriteRenderer ring = null!;

    /// <summary>Where it will go.</summary>
    public AimLine Line { get; set; } = null!;

    /// <summary>A longer pull is no stronger.</summary>
    public float Reach { get; set; }

    /// <summary>Nothing happens after a pull that is no longer.</summary>
    public float DeadZone { get; set; }

    /// <summary>Ring and band are there as soon as somebody holds it.</summary>
    public bool ShowsHold { get; set; }

    /// <summary>How much of the way a full pull shows.</summary>
    public float Sight { get; set; }

    /// <summary>Leans back with the pull.</summary>
    public Transform? Figure { get; set; }

    public Color WeakColor { get; set; } = Palette.Sun.Glint;

    public Color StrongColor { get; set; } = Palette.Tangerine.Base;

    public int SortingOrder { get; set; }

    /// <summary>From 0, when letting go does nothing, to 1.</summary>
    public float Strength { get; private set; }

    /// <summary>Where it is sent.</summary>
    public Vector2 Direction { get; private set; }

    /// <param name="pull">From the object to the finger.</param>
    public void Show(Vector2 pull)
    {
        Strength = Math.Clamp((pull.Length() - DeadZone) / (Reach - DeadZone), 0, 1);
        if (Strength == 0 && !ShowsHold)
        {
            Hide();
            return;
        }

        Owner.Active = true;
        if (Strength > 0) Direction = -Vector2.Normalize(pull);
        band.SetPoints(Transform.Position, Transform.Position + pull.ToVector3());
        ring.Transform.LocalScale = new Vector3(float.Lerp(SmallRing, LargeRing, Strength) * Line.Radius / ring.SpriteBounds.Width);
        ring.Color = Color.Lerp(WeakColor, StrongColor, Strength);
        Line.Show(Direction, Strength * Sight, ring.Color);
        Figure?.LocalPosition = Rotations.Turn(pull * Lean, -StaysUpright.AngleOf(Figure.Parent!)).ToVector3();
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
        ring = new SceneObject("Ring", Owner).AddPicture("pull/ring", SortingOrder);
        band = new SceneObject("Band", Owner).Add<LineRenderer>(line =>
        {
            line.StartWidth = line.EndWidth = BandWidth * Line.Radius;
            line.Color = Color.White.WithAlpha(0.6f);
            line.SortingOrder = SortingOrder + 1;
        });
    }
}
