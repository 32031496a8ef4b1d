namespace Corvane.Lumira.Basket;

/// <summary>Widens a trail by a share, such as that of the height from which a ball falls.</summary>
public sealed class CambiaTrailWidth : Component
{
    private float larghezzaIniziale;

    public TrailRenderer trail { get; set; } = null!;

    /// <summary>What the whole share adds.</summary>
    public float larghezzaFinale { get; set; } = 2;

    public void CambiaWidth(float width) => trail.StartWidth = larghezzaIniziale + larghezzaFinale * width;

    protected override void OnCreated() => larghezzaIniziale = trail.StartWidth;
}
