namespace Corvane.NPlayers.BallHit;

/// <summary>What is seen of a duck. Its cheeks are full while it can spit.</summary>
public sealed class Duck : Component
{
    private const float CheekPace = 14;
    private const float DizzyTime = 1.3f;
    private const float DizzySpin = 400;

    private float fullness;
    private float dizzyUntil;

    public CannonSettings Cannon { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public SceneObject Cheeks { get; set; } = null!;

    /// <summary>Lies before the beak, and shows where a shot would go.</summary>
    public SceneObject baseIndicator { get; set; } = null!;

    /// <summary>Spirals instead of eyes, and stars.</summary>
    public SceneObject Dizziness { get; set; } = null!;

    public Transform[] Spirals { get; set; } = [];

    public Transform Stars { get; set; } = null!;

    public AudioClip Leak { get; set; } = null!;

    /// <summary>Above whatever it flies over.</summary>
    public int FlightOrder { get; set; }

    public void Rejoice() => Figure.Eyes.Show(Mood.Hooray, DizzyTime);

    public void GetDizzy(bool lasts)
    {
        dizzyUntil = lasts ? float.PositiveInfinity : Clock.Now + DizzyTime;
        Figure.Eyes.Show(Mood.Ouch, 0.3f);
    }

    public void LoseAir()
    {
        Figure.SortingOrder = FlightOrder;
        Owner.Add<AirLoss>(flight =>
        {
            flight.Spray = Cannon.shootParticle;
            flight.Sound = Leak;
        });
    }

    protected override void OnFrame()
    {
        var isReady = Cannon.IsReady;
        baseIndicator.Active = isReady;
        fullness += ((isReady ? 1 : 0) - fullness) * MathF.Min(1, CheekPace * Clock.Delta);
        Cheeks.Transform.LocalScale = new Vector3(fullness);
    }

    protected override void OnLateFrame()
    {
        // The head turns, the face does not.
        var eyes = Figure.Eyes.Transform;
        eyes.Angle = 0;
        var isDizzy = Clock.Now < dizzyUntil;
        eyes.Owner.Active = !isDizzy;
        Dizziness.Active = isDizzy;
        if (!isDizzy) return;
        Dizziness.Transform.Position = eyes.Position;
        Dizziness.Transform.LocalScale = Transform.LocalScale;
        foreach (var spiral in Spirals) spiral.LocalAngle -= DizzySpin * Clock.Delta;
        Stars.LocalAngle += DizzySpin / 4 * Clock.Delta;
    }
}
