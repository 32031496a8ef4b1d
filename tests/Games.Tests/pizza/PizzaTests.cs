using Corvane.Lumira.Pizza;
using static Corvane.Lumira.Pizza.IngredientePizza;
using static Match;

/// <summary>Orders made by fingers that drag toppings.</summary>
public class PizzaTests
{
    private static ControllerPizza game = null!;

    [Theory]
    [InlineData(4, 3, 1, 0)]
    [InlineData(4, 0, 4, 0)]
    [InlineData(1, 3, 0, 2)]
    [InlineData(4, 4, 0, 0)]
    [InlineData(0, 0, 0, 0)]
    public void WhoeverHasMoreRightPlacesScoresTheDifference(int redRight, int blueRight, int redPoints, int bluePoints)
    {
        Start(cpu: false);
        game.punteggioPerVincere = 5;
        Make(game.pizzaRossa, redRight);
        Make(game.pizzaBlu, blueRight);
        Assert.Equal((redRight, blueRight), (Right(game.pizzaRossa), Right(game.pizzaBlu)));

        Ring(game.pizzaBlu);
        Assert.False(game.canTap);
        Play(6);
        Assert.Equal((redPoints, bluePoints), (game.punteggioRosso, game.punteggioBlu));

        PlayUntil(() => game.canTap);
        Assert.All([game.pizzaRossa, game.pizzaBlu], pizza => Assert.All(pizza.ingredientiSullaPizza, Assert.Null));
    }

    [Fact]
    public void ToppingsAreReplacedMovedAndThrownAwayOnEitherPizza()
    {
        Start(cpu: false);
        var (mine, other) = (game.pizzaRossa, game.pizzaBlu);
        Drag(BowlOf(TipoIngredientePizza.Basilico), other.posizioni[1]);
        Drag(BowlOf(TipoIngredientePizza.Acciuga), other.posizioni[1]);
        Assert.Equal(TipoIngredientePizza.Acciuga, other.ingredientiSullaPizza[1]!.tipoIngrediente);

        Drag(other.posizioni[1], mine.posizioni[2]);
        Assert.Null(other.ingredientiSullaPizza[1]);
        Assert.Equal(TipoIngredientePizza.Acciuga, mine.ingredientiSullaPizza[2]!.tipoIngrediente);

        Drag(mine.posizioni[2], mine.Cook.Transform);
        Assert.Null(mine.ingredientiSullaPizza[2]);
        Assert.Empty(Scenes.FindAll<IngredientePizza>());
    }

    /// <summary>Whoever looks for the way with the keys would lose the round.</summary>
    [Fact]
    public void TheGloveFindsTheBellOnceThereIsSomethingToServe()
    {
        Start(cpu: false);
        var bell = game.pizzaRossa.campanello.Owner;
        var hand = Scenes.FindAll<HopKeys>().First(hand => hand.Side == Side.Red);
        foreach (var key in (ReadOnlySpan<Key>)[Key.S, Key.D, Key.S]) Press(key);
        Assert.NotEqual(bell, hand.Choice);
        Drag(BowlOf(TipoIngredientePizza.Salame), game.pizzaRossa.posizioni[0]);
        Press(Key.S);
        Assert.Equal(bell, hand.Choice);
    }

    /// <summary>From there the bell is nearer than any bowl.</summary>
    [Fact]
    public void TheGloveThatPutsDownAToppingGoesBackToTheBowls()
    {
        Start(cpu: false);
        Drag(BowlOf(TipoIngredientePizza.Salame), game.pizzaRossa.posizioni[0]);
        var hand = Scenes.FindAll<HopKeys>().First(hand => hand.Side == Side.Red);
        Keyboard.Press(Key.Space);
        Play(0.1f);
        foreach (var key in (ReadOnlySpan<Key>)[Key.S, Key.S, Key.D]) Press(key);
        Play(0.3f);
        Keyboard.Release(Key.Space);
        Play(0.1f);
        Assert.NotNull(game.pizzaRossa.ingredientiSullaPizza[3]);
        Assert.Contains(hand.Choice!.Transform, game.contenitoriIngredienti.Select(bowl => bowl.Transform));
    }

    [Fact]
    public void AFingerLosesWhatItCarriesWhenTheBellRings()
    {
        Start(cpu: false);
        Fingers.Press(2, Pixel(BowlOf(TipoIngredientePizza.Salame)));
        Play(0.1f);
        Assert.Single(game.listaCoppieToccoIngredienti);
        Ring(game.pizzaRossa);
        Fingers.Move(2, Pixel(game.pizzaRossa.posizioni[0]));
        Play(0.1f);
        Fingers.Release(2);
        Play(0.1f);
        Assert.Empty(Scenes.FindAll<IngredientePizza>());
    }

    [Fact]
    public void TheComputerMakesTheWholeOrderAndRings()
    {
        Start(cpu: true);
        PlayUntil(() => !game.canTap, atMost: 15);
        Assert.Equal(4, Right(game.pizzaBlu));
    }

    [Fact]
    public void TheComputerRingsAlsoWhenSomebodyElseFillsItsLastPlace()
    {
        Start(cpu: true);
        PlayUntil(() => game.CPU_ingredienteInMano && game.indicePosizione == 3);
        Drag(BowlOf(TipoIngredientePizza.Acciuga), game.pizzaBlu.posizioni[3]);
        PlayUntil(() => !game.canTap, atMost: 5);
    }

    [Fact]
    public void TheComputerLosesWhatItCarriesWhenTheBellRingsAndPlaysOn()
    {
        Start(cpu: true);
        PlayUntil(() => game.CPU_ingredienteInMano && IsOverItsPlace());
        Ring(game.pizzaRossa);
        Assert.All(game.pizzaBlu.ingredientiSullaPizza, Assert.Null);
        PlayUntil(() => game.canTap);
        Assert.False(game.CPU_ingredienteInMano);
        PlayUntil(() => game.pizzaBlu.ingredientiSullaPizza[0] is not null, atMost: 4);
    }

    private static bool IsOverItsPlace() =>
        Vector2.Distance(game.toccoCPU.Transform.Position2D, game.pizzaBlu.posizioni[game.indicePosizione].Position2D) < game.raggioIncavoPizza;

    private static void Start(bool cpu)
    {
        game = Open<ControllerPizza>("16_PIZZA", cpu);
        PlayUntil(() => game.inizializzato && game.canTap);
    }

    /// <summary>Fills all places, so many of them as ordered.</summary>
    private static void Make(Pizza pizza, int right)
    {
        for (var place = 0; place < 4; place++)
        {
            var ordered = game.ingredientiMemory[place];
            Drag(BowlOf(place < right ? ordered : ControllerPizza.Shelf.First(kind => kind != ordered)), pizza.posizioni[place]);
        }
    }

    private static int Right(Pizza pizza) => pizza.CalcolaCorrettezza(game.ingredientiMemory);

    private static Transform BowlOf(TipoIngredientePizza kind) => game.ContainerOf(kind).Transform;

    private static void Ring(Pizza pizza) => Tap(pizza.campanello.Position);

    private static void Drag(Transform from, Transform to)
    {
        Fingers.Press(1, Pixel(from));
        Play(0.05f);
        Fingers.Move(1, Pixel(to));
        Play(0.05f);
        Fingers.Release(1);
        Play(0.05f);
    }

    private static Vector2 Pixel(Transform place) => Camera.Main!.WorldToScreen(place.Position);
}
