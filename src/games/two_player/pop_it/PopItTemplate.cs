namespace Corvane.Lumira.PopIt;

/// <summary>An air bed in a paddling pool, with a cat that sunbathes on it. Its air is in the bubbles.</summary>
internal static class PopItTemplate
{
    private const float BubbleSize = 100;
    private const float BubbleDistance = 122;
    private const float LineDistance = 108;

    /// <summary>A bubble's lip reaches a little below its line.</summary>
    private const float VeilHeight = 118;

    private const float FirstLine = 142;

    private const int BedOrder = 0;
    private const int BubbleOrder = 5;
    private const int CatOrder = 10;
    private const int EffectOrder = 20;

    private static readonly (int Bubbles, ColorRamp Colors)[] Lines =
        [(3, Palette.Grape), (4, Palette.Lagoon), (3, Palette.Leaf), (4, Palette.Sun), (3, Palette.Tangerine)];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "6_POPIT",
        prefabName = "PopIt",
        nome = new StringaTradotta("Last Bubble"),
        descrizione = new StringaTradotta("The cat wants a tan, not a bath. Leave her the last bubble."),
        instructions = new StringaTradotta("Pop one or more neighbours in a single row, then press Done. Whoever pops the last bubble loses."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("PopIt")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Shell).Needs(Rect.Around(new Vector2(0, -0.07f), new Vector2(5.5f, 7.2f)));
        root.AddFloor("pop_it/floor");
        root.AddPicture("pop_it/pool", order: -5);
        root.Add<AudioSource>();
        var controller = root.Add<PopItGameController>(game =>
        {
            game.TimeToStartPopping = 0.6f;
            game.VittoriaAnimationDelay = 1.5f;
            game.airBed = AddBed(root, game);
            game.popitGameAI = new SceneObject("Computer", root).Add<PopitGameAI>(ai => ai.ButtonPressTime = 0.9f);
            game.buttonPop = Elements.Cork();
            game.buttonUndo = Elements.Drop();
            game.DennyPress = Signals.Error();
            game.passTurnSFX = Elements.Crumple();

            var buttons = root.AddInterface("Pass buttons", BubbleOrder);
            game.redPlayerPassButton = AddPassButton(buttons, game, Side.Red);
            game.bluePlayerPassButton = AddPassButton(buttons, game, Side.Blue);
        });

