namespace Corvane.Lumira.Beyblade;

/// <summary>Two spinning tops on a drum. Who falls off gives the other a point, and comes back in the middle.</summary>
public sealed class ControllerBeyBlade : ControllerLivello
{
    /// <summary>Seconds from GO until the computer begins to steer.</summary>
    private const float HeadStart = 1;

    /// <summary>Seconds after which the match is over, for two who never dare.</summary>
    private const float MatchLength = 90;

    /// <summary>Seconds until clashes throw twice as hard as at GO.</summary>
    private const float HeatingTime = 70;

    private float begunAt;

    /// <summary>Blue.</summary>
    public Beyblade giocatoreNORD { get; set; } = null!;

    /// <summary>Red.</summary>
    public Beyblade giocatoreSUD { get; set; } = null!;

    public AudioClip[] suoniClang { get; set; } = [];

    public Drum Drum { get; set; } = null!;

    /// <summary>How much harder clashes throw than at GO: two careful ones come to an end, too.</summary>
    public float Heat => 1 + (Clock.Now - begunAt) / HeatingTime;

    public Beyblade RivalOf(Beyblade top) => top == giocatoreSUD ? giocatoreNORD : giocatoreSUD;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        giocatoreNORD.CPU = CPU;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Drum.Flash();
        TarselTween.DelayedCall(Owner, giocatoreNORD.DrawStrength, HeadStart);
        StartClock(MatchLength);
        begunAt = Clock.Now;
    }

    /// <summary>The arena's volume is on this object.</summary>
    protected override void OnTriggerLeft(Collider3D other)
    {
        if (other.Owner.Tag == giocatoreSUD.Owner.Tag) giocatoreSUD.Muori();
        else if (other.Owner.Tag == giocatoreNORD.Owner.Tag) giocatoreNORD.Muori();
    }
}
