using System.Collections;

namespace Corvane.NPlayers.Find;

/// <summary>The pair of a round when it is found: both garments together, in front of the machines.</summary>
public sealed class Twins : Component
{
    private const float LeavingTime = 0.2f;

    private const float TogetherSize = 1.5f;
    private const float TogetherTime = 0.55f;

    /// <summary>From the middle between them, and how they lean towards each other.</summary>
    private const float Distance = 1.15f;
    private const float Lean = 12;

    private readonly List<SceneObject> pair = [];

    /// <summary>Seconds until they meet.</summary>
    public float FlightTime { get; set; }

    public SplitScreen Views { get; set; } = null!;

    /// <summary>Bursts behind them when they meet.</summary>
    public Particles Burst { get; set; } = null!;

    public int SortingOrder { get; set; }

    /// <summary>They fly together from where they lie.</summary>
    public void Meet(Func<Side, FindItem> find) => Run(MeetRoutine(find));

    private IEnumerator MeetRoutine(Func<Side, FindItem> find)
    {
        foreach (var side in Enum.GetValues<Side>())
        {
            var item = find(side);
            var twin = Add(side, item.SourcePrefab, item.Transform);
            item.Fade();

            // One of them turns over on its way, so that they become left and right.
            TarselTween.Scala(twin, new Vector3(-side.Forward * TogetherSize, TogetherSize, 1), FlightTime);
            TarselTween.RuotaZ(twin, side.Forward * Lean, FlightTime);
            TarselTween.Muovi(twin, new Vector3(-side.Forward * Distance, 0, 0), FlightTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        }

        yield return Wait.Seconds(FlightTime);
        Burst.Play();
        yield return Wait.Seconds(TogetherTime);
        foreach (var twin in pair) TarselTween.Scala(twin, 0, LeavingTime).SetOnComplete(twin.Destroy);
        pair.Clear();
    }

    /// <summary>Just where the side sees the other object.</summary>
    private SceneObject Add(Side side, Sprite picture, Transform over)
    {
        var place = Views.InFront(side, over.Position);
        var size = Vector3.Distance(place, Views.InFront(side, over.Position + Vector3.UnitX));
        var twin = new SceneObject("Twin", Owner);
        twin.Transform.Position2D = StaysUpright.PlaceSeenAt(Transform, place.ToVector2());
        twin.Transform.LocalAngle = over.Angle;
        twin.Transform.LocalScale = size * over.LocalScale;
        twin.Add<FindItem>(item =>
        {
            item.SourcePrefab = picture;
            item.SortingOrder = SortingOrder;
        });
        pair.Add(twin);
        return twin;
    }
}
