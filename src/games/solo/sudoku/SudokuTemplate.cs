namespace Corvane.Lumira.Sudoku;

/// <summary>A sheet of paper on a desk, and ants who wait for biscuits.</summary>
internal static class SudokuTemplate
{
    private const int PaperOrder = 0;
    private const int PeepingOrder = -1;
    private const int BoardOrder = 5;
    private const int AntOrder = 20;

    /// <summary>Height of the paper, in the playfield's pixels from its middle.</summary>
    private const float PaperY = 130;

    private const float PixelsPerUnit = 128;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "65_SUDOKU",
        prefabName = "Sudoku",
        nome = new StringaTradotta("Sudoku"),
        descrizione = new StringaTradotta("Nine digits, three biscuits and some very patient ants."),
        instructions = new StringaTradotta("Every row, column and box holds each digit once. Ants take a biscuit for each mistake, and you have three."),
        difficultyNote = new StringaTradotta("Harder boards begin with fewer digits."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
        isSingle = true,
    };

    [Template("Sudoku")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Butter);
        root.AddFloor("sudoku/floor");
        root.AddItem(0, PaperY / PixelsPerUnit).AddPicture("sudoku/paper", PaperOrder);
        var table = root.AddInterface("Table", BoardOrder);
        root.Add<SudokuController>(game =>
        {
            game.sudokuList = SudokuList.Load();
            game.extraGivenEasy = new Vector2Int(17, 19);
            game.extraGivenMedium = new Vector2Int(9, 11);
            game.extraGivenHard = new Vector2Int(2, 3);
            SudokuBoard.Build(table.AddPart("Board", 0, PaperY, 700, 700), game);
            SudokuKeys.Build(table, game);
            GameOverPanel.Build(root, game);
            AddAnts(root, game);
            AddSounds(game);
            root.LayOut(new Desk(game, camera).Arrange);
        });
    }

    private static void AddAnts(SceneObject root, SudokuController game)
    {
        foreach (var x in new[] { -1.85f, 1.4f })
        {
            var peeping = AddAnt(root.AddItem(x, 3.76f), PeepingOrder);
            peeping.Eyes.Target = root.AddPoint(0, 0);
        }

        game.raid = root.Add<Raid>(raid =>
        {
            raid.seconds = 1.6f;
            raid.crunch = Voices.Munch();
            raid.load = new Template("Booty", BuildBooty);
        });
        game.winAnimation = root.Add<WinAnimation>(parade =>
        {
            parade.delay = 0.05f;
            parade.ants = [.. Enumerable.Range(0, 6).Select(_ => AddAnt(new SceneObject("Ant", root) { Active = false }, AntOrder))];
        });
        game.particle = new Template("Stars", BuildStars);
        game.liveParticles = [.. game.livesObject.Select(_ => AddCrumbs(root))];
    }

    private static Figure AddAnt(SceneObject place, int order) =>
        place.AddFigure("sudoku/ant", order, face: new Vector2(0, 0.24f), faceSize: 0.36f, feet: 0.12f);

    private static void BuildBooty(SceneObject booty)
    {
        booty.AddPicture("sudoku/biscuit", AntOrder + 1);
        for (var i = -1; i <= 1; i += 2) AddAnt(booty.AddItem(0.24f * i, -0.5f), AntOrder);
    }

    private static Particles AddCrumbs(SceneObject root) =>
        root.AddBurst(ParticleShape.Dot, count: 12, AntOrder + 2, Palette.Tangerine.Light, Palette.Tangerine.Lip).With(size: (0.1f, 0.24f));

    private static void BuildStars(SceneObject item)
    {
        var stars = item.AddBurst(ParticleShape.Star, count: 4, AntOrder + 2, Palette.Sun.Base, Palette.Grape.Light, Color.White)
            .With(size: (0.1f, 0.24f), speed: (1.5f, 3.5f));
        stars.PlaysOnEnable = true;
    }

    private static void AddSounds(SudokuController game)
    {
        game.buttonSound = Signals.Button();
        game.setValueSound = Things.Chalk();
        game.setWrongValueSound = Signals.PointLost();
        game.setNotesSound = Things.Dart();
        game.animationSound = Signals.ChimeUp();
        game.winSound = Signals.RoundWon();
        game.loseSound = Signals.Loss();
    }
}
