/*
 * One target of a round: it stands while its object and collider are on, and a hit ends that at
 * once, pays the shooter through schema and fades the figure out a moment later.
 */
namespace Corvane.Lumira.Archery;

/// <summary>A hen with a hat. It leaves without it.</summary>
public sealed class BersaglioArchery : Component
{
    private const float TimeToBeSeenBald = 0.35f;

    public SchemaArchery schema { get; set; } = null!;

    public Collider2D myCollider { get; set; } = null!;

    public Transizione transizione { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public SpriteRenderer Hat { get; set; } = null!;

    public bool IsStanding => Owner.Active && myCollider.Enabled;

    public void Colpito(Giocatore giocatore)
    {
        // Comes first because IsStanding reads it: a second arrow in the same moment then fails
        // the test in ControllerArchery.Reach and can't score this hat again.
        myCollider.Enabled = false;
        Hat.Owner.Active = false;
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, Hat.Transform.Position, Color.Black, 0.2f, 100);
        Figure.Eyes.Mood = Mood.Ouch;
        schema.BersaglioColpito(giocatore);
        TarselTween.DelayedCall(Owner, () => transizione.Scompari(), TimeToBeSeenBald);
    }

    public void Resetta()
    {
        // Undoes what Colpito switched off, so that the same hen can serve in a later round.
        myCollider.Enabled = true;
        Hat.Owner.Active = true;
        Figure.Eyes.Mood = Mood.Awake;
        transizione.Appari();
    }

    /// <summary>Something flies past.</summary>
    public void Duck()
    {
        if (Owner.Active) Figure.Squash();
    }

    /// <summary>It knows foxes.</summary>
    protected override void OnFirstFrame() => Figure.Eyes.Lids = Palette.Shell.Shade;
}
