namespace Corvane.Lumira.Astronavi;

/// <summary>Two toy rockets race for stars in a window onto the night. What leaves it at one edge comes in at the other.</summary>
internal static class AstronaviTemplate
{
    /// <summary>The pictures' own pixels a unit.</summary>
    private const float PixelsPerUnit = 64;

    private const float StartDistance = 4.2f;

    private const int TrailOrder = 0;
    private const int AuraOrder = 1;
    private const int HoleOrder = 2;
    private const int EngineOrder = 10;
    private const int LipOrder = 11;
    private const int BodyOrder = 12;
    private const int FaceOrder = 13;

    /// <summary>What lies around the field.</summary>
    private const string AroundLayer = "Around";

    /// <summary>What flies is also seen at the other edge while it leaves the field.</summary>
    private const string FlyingLayer = "Flying";

    /// <summary>What lies over all that flies.</summary>
    private const string AboveLayer = "Above";

    private static readonly Vector2 HalfField = new(4.125f, 6.75f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "12_ASTRONAVI",
        prefabName = "Astronavi",
        nome = new StringaTradotta("Astronavi_Nome", ("en", "Star Dash")),
        descrizione = new StringaTradotta("Astronavi_Descrizione", ("en", "Steer your rocket and be the first to catch the star.")),
        istruzioni = new StringaTradotta("Astronavi_Istruzioni", ("en", "Steer with your stick and touch the star first: five stars win. Fly out at one edge and you come back at the other.")),
        immagineHeader = Sprite.Load("astronavi/header"),
        immagineInGioco = Sprite.Load("astronavi/play"),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Astronavi")]
    private static void Build(SceneObject root)
    {
        AddCameras(root);
        AddPicture(new SceneObject("Surroundings", root) { Layer = Layers.Get(AroundLayer) }, "surroundings", order: 0);
        AddPicture(new SceneObject("Floor", root), "floor", order: -10);
        AddRim(root, "rim-top", 1);
        AddRim(root, "rim-bottom", -1);

        root.Add<ControllerAstronavi>(game =>
        {
            game.punteggioPerVincere = 5;
            game.intervalloDifficoltaEasy = new Vector2(0.1f, 0.3f);
            game.intervalloDifficoltaMedium = new Vector2(0.3f, 0.52f);
            game.intervalloDifficoltaHard = new Vector2(0.48f, 0.75f);
            (game.velocitaEntrata, game.velocitaUscita) = (0.4f, 0.5f);
            (game.sogliaBucoNero, game.tempoRimaneBucoNero) = (9, 7);
            game.limiteAltoDx = root.AddPoint(HalfField.X, HalfField.Y);
            game.limiteBassoSx = root.AddPoint(-HalfField.X, -HalfField.Y);

            // The black hole lies in either half as often.
            var side = Randomness.Range(0, 2) * 2 - 1;
            game.limiteBox1 = root.AddPoint(2.6f, side * 4.8f);
            game.limiteBox2 = root.AddPoint(-2.6f, side * -4.8f);

            game.stella = AddStar(root);
            game.bucoNero = AddHole(root);
            game.suonoBucoNero = game.bucoNero.Get<AudioSource>()!;
            game.movimentoAsteroide = AddAsteroid(root);
            game.suonoStella = Sounds.Coin(1.2f);
            game.suonoStellaCreata = Sounds.Glass(1.1f);

            var sticks = UiObject.Create("Sticks", root);
            sticks.Add<Canvas>();
            game.controlliGiocatoreCPU = sticks.AddPart("Blue", 0, 0, Screen.Width, Screen.Height);
            game.astronaveRosso = AddShip(root, game, Giocatore.ROSSO, Palette.Red, AddStick(sticks, Side.Red, Palette.Red));
            game.astronaveBlu = AddShip(root, game, Giocatore.BLU, Palette.Blue, AddStick(game.controlliGiocatoreCPU, Side.Blue, Palette.Blue));
        });
    }

    /// <summary>Four of them show what flies a field's width or height away, as it leaves there and comes in here.</summary>
    private static void AddCameras(SceneObject root)
    {
        var (around, flying, above) = (Layers.Mask(AroundLayer), Layers.Mask(FlyingLayer), Layers.Mask(AboveLayer));
        AddCamera(root, 0, around, Palette.Ink);
        AddFieldCamera(root, 1, ~(around | above), Vector2.Zero, Palette.Floors.Night.Base);
        foreach (var way in new Vector2[] { new(1, 0), new(-1, 0), new(0, 1), new(0, -1) })
        {
            AddFieldCamera(root, 2, flying, way * 2 * HalfField);
        }

        AddCamera(root, 3, above);
    }

    private static void AddFieldCamera(SceneObject root, int order, ulong layers, Vector2 place, Color? background = null)
    {
        var camera = AddCamera(root, order, layers, background);
        camera.Transform.Position2D = place;
        (camera.Size, camera.Viewport) = (HalfField.Y, Rect.Around(new Vector2(0.5f), 2 * HalfField * PixelsPerUnit / Screen.Size));
    }

    private static Camera AddCamera(SceneObject root, int order, ulong layers, Color? background = null) =>
        new SceneObject("Camera", root).Add<Camera>(camera =>
        {
            (camera.Order, camera.LayerMask, camera.Size) = (order, layers, Screen.Height / 2 / PixelsPerUnit);
            (camera.ClearsBackground, camera.Background) = (background is not null, background ?? Color.Clear);
        });

    private static void AddRim(SceneObject root, string name, int end)
    {
        var rim = new SceneObject("Rim", root) { Layer = Layers.Get(AboveLayer) };
        var picture = AddPicture(rim, name, order: 0);
        rim.Transform.Position2D = new Vector2(0, end * (HalfField.Y - picture.SpriteBounds.Height / 2));
    }

    private static SceneObject AddStar(SceneObject root)
    {
        var star = new SceneObject("Star", root) { Active = false, Tag = "Porta", Layer = Layers.Get(AboveLayer) };
        star.Add<CircleCollider2D>(circle => (circle.Radius, circle.IsTrigger, circle.Enabled) = (0.56f, true, false));
        var picture = new SceneObject("Picture", star);
        AddPicture(picture, "star", order: 2, pixelsPerUnit: 138);
        picture.Add<Scala>(pulse => (pulse.scalaFinale, pulse.velocita) = (new Vector3(1.18f), 1.6f));
        star.Add<Particles>(glitter =>
        {
            (glitter.Looping, glitter.Rate, glitter.Shape, glitter.SortingOrder) = (true, 7, ParticleShape.Star, 1);
            glitter.Colors = [Palette.Sun.Glint, Palette.Sun.Light];
            (glitter.Size, glitter.Lifetime, glitter.Speed) = ((0.2f, 0.34f), (0.5f, 0.8f), (1.5f, 2.5f));
        });
        return star;
    }

    private static SceneObject AddHole(SceneObject root)
    {
        var hole = new SceneObject("Black hole", root) { Active = false };
        hole.Add<CircleCollider2D>(circle => (circle.Radius, circle.IsTrigger, circle.Enabled) = (2.45f, true, false));
        hole.Add<Attrazione>(pull => pull.forza = 12);
        hole.Add<AudioSource>(source => (source.Clip, source.Loop, source.PlaysOnEnable) = (Loops.Wind(0.5f), true, true));
        AddPicture(new SceneObject("Reach", hole), "hole-reach", HoleOrder);
        var swirl = new SceneObject("Swirl", hole);
        AddPicture(swirl, "hole", HoleOrder + 2, pixelsPerUnit: 96);
        swirl.Add<Rotazione>(spin => (spin.rotazione, spin.timeIndipendent) = (new Vector3(0, 0, 1.2f), false));
        for (var i = 0; i < 2; i++)
        {
            var ring = new SceneObject("Ring", hole);
            AddPicture(ring, "ring", HoleOrder + 1);
            ring.Add<Scala>(shrink =>
            {
                (shrink.scalaFinale, shrink.velocita) = (new Vector3(0.2f), 0.6f);
                (shrink.curva, shrink.offsetAnimazione) = (CurvaAnimazione.Lineare(), i / 2f);
            });
        }

        return hole;
    }

    private static Muovi AddAsteroid(SceneObject root)
    {
        var rock = new SceneObject("Asteroid", root) { Tag = "Palla", Layer = Layers.Get(FlyingLayer) };
        rock.Add<CircleCollider2D>(circle => circle.Radius = 0.78f);
        var body = new SceneObject("Body", rock);
        AddBody(body, "asteroid");
        body.Add<Rotazione>(spin => (spin.rotazione, spin.timeIndipendent) = (new Vector3(0, 0, -0.3f), false));
        AddEyes(rock, Mood.Asleep);
        return rock.Add<Muovi>(drift =>
        {
            (drift.isPlaying, drift.velocita, drift.curva) = (false, 0.11f, CurvaAnimazione.Lineare());
            (drift.puntoIniziale, drift.puntoFinale) = (root.AddPoint(-HalfField.X, 0), root.AddPoint(HalfField.X, 0));
            drift.percentualeProgresso = 0.5f;
        });
    }

    private static JoystickMobile AddStick(SceneObject canvas, Side side, ColorRamp colors)
    {
        const float distance = 100;
        var place = new Vector2(Screen.Width / 2, side == Side.Red ? distance : Screen.Height - distance);
        var stick = canvas.AddJoystick(place, colors.Base, square: side == Side.Blue);

        // A finger steers wherever it lies in its half.
        stick.grafica.Find("Area")!.Rect().SizeDelta = new Vector2(Screen.Width, Screen.Height - 2 * distance);
        stick.Owner.Add<StickKeys>(keys => (keys.Side, keys.Target) = (side, stick.Owner));
        return stick;
    }

    private static Astronave AddShip(SceneObject root, ControllerAstronavi game, Giocatore giocatore, ColorRamp colors, JoystickMobile stick)
    {
        var name = giocatore.IsRosso() ? "red" : "blue";
        var up = giocatore.IsRosso() ? 1 : -1;
        var item = new SceneObject(name, root) { Layer = Layers.Get(FlyingLayer) };
        item.Transform.Position2D = new Vector2(0, -up * StartDistance);
        item.Add<Body2D>(body => (body.GravityScale, body.Drag, body.FreezeRotation) = (0, 2.2f, true));
        item.Add<CircleCollider2D>(circle => (circle.Radius, circle.Material) = (0.7f, new Material2D(friction: 0, bounce: 0.8f)));

        var hull = new SceneObject("Hull", item);
        AddBody(hull, name);
        hull.Transform.Angle = up > 0 ? 0 : 180;
        AddPicture(new SceneObject("Cabin", item), "cabin-" + name, FaceOrder);
        var ship = item.Add<Astronave>(ship =>
        {
            (ship.giocatore, ship.controller, ship.joystick, ship.mesh) = (giocatore, game, stick, hull.Transform);
            (ship.potenzaMotori, ship.velocitaLerpRotazione) = (15, 14);
            (ship.coloreAurea, ship.coloreSfondo) = (colors.Light.WithAlpha(0.35f), colors.Light.WithAlpha(0));
            ship.rumoreMotore = item.Add<AudioSource>(source => (source.Clip, source.Loop) = (Loops.Scrape(up > 0 ? 0.35f : 0.45f), true));
            ship.particellaMotore = AddEngine(hull);
            ship.spriteAurea = AddPicture(new SceneObject("Aura", item), "aura-" + name, AuraOrder);
            ship.trailAurea = new SceneObject("Trail", item).Add<TrailRenderer>(trail =>
                (trail.StartWidth, trail.Lifetime, trail.SortingOrder) = (1.1f, 0.3f, TrailOrder));
            ship.suonoImpattoAsteroide = Sounds.Knock(0.8f).With(Sounds.Thud());
            ship.suonoUrto = Sounds.Bounce();
            ship.occhi = AddEyes(item, Mood.Awake);
        });
        stick.eventoOnPress.AddRuntimeListener(ship.OnPress);
        stick.eventoOnKeep.AddRuntimeListener(_ => ship.OnKeep());
        stick.eventoOnRelease.AddRuntimeListener(ship.OnRelease);
        return ship;
    }

    private static Particles AddEngine(SceneObject hull)
    {
        var nozzle = new SceneObject("Engine", hull);
        nozzle.Transform.LocalPosition = new Vector3(0, -0.7f, 0);
        return nozzle.Add<Particles>(fire =>
        {
            (fire.Looping, fire.Rate, fire.SortingOrder) = (true, 110, EngineOrder);
            fire.Colors = [Palette.Sun.Base, Palette.Sun.Glint, Palette.Tangerine.Base, Palette.Tangerine.Light];
            (fire.Size, fire.Lifetime, fire.Speed) = ((0.45f, 0.8f), (0.2f, 0.4f), (3, 6));
            (fire.Direction, fire.Spread) = (-90, 12);
        });
    }

    private static Eyes AddEyes(SceneObject parent, Mood mood)
    {
        var face = new SceneObject("Face", parent);
        face.Transform.LocalScale = new Vector3(0.92f);
        return face.Add<Eyes>(eyes => (eyes.Mood, eyes.SortingOrder) = (mood, FaceOrder + 1));
    }

    /// <summary>A body that turns; its lip stays below.</summary>
    private static void AddBody(SceneObject body, string picture)
    {
        AddPicture(body, picture, BodyOrder);
        var lip = new SceneObject("Lip", body);
        AddPicture(lip, picture + "-lip", LipOrder);
        lip.Add<Segui>(below => (below.target, below.offset) = (body.Transform, new Vector3(0, -0.12f, 0)));
    }

    private static SpriteRenderer AddPicture(SceneObject item, string name, int order, float pixelsPerUnit = PixelsPerUnit) =>
        item.AddSprite(Sprite.Load($"astronavi/{name}", pixelsPerUnit), order);
}
