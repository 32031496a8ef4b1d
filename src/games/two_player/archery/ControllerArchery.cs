/*
 * Runs the match as a chain of rounds: a random schema sets out its hens and fills both quivers,
 * and the round ends when the hats are gone, both quivers are empty or the wait has grown too
 * long. Arrows report in through Reach, Count and FrecciaLanciata, hens through their schema and
 * BersaglioDistrutto. All these ways out meet in FineSchema, which lets one change run at a time
 * and none after the match is won. The change itself is a coroutine that clears the old round
 * before it starts the next.
 */
using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Archery;

/// <summary>
/// Two bows shoot at the same hens. Each hat is a point for whoever takes it. When no hat or no arrow is left, other hens
/// come.
/// </summary>
public sealed class ControllerArchery : LevelController
{
    private const float VictoryDelay = 1;
    private const float PauseAroundChange = 0.3f;
    private const int HatTrick = 3;

    /// <summary>Seconds after which nobody waits any longer for somebody who doesn't shoot.</summary>
    private const float Patience = 10;

    private static readonly StringaTradotta HatTrickWord = new("Hat trick!");

    /// <summary>
    /// Seconds during which at least one quiver has been empty; an arrow that ends its flight sets
    /// it back to 0, so the full patience counts from the last one.
    /// </summary>
    private float waited;

    public SchemaArchery[] schemi { get; set; } = [];

    public ArcoArchery arcoRosso { get; set; } = null!;

    public ArcoArchery arcoBlu { get; set; } = null!;

    public AudioClip[] suonoBersaglio { get; set; } = [];

    public AudioClip HatTrickSound { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

    /// <summary>Hens that still have their hats.</summary>
    public int bersagliInCampo { get; private set; }

    public SchemaArchery? schemaAttivo { get; private set; }

    public bool isCambiandoSchema { get; private set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (Side.Blue.IsComputer) arcoBlu.ImpostaCPU();
        Run(CoroutineStart());
    }

    protected override void Initialize()
    {
        base.Initialize();
        arcoRosso.ShowHowToDraw();
        if (!Side.Blue.IsComputer) arcoBlu.ShowHowToDraw();
    }

    /// <summary>An arrow is at a hen.</summary>
    public void Reach(BersaglioArchery hen, FrecciaArchery arrow) => TakeInRandomOrder(() =>
    {
        // Tested inside the callback and not before it, because another arrow may have taken the
        // hat by the time this one's turn comes.
        if (hen.IsStanding) arrow.Take(hen);
    });

    /// <summary>A hat is off.</summary>
    public void BersaglioDistrutto(Giocatore giocatore)
    {
        if (AddPoints(giocatore.Side)) EndMatch(VictoryDelay);
        suonoBersaglio.Play();
        bersagliInCampo--;
        if (bersagliInCampo <= 0) FineSchema();
    }

    /// <summary>An arrow has taken one more hat along.</summary>
    public void Count(int hats, FrecciaArchery arrow)
    {
        // The count rises by one per hat, so the test for exactly 3 cheers once per flight: hats 1
        // and 2 are too few, and a fourth passes silently.
        if (hats != HatTrick) return;
        HatTrickSound.Play();
        Camera.Shake();
        arrow.owner.Archer.Eyes.Show(Mood.Hooray, seconds: 1);
        (arrow.owner == arcoRosso ? arcoBlu : arcoRosso).Archer.Eyes.Show(Mood.Ouch, seconds: 1);
        // Scaling the position by 0.6 moves the text from the bow towards the world's origin: a
        // bow 2.95 away gets its words at about 1.77.
        Effects.FloatingText(0.6f * arrow.owner.Transform.Position, HatTrickWord, arrow.giocatore.Side.Colors, size: 0.85f);
    }

    /// <summary>An arrow has come to its end.</summary>
    public void FrecciaLanciata()
    {
        waited = 0;
        if (arcoRosso.munizioni < 1 && arcoBlu.munizioni < 1) FineSchema();
    }

    protected override void OnFrame()
    {
        // Before the first round schemaAttivo is null, and empty quivers then don't count as
        // waiting. One empty quiver is enough to start the clock, whichever bow it belongs to.
        var isOneEmpty = schemaAttivo is not null && (arcoRosso.munizioni == 0 || arcoBlu.munizioni == 0);
        waited = isOneEmpty ? waited + Clock.Delta : 0;
        if (waited > Patience) FineSchema();
    }

    protected override void OnMatchEnded(Side? winner) => Celebrate(winner);

    private IEnumerator CoroutineStart()
    {
        yield return Wait.PlaySeconds(1);
        IniziaSchema();
    }

    private void IniziaSchema()
    {
        schemaAttivo = TarselFramework.RandomElemento(schemi)!;
        schemaAttivo.Imposta();
        // Counts the whole list at once, although Imposta brings the hens back one per frame.
        bersagliInCampo = schemaAttivo.listaBersagli.Length;
        arcoRosso.RiempiFaretra(schemaAttivo.munizioni);
        arcoBlu.RiempiFaretra(schemaAttivo.munizioni);
    }

    private void FineSchema()
    {
        // Several causes can call this for the same round, such as the last hat and the last
        // arrow, and OnFrame repeats it each frame once patience is over.
        if (isCambiandoSchema || gameWon) return;
        arcoRosso.LasciaTouchable();
        arcoBlu.LasciaTouchable();
        Run(CambiaSchema());
    }

    private IEnumerator CambiaSchema()
    {
        isCambiandoSchema = true;
        yield return Wait.PlaySeconds(PauseAroundChange);
        arcoRosso.SvuotaFaretra();
        arcoBlu.SvuotaFaretra();
        schemaAttivo!.DisattivaBersagli();
        yield return Wait.PlaySeconds(PauseAroundChange);
        IniziaSchema();
        // Falls after IniziaSchema has refilled the quivers, so that the emptied ones can't set
        // off another change; the whole swap takes 2 × 0.3 = 0.6 seconds.
        isCambiandoSchema = false;
    }
}
