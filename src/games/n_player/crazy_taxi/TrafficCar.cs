namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>A car of the traffic as a side sees it, from behind. Its driver looks for the taxi.</summary>
public sealed class TrafficCar : Component
{
    private const float Gravity = -26;

    /// <summary>What is left of a horn's pitch when the taxi has passed it.</summary>
    private const float HornDip = 0.9f;

    private const float FlightTime = 1.2f;

    private static readonly Vector2 FlightSpeed = new(7, 9);

    private (Vector2 Speed, float Spin, float Left)? flight;
    private bool hasComplained;

    public StandsOnRoad Standing { get; set; } = null!;

    /// <summary>What flies, without its shadow.</summary>
    public SceneObject Body { get; set; } = null!;

    public SpriteRenderer Picture { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public AudioClip Horn { get; set; } = null!;

    public void Paint(TrafficLook look, Transform taxi)
    {
        Picture.Sprite = look.Body;
        Eyes.Transform.LocalPosition = look.Face.ToVector3();
        Eyes.Target = taxi;
    }

    /// <summary>The taxi jumps over its row, which all of them think is dangerous.</summary>
    public void Complain(bool isBelowTaxi)
    {
        if (hasComplained) return;
        hasComplained = true;
        if (isBelowTaxi) Eyes.Show(Mood.Ouch);
        var pitch = Randomness.Range(0.85f, 1.15f);
        if (Horn.Play(pitch, volume: isBelowTaxi ? 0.5f : 0.3f) is { } horn) TarselTween.Valore(Owner, pitch, HornDip * pitch, Horn.Length).SetOnUpdate((float now) => horn.Pitch = now);
    }

    /// <summary>Knocked off the road, to the nearer side.</summary>
    public void FlyOff()
    {
        var way = Transform.Position.X > 0 ? 1 : -1;
        flight = (FlightSpeed with { X = way * FlightSpeed.X }, -way * 260, FlightTime);
        Eyes.Show(Mood.Ouch, FlightTime);
    }

    protected override void OnFrame()
    {
        if (flight is not { } fly) return;
        Body.Transform.Position += fly.Speed.ToVector3() * Clock.Delta;
        Body.Transform.LocalAngle += fly.Spin * Clock.Delta;
        flight = (fly.Speed + new Vector2(0, Gravity * Clock.Delta), fly.Spin, fly.Left - Clock.Delta);
        if (fly.Left < 0) Owner.Destroy();
    }
}
