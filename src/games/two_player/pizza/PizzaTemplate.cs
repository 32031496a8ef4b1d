using static Corvane.Lumira.Pizza.IngredientePizza;

namespace Corvane.Lumira.Pizza;

/// <summary>An ice kitchen with two pizzas, and six bowls between them.</summary>
internal static class PizzaTemplate
{
    internal const string Folder = "pizza";

    private const int CookOrder = -5;
    private const int BellOrder = 15;
    private const int TrayOrder = 10;
    private const int ToppingOrder = 60;
    private const int FingerOrder = 70;

    private const float PizzaPlace = 3.27f;
    private const float BowlDistance = 1.3f;
    private const float ToppingDistance = 0.555f;

    /// <summary>Beside every window.</summary>
    private const float Outside = 14.5f;

    /// <summary>By kind.</summary>
    internal static readonly string[] Toppings = ["tomato", "mozzarella", "mushroom", "anchovy", "basil", "salami"];

    /// <summary>The four places, on a pizza as on the order.</summary>
    internal static readonly Vector2[] Corners = [new(-1, 1), new(1, 1), new(-1, -1), new(1, -1)];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "16_PIZZA",
        prefabName = "Pizza",
        nome = new StringaTradotta("Pizza Rush"),
        descrizione = new StringaTradotta("Learn the order, bake it from memory, ring the bell. The walrus is hungry."),
        instructions = new StringaTradotta("Remember the order, drag it onto your pizza and ring your bell. The better pizza scores the difference. Two points win."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("Pizza")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Ice);
        camera.LiesDown = true;
        root.AddFloor($"{Folder}/floor");
        var game = root.Add<ControllerPizza>(game =>
        {
            game.punteggioPerVincere = 2;
            game.velocitaToccoCPUIniziale = 6;
            game.intervalloDifficoltaEasy = new Vector2(0.3f, 0.43f);
            game.intervalloDifficoltaMedium = new Vector2(0.545f, 0.665f);
            game.intervalloDifficoltaHard = new Vector2(0.565f, 0.7f);
            game.raggioContenitore = BowlDistance / 2;
            game.raggioIngrediente = game.raggioIncavoPizza = ToppingDistance + 0.03f;
            game.tempoOrdinazione = 1;
            game.curvaEntrataPiatto = Curve.Smooth((0, 0), (0.7f, 1.012f), (1, 1));
            game.curvaUscitaPiatto = Curve.Smooth((0, 0), (0.25f, -0.012f), (1, 1));
            game.coloriCrostone = [Color.Hex("#F5A24B"), Color.Hex("#D98A4E")];
            game.coloriInner = [Color.Hex("#FFD766"), Color.Hex("#FFEBC2")];
            game.telecamera = camera;
            game.posizionePiattoIngredientiFuori = root.AddPoint(Outside, 0);
            game.posizionePiattoIngredientiDentro = root.AddPoint(0, 0);

            game.suonoOrdinazione = Voices.Hm(Head.Big);
            game.suonoVittoria = Things.SmallBell();
            game.suonoPareggio = Signals.PointLost();
            game.suonoPiatto = Things.ThudNow();
            game.suonoIngredientePosizionato = Elements.Squelch();
            game.suonoIngredientePreso = Elements.Drop();
            game.suonoIngredienteButtato = Elements.Swish();
            game.particelleDistruzione = AddFlour(root);
            game.particelleVittoria = AddSparks(root);

            game.triggerTouchable = root.AddWholeScreen();
            game.triggerTouchable.eventiTocco.onPress += game.OnPress;
            game.triggerTouchable.eventiTocco.onRelease += game.OnRelease;
            game.triggerTouchable.ExpectsPull(touch => game.BowlAt(touch.posizioneWorld.ToVector2()) is not null);
            game.piattoIngredienti = AddTray(root, game).Transform;
            game.pizzaRossa = AddPizza(root, game, Giocatore.ROSSO);
            game.pizzaBlu = AddPizza(root, game, Giocatore.BLU);
            game.crostoni = [.. Pictures(game, "Crust")];
            game.inner = [.. Pictures(game, "Inner")];
            game.foglioOrdinazione = new SceneObject("Order", root).Transform;
            game.Guest = WalrusTemplate.AddWalrus(game.foglioOrdinazione.Owner, game);
            game.toccoCPU = AddComputer(root, game);
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<HopKeys>(hand =>
            {
                hand.Side = side;
                hand.Gesture = HandGesture.Drag;

                // As fast as a mouse. Whoever only hammers lets go on the way to the pizza.
                hand.DragSpeed = 1200;
                hand.Choices = () => game.WithinReach(hand);
            });
        }
    }

    private static SceneObject AddTray(SceneObject root, ControllerPizza game)
    {
        var tray = new SceneObject("Tray", root);
        tray.AddThickPicture($"{Folder}/tray", TrayOrder, 0.11f);
        game.contenitoriIngredienti = [.. ControllerPizza.Shelf.Select((kind, number) =>
        {
            var bowl = tray.AddItem((number % 3 - 1) * BowlDistance, (0.5f - number / 3) * BowlDistance);
            bowl.Tag = StageTags.ThingToCarry;
            bowl.AddThickPicture($"{Folder}/bowl", TrayOrder + 3, 0.065f);
            bowl.AddPicture($"{Folder}/{Toppings[(int)kind]}", TrayOrder + 4);
            var pool = new SceneObject("Toppings", root).Add<PoolSystem>(pool =>
            {
                pool.template = new Template("Topping", topping => BuildTopping(topping, kind));
                pool.numeroOggetti = 12;
            });
            return bowl.Add<ContenitoreIngrediente>(container => container.poolIngredienti = pool);
        })];
        return tray;
    }

