namespace Corvane.Lumira.KingYard;

/// <summary>Marks what happens to whoever touches it.</summary>
public sealed class PowerUpYard : Component
{
    public TipoPowerUp tipoPowerUp { get; set; }
}
