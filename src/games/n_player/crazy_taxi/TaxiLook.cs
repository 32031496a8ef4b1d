namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>What is seen and heard of a taxi.</summary>
public sealed class TaxiLook : Component
{
    /// <summary>Where it hits a car, as one sees it from behind.</summary>
    private const float BumperHeight = 2.3f;

    private const float PassengerHeight = 1.6f;

    private const float ShadowShrink = 0.12f;

    /// <summary>The share of its view that is left when the winner's passenger has arrived.</summary>
    private const float CloseUp = 0.55f;

    private const float CloseUpTime = 0.9f;

    /// <summary>Above its wheels, what the view then shows in its middle.</summary>
    private const float CloseUpHeight = 2.4f;

    public CrazyTaxiEntity Car { get; set; } = null!;

    /// <summary>It rises in a jump and leans in a lane change.</summary>
    public Transform Body { get; set; } = null!;

    public Transform Shadow { get; set; } = null!;

    public SquashStretch Springs { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public Passenger Passenger { get; set; } = null!;

    public SceneObject BrakeLight { get; set; } = null!;

    public MotorSound Motor { get; set; } = null!;

    public AudioClip LandSound { get; set; } = null!;

    public SplitScreen Views { get; set; } = null!;

    /// <summary>Degrees to the left.</summary>
    public float Tilt { get; set; }

    public bool Brakes { set => BrakeLight.Active = value; }

    public void Crash()
    {
        var place = Views.InFront(Car.Side, Transform.Position + new Vector3(0, BumperHeight, 0));
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, place, Palette.Tangerine.Base, 1.1f, 0);
        Views[Car.Side].Shake(1.5f);
        Eyes.Show(Mood.Ouch);
        Passenger.Smear();
        Springs.PlayOneShot();
    }

    public void Land()
    {
        LandSound.Play(volume: 0.6f, randomPitch: 0.04f);
        Springs.PlayOneShot();
        Effects.Dust(Views.InFront(Car.Side, Transform.Position), Palette.Plum.Glint, 1.2f);
    }

    public void PassMilestone()
    {
        Passenger.Relish();
        Effects.Sparkles(Views.InFront(Car.Side, Transform.Position + new Vector3(0, PassengerHeight, 0)), Palette.Sun.Light, 1.5f);
    }

    public void End(bool hasWon)
    {
        Motor.IsOff = true;
        Eyes.Mood = hasWon ? Mood.Hooray : Mood.Ouch;
        if (!hasWon) return;
        Passenger.Arrive();
        ComeCloser(Views[Car.Side]);
    }

    private void ComeCloser(Camera camera)
    {
        TarselTween.Valore(camera.Owner, camera.Size, CloseUp * camera.Size, CloseUpTime)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetOnUpdate((float size) => camera.Size = size);

        // Halfway to the road's middle, as there is nothing beside the road here.
        TarselTween.Muovi(camera.Owner, new Vector3(Car.LanePlace / 2, Car.ScreenHeight + CloseUpHeight, 0), CloseUpTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
    }

    protected override void OnLateFrame()
    {
        Body.LocalPosition = new Vector3(0, Car.height / Transform.Scale.Y, 0);
        Body.LocalAngle = Tilt;
        Shadow.LocalScale = new Vector3(1 - ShadowShrink * Car.height);
    }
}
