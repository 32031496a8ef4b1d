using static Corvane.Lumira.Pizza.IngredientePizza;

namespace Corvane.Lumira.Pizza;

/// <summary>
/// An order is shown and taken away; then both sides make it from memory, out of the same bowls. When either bell rings,
/// whoever has more right places scores the difference.
/// </summary>
public sealed partial class ControllerPizza : ControllerLivello
{
    private const int Places = 4;

    /// <summary>How high the cooks hop: they have little room.</summary>
    private const float CooksHop = 0.3f;

    public float velocitaToccoCPU { get; private set; } = 10;

    /// <summary>The computer's finger at full strength: the larger, the faster it gets near its target.</summary>
    public float velocitaToccoCPUIniziale { get; set; } = 6;

    /// <summary>How near a press must be to a bowl.</summary>
    public float raggioContenitore { get; set; } = 1;

    /// <summary>Seconds for which the order stays, and half a second more.</summary>
    public float tempoOrdinazione { get; set; } = 1;

    /// <summary>How near a press must be to a place to take what lies there.</summary>
    public float raggioIngrediente { get; set; }

    /// <summary>How near a topping must be dropped to a place.</summary>
    public float raggioIncavoPizza { get; set; }

    public Curve curvaEntrataPiatto { get; set; } = null!;

    public Curve curvaUscitaPiatto { get; set; } = null!;

    /// <summary>What is ordered, by place.</summary>
    public TipoIngredientePizza[] ingredientiMemory { get; private set; } = [];

    public SpriteRenderer[] crostoni { get; set; } = [];

    public SpriteRenderer[] inner { get; set; } = [];

    /// <summary>By style of pizza.</summary>
    public Color[] coloriCrostone { get; set; } = [];

    public Color[] coloriInner { get; set; } = [];

    /// <summary>The styles take turns.</summary>
    public int tipoPizza { get; private set; }

    public Camera telecamera { get; set; } = null!;

    public IngredienteOrdinazione[] ingredientiOrdinazione { get; set; } = [];

    /// <summary>Holds the bowls.</summary>
    public Transform piattoIngredienti { get; set; } = null!;

    /// <summary>Where the tray and the order are out of sight.</summary>
    public Transform posizionePiattoIngredientiFuori { get; set; } = null!;

    public Transform posizionePiattoIngredientiDentro { get; set; } = null!;

    public Touchable triggerTouchable { get; set; } = null!;

    public AudioClip suonoOrdinazione { get; set; } = null!;

    public AudioClip suonoVittoria { get; set; } = null!;

    public AudioClip suonoPareggio { get; set; } = null!;

    public AudioClip suonoPiatto { get; set; } = null!;

    public AudioClip suonoIngredientePosizionato { get; set; } = null!;

    public AudioClip suonoIngredientePreso { get; set; } = null!;

    public AudioClip suonoIngredienteButtato { get; set; } = null!;

    public Particles particelleDistruzione { get; set; } = null!;

    public Particles particelleVittoria { get; set; } = null!;

    /// <summary>The order, and who holds it up.</summary>
    public Transform foglioOrdinazione { get; set; } = null!;

    public Walrus Guest { get; set; } = null!;

    public Pizza pizzaRossa { get; set; } = null!;

    public Pizza pizzaBlu { get; set; } = null!;

    /// <summary>In the order of <see cref="Shelf"/>.</summary>
    public ContenitoreIngrediente[] contenitoriIngredienti { get; set; } = [];

    /// <summary>The kinds as the bowls hold them.</summary>
    public static TipoIngredientePizza[] Shelf { get; } =
    [
        TipoIngredientePizza.Pomodoro, TipoIngredientePizza.Fungo, TipoIngredientePizza.Basilico,
        TipoIngredientePizza.Mozzarella, TipoIngredientePizza.Acciuga, TipoIngredientePizza.Salame,
    ];

    public List<CoppiaToccoIngrediente> listaCoppieToccoIngredienti { get; } = [];

    private IEnumerable<Pizza> Pizzas => [pizzaRossa, pizzaBlu];

    public ContenitoreIngrediente ContainerOf(TipoIngredientePizza kind) => contenitoriIngredienti[Array.IndexOf(Shelf, kind)];

    public Pizza PizzaOf(Giocatore giocatore) => giocatore.IsRosso() ? pizzaRossa : pizzaBlu;

    public ContenitoreIngrediente? BowlAt(Vector2 point) =>
        Array.Find(contenitoriIngredienti, bowl => Vector2.Distance(bowl.Transform.Position2D, point) < raggioContenitore);

