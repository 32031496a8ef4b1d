namespace Corvane.Lumira.Rubasoldi;

/// <summary>A coin, or a banknote of rubber. It glides to the middle of all the points that it is pulled to.</summary>
public sealed class Trascinabile : Component
{
    private const float FirstStep = 1;
    private const float HeldSpeedFactor = 1.5f;
    private const float ComputerGripHeight = 1.5f;
    private const float CoinGripHeight = 0.8f;
    private const float ComputerPull = 10;
    private const float GreatestLean = 0.5f;
    private const float ComputerStretch = 2.5f;
    private const float TearingStretch = 1.7f;

    /// <summary>As a share of the screen, between two fingers that want a note twice as long.</summary>
    private const float DoubleLengthDistance = 0.5f;

    /// <summary>The speed factor of its glide.</summary>
    public float velocita { get; set; } = 10;

    /// <summary>The speed factor of its glide when nobody holds it.</summary>
    public float velocitaIniziale { get; private set; }

    public bool preso => listaTocchiSuOggetto.Count + listaTocchiCPU.Count > 0;

    public bool isBanconota => mesh is not null;

    public Template prefabBanconotaStrappata { get; set; } = null!;

    public List<Tocco> listaTocchiSuOggetto { get; } = [];

    public List<ToccoCPU> listaTocchiCPU { get; } = [];

    public ControllerRubasoldi controllerLivello { get; set; } = null!;

    /// <summary>The picture of a banknote, which stretches; other things have none.</summary>
    public RubberNote? mesh { get; set; }

    public Collider2D colliderOggetto { get; set; } = null!;

    public AudioClip GrabSound { get; set; } = null!;

    public AudioClip suonoStrappo { get; set; } = null!;

    /// <summary>The point it glides to.</summary>
    public Vector3 direzione { get; private set; }

    public bool inCassaforte { get; private set; }

    private Vector3 Posizione => Transform.Position;

    /// <summary>The computer's arm comes out of its bin.</summary>
    private Vector3 ComputerArm => controllerLivello.cassaforteBlu.Transform.Position;

    /// <summary>Where its paw holds on: at the upper edge.</summary>
    private Vector3 ComputerGrip => new(0, isBanconota ? ComputerGripHeight : CoinGripHeight, 0);

    public void OnPress(Tocco tocco)
    {
        if (!controllerLivello.canTap || inCassaforte) return;
        listaTocchiSuOggetto.Add(tocco);
        controllerLivello.AggiungiTocco(tocco);
        controllerLivello.TrovaRampinoConToccoAssociato(tocco)?.SetPosizioni(tocco.posizioneWorld, tocco.posizioneWorld);
        GrabSound.Play(randomPitch: 0.04f, volume: 0.6f);
    }

    public void OnRelease(Tocco tocco)
    {
        if (listaTocchiSuOggetto.Remove(tocco)) controllerLivello.RimuoviTocco(tocco);
    }

    /// <summary>The computer hooks it.</summary>
    public void OnPressCPU()
    {
        if (!controllerLivello.canTap || inCassaforte) return;
        var tocco = new ToccoCPU(Posizione + ComputerGrip, new Vector3(0, ComputerPull, 0));
        listaTocchiCPU.Add(tocco);
        controllerLivello.AggiungiTocco(tocco);
        controllerLivello.TrovaRampinoConToccoAssociato(tocco)?.SetPosizioni(ComputerArm, tocco.posizioneIniziale);
        GrabSound.Play(randomPitch: 0.04f, volume: 0.6f);
    }

    /// <summary>Everybody loses hold of it.</summary>
    public void PulisciTocchi()
    {
        foreach (var tocco in listaTocchiSuOggetto) controllerLivello.RimuoviTocco(tocco);
        foreach (var tocco in listaTocchiCPU) controllerLivello.RimuoviTocco(tocco);
        listaTocchiSuOggetto.Clear();
        listaTocchiCPU.Clear();
    }

    public void EnterBin()
    {
        inCassaforte = true;
        colliderOggetto.Enabled = false;
        mesh?.Stretch = 1;
    }

    public void StrappaBanconota()
    {
        suonoStrappo.Play(volume: 0.5f);
        var halves = prefabBanconotaStrappata.Instantiate(Posizione, controllerLivello.containerSoldi.Owner);
        halves.Transform.Rotation = Transform.Rotation;
        halves.Transform.LocalScale = Transform.LocalScale;
        PulisciTocchi();
        controllerLivello.LoseTornNote(Posizione);
        Owner.Active = false;
    }

