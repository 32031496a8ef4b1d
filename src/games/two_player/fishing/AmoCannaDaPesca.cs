namespace Corvane.Lumira.Fishing;

/// <summary>A hook, with a painted lady fish on it. A jellyfish that touches it gives its bear a shock.</summary>
public sealed class AmoCannaDaPesca : Component
{
    /// <summary>Seconds from one shock to the next.</summary>
    private const float Immunity = 2;

    private const float WinkLength = 0.22f;

    public CannaDaPesca canna { get; set; } = null!;

    public float timerImmunita { get; private set; }

    public bool immune { get; private set; }

    /// <summary>Covers the painted eye.</summary>
    public SceneObject Lid { get; set; } = null!;

    /// <summary>Shows from how far fish see it.</summary>
    public SceneObject Reach { get; set; } = null!;

    public void Scossa()
    {
        if (canna.isLanciando || immune) return;
        immune = true;
        timerImmunita = 0;
        canna.Scossa();
    }

    /// <summary>Bats its lashes.</summary>
    public void Wink()
    {
        Lid.Active = true;
        TarselTween.DelayedCall(Lid, () => Lid.Active = false, WinkLength);
    }

    protected override void OnFrame()
    {
        Reach.Active = canna is { IsOut: true, isLanciando: false };
        if (!immune) return;
        timerImmunita += Clock.Delta;
        if (timerImmunita < Immunity) return;
        immune = false;
        timerImmunita = 0;
    }

    protected override void OnTriggerStayed(Collider2D other)
    {
        if (other.Owner.Get<Medusa>() is not null) Scossa();
    }
}
