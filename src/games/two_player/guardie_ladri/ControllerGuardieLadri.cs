using System.Collections;

namespace Corvane.Lumira.GuardieLadri;

/// <summary>
/// A thief gathers money in a greenhouse while a guard with a torch hunts them. Then they change roles. Whoever has more
/// money when both were the thief has won; while nobody has, both steal again.
/// </summary>
public sealed class ControllerGuardieLadri : ControllerLivello
{
    private const float FaderTime = 0.5f;

    /// <summary>From the middle of the room to a word that is said.</summary>
    private const float WordPlace = 8;

    /// <summary>What is left of a round when its seconds move to the middle of the room.</summary>
    private const int SecondsInTheMiddle = 9;

    /// <summary>What is left of a round when its seconds stand out and are heard.</summary>
    private const int LastSeconds = 5;

    /// <summary>Seconds after a capture in which it is seen.</summary>
    private const float CaptureTime = 1;

    private static readonly StringaTradotta Caught = new("Caught!");
    private static readonly StringaTradotta Swap = new("Swap!");

    private readonly AudioClip tickSound = Signals.Tick();
    private RandomizerNonRipete randomizzatorePosizione = null!;
    private float timerAggiornamento;
    private int secondiSpawnMoneta;
    private int moneteSpawnate;
    private int quandoEsceLaBanconota;

    /// <summary>Seconds of a round.</summary>
    public int durataPartita { get; set; }

    /// <summary>Seconds from one coin to the next.</summary>
    public int sogliaSpawnMoneta { get; set; } = 5;

    public int timerMatch { get; private set; }

    public bool matchInCorso { get; private set; }

    /// <summary>Rounds that have begun.</summary>
    public int match { get; private set; }

    private bool WereBothTheThiefAsOften => match % 2 == 0;

    public PersonaggioGuardieLadri personaggioRosso { get; set; } = null!;

    public PersonaggioGuardieLadri personaggioBlu { get; set; } = null!;

    /// <summary>The night, which covers everything between two rounds.</summary>
    public PolygonRenderer fader { get; set; } = null!;

    public PoolSystem poolMonete { get; set; } = null!;

    public PoolSystem poolBanconote { get; set; } = null!;

    /// <summary>Lies on the floor.</summary>
    public TextRenderer scrittaSecondi { get; set; } = null!;

    public Transform[] postiSpawnMoneta { get; set; } = [];

    public AudioClip suonoCatturato { get; set; } = null!;

    public Flytrap[] Flytraps { get; set; } = [];

    /// <summary>It rains on whoever is caught.</summary>
    public AudioClip SprinklerSound { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

    public PersonaggioGuardieLadri this[Side side] => side == Side.Red ? personaggioRosso : personaggioBlu;

    /// <summary>All that lies there.</summary>
    public IEnumerable<Moneta> Money => poolBanconote.oggettiPool.Concat(poolMonete.oggettiPool)
        .Select(static item => item.Get<Moneta>()!).Where(static money => money.Owner.Active && money.IsThere);

    private PersonaggioGuardieLadri Thief => personaggioRosso.IsLadro() ? personaggioRosso : personaggioBlu;

    public void IniziaMatch()
    {
        TarselTween.Alpha(fader, 0, FaderTime);
        match++;
        timerMatch = durataPartita;
        timerAggiornamento = 0;
        secondiSpawnMoneta = 0;
        moneteSpawnate = 0;
        quandoEsceLaBanconota = Randomness.Range(0, 3);
        randomizzatorePosizione = new RandomizerNonRipete(0, postiSpawnMoneta.Length);
        ShowSeconds();
        SetPlaying(true);
    }

    public void GiocatoreCatturato(PersonaggioGuardieLadri thief, Vector2 place)
    {
        if (!matchInCorso) return;
        suonoCatturato.Play();
        VFXManager.Instance!.Esplosione(TipoImpatto.Radiale, place.ToVector3(), -Vector3.UnitZ, Vector3.UnitY, Color.Black, 3, 201);
        Camera.Shake();
        Announce(Caught, Palette.Tangerine);
        foreach (var flytrap in Flytraps) flytrap.Snap();
        thief.Water.Play();
        SprinklerSound.Play(volume: 0.6f);
        FineMatch(thief.Rival, CaptureTime);
    }

    public Moneta? PrendiMonetaPiuVicina(Vector2 posizione) =>
        Money.MinBy(money => Vector2.Distance(money.Transform.Position2D, posizione));

    /// <summary>A banknote other than that.</summary>
    public Moneta? PrendiNuovaMoneta(Moneta? monetaDaEscludere) =>
        Money.FirstOrDefault(money => money != monetaDaEscludere && poolBanconote.oggettiPool.Contains(money.Owner));

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        personaggioBlu.CPU = Side.Blue.IsComputer;
        SetRoles(ChooseWhoBegins());
        SetPlaying(false);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        IniziaMatch();
    }

