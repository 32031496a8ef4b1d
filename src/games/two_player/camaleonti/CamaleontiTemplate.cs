namespace Corvane.Lumira.Camaleonti;

/// <summary>A pool seen from above, with a branch for the hunter at each end: red's and blue's.</summary>
internal static class CamaleontiTemplate
{
    private const int ShadowOrder = -5;
    private const int BranchOrder = 0;
    private const int ShotOrder = 1;
    private const int AimOrder = 2;
    private const int HunterOrder = 10;
    private const int TongueOrder = 15;
    private const int PreyOrder = 20;

    private const float StickDistance = 100;
    /// <summary>From the middle, towards the hunter, so that the glove doesn't hide the prey.</summary>
    private const float GloveDistance = 170;

    private const float IrisSize = 0.44f;

    /// <summary>Height of a hunter's feet, from its mouth, around which it stands upright.</summary>
    private const float Feet = -1.18f;

    /// <summary>From the middle of the pool to a hunter's mouth.</summary>
    private const float SeatDistance = 3.1f;

    private const float HiddenDistance = 9;

    /// <summary>Half of the field in which the prey flies.</summary>
    private static readonly Vector2 HalfField = new(1.65f, 1.8f);

    /// <summary>Where tongues can be sent.</summary>
    private static readonly Vector2 Pool = 2 * HalfField + new Vector2(2.3f, 1.6f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "22_CAMALEONTI",
        prefabName = "Camaleonti",
        nome = new StringaTradotta("Flying Lunch"),
        descrizione = new StringaTradotta("Lunch has wings, and somebody is steering it."),
        instructions = new StringaTradotta("Hunter: tap where the dragonfly will be. Each miss costs a life. Dragonfly: steer clear. Then you swap. Whoever runs out of lives loses."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Camaleonti")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint);
        camera.LiesDown = true;
        root.AddFloor("camaleonti/floor");
        foreach (var side in Enum.GetValues<Side>()) AddBranch(root, side);

        root.Add<ControllerCamaleonti>(game =>
        {
            game.tentativiMassimi = 3;
            game.vitaIniziale = 5;
            game.intervalloDifficoltaMedium = new Vector2(0.64f, 0.86f);
            game.intervalloDifficoltaHard = new Vector2(0.85f, 1);
            game.intervalloFrequenzaCPU = new Vector2(1.6f, 0.7f);
            game.intervalloFrequenzaCPULibellula = new Vector2(1.2f, 0.25f);
            game.intervalloPrecisioneCPU = new Vector2(2.4f, 0.6f);
            game.telecamera = camera;
            AddSticks(root, game);
            AddPrey(root, game);
            AddHunter(root, game);
        });
    }

    /// <summary>It grows from behind the side's hunter to just before it.</summary>
    private static void AddBranch(SceneObject root, Side side)
    {
        var seat = root.AddItem(0, -side.Forward * SeatDistance);
        seat.Add<StaysUpright>();
        seat.AddItem(0, Feet - 0.12f).AddPicture("camaleonti/branch", BranchOrder, new Vector2(800 / 1024f, 0.5f)).FlipX = side == Side.Blue;
    }

    private static void AddSticks(SceneObject root, ControllerCamaleonti game)
    {
        var sticks = UiObject.Create("Sticks", root);
        sticks.Add<Canvas>();
        game.controlliGiocatoreCPU = sticks.AddPart("Blue", 0, 0, Screen.Width, Screen.Height);
        game.joystickRosso = AddStick(sticks, Side.Red);
        game.joystickBlu = AddStick(game.controlliGiocatoreCPU, Side.Blue);
        game.steeringKeys = new(game.joystickRosso.Get<StickKeys>()!, game.joystickBlu.Get<StickKeys>()!);

        // Red hunts first, while blue flies.
        game.joystickRosso.Get<StickKeys>()!.Enabled = false;
        game.gloves = new(side => root.Add<PointerKeys>(glove =>
        {
            glove.Side = side;
            glove.Point = Screen.Size / 2 - new Vector2(0, side.Forward * GloveDistance);
            glove.Area = Rect.Around(Screen.Size / 2, Pool * root.PixelsPerUnit());
            glove.Gesture = HandGesture.Tap;
            glove.Enabled = side == Side.Red;
        }));
    }

    private static JoystickMobile AddStick(SceneObject canvas, Side side)
    {
        var place = new Vector2(Screen.Width / 2, side == Side.Red ? StickDistance : Screen.Height - StickDistance);
        return canvas.AddStick(side, place, area: new Vector2(Screen.Width, 2.6f * StickDistance));
    }

    private static void AddPrey(SceneObject root, ControllerCamaleonti game)
    {
        var item = new SceneObject("Dragonfly", root);
        item.Add<StaysUpright>();
        var shadow = item.AddItem(0.15f, -0.55f);
        shadow.AddPicture("camaleonti/shadow", ShadowOrder);

        var look = new SceneObject("Look", item);
        look.Add<SortingGroup>(group => group.SortingOrder = PreyOrder);
        var body = new SceneObject("Body", look);
        var tailSkin = body.AddPicture("camaleonti/tail-skin", 0);
        body.AddPicture("camaleonti/tail", 1);
        foreach (var angle in new[] { -8f, 32, 148, 188 }) AddWing(body, new Vector2(-0.2f, 0), angle, 2);
        var head = look.AddFigure("camaleonti/dragonfly", 3, face: new Vector2(0, 0.04f), faceSize: 0.74f);
        var headSkin = head.Owner.AddPicture("camaleonti/dragonfly-skin", -1);

        var prey = item.Add<LibellulaCamaleonte>(prey =>
        {
            prey.velocita = 3.0f;
            prey.raggio = 0.8f;
            prey.transizione = look.Add<Transizione>();
            prey.controller = game;
            prey.areaMovimento = new Box(-HalfField.X, HalfField.X, -HalfField.Y, HalfField.Y);
            prey.ombra = shadow.Transform;
            prey.mesh = body.Transform;
            prey.head = head;
            prey.colors = item.Add<PartiDaColorare>(parts => parts.listaSprite = [tailSkin, headSkin]);
            prey.laugh = Voices.Giggle(Head.Small);
        });
        game.libellulaCamaleonte = prey;
        foreach (var stick in new[] { game.joystickRosso, game.joystickBlu })
        {
            stick.eventoOnKeep.AddRuntimeListener(prey.OnMuovi);
            stick.eventoOnRelease.AddRuntimeListener(() => prey.OnMuovi(Vector2.Zero));
        }

        item.AddMotor(Animals.Fly().Looped(), topSpeed: prey.velocita, volume: 0.3f);
    }

    private static void AddHunter(SceneObject root, ControllerCamaleonti game)
    {
        var item = new SceneObject("Chameleon", root);
        item.Add<StaysUpright>();
        var body = item.AddItem(0, Feet);
        var skins = new List<SpriteRenderer>();
        var (look, head) = AddLook(body, game.libellulaCamaleonte.Transform, skins);
        var (tongue, tip) = AddTongue(root);
        game.camaleonte = item.Add<Camaleonte>(hunter =>
        {
            hunter.velocitaColpo = 0.28f;
            hunter.velocitaRitrarre = 0.35f;
            hunter.keyHelp = 0.34f;
            hunter.lingua = tongue;
            hunter.mesh = look.Owner;
            hunter.look = look;
            hunter.suonoSlurp = Slurp();
            hunter.suonoSchiocco = Things.Whip();
            hunter.scriptColoraParti = item.Add<PartiDaColorare>(parts => parts.listaSprite = skins);
            hunter.controller = game;
            hunter.libellula = game.libellulaCamaleonte;
            hunter.testa = head.Transform;
            hunter.posizioneInizialeLingua = head.AddPoint(0, 0);
            hunter.posizioneFinaleLingua = tip.Transform;
            hunter.lingua.puntoIniziale = hunter.posizioneInizialeLingua;
            hunter.lingua.puntoFinale = hunter.posizioneFinaleLingua;
            hunter.posizioneDentro = new(side => root.AddPoint(0, -side.Forward * SeatDistance));
            hunter.liftHeights = new(1.1f, 0.4f);
            hunter.posizioneFuori = new(side => root.AddPoint(0, -side.Forward * HiddenDistance));
            hunter.shots = AddShots(body, game.tentativiMassimi);
            hunter.aim = AddAim(root);
            hunter.triggerTouchable = AddAimingSurface(root);
            hunter.triggerTouchable.eventiTocco.onPress += hunter.OnPress;
        });
    }

    /// <param name="prey">The eyes follow it.</param>
    /// <param name="skins">Takes the pictures that get a side's colour.</param>
    private static (ChameleonLook Look, SceneObject Head) AddLook(SceneObject body, Transform prey, List<SpriteRenderer> skins)
    {
        var item = new SceneObject("Look", body);
        item.Add<SortingGroup>(group => group.SortingOrder = HunterOrder);
        var wings = new SceneObject("Wings", item);
        foreach (var angle in new[] { 55f, 100, -55, -100 }) AddWing(wings, new Vector2(-0.5f * MathF.Sign(angle), 0.5f), angle, 0);
        wings.Transform.LocalScale = new Vector3(1.5f);
        var belly = item.AddItem(0, 0.5f);
        AddSkin(belly, "body", 1, skins);
        belly.Add<Shaker>(unrest => unrest.intensitaCostante = 0.05f);
        var head = item.AddItem(0, -Feet);
        AddSkin(head, "head", 3, skins);
        var look = item.Add<ChameleonLook>(look =>
        {
            look.wings = wings;
            look.belly = belly;
            look.cheeks = [.. new[] { -1, 1 }.Select(side => AddBulge(head, new Vector2(0.58f * side, 0), 5, skins))];
            look.eyes = [.. new[] { -1, 1 }.Select(side => AddEye(head, side, prey, skins))];
            AddMouth(look, head);
            look.hum = item.AddLoop(Animals.Bee().LowPass(900).Looped(), waits: true);
            look.greed = Voices.Hm(Head.Big);
            look.shame = Voices.Aww(Head.Big);
            look.fright = Voices.Wail(Head.Big);
        });
        return (look, head);
    }

    private static void AddMouth(ChameleonLook look, SceneObject head)
    {
        look.smile = head.LoadPicture("camaleonti/smile");
        look.open = head.LoadPicture("camaleonti/open");
        look.full = head.LoadPicture("camaleonti/full");
        look.sulk = head.LoadPicture("camaleonti/sulk");
        look.mouth = head.AddSprite(look.smile, 12);
        look.lick = head.AddItem(0, -0.1f);
        look.lick.AddPicture("camaleonti/lick", 13);
        look.lick.Active = false;
    }

    private static (Corda Tongue, SceneObject Tip) AddTongue(SceneObject root)
    {
        var tongue = new SceneObject("Tongue", root);
        var tip = new SceneObject("Tip", tongue);
        tip.AddPicture("camaleonti/tip", TongueOrder + 1);
        tongue.Add<LineRenderer>(line =>
        {
            line.StartWidth = line.EndWidth = 0.24f;
            line.StartColor = Color.Hex("#DB4F80");
            line.EndColor = Color.Hex("#FF7FA6");
            line.SortingOrder = TongueOrder;
        });
        return (tongue.Add<Corda>(), tip);
    }

    private static void AddSkin(SceneObject item, string name, int order, List<SpriteRenderer> skins)
    {
        skins.Add(item.AddPicture($"camaleonti/{name}-skin", order));
        item.AddPicture($"camaleonti/{name}", order + 1);
    }

    private static SceneObject AddBulge(SceneObject head, Vector2 place, int order, List<SpriteRenderer> skins)
    {
        var bulge = head.AddItem(place.X, place.Y);
        AddSkin(bulge, "bulge", order, skins);
        return bulge;
    }

    private static ChameleonEye AddEye(SceneObject head, int side, Transform target, List<SpriteRenderer> skins)
    {
        var socket = AddBulge(head, new Vector2(0.55f * side, 0.5f), 7, skins);
        socket.AddPicture("camaleonti/lid", 9);
        var iris = new SceneObject("Iris", socket);
        iris.Transform.LocalScale = new Vector3(IrisSize, IrisSize, 1);
        var pixelsPerUnit = head.PixelsPerUnit() * IrisSize;
        iris.AddSprite(Sprite.Load("camaleonti/iris", pixelsPerUnit), 10);
        var pupil = new SceneObject("Pupil", iris);
        pupil.AddSprite(Sprite.Load("camaleonti/pupil", pixelsPerUnit), 11);
        return iris.Add<ChameleonEye>(eye =>
        {
            eye.pupilla = pupil.Transform;
            eye.Target = target;
            eye.Inwards = -side;
        });
    }

    private static void AddWing(SceneObject body, Vector2 place, float angle, int order)
    {
        var wing = body.AddItem(place.X, place.Y);
        wing.Transform.LocalAngle = angle;
        wing.AddPicture("camaleonti/wing", order);
        wing.Add<Pendolo>(flap =>
        {
            flap.angolo = 13;
            flap.velocita = 11;
        });
    }

    private static Stakes AddShots(SceneObject hunter, int count)
    {
        var row = hunter.AddItem(0, -0.42f);
        row.Transform.LocalScale = new Vector3(0.85f);
        return row.AddStakes("camaleonti/tip", count, 0.7f, ShotOrder);
    }

    private static SceneObject AddAim(SceneObject root)
    {
        var aim = new SceneObject("Aim", root);
        aim.AddPicture("camaleonti/aim", AimOrder);
        aim.Add<Transizione>();
        aim.Active = false;
        return aim;
    }

    /// <summary>Where a finger sends the tongue.</summary>
    private static Touchable AddAimingSurface(SceneObject root)
    {
        var surface = new SceneObject("Aiming surface", root).Add<Touchable>();
        surface.Owner.Add<BoxCollider2D>(area => area.Size = Pool);
        return surface;
    }

    /// <summary>In with a long breath, and down in one piece.</summary>
    private static Recipe Slurp() =>
        new Noise(0.34f).Band(1.6f, (0, 500), (0.6f, 1100), (1, 2600)).Flutter(34, 0.8f).Shape((0, 0), (0.2f, 0.7f), (0.95f, 1), (1, 0))
            .And(Elements.Plunge(), after: 0.32f, volume: 0.8f);
}
