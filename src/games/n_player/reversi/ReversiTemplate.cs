namespace Corvane.NPlayers.Reversi;

/// <summary>Sand with a hollow for each pebble, and the tide at two edges.</summary>
internal static class ReversiTemplate
{
    private const string Folder = "reversi";
    private const float SquareSize = 0.66f;

    private const int BoardOrder = 0;
    private const int HintOrder = 2;
    private const int DiscOrder = 5;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "42_REVERSI",
        prefabName = "Reversi",
        nome = new StringaTradotta("Turncoats"),
        descrizione = new StringaTradotta("Every pebble has two faces. Both look innocent."),
        instructions = new StringaTradotta("Trap the other colour between two of your pebbles, and it changes sides. Most pebbles win. Corners never change."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
        supportsOnlineMode = true,
    };

    [Template("Reversi")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lagoon);
        camera.Needs(new Rect(-2.85f, -2.95f, 5.7f, 5.8f));
        root.AddFloor($"{Folder}/floor");
        root.AddItem(0, 0).AddPicture($"{Folder}/board", BoardOrder);
        var game = root.Add<ControllerReversi>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game._camera = camera;
            game.BotStrengths = [new(Depth: 1, BestMoveProb: 0.6f), new(Depth: 2, BestMoveProb: 0.75f), new(Depth: 3, BestMoveProb: 0.9f)];
            game.LongRow = 5;
            game.DiscTemplate = new Template("Disc", BuildDisc);
            game._spawnSound = Things.Knock();
            game._flipSound = Things.Bar();
            game.TurnedVoices = [Voices.Gasp(Head.Small), Voices.Giggle(Head.Small)];
            game.LongRowSound = Crowds.Applause();
        });

        foreach (var place in Board.Squares) game.Hints[place] = AddSquare(root, game, place);
        root.AddHopKeys(() => game.Choices.Select(place => game.Hints[place]));
    }

    private static SceneObject AddSquare(SceneObject root, ControllerReversi game, Position place)
    {
        var square = root.AddItem((place.Col - 3.5f) * SquareSize, (3.5f - place.Row) * SquareSize);
        square.Add<BoxCollider2D>(box => box.Size = new Vector2(SquareSize));
        square.AddTapArea(_ => game.OnBoardClicked(place));
        var hint = new SceneObject("Hint", square) { Active = false, Tag = StageTags.PlaceToGo };
        var ripple = new SceneObject("Ripple", hint);
        ripple.AddPicture($"{Folder}/hint", HintOrder);
        ripple.Add<Scala>(pulse => pulse.scalaFinale = new Vector3(0.8f));
        return hint;
    }

    private static void BuildDisc(SceneObject item) => item.Add<Disc>(disc => disc.Faces = new(side => AddFace(item, side)));

    /// <summary>It has no voice of its own: one speaks for all that turn.</summary>
    private static Figure AddFace(SceneObject disc, Side side)
    {
        var face = disc.AddFigure($"{Folder}/pebble", DiscOrder, side, face: new Vector2(0, 0.03f), faceSize: 0.5f);
        face.Eyes.Head = null;
        return face;
    }
}
