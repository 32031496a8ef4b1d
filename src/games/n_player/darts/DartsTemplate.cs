namespace Corvane.NPlayers.Darts;

/// <summary>A flying school for kiwis, who cannot fly.</summary>
internal static class DartsTemplate
{
    private const string Folder = "darts";
    private const float BoardRadius = 2.3f;

    /// <summary>Radii a second.</summary>
    private const float LineSpeed = 1.7f;

    private const int PupilOrder = -5;
    private const int CloudOrder = -4;
    private const int BoardOrder = 0;
    private const int FieldOrder = 1;
    private const int NumberOrder = 2;
    private const int WormOrder = 5;
    private const int LineOrder = 8;
    private const int DartOrder = 10;
    private const int ScoreOrder = 20;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "46_DARTS",
        prefabName = "Darts",
        nome = new StringaTradotta("Kiwi Darts"),
        descrizione = new StringaTradotta("Kiwis cannot fly. You throw them."),
        instructions = new StringaTradotta("Tap to stop each line: your kiwi lands where they cross. Count down from 101 to exactly 0. Worms mark what would win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Darts")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky);
        root.LayOut(isWide => camera.Needs(isWide ? new Rect(-2.8f, -2.65f, 5.6f, 5.35f) : new Rect(-2.8f, -4.8f, 5.6f, 8)));
        root.AddFloor($"{Folder}/floor");
        var game = root.Add<ControllerDarts>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.difficultyInvervalEasy = new Vector2(0.8f, 1);
            game.difficultyInvervalMedium = new Vector2(0.55f, 0.7f);
            game.difficultyInvervalHard = new Vector2(0.24f, 0.42f);
            game._camera = camera;
            game._targetScore = 101;
            game._dartThrowTime = 0.35f;
            game._delayAfterThrow = 0.8f;
            game._maxDartsOnBoard = 1;
            game.BoardRadius = BoardRadius;
            game._targetRadius = BoardRadius;
            game.Board = AddBoard(root);
            game.HitField = AddHitField(game.Board);
            game.HitScore = AddHitScore(root);
            game._zoomInButton = AddZoomButton(root);
            game.ZoomOutSign = AddZoomOutSign(game._zoomInButton.Owner);
            game.ZoomButtonRadius = 0.36f;
            game._hintsContainer = AddHints(game.Board);
            game._horizontalSlider = AddSlider(root, isHorizontal: true);
            game._verticalSlider = AddSlider(root, isHorizontal: false);
            game.DartTemplates = new(Kiwi);
            game.Worm = new Template("Worm", worm => worm.AddPicture($"{Folder}/worm", WormOrder));
            game.Pupils = [AddPupil(root, 158), AddPupil(root, 134), AddPupil(root, 46), AddPupil(root, 22)];
            game._dartSpawnPoints = new(side => AddCloud(root, side));
            game._bot = root.Add<DartsBot>(bot =>
            {
                bot._controller = game;
                bot._delay = 0.15f;
                bot._variance = 0.4f;
            });
            game.ReticleLockIn = Voices.Hup(Head.Small);
            game.DartLaunch = Elements.Swish();
            game.BoardHit = Things.DartNow();
            game.WallHit = Things.ThudNow();
            game.TinyFeet = Animals.Hooves();
            game.ScoringSounds = [.. Enumerable.Range(1, 4).Select(Rings)];
        });

        root.AddWholeScreen().eventiTocco.onPress += touch => game.OnPress(touch.posizionePixel);
        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<TapKey>(hand => hand.Side = side);
            root.Add<TapKey>(hand => (hand.Side, hand.Key, hand.Target, hand.IsExtra) = (side, HandKey.Down, game._zoomInButton.Owner, true));
        }
    }

    private static DartsSlider AddSlider(SceneObject root, bool isHorizontal)
    {
        var line = new SceneObject("Line", root) { Active = false };
        line.AddPicture($"{Folder}/line", LineOrder);
        line.Transform.LocalAngle = isHorizontal ? 0 : 90;
        line.AddMotor(Things.Ratchet().Looped(), topSpeed: LineSpeed * BoardRadius, volume: 0.2f);
        return line.Add<DartsSlider>(slider =>
        {
            slider.IsHorizontal = isHorizontal;
            slider.Reach = BoardRadius;
            slider.Speed = LineSpeed;
        });
    }

    private static SceneObject AddBoard(SceneObject root)
    {
        var board = root.AddItem(0, 0);
        board.AddPicture($"{Folder}/board", BoardOrder);
        for (var i = 0; i < DartsTarget.Sectors.Length; i++)
        {
            var place = Rotations.Direction(DartsTarget.AngleOf(i)) * (DartsTarget.TrebleTo + DartsTarget.DoubleFrom) / 2 * BoardRadius;
            board.AddItem(place.X, place.Y).Add<TextRenderer>(number =>
            {
                number.Text = $"{DartsTarget.Sectors[i]}";
                number.Size = 0.36f;
                number.Color = i % 2 == 0 ? Color.White : Palette.Ink;
                number.SortingOrder = NumberOrder;
            });
        }

        return board;
    }

    private static PolygonRenderer AddHitField(SceneObject board)
    {
        var field = new SceneObject("Hit field", board);
        field.Transform.LocalScale = new Vector3(BoardRadius);
        return field.Add<PolygonRenderer>(shape => shape.SortingOrder = FieldOrder);
    }

    private static HitScore AddHitScore(SceneObject root)
    {
        var item = new SceneObject("Hit score", root) { Active = false };
        return item.Add<HitScore>(hit =>
        {
            hit.Score = AddText(item, "", 0, 0, 0, ScoreOrder);
            hit.Detail = AddText(hit.Score.Owner, "", 0, -0.4f, 0.24f, ScoreOrder);
            hit.Plate = item.AddLine(0.85f, Color.White, ScoreOrder - 1);
            hit.Plate.UsesWorldSpace = false;
        });
    }

    private static TextRenderer AddText(SceneObject parent, string text, float x, float y, float size, int order) => parent.AddItem(x, y).Add<TextRenderer>(label =>
    {
        (label.Text, label.Size, label.SortingOrder) = (text, size, order);
        label.Color = Color.White;
    });

    private static Transizione AddZoomButton(SceneObject root)
    {
        var button = root.AddItem(0, -4.2f).InWideWindow(2.1f, -2.2f);
        button.AddPicture($"{Folder}/zoom", ScoreOrder);
        button.Active = false;
        return button.Add<Transizione>();
    }

    /// <summary>Lies over the glass.</summary>
    private static SceneObject AddZoomOutSign(SceneObject button)
    {
        var sign = new SceneObject("Zoom out", button) { Active = false };
        sign.AddPicture($"{Folder}/zoom-out", ScoreOrder + 1);
        return sign;
    }

    /// <summary>What counts more than once lights up, and says how often.</summary>
    private static Transizione AddHints(SceneObject board)
    {
        var hints = new SceneObject("Hints", board) { Active = false };
        var light = new SceneObject("Light", hints);
        light.Transform.LocalScale = new Vector3(BoardRadius);
        light.Add<PolygonRenderer>(shape => (shape.Outlines, shape.Color, shape.SortingOrder) = (DartsTarget.WorthAimingAt, Palette.Sun.Base, FieldOrder));
        foreach (var (text, height) in new[]
        {
            ("×2", (DartsTarget.DoubleFrom + 1) / 2), ("×3", (DartsTarget.TrebleFrom + DartsTarget.TrebleTo) / 2), ("50", 0), ("25", -(DartsTarget.Bull + DartsTarget.OuterBull) / 2),
        })
        {
            AddText(hints, text, 0, height * BoardRadius, 0.3f, NumberOrder).Color = Palette.Ink;
        }

        return hints.Add<Transizione>();
    }

    /// <summary>Looks over the board's rim.</summary>
    private static Figure AddPupil(SceneObject root, float angle)
    {
        var place = 2.3f * Rotations.Direction(angle);
        var item = root.AddItem(place.X, place.Y);
        item.Transform.LocalScale = new Vector3(0.85f);
        return item.AddFigure($"{Folder}/pupil", PupilOrder, face: new Vector2(0, 0.66f), faceSize: 0.8f, feet: 0.05f);
    }

    /// <summary>The side's kiwi waits on it for its throw. Gives the place of its beak's tip.</summary>
    private static Transform AddCloud(SceneObject root, Side side)
    {
        var place = root.AddItem(-1.3f * side.Forward, -2.75f).InWideWindow(-2.6f * side.Forward, -0.75f);
        var cloud = place.AddItem(0, 0);
        cloud.LayOut(HasRoomBesideBoard, hasRoom => cloud.Transform.LocalPosition = new Vector3(hasRoom ? -0.4f * side.Forward : 0, 0, 0));
        cloud.AddItem(0, -1.55f).AddPicture($"{Folder}/cloud", CloudOrder);
        return cloud.Transform;

        static bool HasRoomBesideBoard() => Screen.Window.Width > 1.2f * Screen.Window.Height;
    }

    /// <summary>A bell that rings so many times, each a little higher.</summary>
    private static AudioClip Rings(int times) =>
        Recipe.Run(0.09f, [.. Enumerable.Range(0, times).Select(ring => Things.SmallBell().Pitched(1 + 0.25f * ring))]);

    private static Template Kiwi(Side side) => new(side.Name, item => item.Add<Dart>(dart =>
    {
        item.Transform.LocalScale = new Vector3(0.8f);
        dart.Figure = item.AddFigure($"{Folder}/kiwi-{side.Name}", DartOrder, face: new Vector2(0, -0.82f), faceSize: 0.8f, feet: 1);
        dart.Legs = [AddLeg(dart.Figure, -0.16f, 1), AddLeg(dart.Figure, 0.16f, -1)];
        dart.Figure.Eyes.Head = Head.Small;
        dart.Gulp = Voices.Gulp();
        dart.Trail = item.AddItem(0, -1).AddTrail(0.5f, side.Colors.Light, DartOrder - 1);
        dart.Trail.Emitting = false;
    }));

    private static Pendolo AddLeg(Figure kiwi, float x, int way)
    {
        var leg = kiwi.Owner.AddItem(x, -1.45f);
        leg.AddPicture($"{Folder}/leg", order: -1, new Vector2(0.5f, 1));
        return leg.Add<Pendolo>(swing =>
        {
            swing.angolo = 38 * way;
            swing.isPlaying = false;
        });
    }
}
