namespace Corvane.NPlayers.Collapse;

/// <summary>A long pan on a hot stove.</summary>
internal static class CollapseTemplate
{
    private const string Folder = "collapse";
    private const int Columns = 3;
    private const int Rows = 5;
    private const float Distance = 1.08f;

    /// <summary>How many pixels of a kernel's picture make a unit of the world.</summary>
    private const float KernelPixels = 96;

    private const int PanOrder = -6;
    private const int GlowOrder = -4;
    private const int FireOrder = -3;
    private const int CupOrder = 2;
    private const int PopcornOrder = 30;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "44_COLLAPSE",
        prefabName = "Collapse",
        nome = new StringaTradotta("Popcorn Panic"),
        descrizione = new StringaTradotta("Popcorn is catching: one cup pops, and its neighbours change sides."),
        instructions = new StringaTradotta("Add a kernel to one of your cups. The fourth makes it pop and take over its neighbours. Whoever runs out of cups loses."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("Collapse")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Butter);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(4.35f, 6.8f)));
        root.AddFloor($"{Folder}/floor");
        root.AddItem(0, 0).AddThickPicture($"{Folder}/pan", PanOrder, 0.11f);
        var board = new CollapseBoard(Columns, Rows);
        var game = root.Add<CollapseController>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.Board = board;
            game._gameCamera = camera;
            game._delayToStartTurnCPU = new Vector2(0.6f, 1);
            game._expandAnimationDuration = 0.26f;
            game.CupTemplate = new Template("Cup", BuildCup);
            game.Popcorn = new Template("Popcorn", item => item.AddPicture($"{Folder}/popcorn", PopcornOrder));
            game._createPieceAudio = Things.ThudNow();
            game._upgradePieceAudio = Things.Clack();
            game._expandPieceAudio = Elements.Cork().Pitched(0.8f).With(new Tone(523, 0.3f) { Attack = 0.002f, Decay = 7, Volume = 0.4f });
            game._stealPieceAudio = Voices.Gasp(Head.Small);
        });

        foreach (var space in board.Spaces)
        {
            var dent = root.AddItem((space.Column - (Columns - 1) / 2f) * Distance, ((Rows - 1) / 2f - space.Row) * Distance);
            game.Dents[space] = dent;
            game.Glows[space] = new SceneObject("Glow", dent) { Active = false, Tag = StageTags.PlaceToGo };
            game.Glows[space].AddPicture($"{Folder}/glow", GlowOrder);
            dent.Add<BoxCollider2D>(box => box.Size = new Vector2(Distance));
            dent.AddTapArea(_ => game.OnBoardSpaceTouched(space));
        }

        root.AddHopKeys(() => game.Choices.Select(space => game.Dents[space]));
    }

    private static void BuildCup(SceneObject item) => item.Add<CollapseBoardPiece>(cup =>
    {
        item.Add<StaysUpright>();
        var body = new SceneObject("Body", item);
        cup.Nerves = body.Add<Shaker>();
        cup.Looks = new(side => AddLook(body, side.Name));
        cup.Body = body;
        cup.Kernels = [.. Enumerable.Range(0, CollapseBoard.AboutToBurst).Select(_ =>
        {
            var kernel = body.AddItem(0, 0).WithPictures(KernelPixels);
            kernel.AddPicture($"{Folder}/kernel", CupOrder - 1);
            return kernel;
        })];
        cup.Fire = new SceneObject("Fire", item);
        cup.Fire.AddPicture($"{Folder}/fire", FireOrder);
        cup.Sweat = body.AddItem(0.42f, 0.12f);
        cup.Sweat.AddPicture($"{Folder}/sweat", CupOrder + 5);
    });

    private static Figure AddLook(SceneObject body, string color)
    {
        var look = body.AddFigure($"{Folder}/cup-{color}", CupOrder, face: new Vector2(0, 0), faceSize: 0.66f);
        look.Eyes.Head = Head.Small;
        return look;
    }
}