    protected override void OnFrame()
    {
        if (!matchInCorso) return;
        timerAggiornamento += Clock.Delta;
        if (timerAggiornamento < 1) return;
        timerAggiornamento = 0;
        timerMatch--;
        ShowSeconds();
        if (timerMatch < 1)
        {
            FineMatch(Thief, 0);
            return;
        }

        if (++secondiSpawnMoneta < sogliaSpawnMoneta) return;
        secondiSpawnMoneta = 0;
        SpawnMoneta();
    }

    /// <param name="happy">Who got away, or has caught the other.</param>
    private void FineMatch(PersonaggioGuardieLadri happy, float tempoAttesa)
    {
        SetPlaying(false);
        var isLast = WereBothTheThiefAsOften && punteggioRosso != punteggioBlu;
        if (isLast) EndMatch(tempoAttesa + FaderTime);
        Celebrate(isLast ? Leader : happy.Side, height: 0.5f);
        Run(Ending(isLast, tempoAttesa));
    }

    private IEnumerator Ending(bool isLast, float tempoAttesa)
    {
        yield return Wait.Seconds(tempoAttesa);
        foreach (var money in Money) money.Prendi();
        if (isLast) yield break;
        TarselTween.Alpha(fader, 1, FaderTime);
        Announce(Swap, Palette.Sun);
        yield return Wait.Seconds(FaderTime);
        SetRoles(Thief.Side);
        foreach (var side in Enum.GetValues<Side>()) this[side].personaggio.Body.Position = this[side].personaggio.Home;
        IniziaMatch();
    }

    /// <summary>In the half of the room where the thief isn't.</summary>
    private void Announce(string text, ColorRamp colors) =>
        Effects.Announce(new Vector3(0, Thief.Place.Y > 0 ? -WordPlace : WordPlace, 0), text, colors, size: 2.3f);

    private void SetRoles(Side guard)
    {
        this[guard].ImpostaPersonaggio(TipoGuardieLadri.Guardia);
        this[guard.Other].ImpostaPersonaggio(TipoGuardieLadri.Ladro);
        foreach (var flytrap in Flytraps) flytrap.Eyes.Target = Thief.Transform;
    }

    private void SetPlaying(bool value)
    {
        matchInCorso = canTap = value;
        personaggioRosso.SetCanTap(value);
        personaggioBlu.SetCanTap(value);
    }

    private void SpawnMoneta()
    {
        moneteSpawnate++;
        if (randomizzatorePosizione.haEstrattoTuttiAlmenoUnaVolta) return;
        var place = postiSpawnMoneta[randomizzatorePosizione.Estrai()].Position;
        (moneteSpawnate == quandoEsceLaBanconota ? poolBanconote : poolMonete).Istanzia(place);
    }

    private void ShowSeconds()
    {
        scrittaSecondi.Text = $"{timerMatch}";
        if (timerMatch <= SecondsInTheMiddle) scrittaSecondi.Transform.Position = Vector3.Zero;
        scrittaSecondi.Color = timerMatch > LastSeconds ? Palette.Plum.Glint : Palette.Sun.Base;
        if (timerMatch is > 0 and <= LastSeconds) tickSound.Play();
    }
}
