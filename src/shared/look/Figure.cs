/// <summary>Somebody: a body with a face, drawn as one. It moves with its parent and reacts on its own.</summary>
public sealed class Figure : Component
{
    /// <summary>Four hops, each lower than the one before.</summary>
    private static readonly Curve Hops = Curve.Smooth(
        (0, 0), (0.12f, 0.5f), (0.25f, 0), (0.37f, 0.4f), (0.5f, 0), (0.62f, 0.3f), (0.75f, 0), (0.87f, 0.15f), (1, 0));

    public SpriteRenderer Body { get; internal set; } = null!;

    /// <summary>What they watch and how they feel.</summary>
    public Eyes Eyes { get; internal set; } = null!;

    /// <summary>Whose joy it shares; nobody's unless it was added for a side.</summary>
    public Side? Side { get; set; }

    /// <summary>Where it is drawn, with all that is on it.</summary>
    public int SortingOrder { get => Get<SortingGroup>()!.SortingOrder; set => Get<SortingGroup>()!.SortingOrder = value; }

    /// <summary>The share by which it is higher than usual, for one that breathes or strains.</summary>
    public float Stretch { get => Get<SquashStretch>()!.stretch; set => Get<SquashStretch>()!.stretch = value; }

    /// <summary>Gives way and springs back, as after a landing or a hit.</summary>
    public void Squash() => Get<SquashStretch>()!.PlayOneShot();

    /// <summary>Hops for joy; several of them not in step.</summary>
    /// <param name="height">As a share of the usual one, for whoever has little room.</param>
    public void Rejoice(float height = 1)
    {
        Eyes.Mood = Mood.Hooray;
        TarselTween.Salta(Owner, new Vector3(0, height * Body.SpriteBounds.Height, 0), 1.5f, Hops).SetLocalCoordinate().SetDelay(Randomness.Range(0, 0.3f));
    }

    /// <summary>Has lost.</summary>
    public void Grieve()
    {
        Eyes.Mood = Mood.Ouch;
        Squash();
    }
}
