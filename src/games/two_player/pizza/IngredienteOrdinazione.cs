using static Corvane.Lumira.Pizza.IngredientePizza;

namespace Corvane.Lumira.Pizza;

/// <summary>A topping as the order shows it.</summary>
public sealed class IngredienteOrdinazione : Component
{
    /// <summary>By kind.</summary>
    public Sprite[] listaSprite { get; set; } = [];

    public SpriteRenderer sprite { get; set; } = null!;

    public void PosizionaIngrediente(TipoIngredientePizza tipo)
    {
        sprite.Sprite = listaSprite[(int)tipo];
        Transform.LocalAngle = Randomness.Range(-180f, 180f);
    }
}
