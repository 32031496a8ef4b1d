namespace Corvane.Lumira.RedHands;

/// <summary>What is seen of a hand. It swells with every slap, until it is bigger than its cat.</summary>
public sealed class Paw : Component
{
    /// <summary>Where it is drawn when it flies off: above everybody else.</summary>
    public const int FlightOrder = 10;

    private const float MostHits = 6;
    private const float MostSwelling = 1.4f;
    private const float LipHeight = 0.075f;

    /// <summary>Leaves the middle of the table free.</summary>
    private const float GrowthToItsCat = 0.56f;

    private const float ThrobTime = 2.5f;
    private const float FlightLength = 1.25f;

    /// <summary>The paw's height, by seconds after a slap: flat below the other paw, then it springs up.</summary>
    private static readonly Curve Height = Curve.Smooth((0, 0.55f), (0.16f, 0.6f), (0.34f, 1.25f), (0.46f, 0.88f), (0.58f, 1.06f), (0.7f, 1));

    /// <summary>How much of the new swelling there is by then.</summary>
    private static readonly Curve Growth = Curve.Smooth((0, 0), (0.16f, 0), (0.4f, 1));

    /// <summary>Where a paw goes that lets its air out.</summary>
    private static readonly Vector2[] WildWay =
        [new(1.7f, 0.9f), new(0.4f, 2.9f), new(-1.9f, 1.6f), new(-0.7f, -2.4f), new(1.9f, -2.6f), new(1.2f, 1.4f), new(-1.6f, 0.2f)];

    private Vector2[] flight = [];
    private float oldSize = 1;
    private float newSize = 1;
    private float hitTime = float.MinValue;
    private float flightTime;

    /// <summary>It waits to slap; else it waits to be slapped.</summary>
    public bool Attacks { get; set; }

    /// <summary>Its hand, which is somewhere else when it moves.</summary>
    public Transform Hand { get; set; } = null!;

    public Vector2 Rest { get; set; }

    /// <summary>Carries its shadow.</summary>
    public Transform Ground { get; set; } = null!;

    public SpriteRenderer Lip { get; set; } = null!;

    public void Swell(int hits)
    {
        oldSize = newSize;
        newSize = 1 + MostSwelling * MathF.Pow(hits / MostHits, 0.75f);
        hitTime = Clock.Now;
    }

    /// <summary>Its swelling lets off air like a balloon.</summary>
    public void FlyOff()
    {
        flightTime = Clock.Now;
        Hand.Owner.Get<SortingGroup>()!.SortingOrder = FlightOrder;
        flight = [Transform.Position2D, .. WildWay, Hand.Position2D];
    }

    protected override void OnFrame()
    {
        if (flight.Length > 0) Fly();
        else Wait();
        Ground.LocalPosition = Transform.LocalPosition;
        Ground.LocalScale = Transform.LocalScale;
        Lip.Hang = LipHeight * Transform.LocalScale.X;
    }

    private void Wait()
    {
        var since = Clock.Now - hitTime;
        var height = since < Height.Length ? Height.Evaluate(since) : 1;
        var size = float.Lerp(oldSize, newSize, since < Growth.Length ? Growth.Evaluate(since) : 1);
        if (since < ThrobTime) size *= 1 + 0.07f * (1 - since / ThrobTime) * MathF.Sin(14 * since);

        var (lift, angle, shift) = (1f, 0f, 0f);
        if (Vector2.DistanceSquared(Hand.Position2D, Rest) < 0.01f)
        {
            if (Attacks) (lift, angle) = (1.08f + 0.04f * MathF.Sin(7 * Clock.Now), 9 * MathF.Sin(14 * Clock.Now));
            else shift = 0.03f * MathF.Sin(70 * Clock.Now);
        }

        Transform.LocalPosition = new Vector3(shift, GrowthToItsCat * (size - 1) * MathF.Sign(Rest.Y), 0);
        Transform.LocalAngle = angle;
        Transform.LocalScale = new Vector3(lift * size / MathF.Sqrt(height), lift * size * height, 1);
    }

    private void Fly()
    {
        var part = MathF.Min(1, (Clock.Now - flightTime) / FlightLength);
        var way = part * (flight.Length - 1);
        var leg = Math.Min((int)way, flight.Length - 2);
        Transform.Position2D = Vector2.Lerp(flight[leg], flight[leg + 1], way - leg);
        Transform.LocalAngle = 1080 * part;
        Transform.LocalScale = new Vector3(float.Lerp(newSize, 0.6f, part) * (1 + 0.12f * MathF.Sin(60 * part)));
    }
}