    public Tocco? TrovaToccoPiuANord() => listaTocchiSuOggetto.MaxBy(static tocco => tocco.posizioneScreen.Y);

    public Tocco? TrovaToccoPiuASud() => listaTocchiSuOggetto.MinBy(static tocco => tocco.posizioneScreen.Y);

    protected override void OnFirstFrame()
    {
        direzione = Posizione + new Vector3(0, Randomness.Value < 0.5f ? FirstStep : -FirstStep, 0);
        velocitaIniziale = velocita;
        if (Side.Blue.IsComputer) controllerLivello.PrendiCPU(this);
    }

    protected override void OnFrame()
    {
        if (inCassaforte) return;
        velocita = preso ? HeldSpeedFactor * velocitaIniziale : velocitaIniziale;
        if (preso) direzione = Tira();
        Lean();
        if (isBanconota && StretchUntilTorn()) return;

        Transform.Position = Vector3.Lerp(Posizione, direzione, Quota(velocita));
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        PulisciTocchi();
        if (!inCassaforte) other.Owner.Get<Cassaforte>()?.PrendiSoldo(this);
    }

    /// <summary>The share of a way that is covered in this frame.</summary>
    private static float Quota(float velocita) => Math.Clamp(Clock.Delta * velocita, 0, 1);

    /// <summary>Shows who pulls, and gives the middle of where they pull to.</summary>
    private Vector3 Tira()
    {
        var sum = Vector3.Zero;
        foreach (var tocco in listaTocchiSuOggetto)
        {
            sum += tocco.posizioneWorld + tocco.offsetToccoInizialeWorld;
            controllerLivello.TrovaRampinoConToccoAssociato(tocco)?.SetPosizioni(tocco.posizioneWorld, GripOf(-tocco.offsetToccoInizialeWorld, tocco.posizioneWorld));
        }

        foreach (var tocco in listaTocchiCPU)
        {
            sum += tocco.posizione;
            controllerLivello.TrovaRampinoConToccoAssociato(tocco)?.SetPosizioni(ComputerArm, GripOf(ComputerGrip, ComputerArm));
        }

        return sum / (listaTocchiSuOggetto.Count + listaTocchiCPU.Count);
    }

    /// <summary>Where a paw holds it. A stretched note is pulled out at that end.</summary>
    private Vector3 GripOf(Vector3 punto, Vector3 dito)
    {
        var stretch = mesh is null ? 0 : (mesh.Stretch - 1) * ComputerGripHeight;
        return Posizione + punto + new Vector3(0, MathF.CopySign(stretch, dito.Y - Posizione.Y), 0);
    }

    /// <summary>Leans towards where it is pulled, and stands up again when free.</summary>
    private void Lean()
    {
        var lean = 0f;
        if (preso)
        {
            lean = TarselFramework.Remappa(direzione.X, -ComputerPull, ComputerPull, -GreatestLean, GreatestLean);
            if (direzione.Y <= 0) lean = -lean;
        }

        var up = Vector2.Lerp(Transform.Up.ToVector2(), new Vector2(lean, 1), Quota(1));
        Transform.Angle = Rotations.Of(up) - 90;
    }

    /// <summary>Pulled by several, a note gets longer, and it shrinks as quickly. True when it tears.</summary>
    private bool StretchUntilTorn()
    {
        var quota = Quota(2 * velocita);
        if (listaTocchiSuOggetto.Count + listaTocchiCPU.Count > 1)
        {
            mesh!.Stretch = float.Lerp(mesh.Stretch, WantedStretch(), quota);
            if (mesh.Stretch > TearingStretch)
            {
                StrappaBanconota();
                return true;
            }
        }

        mesh!.Stretch = float.Lerp(mesh.Stretch, 1, quota);
        return false;
    }

    private float WantedStretch()
    {
        if (listaTocchiCPU.Count > 0) return ComputerStretch;
        return 1 + (TrovaToccoPiuANord()!.posizioneScreen.Y - TrovaToccoPiuASud()!.posizioneScreen.Y) / DoubleLengthDistance;
    }

    /// <summary>A grab of the computer's.</summary>
    /// <param name="posizioneIniziale">Where its hook bites.</param>
    /// <param name="posizione">The point it pulls to.</param>
    public sealed class ToccoCPU(Vector3 posizioneIniziale, Vector3 posizione)
    {
        public Vector3 posizioneIniziale { get; } = posizioneIniziale;

        public Vector3 posizione { get; } = posizione;
    }
}
