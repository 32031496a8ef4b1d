namespace Corvane.Lumira.Astronavi;

/// <summary>Two toy rockets race for stars in a window onto the night. What leaves it at one edge comes in at the other.</summary>
internal static class AstronaviTemplate
{
    /// <summary>Of the playfield.</summary>
    private const float Height = 20;

    private const float StartDistance = 4.2f;
    private const float FaceSize = 0.92f;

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
        new SceneObject("Surroundings", root) { Layer = Layers.Get(AroundLayer) }.AddPicture("astronavi/surroundings", order: 0);
        root.AddFloor("astronavi/floor");
        AddRim(root, "rim-top", 1);
        AddRim(root, "rim-bottom", -1);

        root.Add<ControllerAstronavi>(game =>
        {
            game.punteggioPerVincere = 5;
            game.intervalloDifficoltaEasy = new Vector2(0.1f, 0.3f);
            game.intervalloDifficoltaMedium = new Vector2(0.3f, 0.52f);
            game.intervalloDifficoltaHard = new Vector2(0.48f, 0.75f);
            game.velocitaEntrata = 0.4f;
            game.velocitaUscita = 0.5f;
            game.sogliaBucoNero = 9;
            game.tempoRimaneBucoNero = 7;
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
            game.suonoStella = Signals.Point().And(Elements.Fireworks());
            game.suonoStellaCreata = Things.Glass();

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
        var backdrop = root.AddCamera(Palette.Floors.Night, Height);
        backdrop.LayerMask = around;
        backdrop.Background = Palette.Ink;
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
        camera.Size = HalfField.Y;
        camera.Viewport = Rect.Around(new Vector2(0.5f), 2 * HalfField * Screen.Height / Height / Screen.Size);
    }

    private static Camera AddCamera(SceneObject root, int order, ulong layers, Color? background = null) =>
        new SceneObject("Camera", root).Add<Camera>(camera =>
        {
            camera.Order = order;
            camera.LayerMask = layers;
            camera.Size = Height / 2;
            camera.ClearsBackground = background is not null;
            camera.Background = background ?? Color.Clear;
        });

    private static void AddRim(SceneObject root, string name, int end)
    {
        var rim = new SceneObject("Rim", root) { Layer = Layers.Get(AboveLayer) };
        var picture = rim.AddPicture($"astronavi/{name}", order: 0);
        rim.Transform.Position2D = new Vector2(0, end * (HalfField.Y - picture.SpriteBounds.Height / 2));
    }

    private static SceneObject AddStar(SceneObject root)
    {
        var star = new SceneObject("Star", root) { Active = false, Tag = "Porta", Layer = Layers.Get(AboveLayer) };
        star.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.56f;
            circle.IsTrigger = true;
            circle.Enabled = false;
        });
        var picture = new SceneObject("Picture", star);
        picture.AddSprite(Sprite.Load("astronavi/star", pixelsPerUnit: 138), order: 2);
        picture.Add<Scala>(pulse =>
        {
            pulse.scalaFinale = new Vector3(1.18f);
            pulse.velocita = 1.6f;
        });
        star.Add<Particles>(glitter =>
        {
            glitter.Looping = true;
            glitter.Rate = 7;
            glitter.Shape = ParticleShape.Star;
            glitter.SortingOrder = 1;
            glitter.Colors = [Palette.Sun.Glint, Palette.Sun.Light];
            glitter.Size = (0.2f, 0.34f);
            glitter.Lifetime = (0.5f, 0.8f);
            glitter.Speed = (1.5f, 2.5f);
        });
        return star;
    }

    private static SceneObject AddHole(SceneObject root)
    {
        var hole = new SceneObject("Black hole", root) { Active = false };
        hole.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 2.45f;
            circle.IsTrigger = true;
            circle.Enabled = false;
        });
        hole.Add<Attrazione>(pull => pull.forza = 12);
        hole.Add<AudioSource>(source =>
        {
            source.Clip = Elements.Wind().Pitched(0.5f);
            source.Loop = true;
            source.PlaysOnEnable = true;
        });
        hole.AddPicture("astronavi/hole-reach", HoleOrder);
        var swirl = new SceneObject("Swirl", hole);
        swirl.AddSprite(Sprite.Load("astronavi/hole", pixelsPerUnit: 96), HoleOrder + 2);
        swirl.Add<Rotazione>(spin =>
        {
            spin.rotazione = new Vector3(0, 0, 1.2f);
            spin.timeIndipendent = false;
        });
        for (var i = 0; i < 2; i++)
        {
            var ring = new SceneObject("Ring", hole);
            ring.AddPicture("astronavi/ring", HoleOrder + 1);
            ring.Add<Scala>(shrink =>
            {
                shrink.scalaFinale = new Vector3(0.2f);
                shrink.velocita = 0.6f;
                shrink.curva = CurvaAnimazione.Lineare();
                shrink.offsetAnimazione = i / 2f;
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
        body.Add<Rotazione>(spin =>
        {
            spin.rotazione = new Vector3(0, 0, -0.3f);
            spin.timeIndipendent = false;
        });
        rock.AddFace(size: FaceSize, order: FaceOrder + 1).Mood = Mood.Asleep;
        return rock.Add<Muovi>(drift =>
        {
            drift.isPlaying = false;
            drift.velocita = 0.11f;
            drift.curva = CurvaAnimazione.Lineare();
            drift.puntoIniziale = root.AddPoint(-HalfField.X, 0);
            drift.puntoFinale = root.AddPoint(HalfField.X, 0);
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
        stick.Owner.Add<StickKeys>(keys =>
        {
            keys.Side = side;
            keys.Target = stick.Owner;
        });
        return stick;
    }

    private static Astronave AddShip(SceneObject root, ControllerAstronavi game, Giocatore giocatore, ColorRamp colors, JoystickMobile stick)
    {
        var name = giocatore.IsRosso() ? "red" : "blue";
        var up = giocatore.IsRosso() ? 1 : -1;
        var item = new SceneObject(name, root) { Layer = Layers.Get(FlyingLayer) };
        item.Transform.Position2D = new Vector2(0, -up * StartDistance);
        item.AddDisc(0.7f, mass: 1, drag: 2.2f, new Material2D(friction: 0, bounce: 0.8f));

        var hull = new SceneObject("Hull", item);
        AddBody(hull, name);
        hull.Transform.Angle = up > 0 ? 0 : 180;
        item.AddPicture("astronavi/cabin-" + name, FaceOrder);
        var ship = item.Add<Astronave>(ship =>
        {
            ship.giocatore = giocatore;
            ship.controller = game;
            ship.joystick = stick;
            ship.mesh = hull.Transform;
            ship.potenzaMotori = 15;
            ship.velocitaLerpRotazione = 14;
            ship.coloreAurea = colors.Light.WithAlpha(0.35f);
            ship.coloreSfondo = colors.Light.WithAlpha(0);
            ship.rumoreMotore = item.Add<AudioSource>(source =>
            {
                source.Clip = Elements.Fire();
                source.Loop = true;
            });
            ship.particellaMotore = AddEngine(hull);
            ship.spriteAurea = new SceneObject("Aura", item).AddPicture("astronavi/aura-" + name, AuraOrder);
            ship.trailAurea = item.AddTrail(1.1f, colors.Light, TrailOrder);
            ship.suonoImpattoAsteroide = Things.WhackNow();
            ship.suonoUrto = Things.Bounce();
            ship.occhi = item.AddFace(size: FaceSize, order: FaceOrder + 1);
            ship.occhi.Head = giocatore.IsRosso() ? Head.Middle : Head.Big;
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
            fire.Looping = true;
            fire.Rate = 110;
            fire.SortingOrder = EngineOrder;
            fire.Colors = [Palette.Sun.Base, Palette.Sun.Glint, Palette.Tangerine.Base, Palette.Tangerine.Light];
            fire.Size = (0.45f, 0.8f);
            fire.Lifetime = (0.2f, 0.4f);
            fire.Speed = (3, 6);
            fire.Direction = -90;
            fire.Spread = 12;
        });
    }

    /// <summary>A body that turns; its lip stays below.</summary>
    private static void AddBody(SceneObject body, string picture)
    {
        body.AddPicture("astronavi/" + picture, BodyOrder);
        var lip = new SceneObject("Lip", body);
        lip.AddPicture($"astronavi/{picture}-lip", LipOrder);
        lip.Add<Segui>(below =>
        {
            below.target = body.Transform;
            below.offset = new Vector3(0, -0.12f, 0);
        });
    }
}
