namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>Lies along an edge of the table until it longs to hug a balloon.</summary>
public sealed class Hedgehog : Component
{
    /// <summary>From its belly to the ends of its quills.</summary>
    private const float BackHeight = 1.9f;

    /// <summary>From the table to its belly.</summary>
    private const float Gap = 0.3f;

    private const float HeadLength = 2;

    /// <summary>Size of its head when it lifts that, because it wants a hug.</summary>
    private const float LiftedSize = 1.3f;
    private const float LiftTime = 0.3f;

    /// <summary>From its belly to the middle of its head.</summary>
    private const float HeadHeight = 0.6f;
    private const float FrontHeadHeight = 1;

    /// <summary>From the middle of its head towards its nose.</summary>
    private const float EyesPlace = 0.1f;

    private bool stares;

    public Eyes Eyes { get; set; } = null!;

    public SpriteRenderer Back { get; set; } = null!;

    /// <summary>Drawn looking to the left.</summary>
    public SpriteRenderer Face { get; set; } = null!;

    public SquashStretch Bristles { get; set; } = null!;

    public AudioClip LongingSound { get; set; } = null!;

    /// <summary>Above its head while it wants a hug.</summary>
    public SceneObject Heart { get; set; } = null!;

    public bool WantsHug => Eyes.Mood == Mood.Awake;

    /// <summary>Its quills point away from the table, unless it lies in front of it.</summary>
    /// <param name="side">From the middle of the table to the edge, as it is seen; so is the table.</param>
    public void LieAt(Vector2 side, Vector2 halfTable)
    {
        var isInFront = side.Y < 0;
        var belly = side * (halfTable + new Vector2(isInFront ? BackHeight : Gap));
        var nose = side.X != 0 ? Vector2.UnitY : isInFront ? -Vector2.UnitX : Vector2.UnitX;
        var length = MathF.Abs(Vector2.Dot(nose, halfTable));
        Back.Transform.LocalPosition = (belly - HeadLength / 2 * nose).ToVector3();
        Back.Transform.LocalAngle = isInFront ? 0 : Rotations.Of(side) - 90;
        Back.FlipX = side.X > 0 || side.Y > 0;
        Face.Transform.LocalPosition = (belly + (length - HeadLength / 2) * nose + (isInFront ? FrontHeadHeight * Vector2.UnitY : HeadHeight * side)).ToVector3();
        Face.FlipX = Back.FlipX;
        var eyes = Eyes.Transform;
        eyes.LocalPosition = eyes.LocalPosition with { X = Face.FlipX ? EyesPlace : -EyesPlace };
    }

    public void Long()
    {
        if (WantsHug) return;
        LiftHead();
        Heart.Appari();
        Bristles.PlayOneShot();
        LongingSound.Play(randomPitch: 0.05f);
    }

    /// <summary>Watches something for good.</summary>
    public void Stare(Transform sight)
    {
        stares = true;
        Eyes.Target = sight;
        LiftHead();
    }

    public void Strain()
    {
        Eyes.Lids = Palette.Shell.Shade;
        Bristles.PlayOneShot();
    }

    public void CalmDown()
    {
        Eyes.Lids = null;
        Heart.Scompari();
        if (stares) return;
        Eyes.Mood = Mood.Hooray;
        TarselTween.Scala(Face.Owner, 1, LiftTime);
    }

    private void LiftHead()
    {
        Eyes.Mood = Mood.Awake;
        TarselTween.Scala(Face.Owner, LiftedSize, LiftTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
