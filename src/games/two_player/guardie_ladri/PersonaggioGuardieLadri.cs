namespace Corvane.Lumira.GuardieLadri;

/// <summary>Somebody who is the guard in one round and the thief in the next.</summary>
public sealed class PersonaggioGuardieLadri : Component
{
    /// <summary>The share of its speed that is left to a thief in the light.</summary>
    private const float Dazzled = 0.4f;

    private bool isLit;

    public TipoGuardieLadri ruolo { get; private set; }

    /// <summary>The computer plays.</summary>
    public bool CPU { get; set; }

    public Side Side { get; set; }

    public Runner personaggio { get; set; } = null!;

    public JoystickMobile Stick { get; set; } = null!;

    public ControllerGuardieLadri controller { get; set; } = null!;

    public float velocitaMassimaLadro { get; set; }

    public float velocitaLadro { get; set; }

    public float velocitaMassimaGuardia { get; set; }

    public float velocitaGuardia { get; set; }

    /// <summary>The share of a turn that the torch makes in a physics step.</summary>
    public float TorchTurn { get; set; }

    /// <summary>What it looks like as a guard, and as a thief.</summary>
    public Figure[] Looks { get; set; } = [];

    /// <summary>It holds the torch, which shines where the guard runs.</summary>
    public SceneObject braccio { get; set; } = null!;

    public FascioTorcia fascioLuce { get; set; } = null!;

    public Particles gocceSudore { get; set; } = null!;

    /// <summary>Falls on a thief who was caught.</summary>
    public Particles Water { get; set; } = null!;

    public AudioSource tremolio { get; set; } = null!;

    public AudioClip suonoMonetaPresa { get; set; } = null!;

    public ComputerGuardieLadri Computer { get; set; } = null!;

    public bool isColpitoDalFascio { get; private set; }

    public bool isInOmbra { get; private set; }

    /// <summary>In the light and not in a shadow: a thief is slow there.</summary>
    public bool IsLit => isColpitoDalFascio && !isInOmbra;

    public Vector2 Place => personaggio.Body.Position;

    public PersonaggioGuardieLadri Rival => controller[Side.Other];

    public Figure Look => Looks[(int)ruolo];

    public bool IsLadro() => ruolo == TipoGuardieLadri.Ladro;

    public bool IsGuardia() => ruolo == TipoGuardieLadri.Guardia;

    public void ImpostaPersonaggio(TipoGuardieLadri ruolo)
    {
        this.ruolo = ruolo;
        foreach (var look in Looks) look.Owner.Active = look == Look;
        Look.Eyes.Mood = Mood.Awake;
        Look.Eyes.Lids = IsGuardia() ? Side.Colors.Shade : null;
        braccio.Active = IsGuardia();
        braccio.Transform.LocalAngle = Side == Side.Red ? 90 : -90;
        isColpitoDalFascio = isInOmbra = false;
        Nascosto();
        Computer.Begin();
    }

    public void SetCanTap(bool valore)
    {
        personaggio.Body.Kind = valore ? BodyKind.Dynamic : BodyKind.Kinematic;
        personaggio.Body.Velocity = Vector2.Zero;
        if (!valore) Nascosto();
    }

    /// <summary>The light has found the thief.</summary>
    public void Scoperto()
    {
        isLit = true;
        gocceSudore.Play();
        TarselTween.Audio(tremolio, 0.35f, 0.2f);
        SetSpeed(Dazzled);
        Look.Eyes.Show(Mood.Ouch, seconds: 0.3f);
    }

    public void Nascosto()
    {
        isLit = false;
        gocceSudore.Stop();
        TarselTween.Audio(tremolio, 0, 0.4f);
        SetSpeed(1);
    }

    protected override void OnPhysicsStep()
    {
        if (!controller.canTap) return;
        if (IsLadro()) FeelLight();
        personaggio.Run(CPU ? Computer.ChooseWay() : Stick.direzione);
        if (!personaggio.IsRunning) return;
        var turn = Rotations.Difference(braccio.Transform.Angle, Rotations.Of(personaggio.Direction));
        braccio.Transform.Angle += TorchTurn * turn;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (!IsLadro() || !controller.canTap || other.Owner.Get<Moneta>() is not { IsThere: true } money) return;
        money.Prendi();
        Computer.Succeed();
        suonoMonetaPresa.Play(randomPitch: 0.04f, volume: 0.8f);
        Effects.FloatingText(Transform.Position, $"+{money.Points}", Palette.Sun, size: 2.2f);
        Look.Squash();
        controller.AddPoints(Side, money.Points);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (IsLadro() && contact.Object == Rival.Owner) controller.GiocatoreCatturato(this, contact.Point);
    }

    private void FeelLight()
    {
        var torch = Rival.fascioLuce;
        isColpitoDalFascio = torch.PointsAt(Place);
        isInOmbra = isColpitoDalFascio && torch.IsShaded(Place);
        if (IsLit == isLit) return;
        if (IsLit) Scoperto();
        else Nascosto();
    }

    private void SetSpeed(float share)
    {
        personaggio.TopSpeed = share * (IsLadro() ? velocitaMassimaLadro : velocitaMassimaGuardia);
        personaggio.Force = share * (IsLadro() ? velocitaLadro : velocitaGuardia);
    }
}
