using Corvane.Lumira.Pizza;
using static Corvane.Lumira.Pizza.IngredientePizza;

/// <summary>Looks at each topping of the order twice, fills the places one by one, and rings. What was overlooked is guessed.</summary>
[Plays("8_PIZZA")]
internal sealed class PizzaPerson(Seat seat) : Person(seat)
{
    private TipoIngredientePizza[] order = [];
    private TipoIngredientePizza[] remembered = [];

    private static ControllerPizza Kitchen => Game.Get<ControllerPizza>()!;

    protected override void Choose()
    {
        if (order != Kitchen.ingredientiMemory)
        {
            order = Kitchen.ingredientiMemory;
            remembered = [.. order.Select(kind => Notices() || Notices() ? kind : Random.Pick(ControllerPizza.Shelf))];
        }

        var pizza = Side == Side.Red ? Kitchen.pizzaRossa : Kitchen.pizzaBlu;
        var place = Array.IndexOf(pizza.ingredientiSullaPizza, null);
        if (place < 0) Tap(Pixel(pizza.campanello));
        else Hand.Drag(Pixel(Kitchen.ContainerOf(remembered[place])), Pixel(pizza.posizioni[place]));
    }
}
