namespace Corvane.NPlayers.SlotCars;

/// <summary>What is seen of a car: it swings about the pin in its slot, flies, bathes, and wears a noodle afterwards.</summary>
public sealed class CarLook : Component
{
    private const float DriftTime = 0.1f;
    private const float VictorySpin = 720;
    private const float VictoryHop = 1.3f;
    private const float VictoryTime = 1;
    private const float ReturnTime = 0.2f;

    /// <summary>How many times as large it looks at the top of its flight.</summary>
    private const float FlightHeight = 1.8f;

    /// <summary>Seconds for which it wears the noodle.</summary>
    private const float NoodleTime = 3.5f;

    private SortingGroup group = null!;
    private float driftSpeed;

    /// <summary>It moves on its own; its pin is in no slot.</summary>
    private bool isLoose;

    public RaceCar Car { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public SceneObject Noodle { get; set; } = null!;

    public Particles Sparks { get; set; } = null!;

    public MotorSound Motor { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    /// <summary>Shows the way through the air.</summary>
    public TrailRenderer Arc { get; set; } = null!;

    public AudioClip LaunchSound { get; set; } = null!;

    public AudioClip ReturnSound { get; set; } = null!;

    /// <summary>Degrees by which its tail swings out.</summary>
    public float Drift { get; set; }

    /// <summary>The place on the screen is told in the world's terms, as for what stands upright.</summary>
    public void FlyTo((Vector2 Place, float Angle) landing, float seconds)
    {
        isLoose = Arc.Emitting = true;
        group.SortingOrder = SlotCarsTemplate.FlightOrder;
        Eyes.Mood = Mood.Ouch;
        LaunchSound.Play(randomPitch: 0.05f);
        Effects.Dust(Transform.Position, Palette.Shell.Light, order: SlotCarsTemplate.BridgeCarOrder);
        Owner.FlyTo(landing.Place.ToVector3(), seconds, 360 + landing.Angle - Transform.Angle, FlightHeight);
    }

    public void WearNoodle()
    {
        Arc.Emitting = false;
        Noodle.Active = true;
        TarselTween.Cancella(Noodle);
        TarselTween.DelayedCall(Noodle, () => Noodle.Active = false, NoodleTime);
    }

    /// <summary>Brings it back to where the car is.</summary>
    public void Return()
    {
        isLoose = false;
        TarselTween.Cancella(Owner);
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalAngle = Drift = 0;
        Eyes.Mood = Mood.Awake;
        ReturnSound.Play(randomPitch: 0.05f);
        TarselTween.Scala(Owner, 1, ReturnTime).SetFrom(0.4f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>Spins for joy.</summary>
    public void Rejoice()
    {
        isLoose = true;
        Eyes.Mood = Mood.Hooray;
        Effects.Confetti(Eyes.Transform.Position);
        TarselTween.RuotaZ(Owner, VictorySpin, VictoryTime).SetAdditivo().SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Punch(Owner, VictoryHop, tempo: VictoryTime);
    }

    protected override void OnCreated()
    {
        group = Get<SortingGroup>()!;
        Noodle.Active = Arc.Emitting = false;
    }

    protected override void OnLateFrame()
    {
        Motor.IsOff = isLoose;
        var whines = Car.CurrentSpeed >= Car.SpeedValueToActivateSparks;
        Sparks.Emitting = whines && !isLoose;
        Motor.Speed = whines ? 2 * Car.MaxSpeed : Car.CurrentSpeed;
        Trail.Emitting = !isLoose && Car.CurrentSpeed > 0;
        if (isLoose) return;
        group.SortingOrder = Car.Track.IsOnBridge(Car.Share, SlotCarsTemplate.CarLength) ? SlotCarsTemplate.BridgeCarOrder : SlotCarsTemplate.CarOrder;
        Transform.LocalAngle = Approach.StepAngle(Transform.LocalAngle, Drift, ref driftSpeed, DriftTime, Clock.Delta);
    }
}
