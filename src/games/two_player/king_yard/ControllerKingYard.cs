namespace Corvane.Lumira.KingYard;

/// <summary>Whoever wears the crown gets a point a second. Touching them takes it.</summary>
public sealed class ControllerKingYard : ControllerLivello
{
    /// <summary>Seconds in which the winner is seen with the crown.</summary>
    private const float LastMoment = 1.3f;

    private const float PaperSize = 2;
    private const float WordSize = 1.3f;

    /// <summary>How far from somebody a word about them appears: their face has to be seen.</summary>
    private const float WordDrop = 3.2f;

    /// <summary>Below these, the end of the garden would cut the words off.</summary>
    private const float LowestBonk = -8.8f;
    private const float LowestCrowned = -7.7f;

    private static readonly StringaTradotta Bonk = new("Bonk!");

    private static readonly StringaTradotta Crowned = new("Crowned!");

    private RandomizerNonRipete randomizerPosizioniEnergyDrink = null!;
    private float timerEnergyDrink;
    private float timerInvincibilita;

    /// <summary>Seconds from one lemonade to the next.</summary>
    public float tempoEnergyDrink { get; set; } = 10;

    /// <summary>Seconds for which nobody can take the crown again.</summary>
    public float tempoInvincibilita { get; set; } = 1;

    public Corona corona { get; set; } = null!;

    public GiocatoreKingYard giocatoreRosso { get; set; } = null!;

    public GiocatoreKingYard giocatoreBlu { get; set; } = null!;

    public SceneObject energyDrink { get; set; } = null!;

    public Vector2[] posizioniEnergyDrink { get; set; } = [];

    public bool isEnergyDrinkAttivo { get; private set; }

    public Tagliaerba tagliaErba { get; set; } = null!;

    public AudioClip suonoCoronaPresa { get; set; } = null!;

    public AudioClip Cheer { get; set; } = null!;

    public SplitScreen Views { get; set; } = null!;

    /// <summary>Wants his crown back.</summary>
    public Eyes King { get; set; } = null!;

    public GiocatoreKingYard this[Side side] => side == Side.Red ? giocatoreRosso : giocatoreBlu;

    public GiocatoreKingYard PrendiGiocatoreInverso(GiocatoreKingYard giocatore) => this[giocatore.Side.Other];

    public float PrendiDistanzaGiocatori() => Vector2.Distance(giocatoreRosso.Place, giocatoreBlu.Place);

    public void PrendiEnergyDrink()
    {
        isEnergyDrinkAttivo = false;
        energyDrink.Scompari();
    }

    public void Reach(GiocatoreKingYard player, TipoPowerUp thing) => TakeInRandomOrder(() => Take(player, thing));

    public void Crown(GiocatoreKingYard player)
    {
        corona.HopTo(player);
        suonoCoronaPresa.Play();
        player.Figure.Eyes.Show(Mood.Hooray);
        King.Show(Mood.Ouch);
    }

    public void Score(GiocatoreKingYard player)
    {
        if (AddPoints(player.Side)) EndMatch(LastMoment);
    }

    /// <summary>In both views.</summary>
    public void ShowCrash(Vector2 place)
    {
        foreach (var side in Enum.GetValues<Side>())
        {
            VFXManager.Instance!.Esplosione(
                TipoImpatto.Radiale, Views.InFront(side, place.ToVector3()), -Vector3.UnitZ, Vector3.UnitY, Color.Black, 1, 100);
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        randomizerPosizioniEnergyDrink = new RandomizerNonRipete(0, posizioniEnergyDrink.Length);
    }

    protected override void OnFrame()
    {
        timerInvincibilita -= Clock.Delta;
        if (isEnergyDrinkAttivo) return;
        timerEnergyDrink += Clock.Delta;
        if (timerEnergyDrink < tempoEnergyDrink) return;
        timerEnergyDrink = 0;
        isEnergyDrinkAttivo = true;
        energyDrink.Transform.Position2D = posizioniEnergyDrink[randomizerPosizioniEnergyDrink.Estrai()];
        energyDrink.Appari();
    }

    protected override void OnPhysicsStep()
    {
        if (!canTap || timerInvincibilita > 0 || corona.Wearer is not { } king) return;
        if (PrendiDistanzaGiocatori() < 2 * king.raggioGiocatore) Steal(king, PrendiGiocatoreInverso(king));
    }

    protected override void OnMatchEnded(Side? winner)
    {
        Celebrate(winner);
        if (winner is { } king) Coronate(this[king]);
    }

    private void Take(GiocatoreKingYard player, TipoPowerUp thing)
    {
        if (thing == TipoPowerUp.Corona && corona.Wearer is null) Crown(player);
        if (thing == TipoPowerUp.EnergyDrink && isEnergyDrinkAttivo)
        {
            player.Velocizzati();
            PrendiEnergyDrink();
        }
    }

    private Vector3 WordPlace(GiocatoreKingYard player, float lowest) =>
        Views.InFront(player.Side, new Vector3(player.Place.X, MathF.Max(player.Place.Y - WordDrop, lowest), 0));

    private void Coronate(GiocatoreKingYard winner)
    {
        corona.Triumph(winner);
        Cheer.Play();
        Effects.Confetti(Views.InFront(winner.Side, winner.Head.Position), PaperSize);
        Effects.Announce(WordPlace(winner, LowestCrowned), Crowned, winner.Side.Colors, WordSize);
    }

    private void Steal(GiocatoreKingYard king, GiocatoreKingYard thief)
    {
        timerInvincibilita = tempoInvincibilita;
        king.PrendiDanno(king.potenzaDannoGiocatore * Vector2.Normalize(king.Place - thief.Place));
        Crown(thief);
        ShowCrash((king.Place + thief.Place) / 2);
        Effects.FloatingText(WordPlace(king, LowestBonk), Bonk, Palette.Sun, size: 2.6f);
    }
}
