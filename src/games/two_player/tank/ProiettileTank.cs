namespace Corvane.Lumira.Tank;

/// <summary>A cork on its way. It bursts on whatever it meets.</summary>
public sealed class ProiettileTank : Component
{
    private const float GrowingTime = 0.2f;

    private Box limitiMondo = null!;

    /// <summary>Units a second.</summary>
    public float velocita { get; set; }

    public AudioClip suonoProiettileRotto { get; set; } = null!;

    public Transform limiteAltoDestra { get; set; } = null!;

    public Transform limiteBassoSinistra { get; set; } = null!;

    public void Esplodi(float dimensioneEsplosione)
    {
        VFXManager.Instance!.Esplosione(
            TipoImpatto.RadialePiccolo, Transform.Position, Vector3.UnitZ, Vector3.UnitY, Color.Black, dimensioneEsplosione, 100);
        Disattiva();
    }

    public void Disattiva()
    {
        TarselTween.Cancella(Owner);
        Owner.Active = false;
        Transform.LocalScale = Vector3.Zero;
    }

    protected override void OnCreated() => limitiMondo = new Box(limiteAltoDestra, limiteBassoSinistra);

    protected override void OnEnabled() => TarselTween.Scala(Owner, 1, GrowingTime).SetFrom(0);

    protected override void OnFrame()
    {
        Transform.Position += velocita * Clock.Delta * Transform.Up;
        if (limitiMondo.IsPositionOutside(Transform.Position)) Disattiva();
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        // A tank that was hit sees to it.
        if (other.Owner.Get<Tank>() is not null) return;
        if (other.Owner.Tag == "Proiettile") suonoProiettileRotto.Play(volume: 0.5f);
        Esplodi(0.2f);
    }
}
