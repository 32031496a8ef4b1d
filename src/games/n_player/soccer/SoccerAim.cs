namespace Corvane.Norvik.SoccerStars;

/// <summary>What is seen of a pull: the band to the finger, a ring that grows with the power, and an arrow where the disc will go.</summary>
public sealed class SoccerAim : Component
{
    private const float Lean = 0.05f;

    private LineRenderer back = null!;
    private LineRenderer front = null!;
    private SpriteRenderer tip = null!;
    private SpriteRenderer circle = null!;

    /// <summary>Leans back with the pull.</summary>
    public Transform Figure { get; set; } = null!;

    public Sprite TipPicture { get; set; } = null!;

    public Sprite CirclePicture { get; set; } = null!;

    public Color weakColor { get; set; }

    public Color strongColor { get; set; }

    /// <summary>Length of the arrow at full power.</summary>
    public float maxFrontLength { get; set; }

    /// <summary>Scale of the ring at full power.</summary>
    public float maxCircleScale { get; set; }

    /// <param name="drag">From the disc to the finger.</param>
    /// <param name="share">Of the full power.</param>
    public void Show(Vector2 drag, float share)
    {
        Owner.Active = true;
        var (start, way) = (Transform.Position, -Vector2.Normalize(drag));
        var end = start + (way * share * maxFrontLength).ToVector3();
        back.SetPoints(start, start + drag.ToVector3());
        front.SetPoints(start, end);
        tip.Transform.Position = end;
        tip.Transform.Angle = Rotations.Of(way);
        circle.Transform.LocalScale = new Vector3(float.Lerp(1, maxCircleScale, share));
        circle.Color = front.Color = tip.Color = Color.Lerp(weakColor, strongColor, share);
        Figure.LocalPosition = drag.ToVector3() * Lean;
    }

    public void Hide()
    {
        Owner.Active = false;
        Figure.LocalPosition = Vector3.Zero;
    }

    protected override void OnCreated()
    {
        circle = AddPicture(CirclePicture, order: 4);
        back = AddLine(0.14f, order: 5);
        back.Color = Color.White.WithAlpha(0.6f);
        front = AddLine(0.2f, order: 6);
        tip = AddPicture(TipPicture, order: 6);
    }

    private SpriteRenderer AddPicture(Sprite sprite, int order) =>
        new SceneObject("Picture", Owner).Add<SpriteRenderer>(picture =>
        {
            picture.Sprite = sprite;
            picture.SortingOrder = order;
        });

    private LineRenderer AddLine(float width, int order) => new SceneObject("Line", Owner).Add<LineRenderer>(line =>
    {
        line.StartWidth = width;
        line.EndWidth = width;
        line.SortingOrder = order;
    });
}
