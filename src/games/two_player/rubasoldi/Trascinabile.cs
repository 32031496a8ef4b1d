namespace Corvane.Lumira.Rubasoldi;

/// <summary>A coin, or a banknote of rubber. It glides to the middle of all the points that it is pulled to.</summary>
public sealed class Trascinabile : Component
{
    private const float PassoIniziale = 1;
    private const float SpintaPresa = 1.5f;
    private const float AltezzaMorsoCPU = 1.5f;
    private const float AltezzaMorsoMoneta = 0.8f;
    private const float PuntoTiroCPU = 10;
    private const float InclinazioneMassima = 0.5f;
    private const float AllungamentoCPU = 2.5f;
    private const float AllungamentoStrappo = 1.7f;

    /// <summary>How much quicker than it glides a note snaps back when nobody pulls against anybody.</summary>
    private const float Scatto = 16;

    /// <summary>As a share of the screen, between two fingers that want a note twice as long.</summary>
    private const float DistanzaDoppia = 0.5f;

    /// <summary>The speed factor of its glide.</summary>
    public float velocita { get; set; } = 10;

    /// <summary>The same when nobody holds it.</summary>
    public float velocitaIniziale { get; private set; }

    public bool preso => listaTocchiSuOggetto.Count + listaTocchiCPU.Count > 0;

    public bool isBanconota => mesh is not null;

    public Template prefabBanconotaStrappata { get; set; } = null!;

    public List<Tocco> listaTocchiSuOggetto { get; } = [];

    public List<ToccoCPU> listaTocchiCPU { get; } = [];

    public ControllerRubasoldi controllerLivello { get; set; } = null!;

    /// <summary>Of a banknote: the picture that stretches.</summary>
    public BanconotaElastica? mesh { get; set; }

    public Collider2D colliderOggetto { get; set; } = null!;

    public AudioClip suonoPresa { get; set; } = null!;

    public AudioClip suonoStrappo { get; set; } = null!;

    /// <summary>The point it glides to.</summary>
    public Vector3 direzione { get; private set; }

    public bool inCassaforte { get; private set; }

    private Vector3 Posizione => Transform.Position;

    /// <summary>The computer's arm comes out of its bin.</summary>
    private Vector3 BraccioCPU => controllerLivello.cassaforteBlu.Transform.Position;

    /// <summary>Where its paw holds on: at the upper edge.</summary>
    private Vector3 MorsoCPU => new(0, isBanconota ? AltezzaMorsoCPU : AltezzaMorsoMoneta, 0);

    public void OnPress(Tocco tocco)
    {
        if (!controllerLivello.canTap || inCassaforte) return;
        listaTocchiSuOggetto.Add(tocco);
        controllerLivello.AggiungiTocco(tocco);
        controllerLivello.TrovaRampinoConToccoAssociato(tocco)?.SetPosizioni(tocco.posizioneWorld, tocco.posizioneWorld);
        suonoPresa.Play(randomPitch: 0.04f, volume: 0.6f);
    }

    public void OnRelease(Tocco tocco)
    {
        if (listaTocchiSuOggetto.Remove(tocco)) controllerLivello.RimuoviTocco(tocco);
    }

    /// <summary>The computer hooks it.</summary>
    public void OnPressCPU()
    {
        if (!controllerLivello.canTap || inCassaforte) return;
        var tocco = new ToccoCPU(Posizione + MorsoCPU, new Vector3(0, PuntoTiroCPU, 0));
        listaTocchiCPU.Add(tocco);
        controllerLivello.AggiungiTocco(tocco);
        controllerLivello.TrovaRampinoConToccoAssociato(tocco)?.SetPosizioni(BraccioCPU, tocco.posizioneIniziale);
        suonoPresa.Play(randomPitch: 0.04f, volume: 0.6f);
    }

    /// <summary>Everybody loses hold of it.</summary>
    public void PulisciTocchi()
    {
        foreach (var tocco in listaTocchiSuOggetto) controllerLivello.RimuoviTocco(tocco);
        foreach (var tocco in listaTocchiCPU) controllerLivello.RimuoviTocco(tocco);
        listaTocchiSuOggetto.Clear();
        listaTocchiCPU.Clear();
    }

    public void EntraInCassaforte()
    {
        inCassaforte = true;
        colliderOggetto.Enabled = false;
        mesh?.Allungamento = 1;
    }

