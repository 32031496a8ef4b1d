using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Darts;

/// <summary>A flying school for kiwis, who cannot fly.</summary>
internal static class DartsTemplate
{
    private const string Folder = "darts";
    private const float BoardHeight = 0.85f;
    private const float BoardRadius = 2.3f;

    private const int BoardOrder = 0;
    private const int LineOrder = 8;
    private const int DartOrder = 10;
    private const int WormOrder = 5;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "16_DARTS",
        prefabName = "Darts",
        nome = new StringaTradotta("Kiwi Darts"),
        descrizione = new StringaTradotta("Kiwis cannot fly. You throw them."),
        instructions = new StringaTradotta("Tap to stop each line: your kiwi lands where they cross. Count down from 101 to exactly 0. Worms mark what would win."),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        instructionPicture = Sprite.Load($"{Folder}/play"),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Darts")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky);
        camera.Needs(new Rect(-3.4f, -3.7f, 6.8f, 7.4f));
        root.AddFloor($"{Folder}/floor");
        var game = root.Add<ControllerDarts>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.difficultyInvervalEasy = new Vector2(1.2f, 1.5f);
            game.difficultyInvervalMedium = new Vector2(1, 1.25f);
            game.difficultyInvervalHard = new Vector2(0.25f, 0.5f);
            game._camera = camera;
            game._targetScore = 101;
            game._dartThrowTime = 0.4f;
            game._delayAfterThrow = 0.8f;
            game._maxDartsOnBoard = 1;
            game.BoardRadius = BoardRadius;
            game._targetRadius = BoardRadius;
            game.Board = root.AddItem(0, BoardHeight);
            game.Board.AddPicture($"{Folder}/board", BoardOrder);
            game._horizontalSlider = AddSlider(root, isHorizontal: true);
            game._verticalSlider = AddSlider(root, isHorizontal: false);
            game.DartTemplates = [Kiwi("red"), Kiwi("blue")];
            game.Worm = new Template("Worm", worm => worm.AddPicture($"{Folder}/worm", WormOrder));
            game.Pupils = [AddPupil(root, -4.7f, -3.25f), AddPupil(root, 4.7f, -3.25f), AddPupil(root, 5.1f, 2.1f)];
            game._dartSpawnPoint = root.AddPoint(0, -1.58f);
            game._bot = root.Add<DartsBot>(bot =>
            {
                bot._controller = game;
                bot._delay = 0.15f;
                bot._variance = 0.3f;
            });
            game.ReticleLockIn = Signals.Tick();
            game.DartLaunch = Elements.Swish();
            game.BoardHit = Things.DartNow();
            game.WallHit = Things.ThudNow();
            game.TinyFeet = Animals.Hooves();
        });

        root.AddWholeScreen().eventiTocco.onPress += _ => game.OnInputDirection();
        foreach (var side in Enum.GetValues<Side>()) root.Add<TapKey>(hand => hand.Side = side);
    }

    private static DartsSlider AddSlider(SceneObject root, bool isHorizontal)
    {
        var middle = root.AddItem(0, BoardHeight);
        var line = new SceneObject("Line", middle) { Active = false };
        line.AddPicture($"{Folder}/line", LineOrder);
        line.Transform.LocalAngle = isHorizontal ? 0 : 90;
        return line.Add<DartsSlider>(slider =>
        {
            slider.IsHorizontal = isHorizontal;
            slider.Reach = BoardRadius;
            slider.Speed = 1.7f;
        });
    }

    /// <summary>Sits on a cloud beside the board, where a wide window has room.</summary>
    private static Figure AddPupil(SceneObject root, float x, float y) =>
        root.AddItem(x, y).AddFigure($"{Folder}/pupil", BoardOrder, face: new Vector2(0, 0.66f), faceSize: 0.8f, feet: 0.05f);

    private static Template Kiwi(string color) => new(color, item => item.Add<Dart>(dart =>
    {
        dart.Legs = [AddLeg(item, -0.16f, 1), AddLeg(item, 0.16f, -1)];
        dart.Figure = item.AddFigure($"{Folder}/kiwi-{color}", DartOrder, face: new Vector2(0, -0.82f), faceSize: 0.8f, feet: 1);
        dart.Figure.Eyes.Head = Head.Small;
        dart.Gulp = Voices.Gulp();
    }));

    private static Pendolo AddLeg(SceneObject kiwi, float x, int way)
    {
        var leg = kiwi.AddItem(x, -1.45f);
        leg.AddPicture($"{Folder}/leg", DartOrder - 1, new Vector2(0.5f, 1));
        return leg.Add<Pendolo>(swing =>
        {
            swing.angolo = 38 * way;
            swing.isPlaying = false;
        });
    }
}