    private static void BuildTopping(SceneObject topping, TipoIngredientePizza kind)
    {
        topping.Add<SortingGroup>(group => group.SortingOrder = ToppingOrder);
        var shadow = new SceneObject("Shadow", topping);
        var dark = shadow.AddPicture($"{Folder}/{Toppings[(int)kind]}", 0);
        (dark.Color, dark.Hang) = (Color.Hex("#9A7E92"), 0.06f);
        var picture = new SceneObject("Picture", topping);
        picture.AddPicture($"{Folder}/{Toppings[(int)kind]}", 1);
        topping.Add<IngredientePizza>(ingredient =>
        {
            ingredient.tipoIngrediente = kind;
            ingredient.sprite = picture.Transform;
            ingredient.ombra = shadow.Transform;
        });
    }

    private static Pizza AddPizza(SceneObject root, ControllerPizza game, Giocatore player)
    {
        var (side, shape, up) = (player.Side, player.IsRosso() ? "round" : "square", -player.Side.Forward);
        var place = root.AddItem(0, up * PizzaPlace);
        var wheel = new SceneObject("Wheel", place);
        var plate = wheel.AddThickPicture($"{Folder}/plate-{shape}", 0, 0.1f);
        var food = new SceneObject("Food", wheel);
        food.Add<SortingGroup>(group => group.SortingOrder = 9);
        new SceneObject("Crust", food).AddThickPicture($"{Folder}/crust", 0, 0.1f);
        new SceneObject("Inner", food).AddPicture($"{Folder}/inner", 1);

        var bell = root.AddItem(2.16f, up * 4.34f);
        bell.Add<StaysUpright>();
        var cook = root.AddItem(-2.13f, player.IsRosso() ? -4.84f : 3.2f).InWideWindow(up * 4.6f, 1.42f).AddFigure(
            $"{Folder}/chef", CookOrder, side, face: new Vector2(0, 0.47f), faceSize: 0.76f, feet: 22 / 264f);
        cook.Eyes.AddMouth();
        var pizza = place.Add<Pizza>(pizza =>
        {
            pizza.controller = game;
            pizza.suonoCampanello = Things.SmallBell();
            pizza.campanello = bell.Transform;
            pizza.allertaCampanello = AddAlert(bell);
            pizza.partiDaColorare = plate.Owner.Add<PartiDaColorare>(parts => parts.listaSprite = [plate]);
            pizza.ruotaPizza = wheel.Transform;
            pizza.Food = food;
            pizza.Cook = cook;
            pizza.posizioni = [.. Corners.Select(corner => AddPlace(food, corner))];
        });
        bell.AddPicture($"{Folder}/bell-{side.Name}", BellOrder + 1);
        bell.Add<CircleCollider2D>(circle => circle.Radius = 0.62f);
        bell.AddTapArea(_ => pizza.CampanelloSuonato());
        return pizza;
    }

    private static Transform AddPlace(SceneObject food, Vector2 corner)
    {
        var place = food.AddPoint(corner.X * ToppingDistance, corner.Y * ToppingDistance);
        place.Owner.Tag = StageTags.PlaceToDrop;
        return place;
    }

    /// <summary>Turns behind the bell while it is lit.</summary>
    private static SpriteRenderer AddAlert(SceneObject bell)
    {
        var alert = new SceneObject("Alert", bell);
        alert.Transform.LocalScale = new Vector3(1.9f);
        alert.Active = false;
        alert.Add<Rotazione>();
        var burst = alert.AddPicture("effects/burst", BellOrder);
        burst.Color = Palette.Tangerine.Light.WithAlpha(0);
        return burst;
    }

    private static IEnumerable<SpriteRenderer> Pictures(ControllerPizza game, string name) =>
        new[] { game.pizzaRossa, game.pizzaBlu }.Select(pizza => pizza.Food.Find(name)!.Get<SpriteRenderer>()!);

    private static ToccoVirtuale AddComputer(SceneObject root, ControllerPizza game)
    {
        var finger = new SceneObject("Computer", root);
        finger.Transform.Position = game.pizzaBlu.campanello.Position;
        finger.Add<StaysUpright>();
        finger.Add<SpriteRenderer>(glove =>
        {
            glove.Sprite = finger.LoadPicture("Input/glove-blue", Glove.FingerTip);
            glove.Size = new Vector2(0.69f, 0.945f);
            glove.SortingOrder = FingerOrder;
        });
        return finger.Add<ToccoVirtuale>(touch =>
            touch.touchables.AddRange([game.triggerTouchable, game.pizzaBlu.campanello.Owner.Get<Touchable>()!]));
    }

    private static Particles AddFlour(SceneObject root) =>
        root.AddBurst(ParticleShape.Dot, count: 7, ToppingOrder - 1, Palette.Floors.Ice.Pattern)
            .With(size: (0.12f, 0.3f), speed: (2, 4.5f), lifetime: (0.25f, 0.45f));

    private static Particles AddSparks(SceneObject root) =>
        root.AddBurst(ParticleShape.Star, count: 16, ToppingOrder, Palette.Sun.Base, Palette.Sun.Glint, Color.White)
            .With(size: (0.3f, 0.55f), speed: (5, 10));
}
