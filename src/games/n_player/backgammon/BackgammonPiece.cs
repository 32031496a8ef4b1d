using System.Collections;

namespace Corvane.NPlayers.Backgammon;

/// <summary>A camper, who lies flat in a sleeping bag.</summary>
public sealed class BackgammonPiece : Component
{
    private const int FlyingOrder = 60;
    private const int LowestOrder = 30;
    private const int OfferedOrder = 46;
    private const float OrdersPerUnit = 6;
    private const float SettleTime = 0.15f;
    private const float HopHeight = 0.6f;
    private const float Flat = -0.45f;
    private const float FlatTime = 0.12f;

    private Mood mood;
    private float size = 1;
    private int order;

    public Side Side { get; set; }

    /// <summary>Where it lies, or is going.</summary>
    public Spot? Spot { get; set; }

    public Hopper Hopper { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>Worn in good company.</summary>
    public SceneObject Cap { get; set; } = null!;

    /// <summary>Around those who can move, with an arrow that says which way.</summary>
    public SceneObject Glow { get; set; } = null!;
    public Transform Arrow { get; set; } = null!;

    /// <summary>Seen around the one that is chosen.</summary>
    public SceneObject Mark { get; set; } = null!;

    /// <summary>Where a glove points: below the eyes, so that these aren't covered.</summary>
    public SceneObject Hold { get; set; } = null!;

    public AudioClip LandingSound { get; set; } = null!;
    public AudioClip StorySound { get; set; } = null!;

    /// <summary>To be awaited: it hops there.</summary>
    public IEnumerator GoTo(Spot spot, float seconds, float height = HopHeight)
    {
        var (left, place) = (Spot!, spot.NextPlace);
        spot.Receive(this);
        left.Arrange();
        Figure.Eyes.Mood = Mood.Awake;
        Figure.SortingOrder = FlyingOrder;
        yield return Hopper.HopTo(place, seconds, height);
        Figure.Squash();
    }

    /// <summary>To be awaited: somebody landed on it, and it flies to the camel.</summary>
    public IEnumerator FlyTo(BackgammonBoardCenter camel, float seconds)
    {
        Figure.Eyes.Mood = Mood.Ouch;
        Figure.Stretch = Flat;
        yield return Wait.Seconds(FlatTime);
        Figure.Stretch = 0;
        TarselTween.RuotaZ(Figure.Owner, 360 * Side.Forward, seconds - FlatTime).SetAdditivo();
        yield return GoTo(camel, seconds - FlatTime, height: 1.6f);
        Figure.Eyes.Mood = Mood.Ouch;
    }

    public void LieDown(Vector3 place, float asLargeAs, Mood feeling)
    {
        (mood, order) = (feeling, LowestOrder + (int)MathF.Round(OrdersPerUnit * place.X));
        if (!Glow.Active) (Figure.Eyes.Mood, Figure.SortingOrder) = (mood, order);
        if (Vector3.Distance(Transform.Position, place) > 0.01f) TarselTween.Muovi(Owner, place, SettleTime).SetCancellaTweenSimili();
        if (size == asLargeAs) return;
        size = asLargeAs;
        TarselTween.Scala(Owner, size, SettleTime).SetCancellaTweenSimili();
    }

    /// <summary>Who can move sits up.</summary>
    public void Offer(bool isOffered)
    {
        Glow.Active = isOffered;
        Arrow.LocalAngle = Spot!.GetDirection(Side) - StaysUpright.AngleOf(Transform);
        Owner.Tag = isOffered ? StageTags.MovablePiece : "";
        Figure.SortingOrder = isOffered ? OfferedOrder : order;
        Figure.Eyes.Mood = isOffered ? Mood.Awake : mood;
    }

    /// <summary>Asks to be chosen.</summary>
    public void Invite() => TarselTween.Salta(Figure.Owner, new Vector3(0, 0.14f, 0), 0.3f).SetLocalCoordinate();

    protected override void OnLateFrame() => Cap.Active = Figure.Eyes.Shown == Mood.Hooray;
}
