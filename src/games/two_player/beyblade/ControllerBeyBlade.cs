namespace Corvane.Lumira.Beyblade;

/// <summary>Two spinning tops on a drum. Who falls off gives the other a point, and comes back in the middle.</summary>
public sealed class ControllerBeyBlade : ControllerLivello
{
    /// <summary>Seconds from GO until the computer begins to steer.</summary>
    private const float HeadStart = 1;

    /// <summary>Blue.</summary>
    public Beyblade giocatoreNORD { get; set; } = null!;

    /// <summary>Red.</summary>
    public Beyblade giocatoreSUD { get; set; } = null!;

    public AudioClip[] suoniClang { get; set; } = [];

    public Drum Drum { get; set; } = null!;

    public Beyblade RivalOf(Beyblade top) => top == giocatoreSUD ? giocatoreNORD : giocatoreSUD;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        giocatoreNORD.CPU = Side.Blue.IsComputer;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Drum.Flash();
        TarselTween.DelayedCall(Owner, giocatoreNORD.DrawStrength, HeadStart);
    }

    /// <summary>The arena's volume is on this object.</summary>
    protected override void OnTriggerLeft(Collider3D other)
    {
        if (other.Owner.Tag == giocatoreSUD.Owner.Tag) giocatoreSUD.Muori();
        else if (other.Owner.Tag == giocatoreNORD.Owner.Tag) giocatoreNORD.Muori();
    }
}
