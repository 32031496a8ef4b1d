namespace Corvane.Lumira.Pinguini;

/// <summary>Two penguins on a floe. Fish jump out of a hole in the ice, ever more often; whoever touches them has them.</summary>
public sealed class ControllerPinguini : ControllerLivello
{
    /// <summary>Seconds from the start of play to the first fish.</summary>
    private const float FirstFish = 3;

    /// <summary>Seconds that a fish flies.</summary>
    private const float Flight = 1;

    /// <summary>Between fish that lie on the ice.</summary>
    private const float FishDistance = 2;

    private const int Tries = 30;

    private float tempoDiGioco;
    private float timerLanciaPesce;
    private float sogliaLanciaPesce = FirstFish;
    private PescePinguni[] listaPesci = [];

    public Pinguino giocatoreRosso { get; set; } = null!;

    public Pinguino giocatoreBlu { get; set; } = null!;

    /// <summary>No fish lands that near to the middle of the hole.</summary>
    public float raggioBuco { get; set; } = 3;

    /// <summary>Seconds until fish come as often as they ever do.</summary>
    public float tempoGiocoPerPesciMassimi { get; set; } = 20;

    /// <summary>Seconds between two fish, at first and at last.</summary>
    public Vector2 intervalloSogliaLanciaPesceMinimo { get; set; }

    public Vector2 intervalloSogliaLanciaPesceMassimo { get; set; }

    /// <summary>Where fish land.</summary>
    public Box areaDiGioco { get; set; } = null!;

    public PoolSystem poolPesci { get; set; } = null!;

    /// <summary>The splash of fish that jump out of the hole, and of penguins that fall into it.</summary>
    public Particles spruzzoBuco { get; set; } = null!;

    public AudioClip suonoSchizzo { get; set; } = null!;

    public void PoolInizializzato() => listaPesci = [.. poolPesci.oggettiPool.Select(item => item.Get<PescePinguni>()!)];

    public PescePinguni? PrendiPesceEdibilePiuVicino(Vector2 posizione) =>
        listaPesci.Where(fish => fish.isEdibile).MinBy(fish => Vector2.Distance(fish.Transform.Position2D, posizione));

    public void Catch(Pinguino penguin, PescePinguni fish) => TakeInRandomOrder(() =>
    {
        if (fish.isEdibile) penguin.Eat(fish);
    });

    public void PescePreso()
    {
        if (Side.Blue.IsComputer) giocatoreBlu.TogliBersaglio();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        giocatoreRosso.Inizializza(cpu: false);
        giocatoreBlu.Inizializza(Side.Blue.IsComputer);
    }

    protected override void OnFrame()
    {
        if (vinto) return;
        tempoDiGioco += Clock.Delta;
        if (!inizializzato) return;
        timerLanciaPesce += Clock.Delta;
        if (timerLanciaPesce < sogliaLanciaPesce) return;
        LanciaFuoriPesce();
        timerLanciaPesce = 0;
        var share = MathF.Min(1, tempoDiGioco / tempoGiocoPerPesciMassimi);
        sogliaLanciaPesce = Randomness.Range(Vector2.Lerp(intervalloSogliaLanciaPesceMinimo, intervalloSogliaLanciaPesceMassimo, share));
    }

    protected override void OnMatchEnded(Side? winner)
    {
        giocatoreRosso.Blocca();
        giocatoreBlu.Blocca();
        Celebrate(winner);
    }

    private void LanciaFuoriPesce()
    {
        var hole = Transform.Position2D;
        if (poolPesci.Istanzia(Transform.Position) is not { } fish) return;
        fish.Get<PescePinguni>()!.Lancia(ChoosePlace(hole), Flight);
        suonoSchizzo.Play(randomPitch: 0.05f);
        spruzzoBuco.Play();
    }

    private Vector2 ChoosePlace(Vector2 hole)
    {
        var others = listaPesci.Where(fish => fish.isEdibile).Select(fish => fish.Transform.Position).ToList();
        var place = Vector2.Zero;
        for (var i = 0; i < Tries && Vector2.Distance(place, hole) <= raggioBuco; i++)
        {
            place = TarselFramework.RandomInsideBox(others, FishDistance, areaDiGioco).ToVector2();
        }

        return place;
    }
}
