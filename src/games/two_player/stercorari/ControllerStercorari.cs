using System.Collections;

namespace Corvane.Lumira.Stercorari;

/// <summary>Two beetles want the same ball, each in its own burrow. After every point an elephant brings a fresh one.</summary>
public sealed class ControllerStercorari : ControllerLivello
{
    /// <summary>Seconds from a point to the next ball, and from that to the next round.</summary>
    private const float Delivery = 1;
    private const float Breath = 1;

    /// <summary>From the winning point to the victory screen.</summary>
    private const float LastMoment = 1.5f;

    /// <summary>How high the winner hops, as a share of its head's height.</summary>
    private const float JoyfulHop = 0.5f;

    private bool isResettandoMatch;

    public Stercorario stercorarioRosso { get; set; } = null!;

    public Stercorario stercorarioBlu { get; set; } = null!;

    public PallinaLetame letame { get; set; } = null!;

    /// <summary>Whoever's line the ball crosses scores.</summary>
    public Transform lineaTraguardoRossa { get; set; } = null!;

    public Transform lineaTraguardoBlu { get; set; } = null!;

    public PerSide<Burrow> Burrows { get; set; } = null!;

    public Elephant Elephant { get; set; } = null!;

    /// <summary>Arrows that show until GO who pushes the ball where.</summary>
    public GoalArrow[] Arrows { get; set; } = [];

    public AudioClip suonoFischio { get; set; } = null!;

    public void Punto(Giocatore giocatore)
    {
        suonoFischio.Play();
        canTap = false;
        letame.Blocca();
        Burrows[giocatore.Side].TakeIn(letame.Owner);
        stercorarioRosso.Head.Show(giocatore.IsRosso() ? Mood.Hooray : Mood.Ouch);
        stercorarioBlu.Head.Show(giocatore.IsRosso() ? Mood.Ouch : Mood.Hooray);
        if (AddPoints(giocatore.Side)) EndMatch(LastMoment);
        else ResettaMatch();
    }

    public void ResettaMatch()
    {
        if (!isResettandoMatch) Run(Reset());
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        foreach (var arrow in Arrows) arrow.Leave();
    }

    protected override void OnMatchEnded(Side? winner)
    {
        Celebrate(winner, JoyfulHop);
        var (first, last) = winner == Side.Red ? (stercorarioRosso, stercorarioBlu) : (stercorarioBlu, stercorarioRosso);
        first.StepAside(last.myRigid.Position);
        Elephant.Bury(last.myRigid.Position);
    }

    private IEnumerator Reset()
    {
        isResettandoMatch = true;
        Elephant.Stroll(2 * Delivery);
        yield return Wait.Seconds(Delivery);
        letame.Resetta();
        stercorarioBlu.Resetta();
        stercorarioRosso.Resetta();
        yield return Wait.Seconds(Breath);
        canTap = true;
        isResettandoMatch = false;
    }
}
