/// <summary>
/// Shakes its object around its place: all the time by <see cref="intensitaCostante"/>, and for a moment by each
/// <see cref="OneShot"/>. It works while it is enabled.
/// </summary>
public sealed class Shaker : Component
{
    private const float SecondsPerPoint = 0.04f;
    private const float SecondsToReturn = 0.1f;

    private readonly List<Shake> shakes = [];
    private Vector3 rest;
    private Vector3 from;
    private Vector3 to;
    private float towards;
    private bool shaking;
    private Tween? returning;

    /// <summary>How far it shakes without end.</summary>
    public float intensitaCostante { get; set; }

    /// <summary>The axes along which it shakes, as factors.</summary>
    public Vector3 modificatoreAssi { get; set; } = new(1, 1, 0);

    /// <summary>Adds a shake that fades along the curve.</summary>
    public void OneShot(float intensita, float tempo, Curve? curva = null)
    {
        if (Running) shakes.Add(new Shake(intensita, tempo, curva ?? CurvaAnimazione.LogaritmicaInversa()));
    }

    public void Attiva() => Enabled = true;

    /// <summary>Stops and brings the object back to its place.</summary>
    public void Disattiva() => Enabled = false;

    protected override void OnFrame()
    {
        var intensity = intensitaCostante + TakeShakes();
        if (intensity <= 0)
        {
            if (shaking) Transform.LocalPosition = rest;
            shaking = false;
            return;
        }

        if (!shaking)
        {
            if (!TarselTween.IsTweening(returning)) rest = Transform.LocalPosition;
            TarselTween.Cancella(returning);
            from = Vector3.Zero;
            to = RandomPoint();
            towards = 0;
            shaking = true;
        }

        towards += Clock.Delta / SecondsPerPoint;
        if (towards >= 1)
        {
            from = to;
            to = RandomPoint();
            towards = towards % 1;
        }

        Transform.LocalPosition = rest + Vector3.Lerp(from, to, towards) * modificatoreAssi * intensity;
    }

    protected override void OnDisabled()
    {
        shakes.Clear();
        if (shaking && !Destroyed) returning = TarselTween.Muovi(Owner, rest, SecondsToReturn).SetLocalCoordinate();
        shaking = false;
    }

    private static Vector3 RandomPoint() =>
        new(Randomness.Range(-1f, 1f), Randomness.Range(-1f, 1f), Randomness.Range(-1f, 1f));

    /// <summary>Lets the single shakes go on and gives their strength together.</summary>
    private float TakeShakes()
    {
        var sum = 0f;
        for (var i = shakes.Count - 1; i >= 0; i--)
        {
            var shake = shakes[i] with { Age = shakes[i].Age + Clock.Delta };
            shakes[i] = shake;
            if (shake.Age < shake.Duration) sum += shake.Intensity * shake.Fading.Evaluate(shake.Age / shake.Duration);
            else shakes.RemoveAt(i);
        }

        return sum;
    }

    private readonly record struct Shake(float Intensity, float Duration, Curve Fading, float Age = 0);
}
