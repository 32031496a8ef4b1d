namespace Corvane.Lumira.MathGame;

/// <summary>A slate for one sum, an owl on it, and a pupil at each side with three answers.</summary>
internal static class MathTemplate
{
    private const int WinningScore = 8;

    private const float CardDistance = 190;
    private const float CardSize = 170;

    private const int PupilOrder = -5;
    private const int DustOrder = -1;
    private const int TextOrder = 0;
    private const int OwlOrder = 10;

    // In units of the world.
    private const float SlateHeight = -1.12f;
    private const float SlateHeightWhenWide = -0.55f;
    private const float OwlOnSlate = 0.64f;
    private const float PupilOnCards = 0.6f;
    private const float PupilBesideSlate = 0.74f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "12_MATH",
        prefabName = "Math",
        nome = new StringaTradotta("Snap Sums"),
        descrizione = new StringaTradotta("Be the first to snap the right answer. The owl sees everything."),
        instructions = new StringaTradotta("Tap the right answer first. A wrong one gives your rival the point. Eight points win."),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("Math")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Shell).LiesDown = true;
        root.AddFloor("math/floor");
        var board = root.AddInterface("Board", TextOrder);
        root.Add<MathController>(game =>
        {
            game.punteggioPerVincere = WinningScore;
            game.easyTasks = new MathGameLogic
            {
                definedRange = new Vector2Int(2, 8),
                definedDivisionRange = new Vector2Int(2, 17),
                divisionChance = 0.3f,
            };
            game.mediumTasks = new MathGameLogic
            {
                definedRange = new Vector2Int(2, 12),
                definedDivisionRange = new Vector2Int(2, 37),
                divisionChance = 0.4f,
            };
            game.hardTasks = new MathGameLogic
            {
                definedRange = new Vector2Int(2, 15),
                definedDivisionRange = new Vector2Int(2, 61),
                divisionChance = 0.4f,
            };
            game.easyBotReaction = new Vector2(3.5f, 5.5f);
            game.mediumBotReaction = new Vector2(1.2f, 2.2f);
            game.hardBotReaction = new Vector2(1.15f, 2.35f);
            game.chanceOfCorrectAnswerEasy = 0.7f;
            game.chanceOfCorrectAnswerMedium = 0.9f;
            game.chanceOfCorrectAnswerHard = 0.95f;
            game.delayBeforeAnimationStart = 0.8f;
            game.nextAnswerTime = 0.12f;
            game.winScreenCallbackTime = 1.2f;

            var slate = AddSlate(board);
            game.red = AddPupil(root, Side.Red, slate);
            game.blue = AddPupil(root, Side.Blue, slate);
            game.botPanel = new SceneObject("Computer", game.blue.Owner);
            game.botPanel.AddPicture("math/robot", order: -1, new Vector2(0.5f, 0));
            game.owl = AddOwl(root);
            game.animationController = new SceneObject("Animations", root).Add<AnimationController>(animations =>
            {
                animations.tasksToAnimate = [slate];
                animations.blueAnswersToAnimate = AddAnswers(root, board, game, Side.Blue, corners: 46);
                animations.redAnswersToAnimate = AddAnswers(root, board, game, Side.Red, corners: CardSize / 2);
                animations.taskAnimationDuration = 0.3f;
                animations.delay = 0.05f;
            });
            game.writingSound = Things.Chalk();
            game.correctAnswerSound = Elements.Puff().And(Animals.Owl());
            game.wrongAnswerSound = Things.Crack();
        });
    }

    /// <summary>Where a side's answers are: one above the other, or beside each other in a wide window.</summary>
    private static (float Height, Vector2 WhenWide) CardsOf(Side side) =>
        side == Side.Red ? (-4.2f, new Vector2(-2.74f, -1.98f)) : (2.9f, new Vector2(2.74f, -1.98f));

    private static Figure AddPupil(SceneObject root, Side side, Slate slate)
    {
        var (height, whenWide) = CardsOf(side);
        var pupil = root.AddItem(0, height + PupilOnCards)
            .InWideWindow(whenWide.X + side.Forward * -PupilBesideSlate, whenWide.Y + PupilOnCards)
            .AddFigure("math/pupil", PupilOrder, side, feet: 0.11f);
        pupil.Eyes.Target = slate.chalk.Transform;
        return pupil;
    }

    private static Owl AddOwl(SceneObject root)
    {
        var owl = root.AddItem(0, SlateHeight + OwlOnSlate).InWideWindow(0, SlateHeightWhenWide + OwlOnSlate);
        owl.Add<SortingGroup>(group => group.SortingOrder = OwlOrder);
        owl.Add<SquashStretch>();
        owl.AddPicture("math/owl-body", 0, new Vector2(0.5f, 40 / 216f));
        var head = owl.AddItem(0, 1.34f);
        head.AddPicture("math/owl-head", 1);
        var face = new SceneObject("Face", head);
        face.AddPicture("math/owl-face", 2);
        return owl.Add<Owl>(teacher =>
        {
            teacher.head = head;
            teacher.face = face;
            teacher.eyes = face.AddFace(new Vector2(0, 0.06f), 1.56f, order: 3);
            teacher.beak = face.AddItem(0, -0.42f);
            teacher.beak.AddPicture("math/beak", 6);
            teacher.openBeak = face.AddItem(0, -0.48f);
            teacher.openBeak.AddPicture("math/beak-open", 6);
            teacher.openBeak.Active = false;

            // It hangs down, whichever way the cap is turned.
            var tassel = face.AddItem(0.6f, 1.1f);
            tassel.AddPicture("math/tassel", 6, new Vector2(0.5f, 66 / 74f));
            tassel.Add<CopiaAttributi>(upright =>
            {
                upright.target = owl.Transform;
                upright.copiesPosition = false;
            });
        });
    }

    private static Slate AddSlate(SceneObject board)
    {
        var scale = board.PixelsPerUnit();
        var part = board.AddPart("Slate", 0, scale * SlateHeight, 600, 204).InWideWindow(0, scale * SlateHeightWhenWide);
        part.AddPicture(Sprite.Load("math/slate"));
        return part.Add<Slate>(slate =>
        {
            slate.text = part.AddPart("Sum", 0, 4, 520, 130).AddLabel("", 124, FontWeight.Bold);
            slate.text.Wraps = false;
            slate.chalk = part.AddPart("Chalk", 0, 0, 70, 86);
            slate.chalk.Rect().Pivot = new Vector2(0.15f, 0.12f);
            slate.chalk.AddPicture(Sprite.Load("math/chalk"));
            slate.chalk.Active = false;
        });
    }

    private static ContainerAnimation AddAnswers(SceneObject root, SceneObject board, MathController game, Side side, float corners)
    {
        var (height, whenWide) = CardsOf(side);
        var scale = board.PixelsPerUnit();
        var group = board.AddPart($"{side} cards", 0, scale * height, 0, 0)
            .InWideWindow(scale * whenWide.X, scale * whenWide.Y)
            .AddPart("Answers", 0, 0, 3 * CardDistance, CardSize);
        group.Add<CanvasGroup>();
        group.Add<Transizione>();
        group.Active = false;
        var dust = AddDust(root, 26, side.Colors.Light, side.Colors.Glint, Color.White);
        var crumbs = AddDust(root, 8, Palette.Steel.Base, Palette.Steel.Shade);
        HandKey[] keys = [HandKey.Left, HandKey.Down, HandKey.Right];
        return group.Add<ContainerAnimation>(answers => answers.buttonObjects = [.. keys.Select((key, number) =>
        {
            var card = group.AddPart("Answer", (number - 1) * CardDistance, 0, CardDistance, CardSize + 20);
            root.Add<TapKey>(hand =>
            {
                hand.Side = side;
                hand.Key = key;
                hand.Target = card;
                hand.Way = 0.11f;
            });
            return AddCard(card, game, side, corners, dust, crumbs);
        })]);
    }

    private static ButtonAnswerHandler AddCard(
        SceneObject card, MathController game, Side side, float corners, Particles dust, Particles crumbs)
    {
        card.AddPlate(Color.Clear, 0);
        card.Add<CanvasGroup>();
        var button = card.Add<Bottone>();
        var right = card.AddPart("Right", 0, 0, 226, 206);
        right.AddPicture(Sprite.Load("math/puff"));
        right.AddLabel("", 88, FontWeight.Bold).Color = side.Colors.Shade;
        var wrong = AddPlate(card, Palette.Steel, corners);
        wrong.AddPart("Strike", 0, 0, CardSize, CardSize).AddPicture(Sprite.Load("math/strike"));
        var handler = card.Add<ButtonAnswerHandler>(answer =>
        {
            answer.player = side.Giocatore;
            answer.mathController = game;
            answer.button = button;
            answer.defaultAnswerFrame = AddPlate(card, side.Colors, corners);
            answer.correctAnswerFrame = right;
            answer.wrongAnswerFrame = wrong;
            answer.correctAnswerParticleEffect = dust;
            answer.wrongAnswerParticleEffect = crumbs;
        });
        button.callback.onPress.AddRuntimeListener(handler.SelectAnwers);
        return handler;
    }

    private static SceneObject AddPlate(SceneObject card, ColorRamp colors, float corners)
    {
        var plate = card.AddPart("Plate", 0, 0, CardSize, CardSize);
        var surface = plate.AddPlate(colors.Base, corners, colors.Lip, lipHeight: 14);
        surface.LightColor = colors.Light;
        surface.IsTouchTarget = false;
        var text = plate.AddLabel("", 80, FontWeight.Bold);
        text.Color = Color.White;
        text.LipColor = colors.Lip;
        return plate;
    }

    private static Particles AddDust(SceneObject root, int count, params Color[] colors) =>
        root.AddBurst(ParticleShape.Dot, count, DustOrder, colors).With(size: (0.14f, 0.46f), speed: (3, 9));
}