        root.AddHopKeys(() => controller.Choices);
    }

    /// <summary>On the rim of the pool; in a wide window farther out, where the glove has room below it.</summary>
    private static SceneObject AddPassButton(SceneObject parent, PopItGameController game, Side side)
    {
        var done = parent.AddButton<Bottone>(new StringaTradotta("Done"), new Vector2(200, 86), game.NewTurn, main: true);
        done.pressSound = Signals.Button();
        var button = done.Owner;
        button.LayOut(isWide => button.Rect().AnchoredPosition = isWide
            ? new Vector2(-400 * side.Forward, -330)
            : new Vector2(-235 * side.Forward, -406));
        button.Add<CanvasGroup>();
        button.Add<Scala>(pulse =>
        {
            pulse.velocita = 0.6f;
            pulse.curva = Curve.Smooth((0.6f, 0), (0.8f, 1), (1, 0));
        });
        button.GetInChildren<Label>(includeInactive: true)!.Rect().Stretch(left: 16, right: 16);
        button.Tag = StageTags.PlaceToGo;
        return button;
    }

    private static AirBed AddBed(SceneObject root, PopItGameController game)
    {
        var airBed = new SceneObject("Air bed", root);
        var bed = new SceneObject("Bed", airBed);
        var bubbles = bed.AddInterface("Bubbles", BubbleOrder);
        game.PopItGameParent = bubbles;
        for (var line = 0; line < Lines.Length; line++) AddLine(bubbles, root, Lines[line].Bubbles, Lines[line].Colors, FirstLine - line * LineDistance);

        var cat = new SceneObject("Cat", airBed);
        cat.Transform.LocalPosition = new Vector3(-0.95f, 1.66f, 0);
        var face = new Vector2(-0.28f, 0.55f);
        return airBed.Add<AirBed>(air =>
        {
            air.bed = bed;
            air.hull = bed.AddPicture("pop_it/bed", BedOrder);
            air.water = Palette.Lagoon.Light;
            air.bubbles = bubbles.Add<CanvasGroup>();
            air.cat = cat.AddFigure("pop_it/cat", CatOrder, face, faceSize: 0.75f, feet: 0.1f);
            air.sunglasses = air.cat.Owner.AddItem(face.X, face.Y).AddItem(0, 0);
            air.sunglasses.AddPicture("pop_it/sunglasses", CatOrder + 2);
            air.hum = Voices.Hum(Head.Small);
            air.worry = new SceneObject("Worry", airBed) { Active = false };
            air.worry.Transform.LocalPosition = new Vector3(1.05f, 2.5f, 0);
            air.worry.AddPicture("pop_it/worry", EffectOrder);
            air.worry.Add<Transizione>();
            air.ripple = new SceneObject("Ripple", cat) { Active = false };
            air.ripple.AddPicture("pop_it/ripple", CatOrder + 3);
            air.ripple.Add<Transizione>();
            air.splash = AddDrops(cat, 40, Palette.Lagoon.Glint, Color.White);
            air.splash.Speed = (5, 11);
            air.splash.Spread = 50;
            air.splash.Gravity = new Vector2(0, -22);
            air.splash.Area = new Vector2(0.8f, 0);
            air.splashSound = Elements.Splash().And(Animals.Cat(), after: 0.7f);
        });
    }

    private static void AddLine(SceneObject parent, SceneObject root, int count, ColorRamp colors, float y)
    {
        var line = parent.AddPart("Line", 0, y, count * BubbleDistance, BubbleDistance);
        line.Add<PopItLine>();
        var pop = AddDrops(root, 10, colors.Light, colors.Glint, Color.White);
        var undo = AddDrops(root, 5, Color.White);
        for (var i = 0; i < count; i++)
        {
            var bubble = line.AddPart("Bubble", (i - (count - 1) / 2f) * BubbleDistance, 0, BubbleDistance, LineDistance);
            bubble.Add<PopItButton>(button =>
            {
                button.popParticle = pop;
                button.undoParticle = undo;
                button.toggle = AddSocket(bubble, colors, button);
                button.ButtonDown = AddPart(bubble, "Down", BubbleSize);
                button.ButtonDown.AddPicture(Sprite.Load("pop_it/dent"));
                button.ButtonDown.Active = false;
                button.ButtonUp = AddDome(bubble, colors);
                button.FrameSelected = AddPart(bubble, "Frame", BubbleDistance);
                button.FrameSelected.AddPicture(Sprite.Load("pop_it/frame"));
                button.FrameSelected.Add<Transizione>();
                button.FrameSelected.Active = false;
                AddTouchArea(bubble);
                button.Barrier = AddBarrier(bubble);
            });
        }
    }

    /// <summary>What is seen of a popped bubble.</summary>
    private static Toggle AddSocket(SceneObject bubble, ColorRamp colors, PopItButton button)
    {
        var socket = AddPart(bubble, "Socket", BubbleSize);
        socket.AddPlate(Color.Lerp(colors.Base, Palette.Shell.Shade, 0.55f), BubbleSize / 2).IsTouchTarget = false;
        return socket.Add<Toggle>(toggle =>
        {
            toggle.IsOn = true;
            toggle.Changed += _ => button.OnClick();
        });
    }

    private static SceneObject AddDome(SceneObject bubble, ColorRamp colors)
    {
        var dome = AddPart(bubble, "Up", BubbleSize);
        var plate = dome.AddPlate(colors.Base, BubbleSize / 2, colors.Lip);
        plate.LightColor = colors.Light;
        plate.IsTouchTarget = false;
        AddPart(dome, "Glint", BubbleSize).AddPicture(Sprite.Load("pop_it/glint")).Color = colors.Glint;
        dome.Add<Transizione>(change => change.animazioneUscita = new()
        {
            scala = new(new Vector3(1.25f, 0.5f, 1), 0.08f),
            opacity = new(0, 0.08f),
        });
        return dome;
    }

    private static void AddTouchArea(SceneObject bubble)
    {
        var area = bubble.AddPart("Touch area", 0, 0, BubbleDistance, LineDistance);
        area.AddPlate(Color.Clear, 0);
        area.Add<PopItPointerDownHandler>();
        area.Tag = StageTags.MovablePiece;
    }

    private static SceneObject AddBarrier(SceneObject bubble)
    {
        var barrier = bubble.AddPart("Barrier", 0, 0, BubbleDistance, VeilHeight);
        barrier.Add<Image>(veil =>
        {
            veil.Sprite = Sprite.Load("pop_it/veil");
            veil.Color = Color.White.WithAlpha(0);
        });
        barrier.Active = false;
        return barrier;
    }

    private static SceneObject AddPart(SceneObject parent, string name, float size) => parent.AddPart(name, 0, 0, size, size);

    private static Particles AddDrops(SceneObject parent, int count, params Color[] colors) =>
        parent.AddBurst(ParticleShape.Dot, count, EffectOrder, colors).With(size: (0.12f, 0.3f));
}
