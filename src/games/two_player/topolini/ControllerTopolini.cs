namespace Corvane.Lumira.Topolini;

/// <summary>
/// Two clockwork mice run for cheese, one piece at a time, while cats reach for them from below the sofas, ever more often.
/// </summary>
public sealed class ControllerTopolini : ControllerLivello
{
    private const float DistanceFromMice = 4.5f;
    private const float PlateVolume = 0.5f;
    private const float MeowVolume = 0.5f;

    /// <summary>When each of them is a busy paw, the cats miss a turn.</summary>
    private const int Picks = 3;

    /// <summary>How far a paw reaches at least, as a share of the way to the middle.</summary>
    private const float LeastReach = 0.3f;

    /// <summary>Seconds in which a cat carries the loser off.</summary>
    private const float LastMoment = 1;

    /// <summary>Seen from above nobody hops high.</summary>
    private const float HopHeight = 0.2f;

    private float timerZampa;
    private float sogliaTimerZampa;
    private float timerDifficoltaMassima;
    private float timerFormaggio;

    /// <summary>Shortest and longest pause between two paws, before the match's progress changes it.</summary>
    public Vector2 intervalloTimerZampe { get; set; }

    /// <summary>Seconds of play after which the paws come as often as they can.</summary>
    public float tempoMatchPerDifficoltaMassima { get; set; } = 15;

    /// <summary>Seconds from one cheese to the next.</summary>
    public float sogliaFormaggio { get; set; }

    public AudioClip suonoFormaggioSpawnato { get; set; } = null!;

    /// <summary>Holds the paws. They are not there before the match.</summary>
    public SceneObject containerZampe { get; set; } = null!;

    /// <summary>From 0 to 1, when the paws come as often as they can.</summary>
    public float progressoMatch { get; private set; }

    /// <summary>Where cheese can lie.</summary>
    public Box areaFormaggio { get; set; } = null!;

    public Topolino topoRosso { get; set; } = null!;

    public Topolino topoBlu { get; set; } = null!;

    public ZampaGatto[] zampe { get; set; } = [];

    /// <summary>The only one: it comes back elsewhere.</summary>
    public FormaggioTopolini formaggio { get; set; } = null!;

    /// <summary>The cats that watch from the sofa.</summary>
    public Figure[] Cats { get; set; } = [];

    public AudioClip Meow { get; set; } = null!;

    public bool IsFormaggioAttivo() => formaggio.Owner.Active;

    public void ReachCheese(Topolino mouse) => TakeInRandomOrder(() =>
    {
        if (formaggio.myCollider.Enabled) mouse.Mangia(formaggio);
    });

    /// <summary>That side's mouse has eaten a cheese.</summary>
    public void Punto(Giocatore giocatore)
    {
        if (AddPoints(giocatore.Side)) EndMatch(LastMoment);
    }

    /// <summary>A paw has got somebody.</summary>
    public void DivertiGatti()
    {
        Meow.Play(randomPitch: 0.15f, volume: MeowVolume);
        foreach (var cat in Cats) cat.Eyes.Show(Mood.Hooray, 1.5f);
    }

    public void EntraZampa()
    {
        var zampa = TarselFramework.RandomElemento(zampe)!;
        for (var picks = 1; zampa.isOccupata && picks < Picks; picks++) zampa = TarselFramework.RandomElemento(zampe)!;
        zampa.Entra(Randomness.Range(LeastReach, 1));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        containerZampe.Active = true;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        PrendiSogliaZampa();
        areaFormaggio.Aggiorna();
    }

    protected override void OnFrame()
    {
        if (vinto) return;
        if (!IsFormaggioAttivo()) PortaFormaggio();
        if (!inizializzato || !canTap) return;
        timerDifficoltaMassima += Clock.Delta;
        progressoMatch = MathF.Min(1, timerDifficoltaMassima / tempoMatchPerDifficoltaMassima);
        timerZampa += Clock.Delta;
        if (timerZampa <= sogliaTimerZampa) return;
        EntraZampa();
        timerZampa = 0;
        PrendiSogliaZampa();
    }

    protected override void OnMatchEnded(Side? winner)
    {
        topoRosso.Blocca();
        topoBlu.Blocca();
        Celebrate(winner, HopHeight);
        foreach (var zampa in zampe) zampa.Ritira();
        if (winner == Side.Red) PrendiPerdente(topoBlu, winner: topoRosso);
        else PrendiPerdente(topoRosso, winner: topoBlu);
    }

    private void PrendiSogliaZampa() => sogliaTimerZampa = Randomness.Range(intervalloTimerZampe) * (1.5f - 1.3f * progressoMatch);

    /// <summary>A cat takes whoever has lost, from the side where the winner isn't in its way.</summary>
    private void PrendiPerdente(Topolino loser, Topolino winner)
    {
        var side = loser.Transform.Position.X - winner.Transform.Position.X;
        Array.Find(zampe, zampa => !zampa.isOccupata && zampa.posizioneFuori.Position.X * side >= 0)?.Afferra(loser);
    }

    private void PortaFormaggio()
    {
        timerFormaggio += Clock.Delta;
        if (timerFormaggio <= sogliaFormaggio) return;
        timerFormaggio = 0;
        suonoFormaggioSpawnato.Play(volume: PlateVolume);
        formaggio.Transform.Position =
            TarselFramework.RandomInsideBox([topoRosso.Transform.Position, topoBlu.Transform.Position], DistanceFromMice, areaFormaggio);
        formaggio.transizione.Appari();
    }
}
