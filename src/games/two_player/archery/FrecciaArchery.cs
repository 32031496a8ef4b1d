namespace Corvane.Lumira.Archery;

/// <summary>An arrow. It flies on through all hens, and takes their hats along.</summary>
public sealed class FrecciaArchery : Component
{
    private int hats;

    /// <summary>How far it flies, in units of the world.</summary>
    public float distanza { get; set; } = 10;

    public Curve curvaSparo { get; set; } = null!;

    public ArcoArchery owner { get; set; } = null!;

    public Transizione transizione { get; set; } = null!;

    /// <summary>Where hats hang on it, from the tip on.</summary>
    public SpriteRenderer[] Hats { get; set; } = [];

    public Giocatore giocatore => owner.giocatore;

    public void Lancia(float velocita) =>
        TarselTween.Muovi(Owner, Transform.Position + Transform.Up * distanza, velocita)
            .SetCurvaAnimazione(curvaSparo)
            .SetRunOnFixedUpdate()
            .SetOnComplete(Disattiva);

    /// <summary>Takes a hen's hat along.</summary>
    public void Take(BersaglioArchery target)
    {
        if (hats < Hats.Length)
        {
            Hats[hats].Sprite = target.Hat.Sprite;
            Hats[hats].Owner.Active = true;
        }

        hats++;
        target.Colpito(giocatore);
        owner.controller.Count(hats, this);
    }

    protected override void OnEnabled()
    {
        hats = 0;
        foreach (var hat in Hats) hat.Owner.Active = false;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<BersaglioArchery>() is { } target) owner.controller.Reach(target, this);
    }

    private void Disattiva()
    {
        transizione.Scompari();
        owner.controller.FrecciaLanciata();
    }
}