    public void StrappaBanconota()
    {
        suonoStrappo.Play(volume: 0.5f);
        var strappata = prefabBanconotaStrappata.Instantiate(Posizione, controllerLivello.containerSoldi.Owner);
        strappata.Transform.Rotation = Transform.Rotation;
        strappata.Transform.LocalScale = Transform.LocalScale;
        PulisciTocchi();
        controllerLivello.Strappata(Posizione);
        Owner.Active = false;
    }

    public Tocco? TrovaToccoPiuANord() => listaTocchiSuOggetto.MaxBy(static tocco => tocco.posizioneScreen.Y);

    public Tocco? TrovaToccoPiuASud() => listaTocchiSuOggetto.MinBy(static tocco => tocco.posizioneScreen.Y);

    protected override void OnFirstFrame()
    {
        direzione = Posizione + new Vector3(0, TarselFramework.Random(0f, 1f) < 0.5f ? PassoIniziale : -PassoIniziale, 0);
        velocitaIniziale = velocita;
        if (controllerLivello.CPU) controllerLivello.PrendiCPU(this);
    }

    protected override void OnFrame()
    {
        if (inCassaforte) return;
        velocita = preso ? SpintaPresa * velocitaIniziale : velocitaIniziale;
        if (preso) direzione = Tira();
        Inclina();
        if (isBanconota && Allunga()) return;

        // At the sides it would slip under the button that ends the match.
        var posto = Vector3.Lerp(Posizione, direzione, Quota(velocita));
        Transform.Position = posto.ClampaX(controllerLivello.latoSinistro.Position.X, controllerLivello.latoDestro.Position.X);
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
        var somma = Vector3.Zero;
        foreach (var tocco in listaTocchiSuOggetto)
        {
            somma += tocco.posizioneWorld + tocco.offsetToccoInizialeWorld;
            controllerLivello.TrovaRampinoConToccoAssociato(tocco)?.SetPosizioni(tocco.posizioneWorld, Morso(-tocco.offsetToccoInizialeWorld, tocco.posizioneWorld));
        }

        foreach (var tocco in listaTocchiCPU)
        {
            somma += tocco.posizione;
            controllerLivello.TrovaRampinoConToccoAssociato(tocco)?.SetPosizioni(BraccioCPU, Morso(MorsoCPU, BraccioCPU));
        }

        return somma / (listaTocchiSuOggetto.Count + listaTocchiCPU.Count);
    }

    /// <summary>Where a paw holds it. A stretched note is pulled out at that end.</summary>
    private Vector3 Morso(Vector3 punto, Vector3 dito)
    {
        var allungamento = mesh is null ? 0 : (mesh.Allungamento - 1) * AltezzaMorsoCPU;
        return Posizione + punto + new Vector3(0, MathF.CopySign(allungamento, dito.Y - Posizione.Y), 0);
    }

    /// <summary>Leans towards where it is pulled, and stands up again when free.</summary>
    private void Inclina()
    {
        var lato = 0f;
        if (preso)
        {
            lato = TarselFramework.Remappa(direzione.X, -PuntoTiroCPU, PuntoTiroCPU, -InclinazioneMassima, InclinazioneMassima);
            if (direzione.Y <= 0) lato = -lato;
        }

        var alto = Vector2.Lerp(Transform.Up.ToVector2(), new Vector2(lato, 1), Quota(1));
        Transform.Angle = Rotations.Of(alto) - 90;
    }

    /// <summary>Pulled by several, a note gets longer. True when it tears.</summary>
    private bool Allunga()
    {
        var ritorno = Scatto * velocita;
        if (listaTocchiSuOggetto.Count + listaTocchiCPU.Count > 1)
        {
            ritorno = 2 * velocita;
            mesh!.Allungamento = float.Lerp(mesh.Allungamento, PrendiAllungamento(), Quota(2 * velocita));
            if (mesh.Allungamento > AllungamentoStrappo)
            {
                StrappaBanconota();
                return true;
            }
        }

        mesh!.Allungamento = float.Lerp(mesh.Allungamento, 1, Quota(ritorno));
        return false;
    }

    private float PrendiAllungamento()
    {
        if (listaTocchiCPU.Count > 0) return AllungamentoCPU;
        return 1 + (TrovaToccoPiuANord()!.posizioneScreen.Y - TrovaToccoPiuASud()!.posizioneScreen.Y) / DistanzaDoppia;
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
