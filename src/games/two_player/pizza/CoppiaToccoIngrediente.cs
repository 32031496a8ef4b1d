namespace Corvane.Lumira.Pizza;

/// <summary>Which finger carries which topping.</summary>
public sealed record CoppiaToccoIngrediente(Tocco Tocco, IngredientePizza Topping);
