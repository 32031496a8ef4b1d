using Corvane.Lumira.Pizza;
using static Corvane.Lumira.Pizza.IngredientePizza;

/// <summary>Looks at each topping of the order twice, fills the places from the near ones to the far ones, and rings. What was overlooked is guessed.</summary>
[Plays("16_PIZZA")]
internal sealed class PizzaPerson(Seat seat) : Person(seat)
{
    private TipoIngredientePizza[] order = [];
    private TipoIngredientePizza[] remembered = [];

    private static ControllerPizza Kitchen => Game.Get<ControllerPizza>()!;

    /// <summary>To find the right bowl.</summary>
    protected override float Thinking => 0.5f;

    private Pizza Mine => Side == Side.Red ? Kitchen.pizzaRossa : Kitchen.pizzaBlu;

    protected override void Watch()
    {
        if (Mine.IsPizzaPiena()) Tap(Pixel(Mine.campanello.Owner));
    }

    protected override void Choose()
    {
        if (order != Kitchen.ingredientiMemory)
        {
            order = Kitchen.ingredientiMemory;
            remembered = [.. order.Select(kind => Notices() || Notices() ? kind : Random.Pick(ControllerPizza.Shelf))];
        }

        // The last place is the one beside the bell.
        var place = Enumerable.Range(0, order.Length)
            .Where(place => Mine.ingredientiSullaPizza[place] is null)
            .MinBy(place => MathF.Abs(Mine.posizioni[place].Position.Y));
        Hand.Drag(Pixel(Kitchen.ContainerOf(remembered[place])), Pixel(Mine.posizioni[place].Owner));
    }
}
