namespace Corvane.Lumira.MathGame;

/// <summary>Exercise paper with a stand for two slates, and an owl on it.</summary>
internal static class MathTemplate
{
    private const int WinningScore = 8;

    private const float SlatePlace = 280;
    private const float AnswerPlace = 432;
    private const float PupilPlace = 4.5f;
    private const float CardDistance = 186;
    private const float CardSize = 140;

    private const int StandOrder = -5;
    private const int DustOrder = -1;
    private const int TextOrder = 0;
    private const int OwlOrder = 10;
    private const int PupilOrder = 5;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "8_MATH",
        prefabName = "Math",
        nome = new StringaTradotta("Math_Nome", ("en", "Snap Sums")),
        descrizione = new StringaTradotta("Math_Descrizione", ("en", "Be the first to snap the right answer. The owl sees everything.")),
        instructions = new StringaTradotta("Math_Istruzioni", ("en", "Press the right answer before the other one does. A wrong one is their point. Eight points win.")),
        immagineHeader = Sprite.Load("math/header"),
        instructionPicture = Sprite.Load("math/play"),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("Math")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Shell).LiesDown = true;
        root.AddFloor("math/floor");
        root.AddPicture("math/stand", StandOrder);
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
            game.easyBotReaction = new Vector2(2, 4.3f);
            game.mediumBotReaction = new Vector2(1.3f, 2.4f);
            game.hardBotReaction = new Vector2(1.15f, 2.35f);
            game.chanceOfCorrectAnswerEasy = 0.8f;
            game.chanceOfCorrectAnswerMedium = 0.9f;
            game.chanceOfCorrectAnswerHard = 0.95f;
            game.delayBeforeAnimationStart = 0.4f;
            game.nextAnswerTime = 0.12f;
            game.winScreenCallbackTime = 1.2f;

            game.red = AddSide(root, Giocatore.ROSSO, "math/red");
            game.blue = AddSide(root, Giocatore.BLU, "math/blue");
            game.botPanel = new SceneObject("Computer", game.blue.Pupil.Owner);
            game.botPanel.AddPicture("math/robot", order: -1);
            game.owl = AddOwl(root);
            game.animationController = new SceneObject("Animations", root).Add<AnimationController>(animations =>
            {
                animations.tasksToAnimate = [AddSlate(board, SlatePlace), AddSlate(board, -SlatePlace)];
                animations.blueAnswersToAnimate = AddAnswers(root, board, game, Giocatore.BLU, Palette.Blue, corners: 40);
                animations.redAnswersToAnimate = AddAnswers(root, board, game, Giocatore.ROSSO, Palette.Red, corners: CardSize / 2);
                animations.taskAnimationDuration = 0.3f;
                animations.delay = 0.05f;
            });
            game.writingSound = Things.Chalk();
            game.correctAnswerSound = Elements.Puff().And(Animals.Owl()).And(Signals.Point(), volume: 0.5f);
            game.wrongAnswerSound = Things.Crack().And(Signals.PointLost(), after: 0.1f);
        });
    }

    /// <summary>A pupil between the stars that are still to be won.</summary>
    private static MathSide AddSide(SceneObject root, Giocatore player, string picture)
    {
        var y = player.IsRosso() ? -PupilPlace : PupilPlace;
        var place = root.AddItem(0, y);
        var pupil = place.AddFigure(picture, PupilOrder, face: new Vector2(0, 0.02f), faceSize: 0.72f);
        pupil.Eyes.Head = player.Side.Head;
        var stars = place.Add<Stakes>(stakes => stakes.Items = [.. Enumerable.Range(0, WinningScore).Select(number =>
        {
            var fromMiddle = number - (WinningScore - 1) / 2f;
            var star = place.AddItem(0.5f * fromMiddle + 0.6f * MathF.Sign(fromMiddle), 0);
            star.AddPicture("math/star", PupilOrder);
            return star;
        })]);
        stars.Left = 0;
        return new MathSide(pupil, stars);
    }

    private static Owl AddOwl(SceneObject root)
    {
        var owl = root.AddItem(0, -1.23f);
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

    private static Slate AddSlate(SceneObject board, float y)
    {
        var part = board.AddPart("Slate", 0, y, 480, 92);
        return part.Add<Slate>(slate =>
        {
            slate.text = part.AddLabel("", 96, FontWeight.Bold);
            slate.text.Wraps = false;
            slate.chalk = part.AddPart("Chalk", 0, 0, 52, 64);
            slate.chalk.Rect().Pivot = new Vector2(0.15f, 0.12f);
            slate.chalk.AddPicture(Sprite.Load("math/chalk"));
            slate.chalk.Active = false;
        });
    }

    private static ContainerAnimation AddAnswers(
        SceneObject root, SceneObject board, MathController game, Giocatore player, ColorRamp colors, float corners)
    {
        var up = -player.Side.Forward;
        var group = board.AddPart("Answers", 0, up * AnswerPlace, 3 * CardDistance, CardSize);
        group.Add<CanvasGroup>();
        group.Add<Transizione>();
        group.Active = false;
        var dust = AddDust(root, 26, colors.Light, colors.Glint, Color.White);
        var crumbs = AddDust(root, 8, Palette.Steel.Base, Palette.Steel.Shade);
        HandKey[] keys = [HandKey.Left, HandKey.Down, HandKey.Right];
        return group.Add<ContainerAnimation>(answers => answers.buttonObjects = [.. keys.Select((key, number) =>
        {
            var card = group.AddPart("Answer", (number - 1) * CardDistance, 0, CardDistance, CardSize + 20);
            root.Add<TapKey>(hand =>
            {
                hand.Side = player.Side;
                hand.Key = key;
                hand.Target = card;
                hand.Way = 0.11f;
            });
            return AddCard(card, game, player, colors, corners, dust, crumbs);
        })]);
    }

    private static ButtonAnswerHandler AddCard(
        SceneObject card, MathController game, Giocatore player, ColorRamp colors, float corners, Particles dust, Particles crumbs)
    {
        card.AddPlate(Color.Clear, 0);
        card.Add<CanvasGroup>();
        var button = card.Add<Bottone>();
        var right = card.AddPart("Right", 0, 0, 220, 200);
        right.AddPicture(Sprite.Load("math/puff"));
        right.AddLabel("", 84, FontWeight.Bold).Color = colors.Shade;
        var wrong = AddPlate(card, Palette.Steel, corners);
        wrong.AddPart("Strike", 0, 0, CardSize, CardSize).AddPicture(Sprite.Load("math/strike"));
        var handler = card.Add<ButtonAnswerHandler>(answer =>
        {
            answer.player = player;
            answer.mathController = game;
            answer.button = button;
            answer.defaultAnswerFrame = AddPlate(card, colors, corners);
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
        var surface = plate.AddPlate(colors.Base, corners, colors.Lip, lipHeight: 12);
        surface.LightColor = colors.Light;
        surface.IsTouchTarget = false;
        var text = plate.AddLabel("", 76, FontWeight.Bold);
        text.Color = Color.White;
        text.LipColor = colors.Lip;
        return plate;
    }

    private static Particles AddDust(SceneObject root, int count, params Color[] colors)
    {
        var dust = root.AddBurst(ParticleShape.Dot, count, DustOrder, colors);
        dust.Size = (0.14f, 0.46f);
        dust.Speed = (3, 9);
        return dust;
    }
}
