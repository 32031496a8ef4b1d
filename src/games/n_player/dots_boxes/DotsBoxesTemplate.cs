using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DotsBoxes;

/// <summary>A yard of night-dark asphalt, with chalk.</summary>
internal static class DotsBoxesTemplate
{
    private const string Folder = "dots_boxes";

    /// <summary>An odd number of boxes: somebody has more in the end.</summary>
    private const int Columns = 3;
    private const int Rows = 5;

    private const float BoxSize = 1.24f;

    /// <summary>How near a finger has to be to a dot to mean it, in boxes.</summary>
    private const float DotReach = 0.35f;

    private const int BoardOrder = -10;
    private const int DoorOrder = 0;
    private const int LineOrder = 2;
    private const int DotOrder = 4;
    private const int DoodleOrder = 6;
    private const int ChalkOrder = 20;

    private static readonly Vector2 Middle = new(0, 0.05f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "40_DOTSBOXES",
        prefabName = "DotsBoxes",
        nome = new StringaTradotta("Dots and Boxes"),
        descrizione = new StringaTradotta("One wall each. Whoever builds the last one moves in."),
        instructions = new StringaTradotta("Draw a line between two dots. The fourth side wins the box, and another line. Most boxes win, so don’t draw the third side."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
        supportsOnlineMode = true,
    };

    [Template("DotsBoxes")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(5.2f, 7.2f)));
        root.AddFloor($"{Folder}/floor");
        root.AddItem(0, 0).AddThickPicture($"{Folder}/board", BoardOrder, 0.125f);
        var board = new Board(Columns, Rows);
        var game = root.Add<DotsBoxesController>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.turnDuration = 12;
            game.Board = board;
            game._gameCPU = [new(FindThreeLiner: 0.6f, AvoidTwoLiner: 0.4f), new(FindThreeLiner: 0.95f, AvoidTwoLiner: 0.9f), new(FindThreeLiner: 1, AvoidTwoLiner: 1)];
            game._delayToStartTurn = new DifficultyValue(easy: 0.8f, medium: 0.7f, hard: 0.6f);
            game._delayToStartTurnOnOnline = new Vector2(0.8f, 2.2f);
            game._victoryScreenDelay = 1.2f;
            game.Yard = AddYard(root, board);
        });

        AddInput(root, game);
        var places = board.Lines.ToDictionary(line => line, line => root.AddItem(PlaceOf(line.Place).X, PlaceOf(line.Place).Y));
        root.AddHopKeys(() => game.IsInputActive ? board.Lines.Where(line => !line.IsCompleted).Select(line => places[line]) : []);
    }

    private static Vector3 PlaceOf(Vector2 place) => (place * BoxSize + Middle).ToVector3();

    /// <summary>A line is drawn where a finger is lifted, or between two dots when it came from one to the other.</summary>
    private static void AddInput(SceneObject root, DotsBoxesController game)
    {
        var screen = root.AddWholeScreen().eventiTocco;
        screen.onPress += Show;
        screen.onKeep += Show;
        screen.onRelease += touch =>
        {
            game.Yard.ShowPreview(null);
            if (!touch.wasTakenAway && LineAt(game.Board, touch) is { } line) game.OnLineTouched(line);
        };

        void Show(Tocco touch) => game.Yard.ShowPreview(game.IsInputActive ? LineAt(game.Board, touch) : null);
    }

    /// <summary>Each line has a diamond around it that reaches to the middles of its boxes.</summary>
    private static BoardLine? LineAt(Board board, Tocco touch)
    {
        var place = ToBoxes(touch.posizioneWorld);
        if (DotAt(touch.posizioneInizialeWorld) is { } first && DotAt(touch.posizioneWorld) is { } last && Vector2.Distance(first, last) == 1) place = (first + last) / 2;
        var line = board.Lines.MinBy(DistanceTo)!;
        return DistanceTo(line) <= 0.5f && !line.IsCompleted ? line : null;

        float DistanceTo(BoardLine line) => MathF.Abs(line.Place.X - place.X) + MathF.Abs(line.Place.Y - place.Y);
    }

    private static Vector2 ToBoxes(Vector3 place) => (place.ToVector2() - Middle) / BoxSize;

    private static Vector2? DotAt(Vector3 place)
    {
        var corner = new Vector2(Columns, Rows) / 2;
        var dot = Vector2.Round(ToBoxes(place) + corner) - corner;
        return Vector2.Distance(ToBoxes(place), dot) < DotReach ? dot : null;
    }

    private static Yard AddYard(SceneObject root, Board board)
    {
        var item = new SceneObject("Yard", root);
        for (var row = 0; row <= Rows; row++)
        {
            for (var column = 0; column <= Columns; column++)
            {
                var place = PlaceOf(new Vector2(column - Columns / 2f, Rows / 2f - row));
                item.AddItem(place.X, place.Y).AddPicture($"{Folder}/dot", DotOrder);
            }
        }

        return item.Add<Yard>(yard =>
        {
            yard.PlaceOf = PlaceOf;
            yard.Line = new Template("Line", line => line.AddPicture($"{Folder}/line", LineOrder));
            yard.Doodles = new(Doodle);
            yard.Doors = board.Boxes.ToDictionary(box => box, box =>
            {
                var door = item.AddItem(PlaceOf(box.Place).X, PlaceOf(box.Place).Y);
                door.Add<StaysUpright>();
                door.AddPicture($"{Folder}/door", DoorOrder);
                return door;
            });
            yard.Preview = new SceneObject("Preview", item) { Active = false };
            yard.Preview.AddPicture($"{Folder}/preview", LineOrder + 1);
            yard.Chalks = new(side => AddChalk(item, side.Name));
            yard._lineStaticColor = Palette.Shell.Base;
            yard._lineCompletedSFX = Things.Chalk();
            yard._boxCompletedSFX = Things.Bar().Pitched(1.26f).With(Things.Bar(), 0.22f).With(Voices.Giggle(Head.Small), 0.4f);
        });
    }

    private static Template Doodle(Side side) => new(side.Name, item =>
    {
        item.Add<StaysUpright>();
        item.AddFigure($"{Folder}/doodle", DoodleOrder, side, face: new Vector2(0, 0.06f), faceSize: 0.68f).Eyes.Head = Head.Small;
    });

    private static SceneObject AddChalk(SceneObject yard, string color)
    {
        var chalk = new SceneObject("Chalk", yard) { Active = false };
        chalk.AddPicture($"{Folder}/chalk-{color}", ChalkOrder, new Vector2(0.15f, 0.08f));
        return chalk;
    }
}
