namespace Corvane.Lumira.Pizza;

/// <summary>A bowl that never runs out of its topping.</summary>
public sealed class ContenitoreIngrediente : Component
{
    public PoolSystem poolIngredienti { get; set; } = null!;

    /// <summary>Gives a topping to the finger; none when too many are about.</summary>
    public IngredientePizza? CreaIngrediente(Tocco tocco, ControllerPizza controller)
    {
        var ingredient = poolIngredienti.Istanzia(tocco.posizioneWorld)?.Get<IngredientePizza>();
        ingredient?.AssegnaTocco(tocco, controller);
        return ingredient;
    }
}
