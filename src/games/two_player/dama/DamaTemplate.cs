namespace Corvane.Lumira.Dama;

internal static class DamaTemplate
{
    private const int PiecesPerSide = 12;
    private const float PlateDistance = 4.87f;

    private static readonly Vector2 BoardCentre = new(Board.Size / 2f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "10_DAMA",
        prefabName = "Dama",
        nome = new StringaTradotta("Dama_Nome", ("en", "Draughts")),
        descrizione = new StringaTradotta("Dama_Descrizione", ("en", "Pancakes against waffles: jump over the others to eat them.")),
        istruzioni = new StringaTradotta(
            "Dama_Istruzioni", ("en", "Tap a piece that steams, then a plate. Jump over the others to eat them: who can eat, must. Across the board a piece gets butter, and moves backwards, too.")),
        immagineHeader = Sprite.Load("dama/header"),
        immagineInGioco = Sprite.Load("dama/play"),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        excludeFromTournament = true,
    };

    [Template("Dama")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, height: 16);
        camera.Transform.Position2D = BoardCentre;
        root.AddFloor("dama/floor").Transform.Position2D = BoardCentre;
        var game = root.Add<ControllerDama>(dama =>
        {
            dama.telecamera = camera;
            AddBoard(root, dama);
            dama.RedPlate = AddPlate(root, "dama/waffle-eaten", -PlateDistance);
            dama.BluePlate = AddPlate(root, "dama/pancake-eaten", PlateDistance);
            AddPools(root, dama);
            dama.suonoSelezionato = Things.Clack().Pitched(1.2f);
            dama.suonoMangiato = Voices.Munch();
            dama.suonoPromosso = Elements.Drop();
            dama.suonoMosso = [Things.Slap()];
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<HopKeys>(hand =>
            {
                hand.Side = side;
                hand.Choices = () => game.Choices;
            });
        }
    }

    private static void AddBoard(SceneObject root, ControllerDama dama)
    {
        var board = root.AddPoint(BoardCentre.X, BoardCentre.Y).Owner;
        board.AddPicture("dama/board", order: 0);
        board.Add<BoxCollider2D>(box => box.Size = new Vector2(Board.Size));
        board.Add<Touchable>(area =>
        {
            // A slow or shaky click is still one.
            area.tapTimeThreshold = 1;
            area.dragDistanceThreshold = 0.04f;
            area.eventiTocco.onTap += dama.OnTap;
        });
    }

    /// <summary>What a side has eaten; the rest of the menu shows pale.</summary>
    private static Stakes AddPlate(SceneObject root, string food, float height)
    {
        var plate = root.AddPoint(BoardCentre.X, BoardCentre.Y + height).Owner;
        plate.AddPicture("dama/plate", order: 0);
        var eaten = plate.AddStakes(food, PiecesPerSide, distance: 0.62f, order: 1);
        eaten.Left = 0;
        return eaten;
    }

    private static void AddPools(SceneObject root, ControllerDama dama)
    {
        dama.poolEvidenziatori = new SceneObject("Markers", root).Add<PoolSystem>(pool =>
        {
            pool.template = new Template("Marker", BuildMarker);
            pool.numeroOggetti = 4;
        });
        dama.poolPezzi = new SceneObject("Pieces", root).Add<PoolSystem>(pool =>
        {
            pool.template = new Template("Piece", BuildPiece);
            pool.numeroOggetti = 2 * PiecesPerSide;
            pool.eventoPronto += dama.GeneraPezzi;
        });
    }

    private static void BuildMarker(SceneObject marker)
    {
        // The stage's people look for this tag, and for that of pieces that may move.
        marker.Tag = "Place to go";
        marker.AddPicture("dama/marker", order: 6);
        marker.Add<Transizione>(transition => transition.appariOnEnable = true);
    }

    private static void BuildPiece(SceneObject piece) => piece.Add<PezzoDama>(p =>
    {
        p.Figure = piece.AddFigure("dama/pancake", order: 20, face: new Vector2(0, 0.06f), faceSize: 0.58f);
        p.Pictures = [piece.LoadPicture("dama/pancake"), piece.LoadPicture("dama/waffle")];
        var look = p.Figure.Owner;
        look.Add<Transizione>(transition => transition.animazioneUscita = new()
        {
            scala = new(new Vector3(0.2f), 0.25f, curva: CurvaAnimazione.Esponenziale()),
        });

        p.selettore = new SceneObject("Appetite", look);
        p.selettore.AddPicture("dama/hungry", order: 3);
        p.selettore.Active = false;
        p.corona = new SceneObject("Butter", look);
        p.corona.AddPicture("dama/butter", order: 4);
        p.corona.Add<Transizione>();
        p.corona.Active = false;

        p.Syrup = piece.AddTrail(0.26f, Palette.Sun.Lip, order: 10);
        p.Syrup.Lifetime = 1.5f;
        p.Syrup.Emitting = false;
        p.Crumbs = piece.AddBurst(ParticleShape.RoundedSquare, count: 9, order: 45, Palette.Sun.Shade, Palette.Sun.Glint, Palette.Tangerine.Glint);
        p.Steam = new SceneObject("Steam", piece).Add<Particles>(steam =>
        {
            steam.Looping = true;
            steam.Emitting = false;
            steam.Rate = 1.2f;
            steam.Shape = ParticleShape.Sprite;
            steam.Sprite = piece.LoadPicture("dama/steam");
            steam.Speed = (0.5f, 0.7f);
            steam.Spread = 10;
            steam.Area = new Vector2(0.25f, 0.1f);
            steam.Lifetime = (0.9f, 1.2f);
            steam.Size = (0.4f, 0.5f);
            steam.AlphaOverLife = Curve.Smooth((0, 0), (0.3f, 1), (1, 0));
            steam.SizeOverLife = Curve.Smooth((0, 0.6f), (1, 1));
            steam.SortingOrder = 42;
        });
    });
}
