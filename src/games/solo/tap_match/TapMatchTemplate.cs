namespace Corvane.Lumira.TapMatch;

/// <summary>Toys on a nursery wall, and a train on the shelf below them.</summary>
internal static class TapMatchTemplate
{
    /// <summary>Units of the world in the playfield's height.</summary>
    private const float WorldHeight = 16;

    private const int WallOrder = -20;
    private const int TableOrder = 5;
    private const int TutorialOrder = 60;
    private const int QuestionOrder = 200;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = TapMatchUser.GAME_ID,
        prefabName = "TapMatch",
        nome = new StringaTradotta("Triple Tap"),
        descrizione = new StringaTradotta("Three toys alike throw a party. Seven strangers are too many."),
        instructions = new StringaTradotta("Tap toys that nothing covers: they board the train. Three alike hop off again. Clear the wall before seven strangers fill the wagons."),
        difficultyNote = new StringaTradotta("Easy gives you three helpers, Medium two, Hard one."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
        isSingle = true,
        tutorialIsPaged = false,
        showMenuNextLevel = true,
    };

    [Template("TapMatch")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Peach, WorldHeight);
        AddTileSets(root);
        var train = TrainTemplate.Build(root);
        var toys = AddLevelView(root);
        root.Add<Nursery>(nursery => (nursery.Camera, nursery.Toys) = (camera, toys));
        var table = root.AddInterface("Table", TableOrder);
        PowerTemplate.Build(table);
        TutorialTemplate.Build(root.AddInterface("Tutorials", TutorialOrder));
        var controller = root.Add<TapMatchController>(game =>
        {
            game.train = train;
            game.levelInfoValueText = AddSign(table);
            game.gameOver = AddGameOver(root.AddInterface("Question", QuestionOrder));
        });
        root.Add<HopKeys>(hand =>
        {
            hand.Side = Side.Red;
            hand.Point = new Vector2(360, 600);
            hand.IsExplained = () => TutorialsView.instance!.IsPointing;
            hand.Choices = () => LevelView.instance.FreeTileViews.Select(view => view.Owner)
                .Concat(FindUncovered().GetAllInChildren<Button>().Where(button => button.IsInteractable).Select(button => button.Owner));
        });

        SceneObject FindUncovered() => controller.gameOver.Owner.Active ? controller.gameOver.Owner : root;
    }

    private static void AddTileSets(SceneObject root)
    {
        var sets = new SceneObject("Tile sets", root);
        foreach (var (index, toys) in ToySets.OfChapters.Index())
        {
            new SceneObject($"Chapter{index + 1:00}", sets).Add<TileSetView>(set =>
                set.templates = [.. toys.Select((toy, place) => TileTemplate.Create(Toys.Find(toy), place < ToySets.MandatoryCount))]);
        }

        sets.Add<TileSetsView>();
    }

    private static LevelView AddLevelView(SceneObject root)
    {
        var board = new SceneObject("Toys", root);
        board.Add<BackPowerController>();
        board.Add<CompletePowerController>();
        board.Add<ReshufflePowerController>();
        return board.Add<LevelView>(view =>
        {
            view.contentChild = new SceneObject("Content", board);
            view.watched = root.AddPoint(0, -5);
            view.largestTile = 1.35f;
            view.levelBackgrounds = AddWalls(root);
            view.tileSelectedSounds = [Things.Clack()];
            view.tileSelectedVolume = 0.35f;
            view.layerFlyInAudioClip = Things.Shuffle();
            view.layerFlyInVolume = 0.5f;
        });
    }

    private static SceneObject AddWalls(SceneObject root)
    {
        var walls = new SceneObject("Walls", root);
        for (var chapter = 1; chapter <= Chapter.CHAPTERS_COUNT; chapter++)
        {
            var wall = new SceneObject($"Chapter{chapter:00}", walls) { Active = false };
            wall.AddPicture($"tap_match/wall-{chapter:00}", WallOrder);
        }

        return walls;
    }

    private static Label AddSign(SceneObject table)
    {
        var sign = table.AddPart("Level", 0, 588, 210, 64).OnWideWall(1.75f, 1.1f, 0.6f, edge: -1);
        sign.AddPlate(Palette.Shell.Base, 32, Palette.Shell.Lip).IsTouchTarget = false;
        var text = sign.AddPart("Text", 0, 0, 180, 50).AddLabel("", 30, FontWeight.Bold);
        text.MinSize = 18;
        return text;
    }

    private static TapMatchGameOver AddGameOver(SceneObject canvas)
    {
        var screen = new SceneObject("Game over", canvas) { Active = false };
        screen.Rect().Stretch();
        TrainTemplate.AddShadeAround(screen);
        var panel = screen.AddPanel(new Vector2(600, 470)).Owner;
        panel.Rect().AnchoredPosition = new Vector2(0, 60);
        panel.OnWideWall(0, -1.1f, 0.75f);
        panel.AddPart("Title", 0, 164, 520, 80).AddLabel(new StringaTradotta("No room left"), 50, FontWeight.Bold);
        panel.AddPart("Mood", 0, 100, 540, 40).AddLabel(new StringaTradotta("The train is about to leave in a huff."), 28);
        panel.AddPart("Announcement", 0, 58, 540, 40).AddLabel(new StringaTradotta("A short break, then you play on from here."), 28);
        return screen.Add<TapMatchGameOver>(over =>
        {
            over.transizione = screen.Add<Transizione>(fade => fade.animazioneEntrata = new() { opacity = new(0, 0.3f) });
            var buttons = panel.AddPart("Buttons", 0, 0, 0, 0);
            buttons.AddButton(new StringaTradotta("Party and go on"), new Vector2(440, 100), over.SaveMePressed, main: true).Rect().AnchoredPosition = new Vector2(0, -36);
            buttons.AddButton(new StringaTradotta("Give up"), new Vector2(440, 84), over.ClosePressed).Rect().AnchoredPosition = new Vector2(0, -152);
            over.Answers = screen.Add<LateButton>(late => late.Button = buttons);
        });
    }
}