    /// <summary>
    /// Where a hand can go now: with a topping to a place on either pizza, else to a bowl or, once something lies on its pizza, to
    /// its bell. From where it lets go it comes back to a bowl, also where the bell is nearer.
    /// </summary>
    public IEnumerable<SceneObject> WithinReach(ChoosingKeys hand)
    {
        if (!canTap) return [];
        var places = Pizzas.SelectMany(pizza => pizza.posizioni).Select(place => place.Owner);
        if (hand.IsTouching) return places;
        var bowls = contenitoriIngredienti.Select(bowl => bowl.Owner);
        var pizza = PizzaOf(hand.Side.Giocatore);
        var bell = pizza.campanello.Owner;
        if (pizza.IsEmpty || places.Contains(hand.Choice)) return bowls;

        // Until the pizza is full, only the bowl beside it leads to the bell. Else whoever sets out for the pizza a blink before they
        // take hold of a topping would ring.
        return pizza.IsPizzaPiena() || hand.Choice == bell || hand.Choice == NearestTo(bell, bowls) ? bowls.Append(bell) : bowls;
    }

    /// <summary>A finger takes a topping, from a bowl or from the pizza of that half.</summary>
    public void OnPress(Tocco tocco)
    {
        if (!canTap) return;
        var point = tocco.posizioneWorld.ToVector2();
        var ingredient = BowlAt(point) is { } bowl ? bowl.CreaIngrediente(tocco, this) : TakeFromPizza(tocco, point);
        if (ingredient is null) return;
        listaCoppieToccoIngredienti.Add(new CoppiaToccoIngrediente(tocco, ingredient));
        suonoIngredientePreso.Play();
        ScatterFlour(ingredient.Transform.Position);
        foreach (var pizza in Pizzas) pizza.Cook.Eyes.Target = ingredient.Transform;
    }

    /// <summary>It lets go. Nothing keeps a topping from the other side's pizza.</summary>
    public void OnRelease(Tocco tocco)
    {
        var pair = listaCoppieToccoIngredienti.FindLast(pair => pair.Tocco == tocco);
        if (pair is null) return;
        listaCoppieToccoIngredienti.Remove(pair);
        var point = tocco.posizioneWorld.ToVector2();
        if (tocco.wasTakenAway || !PizzaAt(point).AggiungiIngrediente(pair.Topping, point, raggioIncavoPizza)) pair.Topping.Distruggi(usaSuono: true);
    }

    public void CalcolaDifficolta() => velocitaToccoCPU = velocitaToccoCPUIniziale * difficoltaCalcolata;

    public void ScatterFlour(Vector3 position) => PlayAt(particelleDistruzione, position);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        NascondiTutto();
        pizzaBlu.partiDaColorare.ColoraBlu();
        pizzaRossa.partiDaColorare.ColoraRosso();
        tipoPizza = Randomness.Range(0, 2);
        toccoCPU.Owner.Active = Side.Blue.IsComputer;
        CalcolaDifficolta();
    }

    protected override void OnMatchEnded(Side? winner) => Celebrate(winner, CooksHop);

    protected override void Inizializza()
    {
        base.Inizializza();
        Run(EntraOrdinazioneCoroutine());
    }

    private static void PlayAt(Particles effect, Vector3 position)
    {
        effect.Transform.Position = position;
        effect.Play();
    }

    private static SceneObject NearestTo(SceneObject bell, IEnumerable<SceneObject> bowls) =>
        bowls.MinBy(bowl => Vector2.Distance(bowl.Transform.Position2D, bell.Transform.Position2D))!;

    private Pizza PizzaAt(Vector2 point) => point.Y > 0 ? pizzaBlu : pizzaRossa;

    private IngredientePizza? TakeFromPizza(Tocco tocco, Vector2 point)
    {
        var pizza = PizzaAt(point);
        if (pizza.CercaIngrediente(point, raggioIngrediente) is not { } ingredient) return null;
        pizza.TogliIngrediente(ingredient);
        ingredient.AssegnaTocco(tocco, this);
        return ingredient;
    }

    private void NascondiTutto()
    {
        var outside = posizionePiattoIngredientiFuori.Position;
        foglioOrdinazione.Position = piattoIngredienti.Position = outside;
        foreach (var pizza in Pizzas) pizza.ruotaPizza.Position = pizza.ruotaPizza.Position with { X = outside.X };
    }
}
